import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BundleModel, DashboardTitleService, getBavn, ItemModel, ProductStoreService, ProductType } from '@care-core';
import { subpageItem } from '@care-ui';
import { map, of, switchMap } from 'rxjs';

/**
 * A fixed-line number; a line without any has neither number nor id. The hub and the subpages read it from the products
 * once; their cards know nothing else.
 */
export interface VoipItem {
  id: string;
  /** What an order for the number calls its line. */
  assetId: string;
  integrationId: string;
  phoneNumber: string;
  /** The name of its subscription. */
  name: string;
  billingProfile: string;
  selectedAccessId: string;
  /** The account number of its home; empty without internet. */
  bavn: string;
}

export const toVoipItem = (item: ItemModel, home: BundleModel | undefined): VoipItem => ({
  id: item.id,
  // The id is made of the asset's id and the number's.
  assetId: item.id.slice(0, Math.max(0, item.id.indexOf('-_-'))),
  integrationId: item.integrationId,
  phoneNumber: item.description,
  name: item.name,
  billingProfile: item.billingProfile,
  selectedAccessId: item.selectedAccessId,
  bavn: getBavn(home) ?? '',
});

/** The number that a telephony page is about. The ids of a bundle's other items name none. */
export function subpageVoipItem(titleKey: string): Signal<VoipItem | undefined> {
  const products = inject(ProductStoreService);
  const dashboardTitleService = inject(DashboardTitleService);

  return subpageItem({
    parameter: 'id',
    find: (id) =>
      products
        .selectWirelineItemByItemIntegrationId(id)
        .pipe(
          switchMap((item) =>
            item?.productType === ProductType.VOIP && item.description
              ? products.selectBundleModelByBundleItemId(item.parentId).pipe(map((home) => toVoipItem(item, home)))
              : of(undefined),
          ),
        ),
    title: ({ phoneNumber }) => dashboardTitleService.setTitleWithPhoneNumber(titleKey, phoneNumber),
    owner: ({ phoneNumber }) => phoneNumber,
    keepsSelection: true,
  });
}

/** All fixed-line numbers of the customer; none until they are known. */
export function injectVoipNumbers(): Signal<string[]> {
  const items = inject(ProductStoreService).selectVoipItems();
  return toSignal(items.pipe(map((items) => items.flatMap(({ description }) => description || []))), {
    initialValue: [],
  });
}
