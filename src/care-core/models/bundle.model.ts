import { ItemModel } from './item.model';

export interface InternetSpeed {
  downloadSpeed?: number;
  uploadSpeed?: number;
}

export interface BundleAdditionalParameters {
  mainAccessTechnology: string | null;
  zorinId: string | null;
  mainLineSpeed: InternetSpeed | null;
  mainBondingSpeed: InternetSpeed | null;
  /** Number of the internet account. */
  assetNumber: string;
  skuCode: string | null;
}

/** A fixed-line contract at one location; on screen its city and location tell it apart. */
export interface BundleModel {
  /** Id of the item that stands for the bundle itself. */
  bundleItemId: string;
  integrationId: string;
  location: string;
  city: string;
  items: ItemModel[];
  additionalPhoneNumberSubscriptionIds: string[] | null;
  bundleAdditionalParameters?: BundleAdditionalParameters;
}

export function getBundleItemModel(bundle: BundleModel): ItemModel | undefined {
  return bundle.items.find((item) => item.id === bundle.bundleItemId);
}
