import { Component } from '@angular/core';
import {
  ReindeerComponent,
  ReindeerFlyoutComponent,
  ReindeerFoundComponent,
  ReindeerTeaserComponent,
  SeasonEventsService,
  SeasonEventStoreService,
  SnowflakesComponent,
} from '@care-ui';
import { of } from 'rxjs';

/** Here every event runs, for a customer with internet. The flyouts show from 1024 px. */
@Component({
  selector: 'care-season-section',
  imports: [
    ReindeerComponent,
    ReindeerFlyoutComponent,
    ReindeerFoundComponent,
    ReindeerTeaserComponent,
    SnowflakesComponent,
  ],
  providers: [
    { provide: SeasonEventStoreService, useValue: { isEventActive: () => of(true) } },
    {
      provide: SeasonEventsService,
      useValue: { hasInternet: () => of(true), hasMobileSubscriptionWithHub: () => of(false), isIE: () => false },
    },
  ],
  template: `
    <div class="examples">
      <care-snowflakes />
      <care-reindeer subpage />
      <care-reindeer-found tipType="MOBILE_PAYMENT" />
      <care-reindeer-flyout subpage trackingLocation="gallery" trackingLabel="catch-me-internet">
        <care-reindeer-found tipType="WLAN" />
      </care-reindeer-flyout>
      <care-reindeer-teaser />
    </div>
  `,
  styles: `
    .examples {
      position: relative;
    }

    care-reindeer-teaser {
      justify-self: end;
      padding: 0 120px var(--space-12);
    }
  `,
})
export default class SeasonSection {}
