/*
 * Lists the booked options of a line as cards and, below them, the status of that list when there
 * is something to tell. List, status and retry come from the same `lineOptions` object, so the
 * component loads nothing itself.
 */
import { Component, computed, input } from '@angular/core';
import { ComponentStatus } from '@care-core';
import { ComponentStatusVisualizerComponent } from '@care-ui';
import { LineOptions } from '../sections/line-options';
import { OptionBundleComponent } from './option-bundle.component';

/** The offers that it is given as content, then a card for each booked option. */
@Component({
  selector: 'care-additional-packages',
  imports: [ComponentStatusVisualizerComponent, OptionBundleComponent],
  template: `
    <ng-content />
    @for (option of lineOptions().options; track $index) {
      <care-option-bundle
        [title]="option.title"
        [description]="option.productInformation"
        [listTexts]="option.features"
        [link]="option.link"
      />
    }
    @if (showComponentStatusVisualizerSubscriptions()) {
      <care-component-status-visualizer
        [status]="lineOptions().subscriptionsStatus"
        (loadAgain)="lineOptions().loadAgain()"
      />
    }
  `,
  styles: 'care-component-status-visualizer { grid-column: 1 / -1; }',
  host: { class: 'card-grid' },
})
export class AdditionalPackagesComponent {
  readonly lineOptions = input.required<LineOptions>();
  /**
   * Widens the status display from failures to loading and empty lists.
   */
  readonly isLineMissing = input(false);

  /** A failure is always told: it would look as if nothing were booked. */
  protected readonly showComponentStatusVisualizerSubscriptions = computed(() => {
    const status = this.lineOptions().subscriptionsStatus;
    const hasFailed = status === ComponentStatus.ERROR || status === ComponentStatus.NOT_AUTHORIZED;
    // With LOADING or EMPTY the status appears only if `isLineMissing` is set; with ERROR it
    // appears either way. After SUCCESS the cards speak for themselves and no status is shown.
    return hasFailed || (this.isLineMissing() && status !== ComponentStatus.SUCCESS);
  });
}
