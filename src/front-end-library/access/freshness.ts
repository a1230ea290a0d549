import { HttpErrorResponse } from '@angular/common/http';
import { InjectionToken } from '@angular/core';
import { catchError, defer, EMPTY, filter, merge, NEVER, Observable, of, startWith, switchMap, tap } from 'rxjs';

/** The app tells through it that the customer is back: what stands on the screen may be old by now. */
export const CUSTOMER_BACK = new InjectionToken<Observable<unknown>>('customer back', { factory: () => NEVER });

interface OrderWatch {
  /** Well or badly: what the app keeps may be old by now. A change flow that went well changes more than is known. */
  ended: (order: { isChangeFlow: boolean }) => void;
  /** Names an order for other pages, given its title. */
  nameOrder: (title: string) => string;
  /** What was told of an earlier try no longer holds. */
  begun: (name: string) => void;
  /** Nobody was on the screen who could tell the customer. */
  failedUnseen: (name: string) => void;
}

/** What the app gets to know of the cards' orders. */
export const ORDER_WATCH = new InjectionToken<OrderWatch>('order watch', {
  factory: () => ({
    ended: () => undefined,
    nameOrder: (title) => title,
    begun: () => undefined,
    failedUnseen: () => undefined,
  }),
});

/** Whether two answers say the same, so that nothing need be drawn anew. A missing field is as good as an undefined one. */
export function isSame(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isRecord(one) || !isRecord(other) || Object.getPrototypeOf(one) !== Object.getPrototypeOf(other)) return false;

  const fields = Object.keys({ ...one, ...other });
  // What has no fields to compare, such as a sound, is only the same as itself.
  if (!fields.length && !isPlain(one)) return one.valueOf() === other.valueOf();
  return fields.every((field) => isSame(one[field], other[field]));
}

/**
 * For whoever keeps answers: one that says the same changes nothing, so that nothing is drawn anew. Also of an answer
 * that has changed, whatever is the same in it stays the same object.
 */
export function keepSame<T>(stored: T, answer: T): T {
  if (isSame(stored, answer)) return stored;
  if (Array.isArray(stored) && Array.isArray(answer)) {
    return answer.map((part: unknown, index) => keepSame<unknown>(stored[index], part)) as T;
  }
  if (!isRecord(stored) || !isRecord(answer) || !isPlain(stored) || !isPlain(answer)) return answer;
  return Object.fromEntries(Object.entries(answer).map(([key, part]) => [key, keepSame(stored[key], part)])) as T;
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

const isPlain = (value: object) => Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;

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
