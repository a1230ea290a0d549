import { BundleModel, ProductStoreService } from '@care-core';
import { map, Observable, switchMap } from 'rxjs';

export const toBundleLocation = (bundle: BundleModel | undefined) =>
  [bundle?.city, bundle?.location].filter(Boolean).join(', ');

/** Empty for an item that the customer doesn't have. */
export function getConnectingAddressByAssetId(products: ProductStoreService, itemId: string): Observable<string> {
  return products.selectWirelineItemByItemIntegrationId(itemId).pipe(
    switchMap((item) => products.selectBundleModelByBundleItemId(item?.parentId ?? '')),
    map(toBundleLocation),
  );
}
