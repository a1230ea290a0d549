import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { SESSION_END } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import { Action, ActionReducer, createAction } from '@ngrx/store';
import { groupBy, MonoTypeOperatorFunction, takeUntil } from 'rxjs';

export const loggedOut = createAction('[Session] Logged out');

/** Nothing of a customer stays in the store: with the log-out every slice starts anew. */
export function forgetOnLogOut<State>(reducer: ActionReducer<State>): ActionReducer<State> {
  return (state, action: Action) => reducer(action.type === loggedOut.type ? undefined : state, action);
}

export const provideSessionEnd = () => ({
  provide: SESSION_END,
  useFactory: () => inject(Actions).pipe(ofType(loggedOut)),
});

/** For effects: drops the answer to what was asked before the log-out. */
export function untilLoggedOut<T>(actions: Actions): MonoTypeOperatorFunction<T> {
  return takeUntil(actions.pipe(ofType(loggedOut)));
}

/** For effects: `groupBy` alone would keep the customer's ids for ever. */
export function groupUntilLoggedOut<T>(actions: Actions, keyOf: (value: T) => string) {
  return groupBy(keyOf, { duration: () => actions.pipe(ofType(loggedOut)) });
}

/** For the constructor of a service that keeps something of the customer outside the store. */
export function onLogOut(forget: () => void): void {
  inject(Actions).pipe(ofType(loggedOut), takeUntilDestroyed()).subscribe(forget);
}
