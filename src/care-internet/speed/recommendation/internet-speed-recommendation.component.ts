import { Component, input } from '@angular/core';
import { TrackingDirective } from '@front-end-library';

/** The frame of what a recommendation says. It tells the analytics that it was seen. */
@Component({
  selector: 'care-internet-speed-recommendation',
  imports: [TrackingDirective],
  template: `
    <div
      class="stack"
      qoxTracking
      trackingMode="view"
      trackingProductCategory="internet-speed"
      [trackingLocation]="trackingLocation()"
      [trackingLabel]="trackingLabel()"
    >
      <p>
        <strong>{{ subtitle() }}</strong>
      </p>
      <ng-content />
    </div>
  `,
})
export class InternetSpeedRecommendationComponent {
  readonly subtitle = input.required<string>();
  readonly trackingLocation = input.required<string>();
  readonly trackingLabel = input.required<string>();
}
