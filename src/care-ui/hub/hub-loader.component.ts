import { Component, input, output } from '@angular/core';
import { ComponentStatus } from '@care-core';
import { ComponentStatusVisualizerComponent } from '../waiting/component-status-visualizer.component';

/** Stands in the place of a hub that is loading, failed or empty. */
@Component({
  selector: 'care-hub-loader',
  imports: [ComponentStatusVisualizerComponent],
  template: `
    <div class="container">
      <care-component-status-visualizer [status]="status()" (loadAgain)="loadAgain.emit()" />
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
  readonly loadAgain = output();
}
