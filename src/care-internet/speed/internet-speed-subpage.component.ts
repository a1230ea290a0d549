/*
 * Runs the speed page for one line at a time, keyed by that line's account number. The page waits
 * until a recommendation is set, and goes back to waiting when the account number changes.
 * Separately it follows the internet details, so that a booster recommendation can be hidden once
 * the line has the booster. Device checks are taken once, when the component is created.
 */
import { Component, computed, inject, linkedSignal } from '@angular/core';
import { CareTrackingService, sideAnswer } from '@care-core';
import { ComponentStatusVisualizerComponent } from '@care-ui';
import { UserAgentService } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, map } from 'rxjs';
import { InternetDetailsStoreService } from '../line/internet-details-store.service';
import { subpageInternetLine } from '../line/subpage-internet-line';
import { InternetBoosterInformationComponent } from './booster/internet-booster-information.component';
import { HomeAppComponent } from './home-app.component';
import { InternetSpeedTestComponent } from './internet-speed-test.component';
import { InternetSpeedComponent } from './internet-speed.component';
import { InternetSpeedRecommendation } from './recommendation/recommendation-choice';
import { SpeedRecommendationsComponent } from './recommendation/speed-recommendations.component';

/** How fast a line is, what could make it faster, and how to measure it. */
@Component({
  selector: 'care-internet-speed-subpage',
  imports: [
    ComponentStatusVisualizerComponent,
    HomeAppComponent,
    InternetBoosterInformationComponent,
    InternetSpeedComponent,
    InternetSpeedTestComponent,
    SpeedRecommendationsComponent,
    TranslatePipe,
  ],
  templateUrl: './internet-speed-subpage.component.html',
  styles: `
    /* The cards load behind the loader, at their real width, and appear together. */
    .waiting {
      height: 0;
      overflow: hidden;
      visibility: hidden;
    }
  `,
})
export class InternetSpeedSubpageComponent {
  private readonly details = inject(InternetDetailsStoreService);
  private readonly userAgent = inject(UserAgentService);

  protected readonly line = subpageInternetLine();
  protected readonly isDesktop = this.userAgent.isDesktop();
  protected readonly isAndroidOrIos = this.userAgent.isAndroidDevice() || this.userAgent.isIosDevice();
  /**
   * Answers with an error are dropped rather than read as "no booster". An answer without details,
   * or without the flag, does count as false.
   */
  protected readonly hasToolkitAbo = sideAnswer(this.line.accountNumber, (accountNumber) =>
    this.details.getInternetDetails(accountNumber).pipe(
      filter(({ error }) => !error),
      map(({ internetDetails }) => !!internetDetails?.hasInternetBoosterAbo),
    ),
  );

  /**
   * A new account number puts this back to undefined, so a recommendation for the previous line
   * can't be shown for the next one.
   */
  protected readonly recommendation = linkedSignal<string, InternetSpeedRecommendation | undefined>({
    source: this.line.accountNumber,
    computation: () => undefined,
  });
  /**
   * Compare with undefined, not by truthiness: NONE is the enum's 0, and a plain falsy check would
   * keep the loader up for it.
   */
  protected readonly showLoader = computed(() => this.recommendation() === undefined);
  /** The recommendation stands for the visit, but the customer may have ordered the booster meanwhile. */
  protected readonly shouldHideRecommendationTile = computed(() => {
    const recommendation = this.recommendation();
    // While the details are unknown, hasToolkitAbo is undefined and the tile stays visible.
    if (recommendation === InternetSpeedRecommendation.INTERNET_BOOSTER) return !!this.hasToolkitAbo();
    return recommendation === InternetSpeedRecommendation.NONE;
  });

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'internet/speed', 'pointOfInterest', 'internet_speed_check');
  }
}
