/*
 * Loads the customer's inventory and the voxilo tile and reports each result or failure as an
 * action to the products store. Both effects wait for the first loads, read the session context
 * once (the inventory also the customer), call their service and pass the stream to keepFresh
 * together with the refreshed and ordered actions. A new start replaces the load before it,
 * because the outer operator is switchMap.
 */
import { inject } from '@angular/core';
import { keepFresh, Written } from '@front-end-library';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { combineLatest, filter, map, merge, Observable, switchMap, take } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { customerFeature, customerLoaded } from '../customer/customer.store';
import { LoadError } from '../store/load-error';
import { untilLoggedOut } from '../store/log-out';
import { ordered, refreshed } from '../store/refreshed';
import { UserStoreService } from '../user/user-store.service';
import { ProductsService } from './products.service';
import {
  INVENTORY,
  inventoryFailed,
  inventoryLoaded,
  provideProductState,
  reloadVoxilo,
  voxiloFailed,
  voxiloLoaded,
} from './products.store';
import { VoxiloTileService } from './voxilo-tile.service';

/**
 * The inner take(1) keeps a later change of customer or session context from sending another
 * request by itself. The inventory goes through written.over under the INVENTORY key before it is
 * dispatched.
 */
const effects = {
  loadInventory: createEffect(
    (
      actions = inject(Actions),
      customerStoreService = inject(CustomerStoreService),
      userStoreService = inject(UserStoreService),
      productsService = inject(ProductsService),
      written = inject(Written),
    ) =>
      injectFirstLoads().pipe(
        switchMap(() =>
          combineLatest([customerStoreService.selectCustomer(), userStoreService.selectLegacySessionContext()]).pipe(
            take(1),
            switchMap(([{ vcn, bavn }, sessionContext]) => productsService.getProducts(vcn, bavn, sessionContext)),
            map((inventory) => inventoryLoaded({ inventory: written.over(INVENTORY, inventory) })),
            keepFresh(actions.pipe(ofType(refreshed, ordered)), (error: LoadError) => inventoryFailed({ error })),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),

  loadVoxilo: createEffect(
    (
      actions = inject(Actions),
      userStoreService = inject(UserStoreService),
      voxiloTileService = inject(VoxiloTileService),
    ) =>
      merge(injectFirstLoads(), actions.pipe(ofType(reloadVoxilo))).pipe(
        switchMap(() =>
          userStoreService.selectLegacySessionContext().pipe(
            take(1),
            switchMap((sessionContext) => voxiloTileService.getVoxiloTile(sessionContext)),
            map((voxiloPayload) => voxiloLoaded({ voxiloPayload })),
            keepFresh(actions.pipe(ofType(refreshed, ordered)), (error: LoadError) => voxiloFailed({ error })),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),
};

export const provideProductStore = () => [provideProductState(), provideEffects(effects)];

/** The products come with the customer. The first one is asked for while this code loads, and may be there before it. */
function injectFirstLoads(): Observable<unknown> {
  // The order matters: take(1) looks at the store just once, at subscription. If there are no
  // customers yet, this stream ends silently and customerLoaded starts the load. With the filter
  // first, it would go on waiting and could start a second load beside that action.
  const earlierLoad = inject(Store)
    .select(customerFeature.selectCustomers)
    .pipe(
      take(1),
      filter((customers) => customers.length > 0),
    );
  // inject works here only because the effects call this function while their factories run, not
  // from inside an operator.
  return merge(earlierLoad, inject(Actions).pipe(ofType(customerLoaded)));
}
