import { inject } from '@angular/core';
import {
  customerLoaded,
  FIRST_LOAD,
  LoadError,
  ordered,
  refreshed,
  untilLoggedOut,
  UserStoreService,
  VoxiloDetailItem,
  VoxiloTileService,
} from '@care-core';
import { keepFresh, keepSame } from '@front-end-library';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createAction, createFeature, createReducer, on, props, provideState, Store } from '@ngrx/store';
import { map, switchMap, take } from 'rxjs';
import { VoxiloModel, VoxiloType } from './voxilo.model';

export const loadVoxilo = createAction('[Voxilo] voxilo loading');
const loadVoxiloSuccess = createAction('[Voxilo] Voxilo loaded success', props<{ voxiloes: VoxiloModel[] }>());
const loadVoxiloError = createAction('[Voxilo] Voxilo load error', props<{ error: LoadError }>());
export const voxiloRemoved = createAction('[Voxilo] voxilo removed', props<{ msisdn: string }>());

interface VoxiloState {
  loadingVoxiloes: boolean;
  errorLoadingVoxiloes: LoadError | null;
  /** What the last successful load brought: a failed one leaves it in place. */
  data: VoxiloModel[] | null;
}

const initialState: VoxiloState = { loadingVoxiloes: false, errorLoadingVoxiloes: null, data: null };

/** On these the list is renewed. "Try again" loads the customer. */
const occasions = [customerLoaded, refreshed, ordered] as const;

const startLoad = (state: VoxiloState): VoxiloState => ({
  ...state,
  loadingVoxiloes: true,
  errorLoadingVoxiloes: null,
});

export const voxiloFeature = createFeature({
  name: 'voxilo',
  reducer: createReducer(
    initialState,
    on(loadVoxilo, startLoad),
    on(...occasions, (state): VoxiloState => (state.errorLoadingVoxiloes ? startLoad(state) : state)),
    on(loadVoxiloSuccess, (state, { voxiloes }): VoxiloState => ({
      ...initialState,
      data: keepSame(state.data, voxiloes),
    })),
    on(voxiloRemoved, (state, { msisdn: removed }): VoxiloState => ({
      ...state,
      data: state.data && state.data.filter(({ msisdn }) => msisdn.phoneNumber !== removed),
    })),
    on(loadVoxiloError, (state, { error }): VoxiloState => ({
      ...state,
      loadingVoxiloes: false,
      errorLoadingVoxiloes: error,
    })),
  ),
});

const effects = {
  /** From the first load on the list follows the user, and stays true. A load may share the answer for the tile. */
  load: createEffect(
    (
      actions = inject(Actions),
      store = inject(Store),
      userStoreService = inject(UserStoreService),
      tiles = inject(VoxiloTileService),
    ) =>
      actions.pipe(
        ofType(loadVoxilo),
        switchMap(() =>
          userStoreService.selectLegacySessionContext().pipe(
            switchMap((context) =>
              store.select(voxiloFeature.selectLoadingVoxiloes).pipe(
                take(1),
                switchMap((isLoad) => tiles.getVoxiloDetail(context, isLoad ? FIRST_LOAD : undefined)),
                map((items) => loadVoxiloSuccess({ voxiloes: mapToVoxiloes(items) })),
                keepFresh(actions.pipe(ofType(...occasions)), (error: LoadError) => loadVoxiloError({ error })),
              ),
            ),
            untilLoggedOut(actions),
          ),
        ),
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
