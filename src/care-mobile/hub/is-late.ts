import { computed, Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { map, startWith, switchMap, timer } from 'rxjs';

/**
 * So long, in milliseconds, a hub holds back what would be pushed away from a finger when an answer comes. Whoever
 * waits for a slow one can use the rest meanwhile.
 */
const A_MOMENT = 1000;

/** Whether the answer was missing when the moment of this line was over; undefined until then. */
export const isLate = (line: () => unknown, answer: Signal<unknown>): Signal<boolean | undefined> =>
  toSignal(
    toObservable(computed(line)).pipe(
      switchMap(() =>
        timer(A_MOMENT).pipe(
          map(() => answer() === undefined),
          startWith(undefined),
        ),
      ),
    ),
  );
