import { Injectable } from '@angular/core';
import { Change, LoadError } from '@care-core';
import { combineLatest, distinctUntilChanged, map, Observable, switchMap } from 'rxjs';
import { profilesOf, Wlan } from './wlan';
import { WlanEntry, wlanLiveDataSlice, wlanSlice } from './wlan.store';

/** The WLANs of each line. What was read from the router wins over the back end's records. */
@Injectable({ providedIn: 'root' })
export class WlanStoreService {
  private readonly recorded = wlanSlice.connect();
  private readonly live = wlanLiveDataSlice.connect();

  /** Asks the router only where it was read before. Emits whenever a load has ended, even a failed one. */
  getWlans(accountNumber: string, again = false): Observable<WlanEntry> {
    return this.live.storedData(accountNumber).pipe(
      map((wlans) => !!wlans),
      distinctUntilChanged(),
      switchMap((isRead) =>
        isRead ? this.live.entry({ accountNumber }) : this.recorded.entry({ accountNumber }, again),
      ),
    );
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
    return combineLatest([this.live.storedError(accountNumber), this.recorded.storedError(accountNumber)]).pipe(
      map(([live, recorded]) => live && recorded),
    );
  }

  reloadWlans(accountNumber: string): void {
    this.recorded.reload({ accountNumber });
    this.live.reload({ accountNumber });
  }

  /** The router has taken a change. It restarts then and can't be read, and the records lag behind. */
  noteSaved(accountNumber: string, wlan: Wlan, change: Change<Wlan>): void {
    const changeOne: Change<Wlan[]> = (wlans) =>
      wlans.map((one) => (profilesOf(one) === profilesOf(wlan) ? change(one) : one));
    this.recorded.write({ accountNumber }, changeOne);
    this.live.update({ accountNumber }, changeOne);
  }

  /** No page calls it. */
  dispatchRequestWlans(accountNumber: string): void {
    this.recorded.request({ accountNumber });
  }

  /** No page calls it. */
  requestWlansLiveData(accountNumber: string): void {
    this.live.request({ accountNumber });
  }
}
