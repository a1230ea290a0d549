import { HttpClient } from '@angular/common/http';
import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { SESSION_END } from '@front-end-library';
import { defer, Observable, shareReplay, tap } from 'rxjs';

interface Question {
  answer: Observable<unknown>;
  time: number;
  isAnswered?: boolean;
}

/** In milliseconds: a card asks a frame later than a store. */
const SAME_MOMENT = 50;

/** In milliseconds: the code of a page that is opened first comes later than the customer. */
export const FIRST_LOAD = 1000;

/**
 * A GET request whose answer serves all who ask for it at the same moment, as when the customer is back. Who loads for
 * the first time may take an older one; all others may follow a change that it lacks.
 */
export function injectSharedGet(): <Answer>(address: string, maximumAge?: number) => Observable<Answer> {
  const http = inject(HttpClient);
  const asked = new Map<string, Question>();
  // The next customer asks at the same address.
  inject(SESSION_END)
    .pipe(takeUntilDestroyed())
    .subscribe(() => asked.clear());

  const ask = (address: string) => {
    const request = http.get(address).pipe(tap(() => (question.isAnswered = true)));
    const question: Question = {
      answer: request.pipe(shareReplay({ bufferSize: 1, refCount: true })),
      time: Date.now(),
    };
    asked.set(address, question);
    setTimeout(() => asked.delete(address), FIRST_LOAD);
    return question;
  };
  return <Answer>(address: string, maximumAge = 0) =>
    defer(() => {
      const last = asked.get(address);
      const age = Date.now() - (last?.time ?? 0);
      const isShared = age < maximumAge || (age < SAME_MOMENT && !last?.isAnswered);
      return ((isShared && last) || ask(address)).answer as Observable<Answer>;
    });
}
