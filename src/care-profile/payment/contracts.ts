import { ItemModel, ProductStoreService } from '@care-core';
import { combineLatest, map, Observable } from 'rxjs';

/** What can be billed on an account; a bundle stands for its parts. Undefined when the products failed to load. */
export function selectContracts(products: ProductStoreService): Observable<ItemModel[] | undefined> {
  return combineLatest([
    products.selectUnwrappedMobileSubscriptions(),
    products.selectOtherSubscriptions(),
    products.selectBundleItemsModel(),
  ]).pipe(
    map(([mobiles, others, bundleItems]) => mobiles && [...mobiles, ...others, ...bundleItems.filter(isTopLevel)]),
  );
}

const isTopLevel = ({ parentId }: ItemModel) => !parentId;
