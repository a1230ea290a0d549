import { Routes } from '@angular/router';
import { MobileRoutePath, PageName } from '@care-core';

export const mobileRoutes: Routes = [
  {
    path: MobileRoutePath.DEVICES,
    data: { routeId: PageName.DEVICES },
    loadChildren: () => import('./devices/devices.routes'),
  },
  {
    path: MobileRoutePath.SUBSCRIPTION,
    data: { routeId: PageName.SUBSCRIPTION_DETAIL },
    loadChildren: () => import('./subscription/subscription.routes'),
  },
  {
    path: MobileRoutePath.PREPAID_INFOS,
    data: { routeId: PageName.PREPAID_INFO },
    loadChildren: () => import('./prepaid/info/prepaid-info.routes'),
  },
  {
    path: MobileRoutePath.OPTIONS,
    data: { routeId: PageName.OPTIONS },
    loadChildren: () => import('./options/options.routes'),
  },
  {
    path: MobileRoutePath.PREPAID_PACKAGES,
    data: { routeId: PageName.PREPAID_PACKAGES },
    loadChildren: () => import('./prepaid/packages/prepaid-packages.routes'),
  },
  {
    path: MobileRoutePath.CURRENT_USAGE,
    data: { routeId: PageName.CURRENT_USAGE },
    loadChildren: () => import('./usage/current-usage.routes'),
  },
  {
    path: MobileRoutePath.PREPAID_CURRENT_USAGE,
    data: { routeId: PageName.PREPAID_CURRENT_USAGE },
    loadChildren: () => import('./prepaid/current-usage/prepaid-current-usage.routes'),
  },
  {
    path: MobileRoutePath.MOBILE_PAYMENT,
    data: { routeId: PageName.MOBILE_PAYMENT },
    loadChildren: () => import('./mobile-payment/mobile-payment.routes'),
  },
  {
    path: MobileRoutePath.CALL_BARRING,
    data: { routeId: PageName.CALL_BARRING },
    loadChildren: () => import('./call-barring/call-barring.routes'),
  },
];
