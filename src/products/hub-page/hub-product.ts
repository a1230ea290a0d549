import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { BundleModel, ItemModel, ProductStoreService, ProductType } from '@care-core';
import { catchError, combineLatest, defer, map, Observable, of, startWith, switchMap } from 'rxjs';

/** Of the path and of the query. */
export type HubParameters = Partial<Record<string, string>>;

export interface BundleProduct {
  bundle: BundleModel;
  item: ItemModel;
}

/** The product that the address names: undefined while it is looked for, null if there is none or the search fails. */
export function hubProduct<Product>(
  find: (parameters: HubParameters) => Observable<Product | null | undefined>,
): Signal<Product | null | undefined> {
  const { queryParams, params } = inject(ActivatedRoute);
  return toSignal(
    combineLatest([queryParams, params]).pipe(
      switchMap(([query, path]) =>
        defer(() => find({ ...query, ...path })).pipe(
          map((product) => product ?? null),
          catchError(() => of(null)),
          startWith(undefined),
        ),
      ),
    ),
  );
}

/** A part of a fixed-line bundle: the one whose id is the parameter "hub", unless the page picks by another rule. */
export function hubBundleProduct(
  type: ProductType,
  pick = (products: BundleProduct[], { hub }: HubParameters) => products.find(({ item }) => item.id === hub),
): Signal<BundleProduct | null | undefined> {
  const products = inject(ProductStoreService)
    .selectBundleSubscriptions()
    .pipe(
      map((bundles = []) => bundles.flatMap((bundle) => bundle.items.map((item) => ({ bundle, item })))),
      map((products) => products.filter(({ item }) => item.productType === type)),
    );
  return hubProduct((parameters) => products.pipe(map((products) => pick(products, parameters))));
}
