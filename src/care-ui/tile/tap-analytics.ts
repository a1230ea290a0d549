import { ItemModel, ProductType } from '@care-core';
import { TileAnalytics } from './tile-content';

/** What the analytics learn when the customer taps a product's tile. */
export function describeTap(product: ItemModel, selectedProduct?: ItemModel, bundleName?: string): TileAnalytics {
  return {
    action: getAction(product, selectedProduct),
    location: locations[product.productType] ?? 'product-drawer',
    category: 'product-listing',
    label: getLabel(product, bundleName),
  };
}

const locations: Partial<Record<ItemModel['productType'], string>> = {
  [ProductType.MOBILE_PREPAID]: 'prepaid-hub',
  [ProductType.MOBILE_PREPAID_PPB]: 'prepaid-tile',
  [ProductType.MOBILE_PREPAID_PPB_STACKED]: 'prepaid-tile',
  [ProductType.MOBILE_VOICE]: 'mobile-hub',
  [ProductType.MOBILE_DATA]: 'mobile-hub',
  [ProductType.MOBILE_VOICE_STACKED]: 'mobile-list',
  [ProductType.MOBILE_DATA_STACKED]: 'mobile-list',
  [ProductType.INTERNET]: 'internet-hub',
  [ProductType.MAIL]: 'e-mail-hub',
  [ProductType.BUNDLE]: 'bundle-hub',
  [ProductType.TV]: 'tv-hub',
  [ProductType.TV_PUBLIC]: 'tv-hub',
  [ProductType.TV_HOSPITALITY]: 'tv-hub',
  [ProductType.MARKETPLACE]: 'marketplace-hub',
  [ProductType.CLOUD]: 'myvaulto-hub',
  [ProductType.VOXILO]: 'voxilo-list',
  [ProductType.VOXILO_STACKED]: 'voxilo-list',
  [ProductType.VOIP]: 'telephony-hub',
};

function getAction(product: ItemModel, selectedProduct?: ItemModel): string {
  switch (product.productType) {
    case ProductType.MOBILE_PREPAID_PPB:
    case ProductType.MOBILE_PREPAID_PPB_STACKED:
      return 'link';
    default:
      return product === selectedProduct ? 'close' : 'open';
  }
}

function getLabel({ productType, name, description }: ItemModel, bundleName?: string): string {
  switch (productType) {
    case ProductType.MOBILE_VOICE_STACKED:
    case ProductType.MOBILE_DATA_STACKED:
    case ProductType.MOBILE_PREPAID_PPB_STACKED:
      return 'list-of-subscriptions';
    case ProductType.MOBILE_VOICE:
    case ProductType.MOBILE_DATA:
    case ProductType.MOBILE_PREPAID:
    case ProductType.MOBILE_PREPAID_PPB:
      return description;
    case ProductType.VOXILO:
    case ProductType.VOXILO_STACKED:
      return 'list-of-voxiloes';
    case ProductType.INTERNET:
      return [bundleName, name]
        .flatMap((text) => text?.trim() || [])
        .join('-')
        .replaceAll('/', '')
        .replaceAll(' ', '-')
        .toLowerCase();
    default:
      return name;
  }
}
