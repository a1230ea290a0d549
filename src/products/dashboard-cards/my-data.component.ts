/*
 * Shows the customer's data on a card and leads to the page where they can be changed. Customer,
 * company flag and segment are read once, together, and the computed signals hand them to the
 * template. A click first records the visit, then waits for the session context and then
 * navigates. A failed recording does not stop that chain.
 */
import { Component, computed, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import {
  CarePhoneNumberFormattedPipe,
  CustomerStoreService,
  CustomerUrlFactoryService,
  InteractionsService,
  UrlService,
  UserStoreService,
} from '@care-core';
import { CARD_KIT, CardTileSkeletonComponent, injectIsTileView } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, combineLatest, Observable, of, switchMap, take } from 'rxjs';
import { injectIsMinimalLoading } from './minimal-loading';

/** The customer's name and contact details, for a dashboard. It leads to the profile. No page places it. */
@Component({
  selector: 'care-my-data',
  imports: [CARD_KIT, CardTileSkeletonComponent, CarePhoneNumberFormattedPipe, TranslatePipe],
  templateUrl: './my-data.component.html',
})
export class MyDataComponent {
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly interactionsService = inject(InteractionsService);
  private readonly urls = inject(CustomerUrlFactoryService);
  private readonly urlService = inject(UrlService);
  private readonly router = inject(Router);
  private readonly destroyRef = inject(DestroyRef);

  /**
   * Stays undefined until all three sources have answered. After that take(1) ends the stream, so
   * later changes to the customer do not reach an open card.
   */
  private readonly data = toSignal(
    combineLatest({
      customer: this.customerStoreService.selectCustomer(),
      isCompany: this.customerStoreService.isCompany(),
      isSmeCustomer: this.customerStoreService.isSmeCustomer(),
    }).pipe(take(1)),
  );

  protected readonly skeletonLines = ['14_30', '16_50', '16_60', '16_40', '14_30', '16_60', '16_50'];
  protected readonly tracker = injectTracker('dashboard', 'my-data');
  protected readonly isTile = injectIsTileView();
  /**
   * Follows the clock alone, not the data: it may turn false while the customer is still
   * undefined.
   */
  protected readonly isLoading = injectIsMinimalLoading();
  protected readonly customer = computed(() => this.data()?.customer);
  protected readonly isCompany = computed(() => !!this.data()?.isCompany);
  private readonly isSmeCustomer = computed(() => !!this.data()?.isSmeCustomer);

  /**
   * A tile goes by the company flag, the full card by the segment. A company outside the SME
   * segment therefore has the business title only on the tile.
   */
  protected readonly titleKey = computed(() => {
    const isBusiness = this.isTile() ? this.isCompany() : this.isSmeCustomer();
    return isBusiness ? 'DASHBOARD.MY_DATA_SME.TITLE' : 'MY_DATA.TITLE';
  });

  /**
   * An arrow function, so that it keeps its object when it is passed on as a value.
   */
  protected readonly onDetailLinkClicked = (): void => {
    // take(1) stands after switchMap, so a later session context does not navigate again. The
    // destroy reference is passed in because a click runs outside the injection context; if the
    // card goes before the answer, no navigation follows.
    this.recordVisit()
      .pipe(
        switchMap(() => this.userStoreService.selectLegacySessionContext()),
        take(1),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe((sessionContext) => {
        // Before the data have arrived the segment counts as not SME, so an early click leads to
        // /myprofile.
        if (this.isSmeCustomer()) this.urlService.navigateToUrl(this.urls.createMyDataCompanyUrl(sessionContext));
        else void this.router.navigate(['/myprofile']);
      });
  };

  /** Answers once, even when nothing could be recorded. */
  private recordVisit(): Observable<unknown> {
    const customer = this.customer();
    // Without a customer there is nothing to post, but a value must still come, or the click would
    // lead nowhere.
    if (!customer) return of(null);

    // The first user is enough; without take(1) each change of the user would post another visit.
    // catchError stands last, so it covers reading the user as well as posting.
    return this.userStoreService.selectUser().pipe(
      take(1),
      switchMap((user) => this.interactionsService.postInteraction(user, customer)),
      catchError(() => of(null)),
    );
  }
}
