import { Component, computed, inject } from '@angular/core';
import { CareTrackingService, WirelineInternetDetails } from '@care-core';
import { CardState, cardWalk } from '@front-end-library';
import { map, Observable, switchMap, take, tap } from 'rxjs';
import { InternetBundleService } from '../line/internet-bundle.service';
import { InternetDetailsStoreService } from '../line/internet-details-store.service';
import { hasInternetSecurity } from '../line/internet-security-option';
import { subpageInternetLine } from '../line/subpage-internet-line';
import { InternetGuardComponent } from './internet-guard.component';
import { InternetSecurityLicencesComponent } from './internet-security-licences.component';
import { InternetSecurityModifyComponent } from './internet-security-modify.component';
import { InternetSecurityOrderComponent } from './internet-security-order.component';
import { InternetSecurityRelatedTopicsComponent } from './internet-security-related-topics.component';

/** Internet Security: the offer, or for customers who have it, licences and subscription. */
@Component({
  selector: 'care-internet-security-subpage',
  imports: [
    InternetGuardComponent,
    InternetSecurityLicencesComponent,
    InternetSecurityModifyComponent,
    InternetSecurityOrderComponent,
    InternetSecurityRelatedTopicsComponent,
  ],
  templateUrl: './internet-security-subpage.component.html',
})
export class InternetSecuritySubpageComponent {
  private readonly bundles = inject(InternetBundleService);
  private readonly details = inject(InternetDetailsStoreService);
  private readonly tracking = inject(CareTrackingService);

  protected readonly accountNumber = subpageInternetLine().accountNumber;
  protected readonly walk = cardWalk({
    subject: this.accountNumber,
    load: (accountNumber, again) =>
      again ? this.details.followInternetDetails(accountNumber, again) : this.loadAndTrackPage(accountNumber),
  });
  protected readonly hasInternetSecurity = computed(() => hasInternetSecurity(this.walk.content() ?? {}));
  protected readonly trackingCategory = computed(() => {
    if (this.walk.state() === CardState.INITIAL_LOADING) return undefined;
    return this.hasInternetSecurity() ? 'internet-security' : 'internet-security-order';
  });

  /** The page counts once, and not at all for a line that the customer doesn't have. */
  private loadAndTrackPage(accountNumber: string): Observable<WirelineInternetDetails> {
    let isTracked = false;
    const trackPage = (details: WirelineInternetDetails) => {
      if (isTracked) return;
      isTracked = true;
      this.tracking.trackPage('dashboard', hasInternetSecurity(details) ? 'security' : 'security-order');
    };

    return this.bundles.getInternetBundle(accountNumber).pipe(
      take(1),
      map((bundle) => this.bundles.getInternetItem(bundle)),
      switchMap(() =>
        this.details.followInternetDetails(accountNumber).pipe(tap({ next: trackPage, error: () => trackPage({}) })),
      ),
    );
  }
}
