import { inject } from '@angular/core';
import { FRESH_TIME, groupUntilLoggedOut, LoadError, loggedOut, ordered, refreshed, untilLoggedOut } from '@care-core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import {
  catchError,
  EMPTY,
  filter,
  groupBy,
  map,
  merge,
  mergeMap,
  Observable,
  of,
  startWith,
  switchMap,
  take,
  takeUntil,
  withLatestFrom,
} from 'rxjs';
import {
  Change,
  createLineUp,
  createLineUpError,
  createLineUpSuccess,
  deleteLineUp,
  deleteLineUpConfirm,
  deleteLineUpError,
  deleteLineUpSuccess,
  loadLineUpList,
  loadLineUpListError,
  loadLineUpListSuccess,
  renewLineUpList,
  requestLineUpList,
  updateLineUp,
  updateLineUpError,
  updateLineUpSuccess,
} from './lineup.actions';
import { LineupId, LineupService } from './lineup.service';
import { lineupsFeature, selectLineUpList } from './lineup.store';

export const lineupEffects = {
  /**
   * Loads a list of which the store holds nothing: when it is asked for, and when its last line-up has gone. One that is
   * old when it is asked for is renewed.
   */
  requestLineupList: createEffect(
    (actions = inject(Actions), store = inject(Store)) =>
      actions.pipe(
        ofType(requestLineUpList),
        switchMap(({ accountNumber }) =>
          actions.pipe(
            ofType(deleteLineUpConfirm),
            startWith(undefined),
            switchMap(() => store.select(selectLineUpList(accountNumber)).pipe(take(1))),
            filter(({ loading }) => !loading),
            filter(({ lineups, error, loadedAt }) => !lineups.length || !!error || Date.now() - loadedAt > FRESH_TIME),
            map(({ lineups, error }) =>
              !lineups.length || error ? loadLineUpList({ accountNumber }) : renewLineUpList({ accountNumber }),
            ),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),

  /** The lists that somebody has asked for stay true. Without one to show, the load starts anew. */
  renewLineupLists: createEffect(
    (actions = inject(Actions), store = inject(Store)) =>
      actions.pipe(
        ofType(refreshed, ordered),
        withLatestFrom(store.select(lineupsFeature.selectLists)),
        mergeMap(([, lists]) =>
          Object.entries(lists).map(([accountNumber, list]) =>
            list?.loading || list?.error ? loadLineUpList({ accountNumber }) : renewLineUpList({ accountNumber }),
          ),
        ),
      ),
    { functional: true },
  ),

  loadLineupList: createEffect(
    (actions = inject(Actions), lineupService = inject(LineupService)) => {
      const load = ({ accountNumber, type }: ReturnType<typeof loadLineUpList | typeof renewLineUpList>) => {
        const askedAt = Date.now();
        return lineupService.loadLineups(accountNumber).pipe(
          map((lineups) => loadLineUpListSuccess({ accountNumber, lineups, askedAt })),
          catchError((error: LoadError) =>
            type === renewLineUpList.type ? EMPTY : of(loadLineUpListError({ accountNumber, error })),
          ),
          untilLoggedOut(actions),
        );
      };

      return actions.pipe(
        ofType(loadLineUpList, renewLineUpList),
        groupUntilLoggedOut(actions, ({ accountNumber }) => accountNumber),
        mergeMap((loads) => loads.pipe(switchMap(load))),
      );
    },
    { functional: true },
  ),

  createLineUp: createEffect(
    (actions = inject(Actions), lineupService = inject(LineupService)) =>
      actions.pipe(
        ofType(createLineUp),
        mergeMap(({ accountNumber, lineUp, itemId }) =>
          lineupService.createLineUp(accountNumber, lineUp).pipe(
            map(() => createLineUpSuccess({ accountNumber, lineUp, itemId })),
            catchError((error: LoadError) => of(createLineUpError({ accountNumber, lineUp, error }))),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),

  /** Only the list tells the id of a new line-up. */
  reloadLineUps: createEffect(
    (actions = inject(Actions)) =>
      actions.pipe(
        ofType(createLineUpSuccess),
        map(({ accountNumber }) => loadLineUpList({ accountNumber })),
      ),
    { functional: true },
  ),

  updateLineUp: createEffect(
    (actions = inject(Actions), lineupService = inject(LineupService)) => {
      const send = ({ accountNumber, lineUp }: Change) =>
        lineupService.updateLineUp(accountNumber, lineUp).pipe(
          map(() => updateLineUpSuccess({ accountNumber, lineUp })),
          catchError((error: LoadError) => of(updateLineUpError({ accountNumber, lineUp, error }))),
        );
      const endOf = ({ key }: { key: LineupId }) =>
        merge(
          actions.pipe(ofType(loggedOut)),
          actions.pipe(
            ofType(deleteLineUp),
            filter(({ lineUp }) => lineUp.id === key),
          ),
        );

      return actions.pipe(
        ofType(updateLineUp),
        groupBy(({ lineUp }) => lineUp.id, { duration: endOf }),
        mergeMap((saves) => saveNewestLast(saves, send).pipe(takeUntil(endOf(saves)))),
      );
    },
    { functional: true },
  ),

  deleteLineUp: createEffect(
    (actions = inject(Actions), lineupService = inject(LineupService)) =>
      actions.pipe(
        ofType(deleteLineUp),
        mergeMap(({ accountNumber, lineUp, itemId }) =>
          lineupService.deleteLineUp(accountNumber, lineUp.id).pipe(
            map(() => deleteLineUpSuccess({ accountNumber, lineUp, itemId })),
            catchError((error: LoadError) => of(deleteLineUpError({ accountNumber, lineUp, error }))),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),
};

/**
 * Sends each version of a line-up at once, and gives only the outcome of the newest. Cancelling an older request would
 * not keep the back end from writing it over the newest; so when an older one ends last, the newest is sent again.
 */
function saveNewestLast(saves: Observable<Change>, send: (save: Change) => Observable<Action>): Observable<Action> {
  let newest: Change;
  let underWay = 0;

  function save(version: Change): Observable<Action> {
    newest = version;
    underWay++;
    return send(version).pipe(
      mergeMap((outcome) => {
        if (--underWay) return EMPTY;
        return version === newest ? of(outcome) : save(newest);
      }),
    );
  }

  return saves.pipe(mergeMap(save));
}
