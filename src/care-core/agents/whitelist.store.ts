/*
 * Keeps the whitelist answer in the store and fetches it on the first demand. The lazy-load action
 * makes the effect look at the state, and if that is still null, the service is asked and its
 * answer stored for the selectors to emit.
 */
import { inject } from '@angular/core';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createAction, createFeature, createReducer, on, props, provideState, Store } from '@ngrx/store';
import { catchError, exhaustMap, filter, map, of, switchMap, take } from 'rxjs';
import { untilLoggedOut } from '../store/log-out';
import { VaVavezir4AgentsWhitelistService } from './va-vavezir-4-agents-whitelist.service';

/**
 * The object keeps a stored no apart from no answer yet: { isWhitelisted: false } is truthy, so
 * the effect does not ask again.
 */
interface AgentWhitelistResult {
  isWhitelisted: boolean;
}

export const lazyLoadVaVavezir4AgentsWhitelist = createAction('[WhitelistStore] LazyLoadVaVavezir4AgentsWhitelist');
const vaVavezir4AgentsWhitelistLoaded = createAction(
  '[WhitelistStore] VaVavezir4AgentsWhitelistLoaded',
  props<{ vaVavezir4AgentsWhitelist: AgentWhitelistResult }>(),
);

export const whitelistFeature = createFeature({
  name: 'whitelist-store',
  reducer: createReducer<{ vaVavezir4AgentsWhitelist: AgentWhitelistResult | null }>(
    { vaVavezir4AgentsWhitelist: null },
    on(vaVavezir4AgentsWhitelistLoaded, (_, { vaVavezir4AgentsWhitelist }) => ({ vaVavezir4AgentsWhitelist })),
  ),
});

/**
 * While one request runs, exhaustMap drops further load actions, so cards that open together share
 * it. The error is caught inside the inner stream, which stores a failure as false and keeps the
 * effect alive for later actions.
 */
const effects = {
  lazyLoad: createEffect(
    (actions = inject(Actions), store = inject(Store), whitelist = inject(VaVavezir4AgentsWhitelistService)) =>
      actions.pipe(
        ofType(lazyLoadVaVavezir4AgentsWhitelist),
        exhaustMap(() =>
          store.select(whitelistFeature.selectVaVavezir4AgentsWhitelist).pipe(
            take(1),
            filter((result) => !result),
            switchMap(() => whitelist.isAgentOnVaVavezir4AgentsWhitelist()),
            catchError(() => of(false)),
            map((isWhitelisted) => vaVavezir4AgentsWhitelistLoaded({ vaVavezir4AgentsWhitelist: { isWhitelisted } })),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),
};

export const provideWhitelistStore = () => [provideState(whitelistFeature), provideEffects(effects)];
