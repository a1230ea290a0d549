import { featureAccessSlice } from './device/feature-access.store';
import { routerSlice } from './device/router.store';
import { provideWlanStore } from './device/wlan.store';
import { internetDetailsSlice } from './line/internet-details.store';

/** For the route of every internet page, beside the products' store. */
export const provideInternetStore = () => [
  provideWlanStore(),
  [routerSlice, featureAccessSlice, internetDetailsSlice].map((slice) => slice.provide()),
];
