/*
 * Asks the back end for the credit of one prepaid line, in the current language, and checks the
 * amount before it passes the answer on. Nothing is kept here; that is left to the store.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { injectLanguage } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

export enum PrepaidBalanceState {
  SUFFICIENT = 'SUFFICIENT',
  LOW = 'LOW',
  EXCEEDED = 'EXCEEDED',
}

export interface PrepaidBalance {
  /** Francs, as a decimal number: "0" when the credit is used up, below that when it is exceeded. */
  amount: string;
  state?: PrepaidBalanceState;
}

@Injectable({ providedIn: 'root' })
export class PrepaidBalanceService {
  private readonly http = inject(HttpClient);
  private readonly language = injectLanguage();

  getPrepaidBalance(vcn: string, subscriptionId: string): Observable<PrepaidBalance> {
    return this.http
      .get<PrepaidBalance>(
        backEndAddress`/qox/rir/v1/prepaidBalance/customers/${vcn}/subscriptions/${subscriptionId}/prepaidBalance`,
        { params: { language: this.language() } },
      )
      .pipe(
        map(({ amount, state }) => {
          // `parseFloat` gives NaN for a missing amount, while "0" and "-5.20" pass. A throw
          // inside `map` becomes an error of the stream, so callers see it as a failed load and
          // not as a credit.
          if (Number.isNaN(parseFloat(amount))) throw new Error('The answer holds no credit');
          return { amount, state };
        }),
      );
  }
}
