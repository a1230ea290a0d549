import { inject, Injectable } from '@angular/core';
import { LoadError, storedNow, untilLoggedOut } from '@care-core';
import { isSame } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import {
  catchError,
  combineLatest,
  defer,
  distinctUntilChanged,
  filter,
  first,
  map,
  Observable,
  of,
  switchMap,
  throwError,
} from 'rxjs';
import { defaultChannelsSlice, pickChannels } from './default-channels.store';
import * as lineups from './lineup.actions';
import { hasId, Lineup, LineupDraft, LineupId, TvChannel } from './lineup.service';
import { lineupsSlice, selectAwaitedLineUps, selectLineUpChange, selectLineUps } from './lineup.store';

/**
 * The operator's channels and the customer's line-ups, by account. A change is sent with the call and runs on whatever
 * the screens do; the stream that it gives back tells how it ended.
 */
@Injectable({ providedIn: 'root' })
export class LineupStoreService {
  private readonly store = inject(Store);
  private readonly actions = inject(Actions);
  private readonly lists = lineupsSlice.connect();
  private readonly defaultChannels = defaultChannelsSlice.connect();

  /** All of them, or those with the given ids. None after a failed load. */
  getDefaultChannels(accountNumber: string, channelIds?: string[]): Observable<TvChannel[]> {
    if (channelIds?.length === 0) return of([]);

    return this.defaultChannels.entry({ accountNumber }).pipe(
      map(({ channels }) => channels ?? []),
      map((channels) => (channelIds ? pickChannels(channels, channelIds) : channels)),
    );
  }

  /** For a card's walk: fails when the load fails. */
  followDefaultChannels(accountNumber: string, again = false): Observable<TvChannel[]> {
    return this.defaultChannels.data({ accountNumber }, again);
  }

  /** A deleted line-up stays until its deletion is confirmed. None after a failed load. */
  getLineUpList(accountNumber: string): Observable<Lineup[]> {
    const lineUps = this.store.select(selectLineUps(accountNumber));
    return this.lists.entry({ accountNumber }).pipe(switchMap(() => lineUps));
  }

  /** For a card's walk: fails when the load fails. */
  followLineUpList(accountNumber: string): Observable<Lineup[]> {
    const lineUps = this.store.select(selectLineUps(accountNumber));
    return this.lists.data({ accountNumber }).pipe(switchMap(() => lineUps));
  }

  /** Asks anew behind what shows. */
  renewLineUpList(accountNumber: string): void {
    this.lists.renew({ accountNumber });
  }

  /** Created, but not listed yet. It asks for nothing. */
  getAwaitedLineUps(accountNumber: string): Observable<LineupDraft[]> {
    return this.store.select(selectAwaitedLineUps(accountNumber));
  }

  /** Silent while a change of it is under way; undefined when the account has none with this id. */
  getLoadedLineUpById(accountNumber: string, lineUpId: LineupId): Observable<Lineup | undefined> {
    return combineLatest([this.isLineUpProcessing(lineUpId), this.followLineUpList(accountNumber)]).pipe(
      filter(([isProcessing]) => !isProcessing),
      map(([, list]) => list.find(({ id }) => String(id) === String(lineUpId))),
      distinctUntilChanged<Lineup | undefined>(isSame),
    );
  }

  /** Without an id: the error of the last creation that failed. */
  getLineUpError(lineUpId?: LineupId): Observable<LoadError | undefined> {
    return this.store.select(selectLineUpChange(lineUpId)).pipe(map((change) => change?.error));
  }

  isLineUpProcessing(lineUpId: LineupId): Observable<boolean> {
    return this.store.select(selectLineUpChange(lineUpId)).pipe(map((change) => !!change?.isUnderWay));
  }

  /** Ends without an answer when the new line-up was created but no list tells of it. */
  createOrUpdateLineUp(accountNumber: string, lineUp: LineupDraft, itemId: string): Observable<Lineup> {
    if (hasId(lineUp)) return this.updateLineUp(accountNumber, lineUp);
    return this.createLineUp(accountNumber, lineUp, itemId).pipe(filter((created) => !!created));
  }

  /**
   * Ends with the line-up as the reloaded list has it, or with nothing when it was created but no list tells of it. The
   * list has to be loaded before, to tell which one is new.
   */
  createLineUp(accountNumber: string, lineUp: LineupDraft, itemId: string): Observable<Lineup | undefined> {
    if (!lineUp.channelIds.length) return withoutChannels;

    const before = storedNow(this.store, selectLineUps(accountNumber));
    this.store.dispatch(lineups.createLineUp({ accountNumber, lineUp, itemId }));
    const created = this.actions.pipe(ofType(lineups.createLineUpSuccess, lineups.createLineUpError));
    return this.outcome(created, (action) => action.lineUp === lineUp).pipe(
      switchMap(() => this.findInReloadedList(accountNumber, lineUp, before)),
    );
  }

  /** Of several saves of one line-up all end as the newest does. */
  updateLineUp(accountNumber: string, lineUp: Lineup): Observable<Lineup> {
    if (!lineUp.channelIds.length) return withoutChannels;

    this.store.dispatch(lineups.updateLineUp({ accountNumber, lineUp }));
    const updated = this.actions.pipe(ofType(lineups.updateLineUpSuccess, lineups.updateLineUpError));
    return this.outcome(updated, (action) => action.lineUp.id === lineUp.id).pipe(map((action) => action.lineUp));
  }

  deleteLineUp(accountNumber: string, lineUp: Lineup, itemId: string): Observable<unknown> {
    this.store.dispatch(lineups.deleteLineUp({ accountNumber, lineUp, itemId }));
    const deleted = this.actions.pipe(ofType(lineups.deleteLineUpSuccess, lineups.deleteLineUpError));
    return this.outcome(deleted, (action) => action.lineUp.id === lineUp.id);
  }

  confirmLineUpDeletion(lineUp: Lineup): void {
    this.store.dispatch(lineups.deleteLineUpConfirm({ lineUp }));
  }

  /** The order was the creation. A list that fails or lags behind it undoes nothing, and is loaded once more. */
  private findInReloadedList(accountNumber: string, lineUp: LineupDraft, before: Lineup[]) {
    const reloaded = this.actions.pipe(ofType(lineupsSlice.actions.success, lineupsSlice.actions.error));
    const found = this.outcome(reloaded, (action) => action.accountNumber === accountNumber).pipe(
      map((action) => findCreated(lineUp, before, 'lineups' in action ? action.lineups : [])),
    );
    const foundLater = defer(() => {
      this.lists.reload({ accountNumber });
      return found;
    });
    return found.pipe(
      catchError(() => foundLater),
      catchError(() => of(undefined)),
      untilLoggedOut(this.actions),
    );
  }

  /** It fails with a log-out too, after which no answer comes. */
  private outcome<Answer extends object>(answers: Observable<Answer>, isOurs: (answer: Answer) => boolean) {
    return answers.pipe(untilLoggedOut(this.actions), first(isOurs), map(unlessFailed));
  }
}

const withoutChannels = throwError(() => new Error('A line-up without channels is not saved'));

function unlessFailed<Result extends object>(result: Result): Result {
  if ('error' in result && result.error) throw result.error;
  return result;
}

/** One that was created on another device meanwhile is new too, but has another name. */
function findCreated({ name }: LineupDraft, before: Lineup[], after: LineupDraft[]): Lineup {
  const added = after.filter(hasId).filter(({ id }) => before.every((known) => known.id !== id));
  const created = added.find((lineUp) => lineUp.name === name) ?? added.at(0);
  if (!created) throw new Error('The list lacks the new line-up');
  return created;
}
