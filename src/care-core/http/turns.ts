import { BehaviorSubject, defer, finalize, first, Observable, switchMap } from 'rxjs';

/** For requests that could undo each other: each one waits until those before it have ended, well or badly. */
export function createTurns(): <Answer>(request: () => Observable<Answer>) => Observable<Answer> {
  const queue = new BehaviorSubject<symbol[]>([]);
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
