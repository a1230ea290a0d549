import { inject, Injectable } from '@angular/core';
import { Change, Written } from '@front-end-library';
import { createSelector, Store } from '@ngrx/store';
import { combineLatest, filter, map, Observable, switchMap, take } from 'rxjs';
import { loadCustomer } from '../customer/customer.store';
import { LoadError } from '../store/load-error';
import { skipEmpty } from '../store/skip-empty';
import { BundleModel } from './bundles/bundle.model';
import { ItemModel } from './item.model';
import { ProductType, STANDALONE_MAIL } from './product-type';
import { ProductsResponse } from './products-response';
import {
  INVENTORY,
  inventoryChanged,
  productSelected,
  productsFeature,
  reloadVoxilo,
  removeOtherProducts,
  removeProducts,
} from './products.store';

/**
 * The customer's products. Most streams wait until the first load has ended, then follow each change, even while a
 * later load runs. Some have no caller.
 */
@Injectable({ providedIn: 'root' })
export class ProductStoreService {
  private readonly store = inject(Store);
  private readonly written = inject(Written);

  isLoading(): Observable<boolean> {
    return this.store.select(productsFeature.selectIsLoading);
  }

  /** Emits once, when the products are there or have failed. */
  waitForLoading(): Observable<boolean> {
    return this.isLoading().pipe(
      filter((isLoading) => !isLoading),
      take(1),
    );
  }

  /** Whether the inventory or the voice mailboxes could not be loaded. */
  hasProductServiceError(): Observable<boolean> {
    return this.store.select(selectHasError);
  }

  /** Whether a failed load has left open if there are voice mailboxes. */
  areVoxiloesUnknown(): Observable<boolean> {
    return this.store.select(selectVoxiloesUnknown);
  }

  selectGorvProductsError(): Observable<LoadError | undefined> {
    return this.selectLoaded(productsFeature.selectGorvError);
  }

  removeProducts(): void {
    this.store.dispatch(removeProducts());
  }

  /** After a failed load: every stream waits again, until the products have come with the customer. */
  reloadProducts(): void {
    this.removeProducts();
    this.store.dispatch(loadCustomer());
  }

  /** Every mobile line, including those that a stacked tile stands for. */
  selectUnwrappedMobileSubscriptions(): Observable<ItemModel[] | undefined> {
    return this.selectLoaded(productsFeature.selectMobiles);
  }

  /** The mobile tiles: a stacked tile stands for its lines. */
  selectMobileSubscriptions(): Observable<ItemModel[] | undefined> {
    return this.selectLoaded(selectMobileTiles);
  }

  selectStackedMobileVoice(): Observable<ItemModel | undefined> {
    return this.selectLoaded(selectStackedMobileVoice);
  }

  selectStackedMobileData(): Observable<ItemModel | undefined> {
    return this.selectLoaded(selectStackedMobileData);
  }

  selectMobileSubscriptionByProductType(...types: ProductType[]): Observable<ItemModel[] | undefined> {
    return this.selectUnwrappedMobileSubscriptions().pipe(map((items) => items?.filter(isOneOf(types))));
  }

  /** Despite its name it compares the integration id. */
  selectMobileProductById(integrationId: string): Observable<ItemModel | undefined> {
    return this.selectUnwrappedMobileSubscriptions().pipe(
      map((items) => items?.find((item) => item.integrationId === integrationId)),
    );
  }

  selectMobileProductByBundleIntegrationId(bundleIntegrationId: string): Observable<ItemModel | undefined> {
    return this.selectUnwrappedMobileSubscriptions().pipe(
      map((items) => items?.find((item) => item.bundleIntegrationId === bundleIntegrationId)),
    );
  }

  /** Takes the id of the line's contract or of the line itself. */
  selectMobileProductByIntegrationId(id: string): Observable<ItemModel | undefined> {
    return combineLatest([this.selectMobileProductByBundleIntegrationId(id), this.selectMobileProductById(id)]).pipe(
      map(([byContract, byLine]) => byContract ?? byLine),
    );
  }

  selectBundleSubscriptions(): Observable<BundleModel[] | undefined> {
    return this.selectLoaded(productsFeature.selectBundles);
  }

  selectBundleModelByBundleItemId(id: string): Observable<BundleModel | undefined> {
    return this.store
      .select(productsFeature.selectBundles)
      .pipe(map((bundles) => bundles?.find(({ bundleItemId }) => bundleItemId === id)));
  }

  selectBundleModelContainingAssetId(id: string): Observable<BundleModel> {
    return this.store.select(productsFeature.selectBundles).pipe(
      map((bundles) => bundles?.find(({ items }) => items.some((item) => item.id === id))),
      skipEmpty(),
    );
  }

  selectBundleItemsModel(): Observable<ItemModel[]> {
    return this.selectLoaded(selectBundleItems);
  }

  selectBundleItemsByType(type: ProductType): Observable<ItemModel[]> {
    return this.selectBundleItemsModel().pipe(map((items) => items.filter(isOneOf([type]))));
  }

  selectVoipItems(): Observable<ItemModel[]> {
    return this.selectBundleItemsByType(ProductType.VOIP);
  }

  /** The key is the bundle's city directly followed by its location. */
  selectBundleItemModel(key: string, type: ProductType): Observable<ItemModel | undefined> {
    return this.selectBundleSubscriptions().pipe(
      map((bundles) => bundles?.find(({ city, location }) => city + location === key)?.items.find(isOneOf([type]))),
    );
  }

  /** Despite its name it compares the item's id. */
  selectWirelineItemByItemIntegrationId(id: string): Observable<ItemModel | undefined> {
    return this.store.select(selectBundleItems).pipe(map((items) => items.find((item) => item.id === id)));
  }

  selectOtherSubscriptions(): Observable<ItemModel[]> {
    return this.selectLoaded(productsFeature.selectOthers).pipe(
      map((items) => items.filter(({ name }) => name !== STANDALONE_MAIL)),
    );
  }

  selectEmailStandaloneSubscriptions(): Observable<ItemModel[]> {
    return this.selectLoaded(productsFeature.selectOthers).pipe(
      map((items) => items.filter(({ name }) => name === STANDALONE_MAIL)),
    );
  }

  removeOtherSubscriptions(): void {
    this.store.dispatch(removeOtherProducts());
  }

  selectAccessIndependentTelephonySubscriptions(): Observable<ItemModel[] | undefined> {
    return this.selectLoaded(selectTelephony);
  }

  selectAccessIndependentITCloudSubscriptions(): Observable<ItemModel[] | undefined> {
    return this.selectLoaded(selectITCloud);
  }

  /** Only a mobile line can be the selected item. */
  selectSelectedItem(): Observable<ItemModel | undefined> {
    return this.store.select(selectSelectedMobile);
  }

  selectSelectedItemId(): Observable<string | undefined> {
    return this.store.select(productsFeature.selectSelectedItemId);
  }

  setSelectedItemId(itemId: string): void {
    this.store.dispatch(productSelected({ itemId }));
  }

  removeSelectedItemId(): void {
    this.store.dispatch(productSelected({}));
  }

  /** The back end has taken a change that the inventory tells too. Call it in the `send` of an order. */
  write(change: Change<ProductsResponse>): void {
    this.written.add(INVENTORY, change);
    this.store.dispatch(inventoryChanged({ change }));
  }

  /** Asks for the voice mailboxes again, after one was added or removed. */
  updateVoxiloProducts(): void {
    this.store.dispatch(reloadVoxilo());
  }

  private selectLoaded<T>(selector: (state: object) => T): Observable<T> {
    return this.waitForLoading().pipe(switchMap(() => this.store.select(selector)));
  }
}

const isOneOf =
  (types: ItemModel['productType'][]) =>
  ({ productType }: ItemModel) =>
    types.includes(productType);

const selectHasError = createSelector(
  productsFeature.selectGorvError,
  productsFeature.selectDorvaError,
  (inventoryError, voxiloError) => !!inventoryError || !!voxiloError,
);

const selectVoxiloesUnknown = createSelector(
  productsFeature.selectDorvaError,
  productsFeature.selectVoxiloItem,
  (error, earlierTile) => !!error && !earlierTile,
);

const selectStackedMobileVoice = fromInventory((inventory) => inventory.stackedMobileVoiceItem);
const selectStackedMobileData = fromInventory((inventory) => inventory.stackedMobileDataItem);
const selectTelephony = fromInventory((inventory) => inventory.accessIndependentTelephonySubscriptions);
const selectITCloud = fromInventory((inventory) => inventory.accessIndependentITCloudSubscriptions);
const selectMobileTiles = fromInventory(buildMobileTiles);

const selectBundleItems = createSelector(productsFeature.selectBundles, (bundles = []) =>
  bundles.flatMap(({ items }) => items),
);

const selectSelectedMobile = createSelector(
  productsFeature.selectMobiles,
  productsFeature.selectSelectedItemId,
  (mobiles, selectedId) => mobiles?.find(({ id }) => id === selectedId),
);

function fromInventory<T>(read: (inventory: ProductsResponse) => T) {
  return createSelector(productsFeature.selectInventory, (inventory) => inventory && read(inventory));
}

/** Stacked tiles come first, in the place of their lines. */
function buildMobileTiles(inventory: ProductsResponse): ItemModel[] {
  const stackedTiles: Partial<Record<ItemModel['productType'], ItemModel>> = {
    [ProductType.MOBILE_VOICE]: inventory.stackedMobileVoiceItem,
    [ProductType.MOBILE_DATA]: inventory.stackedMobileDataItem,
    [ProductType.MOBILE_PREPAID_PPB]: inventory.stackedMobilePrepaidItem,
  };
  return [
    ...Object.values(stackedTiles).filter((tile) => !!tile),
    ...inventory.mobileSubscriptions.filter(({ productType }) => !stackedTiles[productType]),
  ];
}
