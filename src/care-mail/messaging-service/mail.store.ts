import { inject } from '@angular/core';
import { LoadError, untilLoggedOut } from '@care-core';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createEntityAdapter } from '@ngrx/entity';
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
import { catchError, filter, groupBy, map, mergeMap, of, switchMap, take } from 'rxjs';
import { MailService } from './mail.service';
import { MailStateItem, MessagingServiceModel } from './messaging-service.model';

/** Loads only what nobody has asked for yet. */
export const requestMessagingService = createAction(
  '[Mail] Request Messaging Service',
  props<{ accountNumber: string }>(),
);
export const loadMessagingService = createAction('[Mail] Load Messaging Service', props<{ accountNumber: string }>());
export const loadMessagingServiceSuccess = createAction(
  '[Mail] Load Messaging Service Success',
  props<{ accountNumber: string; messagingService: MessagingServiceModel }>(),
);
export const loadMessagingServiceError = createAction(
  '[Mail] Load Messaging Service Error',
  props<{ accountNumber: string; error: LoadError }>(),
);

const adapter = createEntityAdapter<MailStateItem>({ selectId: ({ accountNumber }) => accountNumber });

const mailFeature = createFeature({
  name: 'mail',
  reducer: createReducer(
    adapter.getInitialState(),
    on(loadMessagingService, (state, { accountNumber }) => {
      const messagingService = state.entities[accountNumber]?.messagingService ?? null;
      return adapter.setOne({ accountNumber, messagingService, loading: true, error: null }, state);
    }),
    on(loadMessagingServiceSuccess, (state, { accountNumber, messagingService }) =>
      adapter.setOne({ accountNumber, messagingService, loading: false, error: null }, state),
    ),
    on(loadMessagingServiceError, (state, { accountNumber, error }) =>
      adapter.setOne({ accountNumber, messagingService: null, loading: false, error }, state),
    ),
  ),
});

export const selectMailStateItem = (accountNumber: string) =>
  createSelector(mailFeature.selectEntities, (items) => items[accountNumber]);

export const selectLoadedMailStateItem = (accountNumber: string) =>
  createSelector(selectMailStateItem(accountNumber), (item) => (item?.loading ? null : item));

const effects = {
  request: createEffect(
    (actions = inject(Actions), store = inject(Store)) =>
      actions.pipe(
        ofType(requestMessagingService),
        mergeMap(({ accountNumber }) =>
          store.select(selectMailStateItem(accountNumber)).pipe(
            take(1),
            filter((item) => !item),
            map(() => loadMessagingService({ accountNumber })),
          ),
        ),
      ),
    { functional: true },
  ),

  /** Of an account's loads the newest counts. */
  load: createEffect(
    (actions = inject(Actions), mailService = inject(MailService)) =>
      actions.pipe(
        ofType(loadMessagingService),
        groupBy(({ accountNumber }) => accountNumber),
        mergeMap((loads) =>
          loads.pipe(
            switchMap(({ accountNumber }) =>
              mailService.getMessagingService(accountNumber).pipe(
                map((messagingService) => loadMessagingServiceSuccess({ accountNumber, messagingService })),
                catchError((error: LoadError) => of(loadMessagingServiceError({ accountNumber, error }))),
                untilLoggedOut(actions),
              ),
            ),
          ),
        ),
      ),
    { functional: true },
  ),
};

export const provideMailStore = () => [provideState(mailFeature), provideEffects(effects)];
