import { Routes } from '@angular/router';
import { loggedInGuard, loggedOutGuard, PageToComeComponent } from '@app-shell';

const pages: Routes = [
  { path: '', pathMatch: 'full', data: { title: 'HOME' }, component: PageToComeComponent },
  { path: 'bills', data: { title: 'BILLS' }, loadChildren: () => import('./bills/bills.routes') },
  {
    path: 'bill-detail/:invoiceId',
    data: { title: 'BILL_DETAIL' },
    loadChildren: () => import('./bill-detail/bill-detail.routes'),
  },
];

export default [
  {
    path: 'preview',
    canActivate: [loggedOutGuard],
    runGuardsAndResolvers: 'always',
    data: { title: 'HOME' },
    component: PageToComeComponent,
  },
  { path: '', canActivate: [loggedInGuard], runGuardsAndResolvers: 'always', children: pages },
] satisfies Routes;
