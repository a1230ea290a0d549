import { inject } from '@angular/core';
import { keepFresh, keepSame } from '@front-end-library';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createAction, createFeature, createReducer, on, props, provideState } from '@ngrx/store';
import { map, switchMap } from 'rxjs';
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
    on(userLoaded, (state, { user }): UserState => ({
      isLoading: false,
      error: undefined,
      user: keepSame(state.user, user),
    })),
    on(userFailed, (state, { error }): UserState => ({ ...state, isLoading: false, error })),
    on(removeUser, (state): UserState => ({ ...state, user: undefined })),
  ),
});

const effects = {
  /** A failed first load leads to the error page, a failed renewal to nothing. */
  load: createEffect(
    (actions = inject(Actions), userService = inject(UserService)) =>
      actions.pipe(
        ofType(loadUser),
        switchMap(({ exchangeId }) =>
          userService.getUser(exchangeId).pipe(
            map((user) => userLoaded({ user })),
            keepFresh(actions.pipe(ofType(refreshed)), (error: LoadError) => userFailed({ error })),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),
};

export const provideUserStore = () => [provideState(userFeature), provideEffects(effects)];
