/*
 * Maps the three internet paths to child routes that are imported lazily, so the code of a section
 * is fetched only when its path is visited. All three carry the same `routeId`.
 */
import { Routes } from '@angular/router';
import { InternetRoutePath, PageName } from '@care-core';

export const internetRoutes: Routes = [
  {
    path: InternetRoutePath.INTERNET_WLAN_ROUTER,
    data: { routeId: PageName.INTERNET },
    loadChildren: () => import('./wlan/wlan.routes'),
  },
  {
    path: InternetRoutePath.INTERNET_SECURITY,
    data: { routeId: PageName.INTERNET },
    loadChildren: () => import('./security/security.routes'),
  },
  {
    path: InternetRoutePath.INTERNET_SPEED,
    data: { routeId: PageName.INTERNET },
    loadChildren: () => import('./speed/speed.routes'),
  },
];
