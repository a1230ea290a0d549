import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest, map } from 'rxjs';
import { ReindeerFlyoutComponent } from './reindeer-flyout.component';
import { ReindeerJokeComponent } from './reindeer-joke.component';
import { injectResidentialSeasonEvent } from './season-event';
import { SeasonEventType } from './season-event-type';
import { SeasonEventsService } from './season-events.service';

type TeaserType = 'internet' | 'mobile' | 'generic';

const hints: Partial<Record<TeaserType, { picture: string; question: string }>> = {
  internet: { picture: 'assets/images/GuestWLAN.svg', question: 'SEASON_EVENTS.TOBBO.TEASER_CALL_INTERNET' },
  mobile: { picture: 'assets/images/MobilePayment.svg', question: 'SEASON_EVENTS.TOBBO.TEASER_CALL_MOBILE_PAYMENT' },
};

/** Tobbo peeks over what stands above, and hints at the product under which he hides. No page places it. */
@Component({
  selector: 'care-reindeer-teaser',
  imports: [ReindeerFlyoutComponent, ReindeerJokeComponent, TranslatePipe],
  template: `
    @if (showTeaser()) {
      <care-reindeer-flyout
        trackingLocation="dashboard"
        [trackingLabel]="'catch-me-' + (teaserType() ?? 'generic')"
        [showTeaserBubble]="!!hint()"
      >
        @if (hint(); as hint) {
          <p>{{ 'SEASON_EVENTS.TOBBO.FIND_TEASER' | translate }}</p>
          <p class="hint">
            <img [src]="hint.picture" width="90" height="100" alt="" />
            <span
              >{{ hint.question | translate }}<br />{{ 'SEASON_EVENTS.TOBBO.TEASER_CALL_TO_ACTION' | translate }}</span
            >
          </p>
        } @else if (teaserType()) {
          <care-reindeer-joke [includeTitle]="false" />
        }
      </care-reindeer-flyout>
    }
  `,
  styles: `
    care-reindeer-flyout {
      height: 50px;
      margin-top: -65px;
    }

    .hint {
      display: flex;
      align-items: center;
      gap: var(--space-6);
      margin-top: var(--space-4);
    }
  `,
})
export class ReindeerTeaserComponent {
  private readonly seasonEventsService = inject(SeasonEventsService);

  protected readonly showTeaser = injectResidentialSeasonEvent(SeasonEventType.FINDING_TOBBO);

  /** Unknown until the products are there. */
  protected readonly teaserType = toSignal(
    combineLatest([
      this.seasonEventsService.hasInternet(),
      this.seasonEventsService.hasMobileSubscriptionWithHub(),
    ]).pipe(map(([hasInternet, hasMobile]) => calculateTeaserType(hasInternet, hasMobile))),
  );

  protected readonly hint = computed(() => hints[this.teaserType() ?? 'generic']);
}

function calculateTeaserType(hasInternet: boolean, hasMobile: boolean): TeaserType {
  if (hasInternet && hasMobile) return Math.random() > 0.45 ? 'internet' : 'mobile';
  if (hasInternet) return 'internet';
  return hasMobile ? 'mobile' : 'generic';
}
