/*
 * Defines the slice that keeps one router per account number and loads it through
 * InternetDeviceService.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { KeyedEntry, keyedSlice } from '@care-core';
import { catchError, Observable, of } from 'rxjs';
import { InternetDeviceService } from './internet-device.service';
import { Router } from './router';

/** Without a router and an error, the line has none. */
export type RouterEntry = KeyedEntry<Router | null, 'accountNumber', 'router'>;

export const routerSlice = keyedSlice({
  name: 'internet.router',
  fields: { key: 'accountNumber', data: 'router' },
  types: {
    request: '[Internet] Request Router',
    load: '[Internet] Load Router',
    success: '[Internet] Load Router Success',
    error: '[Internet] Load Router Error',
  },
  load: ({ accountNumber }: { accountNumber: string }): Observable<Router | null> =>
    inject(InternetDeviceService)
      .getInternetRouter(accountNumber)
      .pipe(
        catchError((error: HttpErrorResponse) => {
          // A 404 becomes a successful load with null, so that a line without a router is data and
          // not an error. Anything else is thrown on, also the mapper's error for an incomplete
          // identifier, which has no status.
          if (error.status === 404) return of(null);
          throw error;
        }),
      ),
  retriesFailed: true,
});
