import { computed, inject, Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { CUSTOMER_BACK } from '@front-end-library';
import { catchError, defer, Observable, of, retry, startWith, switchMap, timeout } from 'rxjs';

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

const TIME_LIMIT_MS = 5000;

/** For an answer that a screen waits for but can do without: the substitute comes when it fails or is late. */
export const orElse =
  <Substitute>(substitute: Substitute) =>
  <Answer>(answer: Observable<Answer>): Observable<Answer | Substitute> =>
    answer.pipe(
      timeout({ first: TIME_LIMIT_MS }),
      catchError(() => of(substitute)),
    );
