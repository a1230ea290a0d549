import { inject } from '@angular/core';
import {
  customerLoaded,
  FIRST_LOAD,
  keepSame,
  LoadError,
  ordered,
  refreshed,
  untilLoggedOut,
  UserStoreService,
  VoxiloDetailItem,
  VoxiloTileService,
} from '@care-core';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createAction, createFeature, createReducer, on, props, provideState, Store } from '@ngrx/store';
import { catchError, filter, map, of, switchMap, withLatestFrom } from 'rxjs';
import { VoxiloModel, VoxiloType } from './voxilo.model';

export const loadVoxilo = createAction('[Voxilo] voxilo loading');
/** Loads behind the page: a failure leaves the list as it is. */
const renewVoxilo = createAction('[Voxilo] voxilo renewal');
const loadVoxiloSuccess = createAction('[Voxilo] Voxilo loaded success', props<{ voxiloes: VoxiloModel[] }>());
const loadVoxiloError = createAction('[Voxilo] Voxilo load error', props<{ error: LoadError }>());
export const voxiloRemoved = createAction('[Voxilo] voxilo removed', props<{ msisdn: string }>());

interface VoxiloState {
  loadingVoxiloes: boolean;
  errorLoadingVoxiloes: LoadError | null;
  /** What the last successful load brought: a failed one leaves it in place. */
  data: VoxiloModel[] | null;
  /** Numbers of removed mailboxes that the back end still lists. */
  removed: string[];
}

const initialState: VoxiloState = { loadingVoxiloes: false, errorLoadingVoxiloes: null, data: null, removed: [] };

export const voxiloFeature = createFeature({
  name: 'voxilo',
  reducer: createReducer(
    initialState,
    on(loadVoxilo, (state): VoxiloState => ({ ...state, loadingVoxiloes: true, errorLoadingVoxiloes: null })),
    on(loadVoxiloSuccess, (state, { voxiloes }): VoxiloState => {
      const isRemoved = ({ msisdn }: VoxiloModel) => state.removed.includes(msisdn.phoneNumber);
      return {
        ...initialState,
        data: keepSame(
          state.data,
          voxiloes.filter((voxilo) => !isRemoved(voxilo)),
        ),
        removed: voxiloes.filter(isRemoved).map(({ msisdn }) => msisdn.phoneNumber),
      };
    }),
    on(voxiloRemoved, (state, { msisdn: removed }): VoxiloState => ({
      ...state,
      data: state.data && state.data.filter(({ msisdn }) => msisdn.phoneNumber !== removed),
      removed: [...state.removed, removed],
    })),
    on(loadVoxiloError, (state, { error }): VoxiloState =>
      state.loadingVoxiloes ? { ...state, loadingVoxiloes: false, errorLoadingVoxiloes: error } : state,
    ),
  ),
});

const effects = {
  /** The newest load counts: one that began before a mailbox was removed would still list it. */
  load: createEffect(
    (actions = inject(Actions), userStoreService = inject(UserStoreService), tiles = inject(VoxiloTileService)) =>
      actions.pipe(
        ofType(loadVoxilo, renewVoxilo),
        switchMap(({ type }) =>
          userStoreService.selectLegacySessionContext().pipe(
            switchMap((context) =>
              tiles.getVoxiloDetail(context, type === loadVoxilo.type ? FIRST_LOAD : undefined).pipe(
                map((items) => loadVoxiloSuccess({ voxiloes: mapToVoxiloes(items) })),
                catchError((error: LoadError) => of(loadVoxiloError({ error }))),
              ),
            ),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),

  /** A list that somebody has asked for stays true. A failed one loads again with the customer too ("Try again"). */
  refresh: createEffect(
    (actions = inject(Actions), store = inject(Store)) =>
      actions.pipe(
        ofType(customerLoaded, refreshed, ordered),
        withLatestFrom(store.select(voxiloFeature.selectVoxiloState)),
        filter(([, { data, errorLoadingVoxiloes }]) => !!(data ?? errorLoadingVoxiloes)),
        map(([, { data }]) => (data ? renewVoxilo() : loadVoxilo())),
      ),
    { functional: true },
  ),
};

export const provideVoxiloStore = () => [provideState(voxiloFeature), provideEffects(effects)];

function mapToVoxiloes(items: VoxiloDetailItem[] | null): VoxiloModel[] {
  if (!items) throw new Error('The voice mailboxes could not be read');
  return items.map(({ msisdn, cost, type }) => ({
    msisdn: { phoneNumber: msisdn.number, phoneNumberHash: msisdn.hash },
    cost,
    type: type === 'VOXILO.TYPE.PRO' ? VoxiloType.PRO : VoxiloType.BASIC,
  }));
}
