import { inject, Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { BundleModel, ItemModel, ProductStoreService, ProductType } from '@care-core';
import { map, Observable, switchMap, take } from 'rxjs';

/** The account number of a home is that of its internet access. */
export const getBavn = (bundle: BundleModel | undefined) =>
  bundle?.items.find(({ productType }) => productType === ProductType.INTERNET)?.assetNumber;

/** Without an account number nothing is asked, and the card shows its error. */
export function requireBavn(bavn: string | undefined): string {
  if (!bavn) throw new Error('no account number');
  return bavn;
}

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
