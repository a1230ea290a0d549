import { Component } from '@angular/core';
import { ComponentStatus } from '@care-core';
import { CardTileSkeletonComponent, ComponentStatusVisualizerComponent, LoaderComponent } from '@care-ui';

@Component({
  selector: 'care-waiting-section',
  imports: [CardTileSkeletonComponent, ComponentStatusVisualizerComponent, LoaderComponent],
  template: `
    <div class="examples">
      <care-loader />
      <care-card-tile-skeleton />
      <care-component-status-visualizer [status]="ComponentStatus.LOADING" />
      <care-component-status-visualizer [status]="ComponentStatus.ERROR" />
      <care-component-status-visualizer
        [status]="ComponentStatus.EMPTY"
        emptyStateLabel="Sie haben noch keine Anrufe."
      />
    </div>
  `,
})
export default class WaitingSection {
  protected readonly ComponentStatus = ComponentStatus;
}
