/*
 * Loads the settings and help routes lazily, from the default export of each routes file, under
 * one shared page id.
 */
import { Routes } from '@angular/router';
import { MailRoutePath, PageName } from '@care-core';

export const mailRoutes: Routes = [
  {
    path: MailRoutePath.SETTINGS,
    data: { routeId: PageName.MAIL },
    loadChildren: () => import('./settings/settings.routes'),
  },
  { path: MailRoutePath.HELP, data: { routeId: PageName.MAIL }, loadChildren: () => import('./help/help.routes') },
];
