import { Injectable } from '@angular/core';
import { WirelineInternetDetails } from '@care-core';
import { Observable } from 'rxjs';
import { InternetDetailsEntry, internetDetailsSlice } from './internet-details.store';

/** What the subscription of each line holds: speeds, booster, options. It follows the customer's products. */
@Injectable({ providedIn: 'root' })
export class InternetDetailsStoreService {
  private readonly slice = internetDetailsSlice.connect();

  /** Emits whenever a load has ended, even a failed one. */
  getInternetDetails(accountNumber: string): Observable<InternetDetailsEntry> {
    return this.slice.entry({ accountNumber });
  }

  /** For a card's walk: fails when a load fails. */
  followInternetDetails(accountNumber: string, again = false): Observable<WirelineInternetDetails> {
    return this.slice.data({ accountNumber }, again);
  }

  /** No page calls it. */
  dispatchRequestInternetDetails(accountNumber: string): void {
    this.slice.request({ accountNumber });
  }
}
