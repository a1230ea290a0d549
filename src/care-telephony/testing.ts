import { buildEmptyItemModel, BundleModel, ItemModel, ProductType } from '@care-core';

/** For specs: a number, and its home with the account number 91. */
export const voipItem: ItemModel = {
  ...buildEmptyItemModel(),
  id: 'V1-_-N1',
  integrationId: 'VI1',
  parentId: 'B1',
  productType: ProductType.VOIP,
  name: 'Landline',
  description: '+41 44 000 00 11',
};

export const bundle: BundleModel = {
  bundleItemId: 'B1',
  integrationId: 'BI1',
  city: 'Bergdorf',
  location: 'Dorfstrasse 3',
  additionalPhoneNumberSubscriptionIds: null,
  items: [{ ...buildEmptyItemModel(), id: 'I1', productType: ProductType.INTERNET, assetNumber: '91' }, voipItem],
};
