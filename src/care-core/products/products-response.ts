/*
 * The customer's products as the loading service hands them to the store, split into separate
 * groups, with an empty value that stands in when there is nothing to ask for.
 */
import { BundleModel } from './bundles/bundle.model';
import { ItemModel } from './item.model';

export interface ProductsResponse {
  bundleSubscriptions: BundleModel[];
  mobileSubscriptions: ItemModel[];
  otherSubscriptions: ItemModel[];
  accessIndependentTelephonySubscriptions: ItemModel[];
  accessIndependentITCloudSubscriptions: ItemModel[];
  stackedMobileVoiceItem?: ItemModel;
  stackedMobileDataItem?: ItemModel;
  stackedMobilePrepaidItem?: ItemModel;
}

export const noProducts: ProductsResponse = {
  bundleSubscriptions: [],
  mobileSubscriptions: [],
  otherSubscriptions: [],
  accessIndependentTelephonySubscriptions: [],
  accessIndependentITCloudSubscriptions: [],
};
