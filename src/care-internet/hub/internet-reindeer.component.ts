import { Component } from '@angular/core';
import { ReindeerFlyoutComponent, ReindeerFoundComponent } from '@care-ui';

/** The reindeer's hiding place in the hub. It stands alone so that the hub doesn't wait for its drawing. */
@Component({
  selector: 'care-internet-reindeer',
  imports: [ReindeerFlyoutComponent, ReindeerFoundComponent],
  template: `
    <care-reindeer-flyout subpage trackingLabel="catch-me-internet" trackingLocation="internet-hub">
      <care-reindeer-found tipType="WLAN" />
    </care-reindeer-flyout>
  `,
})
export class InternetReindeerComponent {}
