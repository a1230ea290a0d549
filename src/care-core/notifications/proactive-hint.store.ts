/*
 * Keeps the hint in an NgRx feature state and lets effects decide when to fetch it. The outcome of
 * the notifications comes first: an empty list or a failure dispatches `loadProactiveHint`, a
 * filled list dispatches the skip. The fetching effect takes the VCN of the selected customer and
 * turns the answer into a loaded or a failed action, which the reducer writes to the state. The
 * load can also be dispatched from outside, as `ProactiveHintStoreService` does.
 */
import { inject } from '@angular/core';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createAction, createFeature, createReducer, on, props, provideState, Store } from '@ngrx/store';
import { catchError, map, of, switchMap, withLatestFrom } from 'rxjs';
import { ActivitiesService } from '../activities/activities.service';
import { customerFeature } from '../customer/customer.store';
import { LoadError } from '../store/load-error';
import { untilLoggedOut } from '../store/log-out';
import { skipEmpty } from '../store/skip-empty';
import { ProactiveHintModel } from './notification';
import { notificationsFailed, notificationsLoaded } from './notifications.store';

export const loadProactiveHint = createAction('[Proactive Hint] Load Proactive Hint');
/**
 * An answer without a hint is a success too: `hint` is then absent and the reducer stores null.
 */
const proactiveHintLoaded = createAction(
  '[Proactive Hint] Load Proactive Hint success',
  props<{ hint?: ProactiveHintModel }>(),
);
const proactiveHintFailed = createAction('[Proactive Hint] Load Proactive Hint error', props<{ error: LoadError }>());
export const proactiveHintClosed = createAction('[Proactive Hint] User closed the Proactive Hint');
/**
 * Ends the loading without a request, for example when two notifications have arrived.
 */
const proactiveHintSkipped = createAction('[Proactive Hint] Skip Loading of Proactive Hint');

interface ProactiveHintState {
  /**
   * True from the start, before any load is dispatched, so that "not asked yet" does not look like
   * "no hint".
   */
  isLoading: boolean;
  error: LoadError | null;
  proactiveHint: ProactiveHintModel | null;
  /**
   * No reducer case sets this back to false, so a newly loaded hint stays closed.
   */
  userClosedProactiveHint: boolean;
  /**
   * Follows the last outcome, not the closing: it stays true after the user has closed the hint.
   */
  hasProactiveHintInitially: boolean;
}

const initialState: ProactiveHintState = {
  isLoading: true,
  error: null,
  proactiveHint: null,
  userClosedProactiveHint: false,
  hasProactiveHintInitially: false,
};

export const proactiveHintFeature = createFeature({
  name: 'proactiveHint',
  reducer: createReducer(
    initialState,
    on(loadProactiveHint, (state): ProactiveHintState => ({ ...state, isLoading: true, error: null })),
    on(proactiveHintLoaded, (state, { hint }): ProactiveHintState => ({
      ...state,
      isLoading: false,
      proactiveHint: hint ?? null,
      hasProactiveHintInitially: !!hint,
    })),
    on(proactiveHintFailed, (state, { error }): ProactiveHintState => ({
      ...state,
      isLoading: false,
      error,
      hasProactiveHintInitially: false,
    })),
    on(proactiveHintClosed, (state): ProactiveHintState => ({ ...state, userClosedProactiveHint: true })),
    on(proactiveHintSkipped, (state): ProactiveHintState => ({
      ...state,
      isLoading: false,
      hasProactiveHintInitially: false,
    })),
  ),
});

/**
 * A new load cancels the request still under way (`switchMap`). `catchError` sits inside the inner
 * stream: further out, the first failure would end the effect's own stream instead of just that
 * request.
 */
const effects = {
  loadProactiveHint$: createEffect(
    (actions = inject(Actions), store = inject(Store), activitiesService = inject(ActivitiesService)) =>
      actions.pipe(
        ofType(loadProactiveHint),
        withLatestFrom(store.select(customerFeature.selectSelectedCustomerVcn), (_, vcn) => vcn),
        skipEmpty(),
        switchMap((vcn) =>
          activitiesService.getProactiveHint(vcn).pipe(
            map((hint) => proactiveHintLoaded({ hint })),
            catchError((error: LoadError) => of(proactiveHintFailed({ error }))),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),

  /** A hint stands in the place of notifications, never beside them. */
  loadProactiveHintOnNotificationSuccess$: createEffect(
    (actions = inject(Actions)) =>
      actions.pipe(
        ofType(notificationsLoaded),
        map(({ response }) => (response?.notifications?.length ? proactiveHintSkipped() : loadProactiveHint())),
      ),
    { functional: true },
  ),

  loadProactiveHintOnNotificationError$: createEffect(
    (actions = inject(Actions)) =>
      actions.pipe(
        ofType(notificationsFailed),
        map(() => loadProactiveHint()),
      ),
    { functional: true },
  ),
};

/**
 * State and effects go together: without the effects, a load would set `isLoading` and nothing
 * would ever reset it.
 */
export const provideProactiveHintStore = () => [provideState(proactiveHintFeature), provideEffects(effects)];
