import { computed, effect, inject, Signal, untracked } from '@angular/core';
import {
  BundleModel,
  CareTrackingService,
  DashboardTitleService,
  getBavn,
  ItemModel,
  ProductStoreService,
  ProductType,
} from '@care-core';
import { subpageItem } from '@care-ui';
import { map, startWith } from 'rxjs';
import { toBundleLocation } from './tv-bundle';

interface TvProduct {
  id: string;
  tvItem: ItemModel;
  bundle: BundleModel;
  /** A bundle without internet has none. */
  accountNumber: string | undefined;
}

/** The TV product that a subpage is about. The ids of a bundle's other items name none. */
export function subpageTvProduct(titleKey: string): Signal<TvProduct | undefined> {
  const productStoreService = inject(ProductStoreService);
  const dashboardTitleService = inject(DashboardTitleService);

  return subpageItem({
    parameter: 'tvDetailsId',
    find: (id) =>
      productStoreService.selectBundleModelContainingAssetId(id).pipe(
        map((bundle) => {
          const tvItem = bundle.items.find((item) => item.id === id && item.productType === ProductType.TV);
          return tvItem && { id, tvItem, bundle, accountNumber: getBavn(bundle) };
        }),
        // The search waits for ever for an id that no home has.
        startWith(undefined),
      ),
    title: ({ bundle }) => dashboardTitleService.setTitleWithLocation(titleKey, toBundleLocation(bundle)),
    owner: ({ bundle }) => toBundleLocation(bundle),
  });
}

/** Counts a view of the page as soon as its ids are known, and again when they change. */
export function trackTvPage(name: string, ids: () => string | undefined): void {
  const careTrackingService = inject(CareTrackingService);
  const knownIds = computed(ids);

  effect(() => {
    const path = knownIds();
    if (path) untracked(() => careTrackingService.trackPage('dashboard', `tv/${name}/${path}`));
  });
}
