import { keepSame, LoadError } from '@care-core';
import { createEntityAdapter, EntityState } from '@ngrx/entity';
import { createFeature, createReducer, createSelector, on } from '@ngrx/store';
import {
  Change,
  createLineUpError,
  deleteLineUp,
  deleteLineUpConfirm,
  deleteLineUpError,
  deleteLineUpSuccess,
  loadLineUpList,
  loadLineUpListError,
  loadLineUpListSuccess,
  renewLineUpList,
  updateLineUp,
  updateLineUpError,
  updateLineUpSuccess,
} from './lineup.actions';
import { hasId, LineupDraft, LineupId } from './lineup.service';

interface LineupEntry {
  /** Empty for a line-up that could not be created. */
  lineUpId: string;
  accountNumber: string;
  /** As last loaded or sent, also when the save failed. */
  lineUp: LineupDraft | null;
  /** The name that the back end has taken. */
  savedName: string;
  /** A change or a load of the list is under way. */
  processing: boolean;
  /** A change is under way. */
  changing: boolean;
  /**
   * No list may replace it: the back end has not taken an edit of its channels, or the customer has not yet closed the
   * news that it is deleted.
   */
  isKept: boolean;
  error: LoadError | null;
}

interface LineupsState extends EntityState<LineupEntry> {
  /** By account. Only this tells an account without line-ups from one whose list has not come. */
  lists: Partial<Record<string, { loading: boolean; error: LoadError | null; loadedAt: number }>>;
}

const adapter = createEntityAdapter<LineupEntry>({ selectId: ({ lineUpId }) => lineUpId });
const settled = { processing: false, changing: false, error: null };

const lineupsReducer = createReducer<LineupsState>(
  adapter.getInitialState({ lists: {} }),

  on(loadLineUpList, (state, { accountNumber }) =>
    adapter.map(
      (entry) =>
        entry.accountNumber === accountNumber && !entry.isKept ? { ...entry, processing: true, error: null } : entry,
      withList(state, accountNumber, { loading: true }),
    ),
  ),
  on(renewLineUpList, (state, { accountNumber }) =>
    adapter.map(
      (entry) =>
        entry.accountNumber === accountNumber && !entry.isKept && !entry.error ? { ...entry, processing: true } : entry,
      state,
    ),
  ),
  on(loadLineUpListSuccess, (state, { accountNumber, lineups, askedAt }) => {
    const ids = lineups.map(({ id }) => keyOf(id));
    const hasGone = (entry: LineupEntry) =>
      entry.accountNumber === accountNumber && !isNewerThanList(entry, accountNumber) && !ids.includes(entry.lineUpId);
    return adapter.setMany(
      lineups
        .map((lineUp) => ({ lineUp, before: state.entities[keyOf(lineUp.id)] }))
        .filter(({ before }) => !isNewerThanList(before, accountNumber))
        .map(({ lineUp, before }) => entryOf({ accountNumber, lineUp: keepSame(before?.lineUp ?? lineUp, lineUp) })),
      adapter.removeMany(hasGone, withList(state, accountNumber, { loadedAt: askedAt })),
    );
  }),
  on(loadLineUpListError, (state, { accountNumber, error }) =>
    adapter.map(
      (entry) =>
        entry.accountNumber === accountNumber && !isNewerThanList(entry, accountNumber)
          ? { ...entry, ...settled, lineUp: null, error }
          : entry,
      withList(state, accountNumber, { error }),
    ),
  ),

  on(createLineUpError, (state, action) => adapter.setOne({ ...entryOf(action), error: action.error }, state)),
  on(updateLineUp, deleteLineUp, (state, action) => {
    const before = state.entities[keyOf(action.lineUp.id)];
    const isKept = before?.isKept || before?.lineUp?.channelIds.join() !== action.lineUp.channelIds.join();
    const savedName = before?.savedName ?? action.lineUp.name;
    return adapter.setOne({ ...entryOf(action), savedName, processing: true, changing: true, isKept }, state);
  }),
  on(updateLineUpSuccess, (state, { lineUp }) =>
    adapter.updateOne({ id: keyOf(lineUp.id), changes: { ...settled, isKept: false, savedName: lineUp.name } }, state),
  ),
  on(deleteLineUpSuccess, (state, { lineUp }) =>
    adapter.updateOne({ id: keyOf(lineUp.id), changes: { ...settled, isKept: true } }, state),
  ),
  on(updateLineUpError, deleteLineUpError, (state, { lineUp, error }) =>
    adapter.mapOne(
      {
        id: keyOf(lineUp.id),
        map: (entry) => ({ ...withSavedName(entry), ...settled, error: entry.isKept ? error : null }),
      },
      state,
    ),
  ),
  on(deleteLineUpConfirm, (state, { lineUp }) => adapter.removeOne(keyOf(lineUp.id), state)),
);

export const lineupsFeature = createFeature({ name: 'tv.lineups', reducer: lineupsReducer });

const selectLineupEntities = lineupsFeature.selectEntities;

export const selectLineupEntry = (lineUpId?: LineupId) =>
  createSelector(selectLineupEntities, (entities) =>
    Object.hasOwn(entities, keyOf(lineUpId)) ? entities[keyOf(lineUpId)] : undefined,
  );

/** Ids that are numbers come first, rising; the others follow as they were stored. */
const selectLineupEntriesOfAccount = (accountNumber: string) =>
  createSelector(selectLineupEntities, (entities) =>
    Object.values(entities).filter((entry): entry is LineupEntry => entry?.accountNumber === accountNumber),
  );

export const selectLineUpList = (accountNumber: string) =>
  createSelector(
    selectLineupEntriesOfAccount(accountNumber),
    lineupsFeature.selectLists,
    (entries, { [accountNumber]: list }) => ({
      lineups: entries.map(({ lineUp }) => lineUp).filter(hasId),
      isAsked: !!list,
      loading: !!list?.loading,
      error: list?.error,
      loadedAt: list?.loadedAt ?? 0,
    }),
  );

function keyOf(lineUpId: LineupId | undefined): string {
  return String(lineUpId ?? '');
}

function entryOf({ accountNumber, lineUp }: Change<LineupDraft>): LineupEntry {
  return { ...settled, isKept: false, lineUpId: keyOf(lineUp.id), accountNumber, lineUp, savedName: lineUp.name };
}

/** Another line-up may take a name that was refused to this one. Its channels stay as they were sent. */
function withSavedName(entry: LineupEntry): LineupEntry {
  const { lineUp, savedName: name } = entry;
  return lineUp && lineUp.name !== name ? { ...entry, lineUp: { ...lineUp, name } } : entry;
}

/** A line-up that was changed while the list was on its way must not fall back to what the list says. */
function isNewerThanList(entry: LineupEntry | undefined, accountNumber: string): boolean {
  return entry?.accountNumber === accountNumber && (entry.changing || !entry.processing);
}

function withList(state: LineupsState, accountNumber: string, changes: Partial<LineupsState['lists'][string]>) {
  return {
    ...state,
    lists: { ...state.lists, [accountNumber]: { loading: false, error: null, loadedAt: 0, ...changes } },
  };
}
