/*
 * Maps each telephony subpage to its lazily loaded routes, and gives it the page name as
 * `routeId`. The imports name no export, so the router takes the default export: each of those
 * route files has to have one.
 */
import { Routes } from '@angular/router';
import { PageName, TelephonyRoutePath } from '@care-core';

export const telephonyRoutes: Routes = [
  {
    path: TelephonyRoutePath.CALL_HISTORY,
    data: { routeId: PageName.TELEPHONY_CALL_HISTORY },
    loadChildren: () => import('./call-history/call-history.routes'),
  },
  {
    path: TelephonyRoutePath.BARRING,
    data: { routeId: PageName.TELEPHONY_BARRING },
    loadChildren: () => import('./barring/barring.routes'),
  },
  {
    path: TelephonyRoutePath.CALL_FORWARDING,
    data: { routeId: PageName.TELEPHONY_CALL_FORWARDING },
    loadChildren: () => import('./call-forwarding/call-forwarding.routes'),
  },
  {
    path: TelephonyRoutePath.TELEPHONY_DEVICES,
    data: { routeId: PageName.TELEPHONY_DEVICES },
    loadChildren: () => import('./devices/devices.routes'),
  },
];
