/*
 * Puts the activities below their path and loads their code only when the route is needed.
 */
import { Routes } from '@angular/router';
import { PageName } from '@care-core';

export const activitiesRoutes: Routes = [
  {
    path: 'activities',
    data: { routeId: PageName.ACTIVITIES },
    loadChildren: () => import('./activities-page/activities-page.routes'),
  },
];
