import { Routes } from '@angular/router';
import { PageName, TvRoutePath } from '@care-core';

export const tvRoutes: Routes = [
  {
    path: TvRoutePath.LINEUPS,
    data: { routeId: PageName.TV_LINEUPS },
    loadChildren: () => import('./lineups/lineups.routes'),
  },
  {
    path: TvRoutePath.BOX_INVENTORY,
    data: { routeId: PageName.TV_BOX_INVENTORY },
    loadChildren: () => import('./box-inventory/box-inventory.routes'),
  },
  {
    path: TvRoutePath.YOUTH_PURCHASE_PROTECTION,
    data: { routeId: PageName.TV_YOUTH_PURCHASE_PROTECTION },
    loadChildren: () => import('./youth-protection/youth-protection.routes'),
  },
];
