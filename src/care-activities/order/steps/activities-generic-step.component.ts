/*
 * Shows a step whose header and rows arrive ready-made, so nothing is computed here. The expected
 * date leads the body, followed by the entries in their given order, as a list or as a single
 * pair.
 */
import { Component, input, model } from '@angular/core';
import { LabelValueListComponent } from '../../detail/label-value-list.component';
import { LabelValueComponent } from '../../detail/label-value.component';
import { WireListPair } from '../../detail/wire-pair';
import { GenericEntry, GenericStep } from '../order-detail.model';
import { OrderStepComponent } from '../order-step.component';

@Component({
  selector: 'care-activities-generic-step',
  imports: [LabelValueComponent, LabelValueListComponent, OrderStepComponent],
  template: `
    @let step = genericStep();
    <care-order-step [header]="step.genericStepHeader" [(expanded)]="expanded">
      <ng-template>
        <care-activities-common-label-value [labelValuePair]="step.genericStepHeader.expectedDate" />
        @for (entry of step.genericLabelValues; track $index) {
          @if (isLabelValueListPair(entry)) {
            <care-activities-common-label-value-list [labelValueListPair]="entry" />
          } @else {
            <care-activities-common-label-value [labelValuePair]="entry" />
          }
        }
      </ng-template>
    </care-order-step>
  `,
})
export class ActivitiesGenericStepComponent {
  readonly genericStep = input.required<GenericStep>();
  readonly expanded = model(false);

  /**
   * The presence of the key decides, not its content: an entry with an empty values array still
   * goes to the list component. The first check is needed because the in operator throws on null
   * or undefined.
   */
  protected isLabelValueListPair(entry: GenericEntry): entry is Required<WireListPair> {
    return !!entry && 'values' in entry;
  }
}
