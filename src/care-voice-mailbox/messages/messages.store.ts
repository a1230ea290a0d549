import { HttpErrorResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { groupUntilLoggedOut, keyedSlice, LoadError } from '@care-core';
import { CardSubjects } from '@front-end-library';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createEntityAdapter, EntityState } from '@ngrx/entity';
import { Action, ActionCreator, createReducer, createSelector, on } from '@ngrx/store';
import { catchError, exhaustMap, map, mergeMap, Observable, of, tap, withLatestFrom } from 'rxjs';
import { VoxiloService } from '../voxilo.service';
import { VoxiloMessagesModel, VoxiloMessageState } from './message.model';
import * as voxilo from './messages.actions';
import { MessageAction, VoxiloMessageError } from './messages.actions';

interface VoxiloMessagesEntry {
  msisdn: string;
  loading: boolean;
  /** Of the load, or of the last change. */
  error: LoadError | VoxiloMessageError | null;
  data: VoxiloMessagesModel | null;
}

type MessagesState = EntityState<VoxiloMessagesEntry>;

export const messagesSlice = keyedSlice({
  name: 'voxilo.messages',
  fields: { key: 'msisdn', data: 'data' },
  types: {
    request: '[Voxilo] request messages',
    load: '[Voxilo] load messages',
    success: '[Voxilo] messages load success',
    error: '[Voxilo] messages load error',
    alreadyLoaded: '[Voxilo] messages already loaded',
  },
  load: ({ msisdn }: { msisdn: string }) => inject(VoxiloService).getVoxiloMessages(msisdn),
});

/** Of whatever shows messages: it waits for the changes under way. Greetings and settings need not. */
export const messagesSubject = (msisdn: string) => `messages ${msisdn}`;

export const provideMessagesStore = () => [messagesSlice.provide(messagesReducer), provideEffects(effects)];

export const isChangeError = (error: VoxiloMessagesEntry['error']): error is VoxiloMessageError =>
  !!error && 'errorResponse' in error;

const selectVoxiloMessagesError = (msisdn: string) =>
  createSelector(messagesSlice.selectEntry(msisdn), (entry): VoxiloMessagesEntry['error'] => entry?.error ?? null);

export const voxiloMessagesSelectors = {
  selectLoadedVoxiloMessages: messagesSlice.selectLoadedEntry,
  selectVoxiloMessagesError,
  selectVoxiloMessagesLoading: (msisdn: string) =>
    createSelector(messagesSlice.selectEntry(msisdn), (entry) => !!entry?.loading),
  selectFailedMessageAction: (msisdn: string, messageId: string) =>
    createSelector(selectVoxiloMessagesError(msisdn), (error) =>
      isChangeError(error) && error.messageId === messageId ? error.action : undefined,
    ),
  selectMessagesBulkErrorState: (msisdn: string) =>
    createSelector(selectVoxiloMessagesError(msisdn), (error) =>
      isChangeError(error) ? error.errorMessageState : undefined,
    ),
};

/** Loading never reads an entry's error, so it can do with the errors of changes too. */
function messagesReducer(state: MessagesState | undefined, action: Action): MessagesState {
  const loaded = messagesSlice.reducer(state as ReturnType<typeof messagesSlice.reducer>, action);
  return changesReducer(loaded, action);
}

const adapter = createEntityAdapter<VoxiloMessagesEntry>({ selectId: ({ msisdn }) => msisdn });

const changesReducer = createReducer<MessagesState>(
  adapter.getInitialState(),
  on(
    voxilo.markMessageAsReadSuccess,
    voxilo.archiveMessageSuccess,
    voxilo.deleteMessageSuccess,
    voxilo.deleteMessageBulkSuccess,
    voxilo.clearMessagesError,
    (state, { msisdn }) => setError(state, msisdn, null),
  ),
  on(voxilo.archiveMessageError, voxilo.deleteMessageError, voxilo.deleteMessageBulkError, (state, { msisdn, error }) =>
    setError(state, msisdn, error),
  ),
);

/** An entry that says the same stays the same object: for each new one the page asks about its permissions. */
function setError(state: MessagesState, id: string, error: VoxiloMessageError | null): MessagesState {
  if (state.entities[id]?.error === error) return state;
  return adapter.updateOne({ id, changes: { loading: false, error } }, state);
}

type MessageEdit = (messages: VoxiloMessagesModel, messageId: string) => VoxiloMessagesModel;

/** A message that was archived or deleted meanwhile stays so. */
const markAsRead: MessageEdit = (messages, messageId) => {
  const message = messages.newMessages.find(({ id }) => id === messageId);
  if (!message) return messages;

  const others = without(messages, [messageId]);
  return { ...others, readMessages: [{ ...message, state: VoxiloMessageState.READ }, ...others.readMessages] };
};

const archive: MessageEdit = (messages, messageId) => {
  const message = [...messages.newMessages, ...messages.readMessages].find(({ id }) => id === messageId);
  if (!message) return messages;

  const others = without(messages, [messageId]);
  return {
    ...others,
    archivedMessages: [...others.archivedMessages, { ...message, state: VoxiloMessageState.ARCHIVED }],
  };
};

function without(messages: VoxiloMessagesModel, ids: string[]): VoxiloMessagesModel {
  const isLeft = ({ id }: { id: string }) => !ids.includes(id);
  return {
    newMessages: messages.newMessages.filter(isLeft),
    readMessages: messages.readMessages.filter(isLeft),
    archivedMessages: messages.archivedMessages.filter(isLeft),
  };
}

function idsOfGroup(messages: VoxiloMessagesModel | null, state: VoxiloMessageState): string[] {
  if (!messages) return [];
  const { newMessages, readMessages, archivedMessages } = messages;
  const group = state === VoxiloMessageState.ARCHIVED ? archivedMessages : [...newMessages, ...readMessages];
  return group.map(({ id }) => id);
}

/** Changes run side by side, each once: a row waits for the answer to its own. */
const effects = {
  markMessageAsRead: changeOfMessage('markVoxiloMessageAsRead', markAsRead, {
    request: voxilo.markMessageAsRead,
    success: voxilo.markMessageAsReadSuccess,
    failure: voxilo.markMessageAsReadError,
  }),
  archiveMessage: changeOfMessage('archiveVoxiloMessage', archive, {
    request: voxilo.archiveMessage,
    success: voxilo.archiveMessageSuccess,
    failure: voxilo.archiveMessageError,
    action: 'archive',
  }),
  deleteMessage: changeOfMessage('deleteVoxiloMessage', (messages, id) => without(messages, [id]), {
    request: voxilo.deleteMessage,
    success: voxilo.deleteMessageSuccess,
    failure: voxilo.deleteMessageError,
    action: 'delete',
  }),
  deleteMessageBulk: createEffect(
    (
      actions = inject(Actions),
      voxiloService = inject(VoxiloService),
      subjects = inject(CardSubjects),
      slice = messagesSlice.connect(),
    ) =>
      actions.pipe(
        ofType(voxilo.deleteMessageBulk),
        mergeMap(({ msisdn, messageStates, messageStates: [messageState] }) =>
          subjects.order(messagesSubject(msisdn), voxiloService.deleteMessagesBulk(msisdn, messageStates)).pipe(
            withLatestFrom(slice.storedData(msisdn)),
            tap(([, stored]) => {
              // By their ids: what arrives from now on is none of them.
              const deleted = idsOfGroup(stored, messageState);
              slice.write({ msisdn }, (messages) => without(messages, deleted));
            }),
            map(() => voxilo.deleteMessageBulkSuccess({ msisdn, messageState })),
            catchError((errorResponse: HttpErrorResponse) =>
              of(voxilo.deleteMessageBulkError({ msisdn, error: { errorResponse, errorMessageState: messageState } })),
            ),
          ),
        ),
      ),
    { functional: true },
  ),
};

type CreatorOf<Payload> = ActionCreator<string, (payload: Payload) => Payload & Action>;

interface MessageActions {
  request: CreatorOf<{ msisdn: string; messageId: string }>;
  success: CreatorOf<{ msisdn: string; messageId: string }>;
  failure: CreatorOf<{ msisdn: string; error: VoxiloMessageError }>;
  action?: MessageAction;
}

function changeOfMessage(
  change: 'markVoxiloMessageAsRead' | 'archiveVoxiloMessage' | 'deleteVoxiloMessage',
  edit: MessageEdit,
  { request, success, failure, action }: MessageActions,
) {
  return createEffect(
    (
      actions = inject(Actions),
      voxiloService = inject(VoxiloService),
      subjects = inject(CardSubjects),
      slice = messagesSlice.connect(),
    ): Observable<Action> =>
      actions.pipe(
        ofType(request),
        groupUntilLoggedOut(actions, ({ msisdn, messageId }) => `${msisdn} ${messageId}`),
        mergeMap((requests) =>
          requests.pipe(
            exhaustMap(({ msisdn, messageId }) =>
              subjects.order(messagesSubject(msisdn), voxiloService[change](msisdn, messageId)).pipe(
                tap(() => slice.write({ msisdn }, (messages) => edit(messages, messageId))),
                map(() => success({ msisdn, messageId })),
                catchError((errorResponse: HttpErrorResponse) =>
                  of(failure({ msisdn, error: { errorResponse, messageId, action } })),
                ),
              ),
            ),
          ),
        ),
      ),
    { functional: true },
  );
}
