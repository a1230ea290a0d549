import { Injectable } from '@angular/core';
import { LoadError } from '@care-core';
import { Observable } from 'rxjs';
import { PrepaidBalance } from './prepaid-balance.service';
import { prepaidBalanceSlice } from './prepaid-balance.store';

/**
 * The credit of each prepaid line, by its `bundleIntegrationId`. A failed load is tried again by the next one who asks.
 * No page uses more of it than `checkAndLoadPrepaidBalance`.
 */
@Injectable({ providedIn: 'root' })
export class PrepaidBalanceStoreService {
  private readonly slice = prepaidBalanceSlice.connect();

  /** For a card's walk: waits for a load that runs, and fails when the load of this line fails. */
  checkAndLoadPrepaidBalance(vcn: string, subscriptionId: string, again = false): Observable<PrepaidBalance> {
    return this.slice.data({ vcn, subscriptionId }, again);
  }

  loadPrepaidBalance(vcn: string, subscriptionId: string): void {
    this.slice.reload({ vcn, subscriptionId });
  }

  selectPrepaidBalanceBySubscriptionId(subscriptionId: string): Observable<PrepaidBalance | null> {
    return this.slice.storedData(subscriptionId);
  }

  hasPrepaidBalanceServiceError(subscriptionId: string): Observable<LoadError | null> {
    return this.slice.storedError(subscriptionId);
  }
}
