/*
 * Holds the configurator's addresses and has them fetched once each. A lazy-load action passes
 * through an effect, which drops it if a result is stored or its request is running, and otherwise
 * asks the configurator service. The loaded action then writes the result, and the selectors hand
 * it to the waiting callers. A refresh removes the results without an address, so that the next
 * demand asks anew.
 */
import { inject } from '@angular/core';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createAction, createFeature, createReducer, on, props, provideState, Store } from '@ngrx/store';
import { exhaustMap, filter, map, mergeMap, withLatestFrom } from 'rxjs';
import { ItemModel } from '../products/item.model';
import { groupUntilLoggedOut, untilLoggedOut } from '../store/log-out';
import { refreshed } from '../store/refreshed';
import { AddBundleUrlResult, BundleConfiguratorService, ModifyBundleUrlResult } from './bundle-configurator.service';

/**
 * Carries the whole item because the service needs its name and integration id; the effect
 * compares only the id.
 */
export const lazyLoadModifyBundleUrl = createAction(
  '[DRAV] LazyLoadDRAVModifyBundleUrl',
  props<{ bundleItem: ItemModel }>(),
);
const modifyBundleUrlLoaded = createAction(
  '[DRAV] DRAVModifyBundleUrlLoaded',
  props<{ dravModifyBundleUrl: ModifyBundleUrlResult }>(),
);
export const lazyLoadAddBundleUrl = createAction('[DRAV] LazyLoadDRAVAddBundleUrl');
const addBundleUrlLoaded = createAction(
  '[DRAV] DRAVAddBundleUrlLoaded',
  props<{ dravAddBundleUrl: AddBundleUrlResult }>(),
);

/**
 * A result without an address says "not eligible", or that the question failed. It counts as loaded until the customer
 * is back, maybe from a tunnel.
 */
interface ConfiguratorState {
  /**
   * One entry for each bundle id. The reducer just appends, so it relies on the effect to let no
   * second request through for the same bundle.
   */
  dravModifyBundleUrls: ModifyBundleUrlResult[];
  /**
   * Null means that no answer is stored yet; an empty object is an answer, namely "not eligible".
   */
  dravAddBundleUrl: AddBundleUrlResult | null;
}

const initialState: ConfiguratorState = { dravModifyBundleUrls: [], dravAddBundleUrl: null };

/**
 * On a refresh, the results { B1 } and { B2, "/modify" } shrink to that of B2. Nothing is
 * requested at that point: B1 is asked for again when somebody next wants it.
 */
export const bundleConfiguratorFeature = createFeature({
  name: 'wireline-bundle-configurator',
  reducer: createReducer(
    initialState,
    on(modifyBundleUrlLoaded, (state, { dravModifyBundleUrl }): ConfiguratorState => ({
      ...state,
      dravModifyBundleUrls: [...state.dravModifyBundleUrls, dravModifyBundleUrl],
    })),
    on(addBundleUrlLoaded, (state, { dravAddBundleUrl }): ConfiguratorState => ({ ...state, dravAddBundleUrl })),
    on(refreshed, ({ dravModifyBundleUrls, dravAddBundleUrl }): ConfiguratorState => ({
      dravModifyBundleUrls: dravModifyBundleUrls.filter(({ dravModifyBundleUrl }) => dravModifyBundleUrl),
      dravAddBundleUrl: dravAddBundleUrl?.dravAddBundleUrl ? dravAddBundleUrl : null,
    })),
  ),
});

/**
 * The filter stops what is already stored, and exhaustMap stops what is still on its way. For
 * bundles, exhaustMap runs within a group for each id: called with a function it returns an
 * operator, and mergeMap applies that operator to each group. A single exhaustMap over all bundles
 * would lose the request for B2 while B1 loads. Neither effect catches errors, so the service has
 * to go on turning failures into results; otherwise no result would be stored and the callers
 * would keep waiting.
 */
const effects = {
  lazyLoadDRAVAddBundleUrl$: createEffect(
    (actions = inject(Actions), store = inject(Store), configurator = inject(BundleConfiguratorService)) =>
      actions.pipe(
        ofType(lazyLoadAddBundleUrl),
        withLatestFrom(store.select(bundleConfiguratorFeature.selectDravAddBundleUrl)),
        filter(([, result]) => !result),
        exhaustMap(() => configurator.createDravAddBundleUrlIfEligible().pipe(untilLoggedOut(actions))),
        map((dravAddBundleUrl) => addBundleUrlLoaded({ dravAddBundleUrl })),
      ),
    { functional: true },
  ),

  /** Bundles load side by side; those who ask for the same one share its request. */
  lazyLoadDRAVModifyBundleUrl$: createEffect(
    (actions = inject(Actions), store = inject(Store), configurator = inject(BundleConfiguratorService)) =>
      actions.pipe(
        ofType(lazyLoadModifyBundleUrl),
        withLatestFrom(store.select(bundleConfiguratorFeature.selectDravModifyBundleUrls)),
        filter(([{ bundleItem }, results]) => !results.some(({ bundleItemId }) => bundleItemId === bundleItem.id)),
        groupUntilLoggedOut(actions, ([{ bundleItem }]) => bundleItem.id),
        mergeMap(
          exhaustMap(([{ bundleItem }]) =>
            configurator.createDravModifyBundleUrlIfEligible(bundleItem).pipe(untilLoggedOut(actions)),
          ),
        ),
        map((dravModifyBundleUrl) => modifyBundleUrlLoaded({ dravModifyBundleUrl })),
      ),
    { functional: true },
  ),
};

/**
 * Both parts are needed: without the effects, a lazy-load action would change nothing and its
 * caller would get no answer.
 */
export const provideWirelineBundleConfiguratorStore = () => [
  provideState(bundleConfiguratorFeature),
  provideEffects(effects),
];
