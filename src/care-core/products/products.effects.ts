import { inject } from '@angular/core';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { catchError, combineLatest, map, of, switchMap, take } from 'rxjs';
import { CustomerStoreService } from '../customer/customer-store.service';
import { customerLoaded } from '../customer/customer.store';
import { LoadError } from '../store/load-error';
import { untilLoggedOut } from '../store/log-out';
import { UserStoreService } from '../user/user-store.service';
import { ProductsService } from './products.service';
import {
  inventoryFailed,
  inventoryLoaded,
  provideProductState,
  reloadVoxilo,
  voxiloFailed,
  voxiloLoaded,
} from './products.store';
import { VoxiloTileService } from './voxilo-tile.service';

const effects = {
  loadInventory: createEffect(
    (
      actions = inject(Actions),
      customerStoreService = inject(CustomerStoreService),
      userStoreService = inject(UserStoreService),
      productsService = inject(ProductsService),
    ) =>
      actions.pipe(
        ofType(customerLoaded),
        switchMap(() =>
          combineLatest([customerStoreService.selectCustomer(), userStoreService.selectLegacySessionContext()]).pipe(
            take(1),
            switchMap(([{ vcn, bavn }, sessionContext]) => productsService.getProducts(vcn, bavn, sessionContext)),
            map((inventory) => inventoryLoaded({ inventory })),
            catchError((error: LoadError) => of(inventoryFailed({ error }))),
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
      actions.pipe(
        ofType(customerLoaded, reloadVoxilo),
        switchMap(() =>
          userStoreService.selectLegacySessionContext().pipe(
            take(1),
            switchMap((sessionContext) => voxiloTileService.getVoxiloTile(sessionContext)),
            map((voxiloPayload) => voxiloLoaded({ voxiloPayload })),
            catchError((error: LoadError) => of(voxiloFailed({ error }))),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),
};

export const provideProductStore = () => [provideProductState(), provideEffects(effects)];
