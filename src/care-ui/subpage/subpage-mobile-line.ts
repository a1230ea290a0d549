import { inject, Signal } from '@angular/core';
import { Router } from '@angular/router';
import { DashboardTitleService, DeepLinkQueryParameter, ItemModel, ProductStoreService } from '@care-core';
import { subpageItem } from './subpage-item';

/** The line that a mobile page is about. Ask the back end with its ids, never with those of the address. */
export function subpageMobileLine(titleKey: string, missing?: () => void): Signal<ItemModel | undefined> {
  const productStoreService = inject(ProductStoreService);
  const dashboardTitleService = inject(DashboardTitleService);

  return subpageItem({
    parameter: DeepLinkQueryParameter.BUNDLE_INTEGRATION_ID,
    find: (id) => productStoreService.selectMobileProductByBundleIntegrationId(id),
    title: ({ name }) => dashboardTitleService.setTitleWithPhoneNumber(titleKey, name),
    owner: ({ name }) => name,
    missing,
  });
}

/** For the pages on which an id that the customer doesn't have leads to the start. */
export function subpageMobileLineOrStart(titleKey: string): Signal<ItemModel | undefined> {
  const router = inject(Router);
  return subpageMobileLine(titleKey, () => void router.navigateByUrl('/', { replaceUrl: true }));
}
