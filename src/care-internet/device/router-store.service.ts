import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { Router } from './router';
import { RouterEntry, routerSlice } from './router.store';

/** The router of each line, loaded once. */
@Injectable({ providedIn: 'root' })
export class RouterStoreService {
  private readonly slice = routerSlice.connect();

  /** Emits whenever a load has ended, even a failed one. */
  getRouter(accountNumber: string): Observable<RouterEntry> {
    return this.slice.entry({ accountNumber });
  }

  /** For a card's walk: fails when a load fails. */
  followRouter(accountNumber: string, again = false): Observable<Router> {
    return this.slice.data({ accountNumber }, again);
  }

  /** No page calls it. */
  dispatchRequestRouter(accountNumber: string): void {
    this.slice.request({ accountNumber });
  }
}
