import { inject } from '@angular/core';
import { keyedSlice, LoadError } from '@care-core';
import { Action, createFeatureSelector, createReducer, createSelector, on } from '@ngrx/store';
import * as lineups from './lineup.actions';
import { Change } from './lineup.actions';
import { hasId, Lineup, LineupDraft, LineupId, LineupService } from './lineup.service';

/** The line-ups of each account as the back end has them, and will have them soon. */
export const lineupsSlice = keyedSlice({
  name: 'tv.lineups',
  fields: { key: 'accountNumber', data: 'lineups' },
  types: {
    request: '[TV Lineups] Request Line-Up List',
    load: '[TV Lineups] Load Line-Up List',
    success: '[TV Lineups] Load Line-Up List Success',
    error: '[TV Lineups] Load Line-Up List Error',
  },
  load: ({ accountNumber }: { accountNumber: string }) => inject(LineupService).loadLineups(accountNumber),
  keepsData: true,
  retriesFailed: true,
});

/** What the lists lack: a change under way, a deletion that is still news, or what could not be saved. */
interface LineupChange extends Change<LineupDraft> {
  isUnderWay?: boolean;
  error?: LoadError;
  /** Where a deleted line-up stood in the list: the news of it stays there. */
  place?: number;
}

type LineupsState = ReturnType<typeof lineupsSlice.reducer> & { changes: LineupChange[] };

const initialState: LineupsState = { ...lineupsSlice.reducer(undefined, { type: '' }), changes: [] };

const changesReducer = createReducer<LineupsState>(
  initialState,
  on(lineups.updateLineUp, lineups.deleteLineUp, (state, { accountNumber, lineUp }) =>
    withChange(state, { accountNumber, lineUp, isUnderWay: true }),
  ),
  on(lineups.createLineUpSuccess, (state, { accountNumber, lineUp }) =>
    withList(state, accountNumber, (list) => [...list, lineUp]),
  ),
  on(lineups.updateLineUpSuccess, (state, { accountNumber, lineUp }) =>
    withList(withoutChange(state, lineUp), accountNumber, (list) =>
      list.map((known) => (hasIdOf(lineUp, known) ? lineUp : known)),
    ),
  ),
  on(lineups.deleteLineUpSuccess, (state, { accountNumber, lineUp }) => {
    const place = state.entities[accountNumber]?.lineups?.findIndex((known) => hasIdOf(lineUp, known));
    return withList(withChange(state, { accountNumber, lineUp, place }), accountNumber, (list) =>
      list.filter((known) => !hasIdOf(lineUp, known)),
    );
  }),
  on(lineups.deleteLineUpConfirm, (state, { lineUp }) => withoutChange(state, lineUp)),
  on(lineups.createLineUpError, (state, { accountNumber, lineUp, error }) =>
    withChange(state, { accountNumber, lineUp, error }),
  ),
  // Another line-up may take a name that was refused to this one. Only its channels stay as they were sent.
  on(lineups.updateLineUpError, lineups.deleteLineUpError, (state, { accountNumber, lineUp, error }) => {
    const listed = state.entities[accountNumber]?.lineups?.find((known) => hasIdOf(lineUp, known));
    const isSaved = listed?.channelIds.join() === lineUp.channelIds.join();
    return isSaved ? withoutChange(state, lineUp) : withChange(state, { accountNumber, lineUp, error });
  }),
);

/** The slice's own part leaves the changes as they are. */
export function lineupsReducer(state: LineupsState = initialState, action: Action): LineupsState {
  return changesReducer(lineupsSlice.reducer(state, withKnownList(state, action)) as LineupsState, action);
}

/** A list that is known stays when it can't be loaded anew. */
function withKnownList({ entities }: LineupsState, action: Action): Action {
  if (!isFailedLoad(action)) return action;
  const { accountNumber } = action;
  const lineups = entities[accountNumber]?.lineups;
  return lineups ? lineupsSlice.actions.success({ accountNumber, lineups }) : action;
}

const isFailedLoad = (action: Action): action is ReturnType<typeof lineupsSlice.actions.error> =>
  action.type === lineupsSlice.actions.error.type;

const selectChanges = createSelector(createFeatureSelector<LineupsState>('tv.lineups'), ({ changes }) => changes);

/** Without an id: the last creation that failed. */
export const selectLineUpChange = (id?: LineupId) =>
  createSelector(selectChanges, (changes) => changes.find(({ lineUp }) => hasIdOf({ id }, lineUp)));

export const selectLineUps = (accountNumber: string) =>
  createSelector(lineupsSlice.selectEntry(accountNumber), selectChanges, (entry, changes) =>
    applyChanges(
      entry?.lineups ?? [],
      changes.filter((change) => change.accountNumber === accountNumber),
    ),
  );

/** Created, but the back end doesn't list them yet. */
export const selectAwaitedLineUps = (accountNumber: string) =>
  createSelector(
    lineupsSlice.selectEntry(accountNumber),
    (entry) => entry?.lineups?.filter((one) => !hasId(one)) ?? [],
  );

/** Ids that are numbers come first, rising; the others follow in the back end's order. */
function applyChanges(listed: LineupDraft[], changes: LineupChange[]): Lineup[] {
  const changed = changes.flatMap(({ lineUp, error }) => {
    if (!error) return lineUp;
    const { channelIds } = lineUp;
    return listed.filter((known) => hasIdOf(lineUp, known)).map((known) => ({ ...known, channelIds }));
  });
  // The newest deletion first: each place counts in the list that was left.
  const withDeleted = changes.reduceRight<LineupDraft[]>(
    (list, { lineUp, place }) => (place === undefined ? list : [...list.slice(0, place), lineUp, ...list.slice(place)]),
    listed,
  );
  const all = [...withDeleted, ...changed].filter(hasId);
  return Object.values(Object.fromEntries(all.map((lineUp) => [lineUp.id, lineUp])));
}

/** An id from an address is a text, even where the back end has a number. */
const hasIdOf = (one: Pick<LineupDraft, 'id'>, other: LineupDraft) => String(one.id ?? '') === String(other.id ?? '');

function withChange(state: LineupsState, change: LineupChange): LineupsState {
  return { ...state, changes: [...withoutChange(state, change.lineUp).changes, change] };
}

function withoutChange(state: LineupsState, lineUp: LineupDraft): LineupsState {
  return { ...state, changes: state.changes.filter((change) => !hasIdOf(lineUp, change.lineUp)) };
}

function withList(
  state: LineupsState,
  accountNumber: string,
  change: (list: LineupDraft[]) => LineupDraft[],
): LineupsState {
  const entry = state.entities[accountNumber];
  if (!entry?.lineups) return state;
  return { ...state, entities: { ...state.entities, [accountNumber]: { ...entry, lineups: change(entry.lineups) } } };
}
