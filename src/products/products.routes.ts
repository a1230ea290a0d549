import { ResolveFn, Routes } from '@angular/router';
import { loggedInGuard, loggedOutGuard } from '@app-shell';
import { DeepLinkQueryParameter, provideProductStore, titleOfStack } from '@care-core';
import { provideMailStore } from '@care-mail';
import { provideMobilePanelStores } from '@care-mobile';
import { ProductsPreviewComponent } from './products-preview.component';
import { ProductsComponent } from './products.component';

/** One page for the hub of a line and for the list of a group, which has the title of its tile. */
const mobileHubTitle: ResolveFn<string> = ({ queryParamMap }) =>
  (!queryParamMap.has(DeepLinkQueryParameter.STACKED_HUB) && titleOfStack(queryParamMap.get('hub'))) || 'TITLES.MOBILE';

const pages: Routes = [
  {
    path: '',
    pathMatch: 'full',
    data: { title: 'PRODUCTS' },
    providers: [provideMailStore(), provideMobilePanelStores()],
    component: ProductsComponent,
  },
  {
    path: 'mobile-hub/stacked-mobile-voice',
    data: { title: 'STACKED.TILE.TITLE.MOBILE.VOICE', keepKey: true },
    loadChildren: () => import('./stacked-mobile-voice/stacked-mobile-voice.routes'),
  },
  {
    path: 'mobile-hub',
    data: { keepKey: true },
    resolve: { title: mobileHubTitle },
    runGuardsAndResolvers: 'paramsOrQueryParamsChange',
    loadChildren: () => import('./mobile-hub/mobile-hub.routes'),
  },
  { path: 'tv-n-hub', data: { title: 'TV' }, loadChildren: () => import('./tv-hub/tv-hub.routes') },
  {
    path: 'voip-n-hub',
    data: { title: 'TELEPHONY' },
    loadChildren: () => import('./telephony-hub/telephony-hub.routes'),
  },
  {
    path: 'internet-n-hub',
    data: { title: 'INTERNET' },
    loadChildren: () => import('./internet-hub/internet-hub.routes'),
  },
  {
    path: 'voxilo-listing/voxilo-hub/:hashedVoxilo',
    data: { title: 'VOXILO' },
    loadChildren: () => import('./voxilo-hub/voxilo-hub.routes'),
  },
  {
    path: 'voxilo-listing',
    data: { title: 'VOXILO_LISTING' },
    loadChildren: () => import('./voxilo-listing/voxilo-listing.routes'),
  },
  {
    path: 'add-product',
    data: { title: 'ADD_PRODUCT' },
    loadChildren: () => import('./add-product/add-product.routes'),
  },
  {
    path: 'add-product-subpage',
    data: { title: 'ADD_PRODUCT_SUBPAGE' },
    loadChildren: () => import('./add-product-subpage/add-product-subpage.routes'),
  },
  { path: 'mail', data: { title: 'MAIL' }, loadChildren: () => import('./mail-hub/mail-hub.routes') },
  { path: 'my-vaulto-hub', data: { title: 'MYVAULTO' }, loadChildren: () => import('./my-vaulto/my-vaulto.routes') },
  {
    path: 'installment-hub',
    data: { title: 'INSTALLMENT' },
    loadChildren: () => import('./installment/installment.routes'),
  },
];

export default [
  {
    path: 'preview',
    canActivate: [loggedOutGuard],
    runGuardsAndResolvers: 'always',
    data: { title: 'PRODUCTS' },
    component: ProductsPreviewComponent,
  },
  {
    path: '',
    canActivate: [loggedInGuard],
    runGuardsAndResolvers: 'always',
    providers: [provideProductStore()],
    children: pages,
  },
] satisfies Routes;
