import { Component } from '@angular/core';
import { CardTileSkeletonComponent, ComponentStatusVisualizerComponent, LoaderComponent } from '@care-ui';

@Component({
  selector: 'care-waiting-section',
  imports: [CardTileSkeletonComponent, ComponentStatusVisualizerComponent, LoaderComponent],
  template: `
    <div class="examples">
      <care-loader />
      <care-card-tile-skeleton />
      <care-component-status-visualizer status="LOADING" />
      <care-component-status-visualizer status="ERROR" />
      <care-component-status-visualizer status="EMPTY" emptyStateLabel="Sie haben noch keine Anrufe." />
    </div>
  `,
})
export default class WaitingSection {}
