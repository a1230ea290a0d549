import { HttpErrorResponse } from '@angular/common/http';
import { computed, inject, Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { CUSTOMER_BACK, isSame } from '@front-end-library';
import {
  catchError,
  defer,
  distinctUntilChanged,
  EMPTY,
  Observable,
  of,
  repeat,
  retry,
  startWith,
  switchMap,
  tap,
  timeout,
} from 'rxjs';

/**
 * Something a screen can do without, such as a price or a link's address: undefined until it comes, and when it fails.
 * The question reads signals; another one drops the answer and asks again. What has failed is asked again when the
 * customer is back.
 */
export function sideAnswer<Question, Answer>(
  question: () => Question,
  ask: (question: Question) => Observable<Answer>,
): Signal<Answer | undefined> {
  const customerBack = inject(CUSTOMER_BACK);
  return toSignal(
    toObservable(computed(question)).pipe(
      switchMap((question) =>
        defer(() => ask(question)).pipe(retry({ delay: () => customerBack }), startWith(undefined)),
      ),
    ),
  );
}

/** A side answer that may be another one when the customer is back, and that a screen tells apart from a failed one. */
export function renewedAnswer<Question, Answer, Substitute>(
  question: () => Question,
  ask: (question: Question) => Observable<Answer>,
  ifFailed: (error: HttpErrorResponse) => Substitute,
): Signal<Answer | Substitute | undefined> {
  const customerBack = inject(CUSTOMER_BACK);
  return sideAnswer(question, (question) => ask(question).pipe(renewedWhen(customerBack, ifFailed)));
}

/** Asks again whenever the customer is back. The substitute stands only where no earlier answer is known. */
export const renewedWhen =
  <Substitute>(customerBack: Observable<unknown>, ifFailed: (error: HttpErrorResponse) => Substitute) =>
  <Answer>(answer: Observable<Answer>): Observable<Answer | Substitute> =>
    defer(() => {
      let isKnown = false;
      return answer.pipe(
        tap(() => (isKnown = true)),
        catchError((error: HttpErrorResponse) => (isKnown ? EMPTY : of(ifFailed(error)))),
        repeat({ delay: () => customerBack }),
        distinctUntilChanged<Answer | Substitute>(isSame),
      );
    });

const TIME_LIMIT_MS = 5000;

/** For an answer that a screen waits for but can do without: the substitute comes when it fails or is late. */
export const orElse =
  <Substitute>(substitute: Substitute) =>
  <Answer>(answer: Observable<Answer>): Observable<Answer | Substitute> =>
    answer.pipe(
      timeout({ first: TIME_LIMIT_MS }),
      catchError(() => of(substitute)),
    );
