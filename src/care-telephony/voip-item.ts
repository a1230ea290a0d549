import { inject, Signal } from '@angular/core';
import { DashboardTitleService, ItemModel, ProductStoreService, ProductType } from '@care-core';
import { subpageItem } from '@care-ui';
import { map } from 'rxjs';

/** The number that a telephony page is about. The ids of a bundle's other items name none. */
export function subpageVoipItem(titleKey: string): Signal<ItemModel | undefined> {
  const productStoreService = inject(ProductStoreService);
  const dashboardTitleService = inject(DashboardTitleService);

  return subpageItem({
    parameter: 'id',
    find: (id) =>
      productStoreService
        .selectWirelineItemByItemIntegrationId(id)
        .pipe(map((item) => (item?.productType === ProductType.VOIP && item.description ? item : undefined))),
    title: ({ description }) => dashboardTitleService.setTitleWithPhoneNumber(titleKey, description),
    keepsSelection: true,
  });
}
