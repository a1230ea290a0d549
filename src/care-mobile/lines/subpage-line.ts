import { inject, Signal } from '@angular/core';
import { DashboardTitleService, DeepLinkQueryParameter, ItemModel, ProductStoreService } from '@care-core';
import { subpageItem } from '@care-ui';

/** The line that a mobile page is about. Ask the back end with its ids, never with those of the address. */
export function subpageLine(titleKey: string, missing?: () => void): Signal<ItemModel | undefined> {
  const productStoreService = inject(ProductStoreService);
  const dashboardTitleService = inject(DashboardTitleService);

  return subpageItem({
    parameter: DeepLinkQueryParameter.BUNDLE_INTEGRATION_ID,
    find: (id) => productStoreService.selectMobileProductByBundleIntegrationId(id),
    title: ({ name }) => dashboardTitleService.setTitleWithPhoneNumber(titleKey, name),
    missing,
  });
}
