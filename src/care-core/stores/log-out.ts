import { Action, ActionReducer, createAction } from '@ngrx/store';

export const loggedOut = createAction('[Session] Logged out');

/** Nothing of a customer stays in the store: with the log-out every slice starts anew. */
export function forgetOnLogOut<State>(reducer: ActionReducer<State>): ActionReducer<State> {
  return (state, action: Action) => reducer(action.type === loggedOut.type ? undefined : state, action);
}
