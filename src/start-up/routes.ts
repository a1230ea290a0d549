import { Route, Routes } from '@angular/router';
import { ErrorComponent, errorGuard, loggedInGuard, loggedOutGuard, PageId } from '@app-shell';
import {
  InternetRoutePath,
  MailRoutePath,
  MobileRoutePath,
  PageName,
  TelephonyRoutePath,
  TvRoutePath,
  VoxiloRoutePath,
} from '@care-core';
import { PageToComeComponent } from './page-to-come.component';
import { StartComponent } from './start.component';

/** A page that isn't built yet. Its row will load it: `loadChildren: () => import('../care-mail/help/help.routes')`. */
const pageToCome: Route = { children: [{ path: '**', component: PageToComeComponent }] };

/** A root page with its preview for those who are not logged in. */
const rootPageToCome = (title: string): Routes => [
  { path: 'preview', data: { title }, canActivate: [loggedOutGuard], ...pageToCome },
  { path: '', data: { title }, canActivate: [loggedInGuard], ...pageToCome },
];

/** Pages of single products. Once built, they stand in the route list of the products page. */
const productPagesToCome: Routes = [
  {
    path: 'mobile-hub/stacked-mobile-voice',
    data: { title: 'STACKED.TILE.TITLE.MOBILE.VOICE', keepKey: true },
    ...pageToCome,
  },
  { path: 'mobile-hub', data: { title: 'MOBILE' }, ...pageToCome },
  { path: 'tv-n-hub', data: { title: 'TV' }, ...pageToCome },
  { path: 'voip-n-hub', data: { title: 'TELEPHONY' }, ...pageToCome },
  { path: 'internet-n-hub', data: { title: 'INTERNET' }, ...pageToCome },
  { path: 'voxilo-listing/voxilo-hub/:hashedVoxilo', data: { title: 'VOXILO' }, ...pageToCome },
  { path: 'voxilo-listing', data: { title: 'VOXILO_LISTING' }, ...pageToCome },
  { path: 'add-product', data: { title: 'ADD_PRODUCT' }, ...pageToCome },
  { path: 'add-product-subpage', data: { title: 'ADD_PRODUCT_SUBPAGE' }, ...pageToCome },
  { path: 'mail', data: { title: 'MAIL' }, ...pageToCome },
  { path: 'my-vaulto-hub', data: { title: 'MYVAULTO' }, ...pageToCome },
  { path: 'installment-hub', data: { title: 'INSTALLMENT' }, ...pageToCome },
];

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

export const routes: Routes = [
  { path: '', pathMatch: 'full', component: StartComponent },
  { path: 'd', ...pageToCome },
  {
    path: PageId.PRODUCTS,
    children: [
      { path: '', loadChildren: () => import('../products/products.routes') },
      { path: '', canActivate: [loggedInGuard], runGuardsAndResolvers: 'always', children: productPagesToCome },
    ],
  },
  { path: PageId.PRE_WORLD, children: rootPageToCome('HOME') },
  { path: PageId.HELP, data: { title: 'HELP' }, ...pageToCome },
  { path: PageId.ONBOARDING, data: { title: 'ONBOARDING' }, ...pageToCome },
  { path: PageId.TERMS_AND_CONDITIONS, data: { title: 'TERMS_AND_CONDITIONS' }, ...pageToCome },
  {
    path: PageId.NOT_SUPPORTED_CUSTOMER_TYPE,
    data: { title: 'NOT_SUPPORTED_CUSTOMER_TYPE' },
    loadChildren: () => import('../app-shell/error/not-supported-customer.routes'),
  },
  { path: 'app-settings', data: { title: 'SETTINGS' }, ...pageToCome },
  { path: 'myprofile', data: { title: 'MY_PROFILE' }, ...pageToCome },
  ...productPages.map((path) => ({ path, redirectTo: `${PageId.PRODUCTS}/${path}` })),
  { path: 'error', data: { title: 'ERROR' }, canActivate: [errorGuard], component: ErrorComponent },

  { path: 'activities', data: { routeId: PageName.ACTIVITIES }, ...pageToCome },

  { path: MobileRoutePath.DEVICES, data: { routeId: PageName.DEVICES }, ...pageToCome },
  { path: MobileRoutePath.SUBSCRIPTION, data: { routeId: PageName.SUBSCRIPTION_DETAIL }, ...pageToCome },
  { path: MobileRoutePath.PREPAID_INFOS, data: { routeId: PageName.PREPAID_INFO }, ...pageToCome },
  { path: MobileRoutePath.OPTIONS, data: { routeId: PageName.OPTIONS }, ...pageToCome },
  { path: MobileRoutePath.PREPAID_PACKAGES, data: { routeId: PageName.PREPAID_PACKAGES }, ...pageToCome },
  { path: MobileRoutePath.CURRENT_USAGE, data: { routeId: PageName.CURRENT_USAGE }, ...pageToCome },
  { path: MobileRoutePath.PREPAID_CURRENT_USAGE, data: { routeId: PageName.PREPAID_CURRENT_USAGE }, ...pageToCome },
  { path: MobileRoutePath.MOBILE_PAYMENT, data: { routeId: PageName.MOBILE_PAYMENT }, ...pageToCome },
  { path: MobileRoutePath.VOXILO, data: { routeId: PageName.VOXILO }, ...pageToCome },
  { path: MobileRoutePath.CALL_BARRING, data: { routeId: PageName.CALL_BARRING }, ...pageToCome },

  {
    path: VoxiloRoutePath.GREETINGS,
    data: { routeId: PageName.VOXILO_GREETINGS, title: 'VOXILO_GREETINGS' },
    ...pageToCome,
  },
  { path: VoxiloRoutePath.FAX, data: { routeId: PageName.VOXILO_FAX }, ...pageToCome },
  { path: VoxiloRoutePath.ADD_NEW_VOXILO, data: { routeId: PageName.VOXILO_ADD_NEW_VOXILO }, ...pageToCome },
  { path: VoxiloRoutePath.SETTINGS, data: { routeId: PageName.VOXILO_SETTINGS }, ...pageToCome },
  { path: VoxiloRoutePath.MESSAGES, data: { routeId: PageName.VOXILO_MESSAGES }, ...pageToCome },

  { path: InternetRoutePath.INTERNET_WLAN_ROUTER, data: { routeId: PageName.INTERNET }, ...pageToCome },
  { path: InternetRoutePath.INTERNET_SECURITY, data: { routeId: PageName.INTERNET }, ...pageToCome },
  { path: InternetRoutePath.INTERNET_SPEED, data: { routeId: PageName.INTERNET }, ...pageToCome },

  { path: TelephonyRoutePath.CALL_HISTORY, data: { routeId: PageName.TELEPHONY_CALL_HISTORY }, ...pageToCome },
  {
    path: TelephonyRoutePath.BARRING,
    data: { routeId: PageName.TELEPHONY_BARRING },
    loadChildren: () => import('../care-telephony/barring/barring.routes'),
  },
  { path: TelephonyRoutePath.CALL_FORWARDING, data: { routeId: PageName.TELEPHONY_CALL_FORWARDING }, ...pageToCome },
  { path: TelephonyRoutePath.TELEPHONY_DEVICES, data: { routeId: PageName.TELEPHONY_DEVICES }, ...pageToCome },

  { path: MailRoutePath.SETTINGS, data: { routeId: PageName.MAIL }, ...pageToCome },
  { path: MailRoutePath.HELP, data: { routeId: PageName.MAIL }, ...pageToCome },

  { path: TvRoutePath.LINEUPS, data: { routeId: PageName.TV_LINEUPS }, ...pageToCome },
  { path: TvRoutePath.BOX_INVENTORY, data: { routeId: PageName.TV_BOX_INVENTORY }, ...pageToCome },
  {
    path: TvRoutePath.YOUTH_PURCHASE_PROTECTION,
    data: { routeId: PageName.TV_YOUTH_PURCHASE_PROTECTION },
    ...pageToCome,
  },
];
