import { Routes } from '@angular/router';
import { loggedInGuard, loggedOutGuard } from '@app-shell';
import { provideProductStore } from '@care-core';
import { provideMailStore } from '@care-mail';
import { ProductsPreviewComponent } from './products-preview.component';
import { ProductsComponent } from './products.component';

export default [
  {
    path: '',
    pathMatch: 'full',
    canActivate: [loggedInGuard],
    runGuardsAndResolvers: 'always',
    data: { title: 'PRODUCTS' },
    providers: [provideProductStore(), provideMailStore()],
    component: ProductsComponent,
  },
  {
    path: 'preview',
    canActivate: [loggedOutGuard],
    runGuardsAndResolvers: 'always',
    data: { title: 'PRODUCTS' },
    component: ProductsPreviewComponent,
  },
] satisfies Routes;
