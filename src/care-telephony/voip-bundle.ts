import { inject, Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { BundleModel, getBavn, ItemModel, ProductStoreService, requireBavn } from '@care-core';
import { map, Observable, switchMap, take } from 'rxjs';

/** For the requests about a number: answers at once with the account number of its home, or fails. */
export function injectBavn(): (item: ItemModel) => Observable<string> {
  const productStoreService = inject(ProductStoreService);
  return ({ parentId }) =>
    productStoreService.selectBundleModelByBundleItemId(parentId).pipe(take(1), map(getBavn), map(requireBavn));
}

/** What the portal calls a bundle; empty for a home without internet. */
export const getBundleAssetNumber = (bundle: BundleModel | undefined) =>
  bundle?.bundleAdditionalParameters?.assetNumber ?? '';

/** For the portal's addresses: the asset number of a number's bundle. */
export function injectBundleAssetNumber(item: Signal<ItemModel>): Signal<string> {
  const productStoreService = inject(ProductStoreService);
  return toSignal(
    toObservable(item).pipe(
      switchMap(({ parentId }) => productStoreService.selectBundleModelByBundleItemId(parentId)),
      map(getBundleAssetNumber),
    ),
    { initialValue: '' },
  );
}
