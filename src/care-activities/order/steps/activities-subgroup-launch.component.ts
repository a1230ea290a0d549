/*
 * Builds a step from loose inputs instead of a finished header. The collapsed header gets
 * shortened texts, while the body shows the messages and the date in full. Rows without a label
 * are left out of the body.
 */
import { Component, computed, input, model } from '@angular/core';
import { IconName } from '@design-system';
import { CommonBoxComponent } from '../../detail/common-box.component';
import { WirePair } from '../../detail/wire-pair';
import { OrderStepHeader } from '../order-detail.model';
import { getEstimatedDate, getTitle } from '../step-header';
import { OrderStepComponent } from '../order-step.component';

/** The setup or the installation of a connection. */
@Component({
  selector: 'care-activities-subgroup-launch',
  imports: [CommonBoxComponent, OrderStepComponent],
  template: `
    <care-order-step [header]="header()" [(expanded)]="expanded">
      <ng-template>
        <care-activities-common-box class="box--icon-from-md" fullWidth boxType="HORIZON">
          @for (message of messages(); track $index) {
            <p>{{ message }}</p>
          }
        </care-activities-common-box>
        @for (row of [optionalMessage(), estimatedDate()]; track $index) {
          @if (row?.label) {
            <dl class="label-value">
              <dt>{{ row?.label }}:</dt>
              <dd>{{ row?.value }}</dd>
            </dl>
          }
        }
      </ng-template>
    </care-order-step>
  `,
})
export class ActivitiesSubgroupLaunchComponent {
  readonly title = input<string>();
  readonly messages = input<string[]>();
  /** The name of the state's icon. */
  readonly panelState = input<IconName>();
  readonly estimatedDate = input<WirePair>();
  readonly optionalMessage = input<WirePair>();
  readonly expanded = model(false);

  /**
   * A title 'Setup – 4711' becomes 'Setup ' and a date '15.01.2030 09:30' becomes '15.01.2030'.
   * Without an estimated date the pair still exists, but its label is undefined, which keeps the
   * header from showing it. The icon name is taken as it comes, not looked up as in getStepHeader,
   * and the colour does not depend on it.
   */
  protected readonly header = computed((): OrderStepHeader => ({
    title: getTitle(this.title()),
    expectedDate: { label: this.estimatedDate()?.label, value: getEstimatedDate(this.estimatedDate()) },
    icon: this.panelState(),
    iconColor: 'int-blue',
    expandable: true,
  }));
}
