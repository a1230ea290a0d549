import { inject } from '@angular/core';
import { keepFresh, keepSame } from '@front-end-library';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import {
  createAction,
  createFeature,
  createReducer,
  createSelector,
  on,
  props,
  provideState,
  Store,
} from '@ngrx/store';
import { map, switchMap, take } from 'rxjs';
import { ActivitiesService } from '../activities/activities.service';
import { customerFeature, customerLoaded } from '../customer/customer.store';
import { LoadError } from '../store/load-error';
import { untilLoggedOut } from '../store/log-out';
import { ordered, refreshed } from '../store/refreshed';
import { skipEmpty } from '../store/skip-empty';
import { userFeature } from '../user/user.store';
import { NotificationsResponse } from './notification';

export const loadNotifications = createAction('[Notifications] Load Notifications');
export const notificationsLoaded = createAction(
  '[Notifications] Load Notifications Success',
  props<{ response: NotificationsResponse | null }>(),
);
export const notificationsFailed = createAction(
  '[Notifications] Load Notifications Error',
  props<{ error: LoadError }>(),
);

interface NotificationsState {
  isLoading: boolean;
  error: LoadError | null;
  response: NotificationsResponse | null;
  hasNotificationsInitially: boolean;
}

const initialState: NotificationsState = {
  isLoading: true,
  error: null,
  response: null,
  hasNotificationsInitially: false,
};

export const notificationsFeature = createFeature({
  name: 'notifications',
  reducer: createReducer(
    initialState,
    on(loadNotifications, (state): NotificationsState => ({ ...state, isLoading: true, error: null })),
    on(notificationsLoaded, (state, { response }): NotificationsState => ({
      ...state,
      isLoading: false,
      response: keepSame(state.response, { ...response }),
      hasNotificationsInitially: !!response?.notifications?.length,
    })),
    on(notificationsFailed, (state, { error }): NotificationsState => ({ ...state, isLoading: false, error })),
  ),
});

/** Whom to ask for, once that is known. A user with a low registration level has no customer number and needs none. */
const selectRecipient = createSelector(
  userFeature.selectUser,
  customerFeature.selectSelectedCustomer,
  (user, customer) => {
    if (!user || !customer?.bavn || (user.isRegLevelAbove24 && !customer.vcn)) return undefined;
    return { regLevelAbove24: user.isRegLevelAbove24, vcn: customer.vcn ?? '', bavn: customer.bavn };
  },
);

const effects = {
  loadNotificationsWhenCustomerIsLoaded: createEffect(
    (actions = inject(Actions)) =>
      actions.pipe(
        ofType(customerLoaded),
        map(() => loadNotifications()),
      ),
    { functional: true },
  ),

  loadNotifications$: createEffect(
    (actions = inject(Actions), store = inject(Store), activitiesService = inject(ActivitiesService)) =>
      actions.pipe(
        ofType(loadNotifications),
        switchMap(() =>
          store.select(selectRecipient).pipe(
            take(1),
            skipEmpty(),
            switchMap(({ regLevelAbove24, vcn, bavn }) =>
              activitiesService.getNotifications(regLevelAbove24, vcn, bavn),
            ),
            map((response) => notificationsLoaded({ response })),
            keepFresh(actions.pipe(ofType(refreshed, ordered)), (error: LoadError) => notificationsFailed({ error })),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),
};

export const provideNotificationsStore = () => [provideState(notificationsFeature), provideEffects(effects)];
