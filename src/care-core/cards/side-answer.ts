import { HttpErrorResponse } from '@angular/common/http';
import { computed, inject, Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { CUSTOMER_BACK, isSame, keepFresh } from '@front-end-library';
import {
  catchError,
  distinctUntilChanged,
  MonoTypeOperatorFunction,
  Observable,
  of,
  skip,
  startWith,
  switchMap,
  take,
  timeout,
} from 'rxjs';

interface SideAnswerOptions<Question, Substitute> {
  /** What stands for a failure, as long as no earlier answer is known. */
  ifFailed?: (error: HttpErrorResponse) => Substitute;
  /** An id: the answer stays while the same subject is asked about once more, such as a record that has changed. */
  subject?: (question: Question) => unknown;
}

/**
 * Something a screen can do without, such as a price or a link's address: undefined until it comes, and when it fails.
 * The question reads signals; another one drops the answer and asks again. All is asked anew when the customer is back.
 */
export function sideAnswer<Question, Answer, Substitute = undefined>(
  question: () => Question,
  ask: (question: Question) => Observable<Answer>,
  { ifFailed, subject = (question) => question }: SideAnswerOptions<Question, Substitute> = {},
): Signal<Answer | Substitute | undefined> {
  const customerBack = inject(CUSTOMER_BACK);
  const questions = toObservable(computed(question, { equal: isSame }));
  return toSignal(
    questions.pipe(
      distinctUntilChanged(isSame, subject),
      switchMap(() =>
        questions.pipe(
          take(1),
          switchMap(ask),
          keepFresh(customerBack, (error) => ifFailed?.(error), questions.pipe(skip(1))),
          startWith(undefined),
        ),
      ),
    ),
    { equal: isSame },
  );
}

const TIME_LIMIT_MS = 5000;

/** For an answer that a screen waits for but can do without: one that is late counts as a failure. */
export const inTime = <Answer>(): MonoTypeOperatorFunction<Answer> => timeout({ first: TIME_LIMIT_MS });

/** The same with a substitute. */
export const orElse =
  <Substitute>(substitute: Substitute) =>
  <Answer>(answer: Observable<Answer>): Observable<Answer | Substitute> =>
    answer.pipe(
      inTime(),
      catchError(() => of(substitute)),
    );
