import { inject, Injectable } from '@angular/core';
import { required } from '@care-core';
import { first, map, Observable, switchMap } from 'rxjs';
import { InternetDeviceService } from './internet-device.service';
import { InternetDeviceIdentifier, Router } from './router';
import { RouterEntry, routerSlice } from './router.store';
import { WlanKeys } from './wlan';

/** The router of each line. */
@Injectable({ providedIn: 'root' })
export class RouterStoreService {
  private readonly slice = routerSlice.connect();
  private readonly devices = inject(InternetDeviceService);

  /** Emits whenever a load has ended, even a failed one. */
  getRouter(accountNumber: string): Observable<RouterEntry> {
    return this.slice.entry({ accountNumber });
  }

  /** For a card's walk: fails when a load fails, and without a router. */
  followRouter(accountNumber: string, again = false): Observable<Router> {
    return this.slice.data({ accountNumber }, again).pipe(map((router) => required(router, 'The line has no router')));
  }

  /** For requests that name the router: they wait for it, and one that has failed to load is asked for anew. */
  sendToRouter<Answer>(
    accountNumber: string,
    request: (identifier: InternetDeviceIdentifier) => Observable<Answer>,
  ): Observable<Answer> {
    return this.followRouter(accountNumber).pipe(
      first(),
      switchMap(({ identifier }) => request(identifier)),
    );
  }

  /** They are kept nowhere: each time the router is asked. */
  getWlanKeys(accountNumber: string): Observable<WlanKeys> {
    return this.sendToRouter(accountNumber, (identifier) => this.devices.getWlanKeys(identifier));
  }

  /** No page calls it. */
  dispatchRequestRouter(accountNumber: string): void {
    this.slice.request({ accountNumber });
  }
}
