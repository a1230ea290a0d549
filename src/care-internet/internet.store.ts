import { featureAccessSlice } from './device/feature-access.store';
import { routerSlice } from './device/router.store';
import { wlanLiveDataSlice, wlanSlice } from './device/wlan.store';
import { accessIdSlice } from './line/access-id.store';
import { internetDetailsSlice } from './line/internet-details.store';

/** For the route of every internet page, beside the products' store. */
export const provideInternetStore = () =>
  [wlanSlice, wlanLiveDataSlice, routerSlice, featureAccessSlice, accessIdSlice, internetDetailsSlice].map((slice) =>
    slice.provide(),
  );
