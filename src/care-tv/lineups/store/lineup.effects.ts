import { inject } from '@angular/core';
import { LoadError, loggedOut, untilLoggedOut } from '@care-core';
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
  takeUntil,
  withLatestFrom,
} from 'rxjs';
import * as lineups from './lineup.actions';
import { Change } from './lineup.actions';
import { LineupId, LineupService } from './lineup.service';
import { lineupsSlice } from './lineup.store';

export const lineupEffects = {
  createLineUp: createEffect(
    (actions = inject(Actions), lineupService = inject(LineupService)) =>
      actions.pipe(
        ofType(lineups.createLineUp),
        mergeMap(({ accountNumber, lineUp, itemId }) =>
          lineupService.createLineUp(accountNumber, lineUp).pipe(
            map(() => lineups.createLineUpSuccess({ accountNumber, lineUp, itemId })),
            catchError((error: LoadError) => of(lineups.createLineUpError({ accountNumber, lineUp, error }))),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),

  /** Only the list tells the id of a new line-up, and one that was asked for before a change would undo it. */
  reloadLineUps: createEffect(
    (actions = inject(Actions), store = inject(Store)) =>
      actions.pipe(
        ofType(lineups.createLineUpSuccess, lineups.updateLineUpSuccess, lineups.deleteLineUpSuccess),
        withLatestFrom(store.select(lineupsSlice.selectEntries)),
        filter(
          ([{ type, accountNumber }, lists]) =>
            type === lineups.createLineUpSuccess.type ||
            lists.some((list) => list.accountNumber === accountNumber && list.loading),
        ),
        map(([{ accountNumber }]) => lineupsSlice.actions.load({ accountNumber })),
      ),
    { functional: true },
  ),

  updateLineUp: createEffect(
    (actions = inject(Actions), lineupService = inject(LineupService)) => {
      const send = ({ accountNumber, lineUp }: Change) =>
        lineupService.updateLineUp(accountNumber, lineUp).pipe(
          map(() => lineups.updateLineUpSuccess({ accountNumber, lineUp })),
          catchError((error: LoadError) => of(lineups.updateLineUpError({ accountNumber, lineUp, error }))),
        );
      const endOf = ({ key }: { key: LineupId }) =>
        merge(
          actions.pipe(ofType(loggedOut)),
          actions.pipe(
            ofType(lineups.deleteLineUp),
            filter(({ lineUp }) => lineUp.id === key),
          ),
        );

      return actions.pipe(
        ofType(lineups.updateLineUp),
        groupBy(({ lineUp }) => lineUp.id, { duration: endOf }),
        mergeMap((saves) => saveNewestLast(saves, send).pipe(takeUntil(endOf(saves)))),
      );
    },
    { functional: true },
  ),

  deleteLineUp: createEffect(
    (actions = inject(Actions), lineupService = inject(LineupService)) =>
      actions.pipe(
        ofType(lineups.deleteLineUp),
        mergeMap(({ accountNumber, lineUp, itemId }) =>
          lineupService.deleteLineUp(accountNumber, lineUp.id).pipe(
            map(() => lineups.deleteLineUpSuccess({ accountNumber, lineUp, itemId })),
            catchError((error: LoadError) => of(lineups.deleteLineUpError({ accountNumber, lineUp, error }))),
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
