import { HttpErrorResponse, HttpInterceptorFn, HttpRequest } from '@angular/common/http';
import { inject } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { combineLatest, map, merge, Observable, of, switchMap, take, takeUntil, throwIfEmpty, timer } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { injectChosenLanguage } from '../language/language';
import { loggedOut } from '../store/log-out';
import { UserStoreService } from '../user/user-store.service';
import { createUuid } from './uuid';

export enum HeaderParameter {
  ZYB_BUSINESS_TX_ID = 'ZYB-BusinessTx-ID',
  ZYB_REQUEST_ID = 'ZYB-Request-ID',
  CACHECONTROL = 'Cache-Control',
  PRAGMA = 'Pragma',
  LANG = 'lang',
  CHANNEL = 'channel',
  TYPE = 'X-QOX-CUST-TYPE',
  SEGMENT = 'X-QOX-CUST-SEG',
}

type Headers = Partial<Record<HeaderParameter, string>>;

/** What loads the user, and what anybody may read. */
const addressesForEverybody = [
  'user/profile',
  '/permittedObjects',
  '/permissions/usecase',
  'assets/i18n',
  'assets/tos',
];
const customerAddress = 'qox/rir/customers';
const longestWait = 30_000;

/** The same for all requests of one start of the app. */
const businessTxId = createUuid();

/** Tells the back end who asks. A request waits until that is known; headers of its own stay. */
export const headerInterceptor: HttpInterceptorFn = (request, next) => {
  const language = injectChosenLanguage()();
  const headers: Headers = {
    [HeaderParameter.ZYB_BUSINESS_TX_ID]: businessTxId,
    [HeaderParameter.ZYB_REQUEST_ID]: createUuid(),
    [HeaderParameter.CACHECONTROL]: 'no-cache',
    [HeaderParameter.PRAGMA]: 'no-cache',
    ...(language && { [HeaderParameter.LANG]: language }),
  };
  return getCustomerHeaders(request.url).pipe(
    switchMap((customerHeaders) => next(addMissingHeaders(request, { ...headers, ...customerHeaders }))),
  );
};

function getCustomerHeaders(url: string): Observable<Headers> {
  if (addressesForEverybody.some((address) => url.includes(address))) return of({});

  const channel = inject(UserStoreService).selectUserChannel();
  if (url.includes(customerAddress)) {
    return waitFor(channel.pipe(map((value) => ({ [HeaderParameter.CHANNEL]: value }))), url);
  }
  const customerStoreService = inject(CustomerStoreService);
  return waitFor(
    combineLatest({
      [HeaderParameter.CHANNEL]: channel,
      [HeaderParameter.TYPE]: customerStoreService.selectCustomerType(),
      [HeaderParameter.SEGMENT]: customerStoreService.selectCustomerSegment(),
    }),
    url,
  );
}

/** A log-out ends the wait: the next customer must not send what the last one asked. */
function waitFor(headers: Observable<Headers>, url: string): Observable<Headers> {
  return headers.pipe(
    take(1),
    takeUntil(merge(inject(Actions).pipe(ofType(loggedOut)), timer(longestWait))),
    throwIfEmpty(() => new HttpErrorResponse({ url, statusText: 'No customer is logged in' })),
  );
}

function addMissingHeaders<T>(request: HttpRequest<T>, headers: Headers): HttpRequest<T> {
  const missing = Object.entries(headers).filter(([name]) => !request.headers.has(name));
  return request.clone({ setHeaders: Object.fromEntries(missing) });
}
