import { Routes } from '@angular/router';

export const profileRoutes: Routes = [
  { path: 'myprofile', loadChildren: () => import('./my-profile/my-profile.routes') },
];
