import { LoadError } from '@care-core';
import { createAction, props } from '@ngrx/store';
import { Lineup, LineupDraft } from './lineup.service';

interface OfAccount {
  accountNumber: string;
}

export interface Change<Record = Lineup> extends OfAccount {
  lineUp: Record;
}

/** The id of the TV product, for the customer's activities. */
interface OfItem {
  itemId: string;
}

interface Failed {
  error: LoadError;
}

export const createLineUp = createAction('[TV Lineups] Create Line-Up', props<Change<LineupDraft> & OfItem>());
export const createLineUpSuccess = createAction(
  '[TV Lineups] Create Line-Up Success',
  props<Change<LineupDraft> & OfItem>(),
);
export const createLineUpError = createAction(
  '[TV Lineups] Create Line-Up Error',
  props<Change<LineupDraft> & Failed>(),
);

export const updateLineUp = createAction('[TV Lineups] Update Line-Up', props<Change>());
export const updateLineUpSuccess = createAction('[TV Lineups] Update Line-Up Success', props<Change>());
export const updateLineUpError = createAction('[TV Lineups] Update Line-Up Error', props<Change & Failed>());

export const deleteLineUp = createAction('[TV Lineups] Delete Line-Up', props<Change & OfItem>());
export const deleteLineUpSuccess = createAction('[TV Lineups] Delete Line-Up Success', props<Change & OfItem>());
export const deleteLineUpConfirm = createAction(
  '[TV Lineups] Delete Line-Up Confirmation',
  props<{ lineUp: Lineup }>(),
);
export const deleteLineUpError = createAction('[TV Lineups] Delete Line-Up Error', props<Change & Failed>());

export const createLineUpUserInteractionSaved = createAction('[Create Line-Up] User Interaction Saved');
export const deleteLineUpUserInteractionSaved = createAction('[Delete Line-Up] User Interaction Saved');
