import { Routes } from '@angular/router';

export const demoRoutes: Routes = [{ path: 'gallery', loadChildren: () => import('../gallery/gallery.routes') }];
