import { ItemModel, ProductType } from '@care-core';

const isOneOf =
  (...types: ItemModel['productType'][]) =>
  ({ productType }: ItemModel) =>
    types.includes(productType);

export const isLegacy = isOneOf(ProductType.LEGACY, ProductType.LEGACY_MOBILE);
export const isPlexo = isOneOf(ProductType.PLEXO_BUNDLE_BASE, ProductType.PLEXO_M2M);
export const opensInNewTab = isOneOf(ProductType.CLOUD, ProductType.FIXORA, ProductType.MARKETPLACE);
