import { inject } from '@angular/core';
import { isSame } from '@front-end-library';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createAction, createFeature, createReducer, on, props, provideState, Store } from '@ngrx/store';
import { catchError, EMPTY, filter, map, of, switchMap, withLatestFrom } from 'rxjs';
import { LoadError } from '../store/load-error';
import { untilLoggedOut } from '../store/log-out';
import { refreshed } from '../store/refreshed';
import { UserModel } from './user.model';
import { UserService } from './user.service';

export const loadUser = createAction('[User] Load User', props<{ exchangeId?: string }>());
export const userLoaded = createAction('[User] User load success', props<{ user: UserModel }>());
const userFailed = createAction('[User] User load fail', props<{ error: LoadError }>());
export const removeUser = createAction('[User] Remove User');

interface UserState {
  isLoading: boolean;
  error: LoadError | undefined;
  /** A failed load leaves the earlier user in place. */
  user: UserModel | undefined;
}

const initialState: UserState = { isLoading: false, error: undefined, user: undefined };

export const userFeature = createFeature({
  name: 'user',
  reducer: createReducer(
    initialState,
    on(loadUser, (state): UserState => ({ ...state, isLoading: true, error: undefined })),
    on(userLoaded, (state, { user }): UserState => ({ ...state, isLoading: false, user })),
    on(userFailed, (state, { error }): UserState => ({ ...state, isLoading: false, error })),
    on(removeUser, (state): UserState => ({ ...state, user: undefined })),
  ),
});

const effects = {
  load: createEffect(
    (actions = inject(Actions), userService = inject(UserService)) =>
      actions.pipe(
        ofType(loadUser),
        switchMap(({ exchangeId }) =>
          userService.getUser(exchangeId).pipe(
            map((user) => userLoaded({ user })),
            catchError((error: LoadError) => of(userFailed({ error }))),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),

  /** Behind the page, since a failed load leads to the error page. Another user brings everything else along. */
  renew: createEffect(
    (actions = inject(Actions), store = inject(Store), userService = inject(UserService)) =>
      actions.pipe(
        ofType(refreshed),
        switchMap(() =>
          userService.getUser().pipe(
            catchError(() => EMPTY),
            untilLoggedOut(actions),
          ),
        ),
        withLatestFrom(store.select(userFeature.selectUser)),
        filter(([user, stored]) => !isSame(user, stored)),
        map(([user]) => userLoaded({ user })),
      ),
    { functional: true },
  ),
};

export const provideUserStore = () => [provideState(userFeature), provideEffects(effects)];
