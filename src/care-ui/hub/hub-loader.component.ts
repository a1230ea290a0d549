import { Component, input, output } from '@angular/core';
import { ComponentStatus } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import { ComponentStatusVisualizerComponent } from '../waiting/component-status-visualizer.component';

/** Stands in the place of a hub that is loading, failed or empty. */
@Component({
  selector: 'care-hub-loader',
  imports: [ComponentStatusVisualizerComponent, TranslatePipe],
  template: `
    <div class="container">
      <care-component-status-visualizer [status]="status()">
        @if (status() === 'ERROR') {
          <button type="button" class="button" (click)="loadAgain.emit()">
            {{ 'PRODUCTS_LOAD_ERROR.BUTTON' | translate }}
          </button>
        }
      </care-component-status-visualizer>
    </div>
  `,
  styles: `
    @media (width < 1024px) {
      .container {
        width: auto;
        margin-inline: 0;
      }

      care-component-status-visualizer {
        border-inline: 0;
        border-radius: 0;
      }
    }
  `,
  host: { class: 'hub' },
})
export class HubLoaderComponent {
  readonly status = input<ComponentStatus | null>();
  readonly loadAgain = output<void>();
}
