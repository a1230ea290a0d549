import { Injectable } from '@angular/core';
import { required } from '@care-core';
import { map, Observable } from 'rxjs';
import { Router } from './router';
import { RouterEntry, routerSlice } from './router.store';

/** The router of each line. */
@Injectable({ providedIn: 'root' })
export class RouterStoreService {
  private readonly slice = routerSlice.connect();

  /** Emits whenever a load has ended, even a failed one. */
  getRouter(accountNumber: string): Observable<RouterEntry> {
    return this.slice.entry({ accountNumber });
  }

  /** For a card's walk: fails when a load fails, and without a router. */
  followRouter(accountNumber: string, again = false): Observable<Router> {
    return this.slice.data({ accountNumber }, again).pipe(map((router) => required(router, 'The line has no router')));
  }

  /** No page calls it. */
  dispatchRequestRouter(accountNumber: string): void {
    this.slice.request({ accountNumber });
  }
}
