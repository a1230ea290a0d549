import { Component, input } from '@angular/core';
import { ReindeerFlyoutComponent, ReindeerFoundComponent } from '@care-ui';

/** The reindeer's hiding place. It stands alone so that no page waits for its drawing. */
@Component({
  selector: 'care-internet-reindeer',
  imports: [ReindeerFlyoutComponent, ReindeerFoundComponent],
  template: `
    <care-reindeer-flyout subpage trackingLabel="catch-me-internet" [trackingLocation]="trackingLocation()">
      <care-reindeer-found tipType="WLAN" />
    </care-reindeer-flyout>
  `,
})
export class InternetReindeerComponent {
  readonly trackingLocation = input.required<string>();
}
