/*
 * Finds the internet line of the page, loads its details and decides from their options between
 * the offer and the cards for subscribers. The account number of `line` feeds `walk`, which holds
 * the state and content of the load. From that content come `hasInternetSecurity` and, in turn,
 * the tracking category. The page view is tracked once the first load is over.
 */
import { Component, computed, inject } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { CareTrackingService } from '@care-core';
import { CardState, cardWalk } from '@front-end-library';
import { filter, take } from 'rxjs';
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
  private readonly details = inject(InternetDetailsStoreService);
  private readonly tracking = inject(CareTrackingService);

  protected readonly line = subpageInternetLine();
  protected readonly walk = cardWalk({
    subject: this.line.accountNumber,
    // `again` tells the store service whether this is a repeated attempt, such as the one after a
    // closed error.
    load: (accountNumber, again) => this.details.followInternetDetails(accountNumber, again),
  });
  /**
   * Without content, while loading or after a failure, this works on an empty object. The page
   * then counts as one without the product, and the offer is what remains.
   */
  protected readonly hasInternetSecurity = computed(() => hasInternetSecurity(this.walk.content() ?? {}));
  protected readonly trackingCategory = computed(() =>
    this.hasInternetSecurity() ? 'internet-security' : 'internet-security-order',
  );

  /**
   * Waiting for the first load matters because the name of the page depends on the options. A
   * failed load also ends the wait and counts as `security-order`. The name is read when the view
   * is tracked, and a later load that reveals the subscription doesn't report a second view.
   */
  constructor() {
    // The page counts once, and not at all for a line that the customer doesn't have.
    toObservable(computed(() => !!this.line.product() && this.walk.state() !== CardState.INITIAL_LOADING))
      .pipe(filter(Boolean), take(1), takeUntilDestroyed())
      .subscribe(() =>
        this.tracking.trackPage('dashboard', this.hasInternetSecurity() ? 'security' : 'security-order'),
      );
  }
}
