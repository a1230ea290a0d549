import { createAction, createFeature, createReducer, on, props, provideState } from '@ngrx/store';

export const reloadCounterIncreased = createAction('[Error] increase counter');
export const reloadCounterReset = createAction('[Error] reset counter');
export const componentErrorChanged = createAction(
  '[Error] update component error state',
  props<{ componentErrorState: boolean }>(),
);

interface ErrorState {
  /** How often a reload after an error was asked for. */
  errorReloadCounter: number;
  hasComponentError: boolean;
}

const initialState: ErrorState = { errorReloadCounter: 0, hasComponentError: false };

export const errorFeature = createFeature({
  name: 'error',
  reducer: createReducer(
    initialState,
    on(reloadCounterIncreased, (state): ErrorState => ({
      ...state,
      errorReloadCounter: state.errorReloadCounter + 1,
    })),
    on(reloadCounterReset, (state): ErrorState => ({ ...state, errorReloadCounter: 0 })),
    on(componentErrorChanged, (state, { componentErrorState }): ErrorState => ({
      ...state,
      hasComponentError: componentErrorState,
    })),
  ),
});

export const provideErrorStore = () => provideState(errorFeature);
