import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { getFormattedPrice } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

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

  getAuthorizations(vcn: string, msisdn: string): Observable<TilloAuthorizationsResponse> {
    return this.http
      .get<TilloAuthorizationsResponse | null>(
        backEndAddress`/qox/rir/tillo/authorizations/v1?vcn=${vcn}&msisdn=${msisdn}`,
      )
      .pipe(map((answer) => answer ?? {}));
  }

  /** Cancels a subscription, or withdraws an authorization. */
  deleteAuthorization(authorizationId: string, msisdn: string, type: string, provider: string): Observable<unknown> {
    return this.http.delete(
      backEndAddress`/qox/rir/tillo/authorizations/v1/${authorizationId}?msisdn=${msisdn}&type=${type}&provider=${provider}`,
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
