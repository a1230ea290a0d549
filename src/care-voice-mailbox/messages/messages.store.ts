import { HttpErrorResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { groupUntilLoggedOut, keyedSlice, LoadError, untilLoggedOut } from '@care-core';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createEntityAdapter, EntityState } from '@ngrx/entity';
import { Action, ActionCreator, createReducer, createSelector, on } from '@ngrx/store';
import { catchError, exhaustMap, map, mergeMap, Observable, of } from 'rxjs';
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
  on(voxilo.markMessageAsReadSuccess, (state, { msisdn, messageId }) =>
    confirm(state, msisdn, (messages) => withRead(messages, messageId)),
  ),
  on(voxilo.archiveMessageSuccess, (state, { msisdn, messageId }) =>
    confirm(state, msisdn, (messages) => withArchived(messages, messageId)),
  ),
  on(voxilo.deleteMessageSuccess, (state, { msisdn, messageId }) =>
    confirm(state, msisdn, (messages) => without(messages, messageId)),
  ),
  on(voxilo.deleteMessageBulkSuccess, (state, { msisdn, messageState }) =>
    confirm(state, msisdn, (messages) => withoutGroup(messages, messageState)),
  ),
  on(voxilo.archiveMessageError, voxilo.deleteMessageError, voxilo.deleteMessageBulkError, (state, { msisdn, error }) =>
    adapter.updateOne({ id: msisdn, changes: { loading: false, error } }, state),
  ),
  on(voxilo.clearMessagesError, (state, { msisdn }) => confirm(state, msisdn, (messages) => messages)),
);

function confirm(state: MessagesState, id: string, change: (messages: VoxiloMessagesModel) => VoxiloMessagesModel) {
  return adapter.mapOne(
    { id, map: ({ msisdn, data }) => ({ msisdn, loading: false, error: null, data: data && change(data) }) },
    state,
  );
}

/** A message that was archived or deleted meanwhile stays so. */
function withRead(messages: VoxiloMessagesModel, messageId: string): VoxiloMessagesModel {
  const message = messages.newMessages.find(({ id }) => id === messageId);
  if (!message) return messages;

  const others = without(messages, messageId);
  return { ...others, readMessages: [{ ...message, state: VoxiloMessageState.READ }, ...others.readMessages] };
}

function withArchived(messages: VoxiloMessagesModel, messageId: string): VoxiloMessagesModel {
  const message = [...messages.newMessages, ...messages.readMessages].find(({ id }) => id === messageId);
  if (!message) return messages;

  const others = without(messages, messageId);
  return {
    ...others,
    archivedMessages: [...others.archivedMessages, { ...message, state: VoxiloMessageState.ARCHIVED }],
  };
}

function without(messages: VoxiloMessagesModel, messageId: string): VoxiloMessagesModel {
  const isOther = ({ id }: { id: string }) => id !== messageId;
  return {
    newMessages: messages.newMessages.filter(isOther),
    readMessages: messages.readMessages.filter(isOther),
    archivedMessages: messages.archivedMessages.filter(isOther),
  };
}

function withoutGroup(messages: VoxiloMessagesModel, state: VoxiloMessageState): VoxiloMessagesModel {
  return state === VoxiloMessageState.ARCHIVED
    ? { ...messages, archivedMessages: [] }
    : { ...messages, newMessages: [], readMessages: [] };
}

/** Changes run side by side, each once: a row waits for the answer to its own. */
const effects = {
  markMessageAsRead: changeOfMessage('markVoxiloMessageAsRead', {
    request: voxilo.markMessageAsRead,
    success: voxilo.markMessageAsReadSuccess,
    failure: voxilo.markMessageAsReadError,
  }),
  archiveMessage: changeOfMessage('archiveVoxiloMessage', {
    request: voxilo.archiveMessage,
    success: voxilo.archiveMessageSuccess,
    failure: voxilo.archiveMessageError,
    action: 'archive',
  }),
  deleteMessage: changeOfMessage('deleteVoxiloMessage', {
    request: voxilo.deleteMessage,
    success: voxilo.deleteMessageSuccess,
    failure: voxilo.deleteMessageError,
    action: 'delete',
  }),
  deleteMessageBulk: createEffect(
    (actions = inject(Actions), voxiloService = inject(VoxiloService)) =>
      actions.pipe(
        ofType(voxilo.deleteMessageBulk),
        mergeMap(({ msisdn, messageStates, messageStates: [messageState] }) =>
          voxiloService.deleteMessagesBulk(msisdn, messageStates).pipe(
            map(() => voxilo.deleteMessageBulkSuccess({ msisdn, messageState })),
            catchError((errorResponse: HttpErrorResponse) =>
              of(voxilo.deleteMessageBulkError({ msisdn, error: { errorResponse, errorMessageState: messageState } })),
            ),
            untilLoggedOut(actions),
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
  { request, success, failure, action }: MessageActions,
) {
  return createEffect(
    (actions = inject(Actions), voxiloService = inject(VoxiloService)): Observable<Action> =>
      actions.pipe(
        ofType(request),
        groupUntilLoggedOut(actions, ({ msisdn, messageId }) => `${msisdn} ${messageId}`),
        mergeMap((requests) =>
          requests.pipe(
            exhaustMap(({ msisdn, messageId }) =>
              voxiloService[change](msisdn, messageId).pipe(
                map(() => success({ msisdn, messageId })),
                catchError((errorResponse: HttpErrorResponse) =>
                  of(failure({ msisdn, error: { errorResponse, messageId, action } })),
                ),
                untilLoggedOut(actions),
              ),
            ),
          ),
        ),
      ),
    { functional: true },
  );
}
