import { Component, computed, input } from '@angular/core';
import { ComponentStatus } from '@care-core';
import { ComponentStatusVisualizerComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { LineOptions } from '../sections/line-options';
import { OptionBundleComponent } from './option-bundle.component';

/** The offers that it is given as content, then a card for each booked option. */
@Component({
  selector: 'care-additional-packages',
  imports: [ComponentStatusVisualizerComponent, OptionBundleComponent, TranslatePipe],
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
      <care-component-status-visualizer [status]="lineOptions().subscriptionsStatus">
        @if (lineOptions().subscriptionsStatus === 'ERROR') {
          <button type="button" class="button" (click)="lineOptions().loadAgain()">
            {{ 'PRODUCTS_LOAD_ERROR.BUTTON' | translate }}
          </button>
        }
      </care-component-status-visualizer>
    }
  `,
  styles: 'care-component-status-visualizer { grid-column: 1 / -1; }',
  host: { class: 'card-grid' },
})
export class AdditionalPackagesComponent {
  readonly lineOptions = input.required<LineOptions>();
  readonly isLineMissing = input(false);

  /** A failure is always told: it would look as if nothing were booked. */
  protected readonly showComponentStatusVisualizerSubscriptions = computed(() => {
    const status = this.lineOptions().subscriptionsStatus;
    return status === ComponentStatus.ERROR || (this.isLineMissing() && status !== ComponentStatus.SUCCESS);
  });
}
