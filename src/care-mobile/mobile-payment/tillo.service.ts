import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { getFormattedPrice } from '@care-core';
import { answerKey, backEndAddress, Written } from '@front-end-library';
import { map, Observable } from 'rxjs';

/** One subject for all cards: coming back during a cancellation, the customer gets the lists as they are after it. */
export const paymentsOf = (msisdn: string | null) => answerKey<TilloAuthorizationsResponse>('payments', msisdn ?? '');

/** What providers may bill to a line. A list that is missing is empty. */
export interface TilloAuthorizationsResponse {
  activeSubscriptions?: TilloAuthorization[];
  paymentAuthorizations?: TilloAuthorization[];
  /** They run until their end date. */
  cancelledSubscriptions?: TilloAuthorization[];
}

export interface TilloAuthorization {
  authorizationId: string;
  authorizationType: string;
  provider: string;
  /** Ready for display. */
  amount?: string;
  /** Ready for display: the day on which it renews itself or, once cancelled, ends. */
  endDate?: string;
}

interface TilloPaymentAmounts {
  /** In francs, for the running billing period. */
  totalMsisdnAmount: number | string;
}

/** The service through which a line pays other companies. */
@Injectable({ providedIn: 'root' })
export class TilloService {
  private readonly http = inject(HttpClient);
  private readonly written = inject(Written);

  getAuthorizations(vcn: string, msisdn: string): Observable<TilloAuthorizationsResponse> {
    return this.http
      .get<TilloAuthorizationsResponse | null>(
        backEndAddress`/qox/rir/tillo/authorizations/v1?vcn=${vcn}&msisdn=${msisdn}`,
      )
      .pipe(map((answer) => this.written.over(paymentsOf(msisdn), answer ?? {})));
  }

  /** Cancels a subscription, or withdraws an authorization. */
  deleteAuthorization(authorizationId: string, msisdn: string, type: string, provider: string): Observable<unknown> {
    return this.http
      .delete(
        backEndAddress`/qox/rir/tillo/authorizations/v1/${authorizationId}?msisdn=${msisdn}&type=${type}&provider=${provider}`,
      )
      .pipe(
        this.written.onceSaved(paymentsOf(msisdn), (lists: TilloAuthorizationsResponse) =>
          withEnded(lists, authorizationId),
        ),
      );
  }

  getPaymentAmounts(vcn: string, msisdn: string): Observable<TilloPaymentAmounts> {
    return this.http
      .get<TilloPaymentAmounts | null>(backEndAddress`/qox/rir/tillo/paymentAmounts/v1?vcn=${vcn}&msisdn=${msisdn}`)
      .pipe(
        map((amounts) => {
          if (!amounts || getFormattedPrice(amounts.totalMsisdnAmount) === '') {
            throw new Error('The answer holds no amount');
          }
          return amounts;
        }),
      );
  }
}

/** A shop's right is gone at once, a subscription runs out. */
export function withEnded(lists: TilloAuthorizationsResponse, authorizationId: string): TilloAuthorizationsResponse {
  const { activeSubscriptions, paymentAuthorizations, cancelledSubscriptions } = lists;
  const isEnded = (entry: TilloAuthorization) => entry.authorizationId === authorizationId;
  const goesOn = (entry: TilloAuthorization) => !isEnded(entry);
  const cancelled = activeSubscriptions?.filter(isEnded) ?? [];
  return {
    activeSubscriptions: activeSubscriptions?.filter(goesOn),
    paymentAuthorizations: paymentAuthorizations?.filter(goesOn),
    cancelledSubscriptions: cancelled.length
      ? [...(cancelledSubscriptions ?? []), ...cancelled]
      : cancelledSubscriptions,
  };
}
