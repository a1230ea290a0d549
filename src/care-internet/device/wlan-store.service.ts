import { inject, Injectable } from '@angular/core';
import { LoadError } from '@care-core';
import { createSelector, Store } from '@ngrx/store';
import { filter, Observable, of, switchMap } from 'rxjs';
import { Wlan } from './wlan';
import {
  selectLoadedWlanEntry,
  selectLoadedWlanLiveDataEntry,
  WlanEntry,
  wlanLiveDataSlice,
  wlanSlice,
} from './wlan.store';

/** The WLANs of each line. What was read from the router wins over the back end's records. */
@Injectable({ providedIn: 'root' })
export class WlanStoreService {
  private readonly store = inject(Store);
  private readonly recorded = wlanSlice.connect();
  private readonly live = wlanLiveDataSlice.connect();

  /** Asks only for the records. Emits whenever a load has ended, also a failed one. */
  getWlans(accountNumber: string): Observable<WlanEntry> {
    this.dispatchRequestWlans(accountNumber);
    const selectBestEntry = createSelector(
      selectLoadedWlanLiveDataEntry(accountNumber),
      selectLoadedWlanEntry(accountNumber),
      (live, recorded) => (live?.wlans ? live : recorded),
    );
    return this.store.select(selectBestEntry).pipe(filter((entry) => !!entry));
  }

  /** The same for a card's walk: fails when there is no list to be had. */
  followWlans(accountNumber: string, again = false): Observable<Wlan[]> {
    return this.store
      .select(selectLoadedWlanLiveDataEntry(accountNumber))
      .pipe(switchMap((live) => (live?.wlans ? of(live.wlans) : this.recorded.data({ accountNumber }, again))));
  }

  getWlansFromDevice(accountNumber: string): Observable<WlanEntry> {
    return this.live.entry({ accountNumber });
  }

  /** Only watches: there is an error while neither the records nor the router could be read. */
  selectWlansError(accountNumber: string): Observable<LoadError | null> {
    return this.store.select(
      createSelector(
        selectLoadedWlanLiveDataEntry(accountNumber),
        selectLoadedWlanEntry(accountNumber),
        (live, recorded) => (live?.error && recorded?.error) ?? null,
      ),
    );
  }

  reloadWlans(accountNumber: string): void {
    this.recorded.reload({ accountNumber });
    this.live.reload({ accountNumber });
  }

  /** For after a change. */
  reloadWlansFromDevice(accountNumber: string): void {
    this.live.reload({ accountNumber });
  }

  dispatchRequestWlans(accountNumber: string): void {
    this.recorded.request({ accountNumber });
  }

  requestWlansLiveData(accountNumber: string): void {
    this.live.request({ accountNumber });
  }
}
