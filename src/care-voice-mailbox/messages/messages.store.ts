/*
 * Keeps the message lists of each mailbox together with the failures of changes to them, and
 * carries out those changes. `messagesSlice` loads and caches the lists, and `changesReducer` adds
 * the failures to the same entry. An effect sends a change through `CardSubjects.order`, under one
 * subject per mailbox; on success it edits the cached lists with `slice.write` and then reports
 * success, on failure it dispatches an action whose error the reducer may keep. Archiving and
 * deleting also count as done when the lists show their result though the answer was a failure.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { groupUntilLoggedOut, keyedSlice, LoadError } from '@care-core';
import { CardSubjects, unlessDone } from '@front-end-library';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createEntityAdapter, EntityState } from '@ngrx/entity';
import { Action, ActionCreator, createReducer, createSelector, on } from '@ngrx/store';
import { catchError, exhaustMap, map, mergeMap, Observable, of, switchMap, tap } from 'rxjs';
import { VoxiloService } from '../voxilo.service';
import { VoxiloMessagesModel, VoxiloMessageState } from './message.model';
import * as voxilo from './messages.actions';
import { MessageAction, MessageOrder, VoxiloMessageError } from './messages.actions';

/**
 * `failures` is written by `changesReducer`, the other fields come from the slice. An entry
 * without `failures` counts as having none.
 */
interface VoxiloMessagesEntry {
  msisdn: string;
  loading: boolean;
  error: LoadError | null;
  data: VoxiloMessagesModel | null;
  /** One of each message, and one of the groups, until the customer closes it. */
  failures?: VoxiloMessageError[];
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
  // Calls `inject`, so it has to run within an injection context.
  load: ({ msisdn }: { msisdn: string }) => inject(VoxiloService).getVoxiloMessages(msisdn),
});

/** The page with the messages, as the cards of the app know it. */
export const MESSAGES_PAGE = 'care-voxilo-messages';

/** Of whatever shows messages: it waits for the changes under way. Greetings and settings need not. */
export const messagesSubject = (msisdn: string) => `messages ${msisdn}`;

/**
 * Has to stay a function: `effects` is a constant defined further down and cannot be read while
 * this line is evaluated.
 */
export const provideMessagesStore = () => [messagesSlice.provide(messagesReducer), provideEffects(effects)];

/**
 * Gives an empty list both for a mailbox without an entry and for one where nothing has failed
 * yet.
 */
const selectFailures = (msisdn: string) =>
  createSelector(messagesSlice.selectEntry(msisdn), (entry?: Partial<VoxiloMessagesEntry>) => entry?.failures ?? []);

export const voxiloMessagesSelectors = {
  selectLoadedVoxiloMessages: messagesSlice.selectLoadedEntry,
  selectVoxiloMessagesError: (msisdn: string) =>
    createSelector(messagesSlice.selectEntry(msisdn), (entry) => entry?.error ?? null),
  selectVoxiloMessagesLoading: (msisdn: string) =>
    createSelector(messagesSlice.selectEntry(msisdn), (entry) => !!entry?.loading),
  /** None for an archived message that only the lost answer had called a failure. */
  selectFailedMessageAction: (msisdn: string, messageId: string) =>
    createSelector(messagesSlice.selectEntry(msisdn), selectFailures(msisdn), (entry, failures) => {
      const action = failures.find((one) => one.messageId === messageId)?.action;
      // For example, archiving n2 was answered with an error, but newer lists have n2 among the
      // archived messages: the failure is still stored, and the result is undefined. Without
      // loaded lists the stored action is given as it is.
      return action === 'archive' && entry?.data && isArchived(messageId)(entry.data) ? undefined : action;
    }),
  // Gives the first state of the group whose deletion failed, or undefined if there is no such
  // failure.
  selectMessagesBulkErrorState: (msisdn: string) =>
    createSelector(selectFailures(msisdn), (failures) => failures.find(isOfGroup)?.errorMessageState),
};

/**
 * The failure of a group is recognised by its missing `messageId`, so the failure of a single
 * message must carry one.
 */
const isOfGroup = ({ messageId }: VoxiloMessageError) => messageId === undefined;

/**
 * Both reducers work on the same state. The slice goes first: it turns an undefined state into its
 * initial one, and `changesReducer` then adds the failures to what it returns.
 */
function messagesReducer(state: MessagesState | undefined, action: Action): MessagesState {
  const loaded = messagesSlice.reducer(state as ReturnType<typeof messagesSlice.reducer>, action);
  return changesReducer(loaded, action);
}

/**
 * Must use the same key as the slice, since both look up the same entities.
 */
const adapter = createEntityAdapter<VoxiloMessagesEntry>({ selectId: ({ msisdn }) => msisdn });

/**
 * A new failure replaces the older one with the same `messageId`: with failures for n2 and r1,
 * another one for n2 leaves r1 and the new n2. A mailbox without an entry is left alone by
 * `updateOne`. A failed marking as read is not handled here and so leaves no trace in the state.
 */
const changesReducer = createReducer<MessagesState>(
  adapter.getInitialState(),
  on(voxilo.archiveMessageError, voxilo.deleteMessageError, voxilo.deleteMessageBulkError, (state, { msisdn, error }) =>
    adapter.updateOne(
      { id: msisdn, changes: { failures: [...failuresOfOthers(state, msisdn, error.messageId), error] } },
      state,
    ),
  ),
  on(voxilo.clearMessagesError, (state, { msisdn, messageId }) =>
    adapter.updateOne({ id: msisdn, changes: { failures: failuresOfOthers(state, msisdn, messageId) } }, state),
  ),
);

/**
 * An undefined `messageId` matches the failures of groups, so clearing without an id closes these
 * and keeps those of single messages.
 */
const failuresOfOthers = (state: MessagesState, msisdn: string, messageId: string | undefined) =>
  (state.entities[msisdn]?.failures ?? []).filter((failure) => failure.messageId !== messageId);

/**
 * An edit returns new lists and leaves the given ones unchanged. If it has nothing to do, it
 * returns the very same object.
 */
type MessageEdit = (messages: VoxiloMessagesModel, messageId: string) => VoxiloMessagesModel;

/** A message that was archived or deleted meanwhile stays so. */
const markAsRead: MessageEdit = (messages, messageId) => {
  const message = messages.newMessages.find(({ id }) => id === messageId);
  if (!message) return messages;

  const others = without(messages, [messageId]);
  // The message goes to the head: new n1, n2 and read r1 become new n2 and read n1, r1.
  return { ...others, readMessages: [{ ...message, state: VoxiloMessageState.READ }, ...others.readMessages] };
};

/**
 * Works on new and read messages and appends to the end: with a1 archived, archiving r1 and then
 * n1 gives a1, r1, n1. A message in neither list, because it is archived or deleted already,
 * changes nothing.
 */
const archive: MessageEdit = (messages, messageId) => {
  const message = [...messages.newMessages, ...messages.readMessages].find(({ id }) => id === messageId);
  if (!message) return messages;

  const others = without(messages, [messageId]);
  return {
    ...others,
    archivedMessages: [...others.archivedMessages, { ...message, state: VoxiloMessageState.ARCHIVED }],
  };
};

/**
 * Takes the ids out of all three lists. Ids that are in none of them are ignored.
 */
function without(messages: VoxiloMessagesModel, ids: string[]): VoxiloMessagesModel {
  const isLeft = ({ id }: { id: string }) => !ids.includes(id);
  return {
    newMessages: messages.newMessages.filter(isLeft),
    readMessages: messages.readMessages.filter(isLeft),
    archivedMessages: messages.archivedMessages.filter(isLeft),
  };
}

/** Only what the customer has seen may go: the back end deletes all that the group holds by now. */
function idsToDelete(messages: VoxiloMessagesModel, state: VoxiloMessageState, shownIds: string[]): string[] {
  const { newMessages, readMessages, archivedMessages } = messages;
  // New and read messages count as one group, so either state leads to both lists.
  const group = state === VoxiloMessageState.ARCHIVED ? archivedMessages : [...newMessages, ...readMessages];
  const ids = group.map(({ id }) => id);
  // With n1, n2 and r1 shown, a group that also holds n3 throws, which fails the order before
  // anything is deleted. The reverse is allowed: a message that was shown and has gone meanwhile
  // is simply not among the ids.
  if (!ids.every((id) => shownIds.includes(id))) throw new Error('A message has come that was not shown');
  return ids;
}

type Check = (messages: VoxiloMessagesModel) => boolean;

/**
 * Looks only at the archived list, so a message that has vanished altogether does not count as
 * archived.
 */
const isArchived =
  (messageId: string): Check =>
  ({ archivedMessages }) =>
    archivedMessages.some(({ id }) => id === messageId);

/**
 * Holds when none of the ids is left in any list, whatever else is there. With no ids it holds at
 * once.
 */
const areGone =
  (...ids: string[]): Check =>
  ({ newMessages, readMessages, archivedMessages }) =>
    [...newMessages, ...readMessages, ...archivedMessages].every(({ id }) => !ids.includes(id));

/** Orders are told at the top of the page unless this one is open, where each message and each group has its own place. */
const tellOnPage = (subjects: CardSubjects, msisdn: string) => (error: HttpErrorResponse) =>
  subjects.tellFailure(MESSAGES_PAGE, messagesSubject(msisdn), error);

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
    isDone: isArchived,
  }),
  deleteMessage: changeOfMessage('deleteVoxiloMessage', (messages, id) => without(messages, [id]), {
    request: voxilo.deleteMessage,
    success: voxilo.deleteMessageSuccess,
    failure: voxilo.deleteMessageError,
    action: 'delete',
    isDone: areGone,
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
        mergeMap(({ msisdn, messageStates, messageStates: [messageState], shownIds, title }) => {
          // Used twice: before the deletion to see what the group holds, and afterwards to find
          // out whether a deletion that seems to have failed has taken place.
          const askForLists = () => slice.ask({ msisdn });
          // The ids from the check are passed on as the result, because the answer to the deletion
          // is not used to tell which messages went. They also decide in `areGone` whether the
          // work is done.
          const answer = askForLists().pipe(
            map((messages) => idsToDelete(messages, messageState, shownIds)),
            switchMap((ids) =>
              voxiloService.deleteMessagesBulk(msisdn, messageStates).pipe(
                unlessDone(askForLists, areGone(...ids)),
                map(() => ids),
              ),
            ),
          );
          // The lists are edited before the success action goes out, so whoever reacts to it finds
          // the messages gone. The error is caught in here, since one that reached the outer
          // stream would end it for later orders.
          return subjects.order(messagesSubject(msisdn), answer, { title, tell: tellOnPage(subjects, msisdn) }).pipe(
            // By their ids: what arrives from now on is none of them.
            tap((deleted) => slice.write({ msisdn }, (messages) => without(messages, deleted))),
            map(() => voxilo.deleteMessageBulkSuccess({ msisdn, messageState })),
            catchError((errorResponse: HttpErrorResponse) =>
              of(voxilo.deleteMessageBulkError({ msisdn, error: { errorResponse, errorMessageState: messageState } })),
            ),
          );
        }),
      ),
    { functional: true },
  ),
};

type CreatorOf<Payload> = ActionCreator<string, (payload: Payload) => Payload & Action>;

/**
 * Describes one kind of change. Without `isDone` a failed answer counts as a failure at once, and
 * without `action` the failure does not say what was tried.
 */
interface MessageActions {
  request: CreatorOf<MessageOrder>;
  success: CreatorOf<MessageOrder>;
  failure: CreatorOf<{ msisdn: string; error: VoxiloMessageError }>;
  action?: MessageAction;
  /** What the lists show of it, should the answer get lost. */
  isDone?: (messageId: string) => Check;
}

/**
 * Builds the effect for one kind of change. Requests are grouped by mailbox and message: groups
 * run side by side, while within a group a request is dropped as long as the former is unanswered.
 * Each kind has an effect of its own, so marking n1 as read does not block archiving n1.
 */
function changeOfMessage(
  change: 'markVoxiloMessageAsRead' | 'archiveVoxiloMessage' | 'deleteVoxiloMessage',
  edit: MessageEdit,
  { request, success, failure, action, isDone }: MessageActions,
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
            exhaustMap(({ msisdn, messageId, title }) => {
              // Picks the service method by its name, which works because the three methods named
              // in the type take the same two arguments.
              const sent = voxiloService[change](msisdn, messageId);
              const answer = isDone ? sent.pipe(unlessDone(() => slice.ask({ msisdn }), isDone(messageId))) : sent;
              // The edit comes before the success action, as readers of the lists may rely on it.
              // Catching the error inside `exhaustMap` keeps the group alive, so the same message
              // can be tried again after a failure.
              return subjects
                .order(messagesSubject(msisdn), answer, { title, tell: tellOnPage(subjects, msisdn) })
                .pipe(
                  tap(() => slice.write({ msisdn }, (messages) => edit(messages, messageId))),
                  map(() => success({ msisdn, messageId })),
                  catchError((errorResponse: HttpErrorResponse) =>
                    of(failure({ msisdn, error: { errorResponse, messageId, action } })),
                  ),
                );
            }),
          ),
        ),
      ),
    { functional: true },
  );
}
