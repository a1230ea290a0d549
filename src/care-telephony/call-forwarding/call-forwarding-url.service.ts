/*
 * Builds the addresses of two portal pages from the session context and an account number. Both
 * methods return a stream that delivers one address and completes, so the caller can open it
 * without cleaning up.
 */
import { inject, Injectable } from '@angular/core';
import { CustomerStoreService, TelephonyUrlFactoryService, UserStoreService } from '@care-core';
import { combineLatest, map, Observable, take } from 'rxjs';
import { VoipItem } from '../voip-item';

/** The pages of the telephony portal for the forwardings that the app cannot set. */
@Injectable({ providedIn: 'root' })
export class CallForwardingUrlService {
  private readonly urls = inject(TelephonyUrlFactoryService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);

  createSchedulerUrl({ bavn, phoneNumber }: VoipItem): Observable<string> {
    // The context may change later, and take(1) keeps a change from producing a second address.
    return this.userStoreService.selectLegacySessionContext().pipe(
      take(1),
      map((context) => this.urls.createCallForwardingUrl(bavn, phoneNumber, context)),
    );
  }

  /**
   * Uses the customer's account and not that of a number, and waits until both context and account
   * are there.
   */
  createRemainAvailableUrl(): Observable<string> {
    return combineLatest([
      this.userStoreService.selectLegacySessionContext(),
      this.customerStoreService.selectCustomerBavn(),
    ]).pipe(
      take(1),
      map(([context, bavn]) => this.urls.createRemainAvailableUrl(bavn, context)),
    );
  }
}
