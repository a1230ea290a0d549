import { required } from '../../http/required';
import { ItemModel } from '../item.model';
import { ProductType } from '../product-type';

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

/** The account number of a home is that of its internet access. */
export const getBavn = (bundle: BundleModel | undefined) =>
  bundle?.items.find(({ productType }) => productType === ProductType.INTERNET)?.assetNumber;

/** Without an account number nothing is asked, and the card shows its error. */
export function requireBavn(bavn: string | undefined): string {
  return required(bavn, 'no account number');
}
