import { Route, Routes } from '@angular/router';
import { ErrorComponent, errorGuard, loggedInGuard, PageId } from '@app-shell';
import { activitiesRoutes } from '@care-activities';
import { VoxiloRoutePath } from '@care-core';
import { internetRoutes } from '@care-internet';
import { mailRoutes } from '@care-mail';
import { mobileRoutes } from '@care-mobile';
import { profileRoutes } from '@care-profile';
import { telephonyRoutes } from '@care-telephony';
import { tvRoutes } from '@care-tv';
import { voxiloRoutes } from '@care-voice-mailbox';
import { StartComponent } from './start.component';

/** Old addresses of what stands on the products page. */
const productPages = [
  'mobile-hub',
  'tv-n-hub',
  'voip-n-hub',
  'internet-n-hub',
  'voxilo-listing',
  'mail',
  'my-vaulto-hub',
  'installment-hub',
  'add-product-subpage',
];

const subpages = [...mobileRoutes, ...voxiloRoutes, ...internetRoutes, ...telephonyRoutes, ...mailRoutes, ...tvRoutes];

/** The address of a subpage ends in an id. Without it, it leads to where the product is chosen. */
const subpagesWithoutId = subpages
  .filter(({ path }) => path !== VoxiloRoutePath.ADD_NEW_VOXILO)
  .map((subpage): Route => ({
    path: subpage.path,
    pathMatch: 'full',
    redirectTo: mailRoutes.includes(subpage) ? '/products/mail' : '/products',
  }));

export const routes: Routes = [
  { path: '', pathMatch: 'full', component: StartComponent },
  { path: 'd', loadChildren: () => import('../app-shell/deep-links/deep-links.routes') },
  { path: PageId.PRODUCTS, loadChildren: () => import('../products/products.routes') },
  { path: PageId.PRE_WORLD, loadChildren: () => import('../home/home.routes') },
  { path: PageId.HELP, loadChildren: () => import('../app-shell/help/help.routes') },
  { path: PageId.ONBOARDING, loadChildren: () => import('../app-shell/onboarding/onboarding.routes') },
  {
    path: PageId.TERMS_AND_CONDITIONS,
    data: { title: 'TERMS_AND_CONDITIONS' },
    loadChildren: () => import('../app-shell/terms/terms.routes'),
  },
  {
    path: PageId.NOT_SUPPORTED_CUSTOMER_TYPE,
    data: { title: 'NOT_SUPPORTED_CUSTOMER_TYPE' },
    loadChildren: () => import('../app-shell/error/not-supported-customer.routes'),
  },
  { path: 'app-settings', loadChildren: () => import('../app-shell/app-settings/app-settings.routes') },
  ...productPages.map((path) => ({ path, redirectTo: `${PageId.PRODUCTS}/${path}` })),
  { path: 'error', data: { title: 'ERROR' }, canActivate: [errorGuard], component: ErrorComponent },
  {
    path: '',
    canActivate: [loggedInGuard],
    runGuardsAndResolvers: 'always',
    children: [...profileRoutes, ...activitiesRoutes, ...subpagesWithoutId, ...subpages],
  },
];
