import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { SESSION_END } from '@front-end-library';
import { BehaviorSubject, defer, finalize, first, Observable, switchMap } from 'rxjs';

/**
 * For requests that could undo each other: each one waits until those before it have ended, well or badly. What still
 * waits at the log-out is never sent: it would go out in the name of the next customer.
 */
export function createTurns(): <Answer>(request: () => Observable<Answer>) => Observable<Answer> {
  const queue = new BehaviorSubject<symbol[]>([]);
  inject(SESSION_END)
    .pipe(takeUntilDestroyed())
    .subscribe(() => queue.next([]));

  return (request) =>
    defer(() => {
      const ticket = Symbol();
      queue.next([...queue.value, ticket]);
      return queue.pipe(
        first(([next]) => next === ticket),
        switchMap(request),
        finalize(() => queue.next(queue.value.filter((other) => other !== ticket))),
      );
    });
}
