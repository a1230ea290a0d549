/*
 * Maps the mailbox's addresses to child routes, whose code loads only when one of them is visited.
 * Each entry hands a routeId to its pages through the route data.
 */
import { Routes } from '@angular/router';
import { MobileRoutePath, PageName, VoxiloRoutePath } from '@care-core';

export const voxiloRoutes: Routes = [
  {
    path: VoxiloRoutePath.GREETINGS,
    data: { routeId: PageName.VOXILO_GREETINGS, title: 'VOXILO_GREETINGS' },
    // Without a then() that picks an export, the router takes the default export of the loaded
    // module, so each child file has to export its routes as default.
    loadChildren: () => import('./greetings/greetings.routes'),
  },
  { path: VoxiloRoutePath.FAX, data: { routeId: PageName.VOXILO_FAX }, loadChildren: () => import('./fax/fax.routes') },
  {
    path: VoxiloRoutePath.ADD_NEW_VOXILO,
    data: { routeId: PageName.VOXILO_ADD_NEW_VOXILO },
    loadChildren: () => import('./add-mailbox/add-mailbox.routes'),
  },
  {
    path: VoxiloRoutePath.SETTINGS,
    data: { routeId: PageName.VOXILO_SETTINGS },
    loadChildren: () => import('./settings/settings.routes'),
  },
  {
    path: VoxiloRoutePath.MESSAGES,
    data: { routeId: PageName.VOXILO_MESSAGES },
    loadChildren: () => import('./messages/messages.routes'),
  },
  {
    path: MobileRoutePath.VOXILO,
    data: { routeId: PageName.VOXILO },
    loadChildren: () => import('./call-forwarding/call-forwarding.routes'),
  },
];
