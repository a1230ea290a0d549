import { Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { filter, map } from 'rxjs';
import { orElse } from './side-answer';

/**
 * For what others on the screen wait for, so that it pushes none of them away: undefined until it has come or its time
 * is over. What comes too late gets the place that was held for it.
 */
export const isInTime = (awaited: Signal<unknown>): Signal<boolean | undefined> =>
  toSignal(
    toObservable(awaited).pipe(
      filter((value) => value !== undefined),
      map(() => true),
      orElse(false),
    ),
  );
