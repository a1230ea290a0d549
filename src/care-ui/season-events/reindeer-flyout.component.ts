import { booleanAttribute, Component, inject, InjectionToken, input } from '@angular/core';
import { VynMenuFlyout, VynMenuFlyoutContent, VynMenuFlyoutToggle } from '@design-system';
import { injectTracker, TrackerDirective, TrackingDirective, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { ReindeerComponent } from './reindeer.component';
import { injectSeasonEvent } from './season-event';
import { SeasonEventType } from './season-event-type';

/** The artist who drew the reindeer, and the page that shows the artwork. */
const REINDEER_CREDITS = new InjectionToken('reindeer credits', {
  factory: () => ({ artist: 'Tarvelo Design', url: 'https://design.tarvelo.example/tobbo' }),
});

/** The reindeer as a button that opens a panel with the content. Shows only while the game runs, on wide screens. */
@Component({
  selector: 'care-reindeer-flyout',
  imports: [
    ReindeerComponent,
    TrackerDirective,
    TrackingDirective,
    TranslatePipe,
    VynMenuFlyout,
    VynMenuFlyoutContent,
    VynMenuFlyoutToggle,
  ],
  template: `
    @if (showTobbo()) {
      <div [qoxTracker]="tracker" qoxTracking trackingMode="view" [trackingLabel]="trackingLabel()">
        <vyn-menu-flyout direction="top-left" [displayChangeCallback]="trackOpening">
          <vyn-menu-flyout-toggle qoxTracking trackingAction="click" [trackingLabel]="trackingLabel()">
            <care-reindeer [subpage]="subpage()" />
            <span class="sr-only">{{ 'SEASON_EVENTS.TOBBO.SR_HINT' | translate }}</span>
            @if (showTeaserBubble()) {
              <span class="bubble" aria-hidden="true">{{ 'SEASON_EVENTS.TOBBO.TEASER_BUBBLE' | translate }}</span>
            }
          </vyn-menu-flyout-toggle>
          <vyn-menu-flyout-content>
            <ng-content />
            <p class="credits" lang="en">
              Artwork by <button type="button" (click)="openCredits()">{{ credits.artist }}</button>
            </p>
          </vyn-menu-flyout-content>
        </vyn-menu-flyout>
      </div>
    }
  `,
  styleUrl: './reindeer-flyout.component.scss',
  host: { class: 'hidden-md-down', '[class.subpage]': 'subpage()', '[hidden]': '!showTobbo()' },
})
export class ReindeerFlyoutComponent {
  readonly subpage = input(false, { transform: booleanAttribute });
  readonly showTeaserBubble = input(false, { transform: booleanAttribute });
  readonly trackingLabel = input<string>();
  readonly trackingLocation = input<string>();

  private readonly windowRef = inject(WindowRef);
  protected readonly credits = inject(REINDEER_CREDITS);
  protected readonly tracker = injectTracker(this.trackingLocation, 'reindeer_xmas_2019');
  protected readonly showTobbo = injectSeasonEvent(SeasonEventType.FINDING_TOBBO);

  protected readonly trackOpening = (display: string): void => {
    if (display === 'open') this.tracker.track('view', 'get-info');
  };

  protected openCredits(): void {
    this.windowRef.secureOpen(this.credits.url, '_blank');
  }
}
