import { inject, Injectable } from '@angular/core';
import { LoadError } from '@care-core';
import { createSelector, Store } from '@ngrx/store';
import { combineLatest, distinctUntilChanged, map, Observable, switchMap } from 'rxjs';
import { profilesOf, Wlan } from './wlan';
import {
  selectLastWord,
  selectLoadedWlanEntry,
  selectLoadedWlanLiveDataEntry,
  WlanEntry,
  wlanLiveDataSlice,
  wlanSaved,
  wlanSlice,
} from './wlan.store';

/** The WLANs of each line. What was read from the router wins over the back end's records. */
@Injectable({ providedIn: 'root' })
export class WlanStoreService {
  private readonly store = inject(Store);
  private readonly recorded = wlanSlice.connect();
  private readonly live = wlanLiveDataSlice.connect();

  /** Asks the router only where it was read before. Emits whenever a load has ended, even a failed one. */
  getWlans(accountNumber: string, again = false): Observable<WlanEntry> {
    const bestEntry = this.store.select(selectLoadedWlanLiveDataEntry(accountNumber)).pipe(
      map((live) => !!live?.wlans),
      distinctUntilChanged(),
      switchMap((isRead) =>
        isRead ? this.live.entry({ accountNumber }) : this.recorded.entry({ accountNumber }, again),
      ),
    );
    return combineLatest([bestEntry, this.store.select(selectLastWord(accountNumber))]).pipe(map(withLastWord));
  }

  /** The same for a card's walk: fails when there is no list to be had. */
  followWlans(accountNumber: string, again = false): Observable<Wlan[]> {
    return this.getWlans(accountNumber, again).pipe(
      map(({ wlans, error }) => {
        if (error) throw error;
        return wlans ?? [];
      }),
    );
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

  /** The router has taken a change. */
  noteSaved(accountNumber: string, wlan: Wlan): void {
    this.store.dispatch(wlanSaved({ accountNumber, wlan }));
  }

  dispatchRequestWlans(accountNumber: string): void {
    this.recorded.request({ accountNumber });
  }

  requestWlansLiveData(accountNumber: string): void {
    this.live.request({ accountNumber });
  }
}

function withLastWord([entry, lastWord]: [WlanEntry, Wlan[]]): WlanEntry {
  const wordOn = (wlan: Wlan) => lastWord.find((known) => profilesOf(known) === profilesOf(wlan));
  return { ...entry, wlans: entry.wlans && entry.wlans.map((wlan) => wordOn(wlan) ?? wlan) };
}
