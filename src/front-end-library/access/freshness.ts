import { HttpErrorResponse } from '@angular/common/http';
import { InjectionToken } from '@angular/core';
import { catchError, defer, EMPTY, filter, merge, NEVER, Observable, of, startWith, switchMap, tap } from 'rxjs';

/** The app tells through it that the customer is back: what stands on the screen may be old by now. */
export const CUSTOMER_BACK = new InjectionToken<Observable<unknown>>('customer back', { factory: () => NEVER });

interface OrderWatch {
  /** Well or badly: whatever the app keeps may be old by now. A change flow changes what nobody can foresee. */
  ended: (order: { isChangeFlow: boolean }) => void;
  /** No card is left that could tell the customer. */
  failedUnseen: () => void;
}

/** What the app gets to know of the cards' orders. */
export const ORDER_WATCH = new InjectionToken<OrderWatch>('order watch', {
  factory: () => ({ ended: () => undefined, failedUnseen: () => undefined }),
});

/** Whether two answers say the same, so that nothing need be drawn anew. For data as JSON has them. */
export const isSame = (one: unknown, other: unknown): boolean => JSON.stringify(one) === JSON.stringify(other);

/**
 * Asks anew on each occasion, whatever has become of the request before: a phone that sleeps cuts requests off. Once
 * there is an answer, a failure leaves it; until then `ifFailed` says what stands for one.
 *
 * A stream that has answered and goes on, such as a store's, brings its news itself. Only `changes` of the question
 * start it anew.
 */
export const keepFresh =
  <Substitute>(
    occasions: Observable<unknown>,
    ifFailed: (error: HttpErrorResponse) => Substitute,
    changes: Observable<unknown> = NEVER,
  ) =>
  <Answer>(ask: Observable<Answer>): Observable<Answer | Substitute> =>
    defer(() => {
      let isKnown = false;
      let goesOn = false;
      const answers = ask.pipe(
        tap({ next: () => (isKnown = goesOn = true), finalize: () => (goesOn = false) }),
        catchError((error: HttpErrorResponse) => (isKnown ? EMPTY : of(ifFailed(error)))),
      );
      return merge(occasions.pipe(filter(() => !goesOn)), changes).pipe(
        startWith(null),
        switchMap(() => answers),
      );
    });
