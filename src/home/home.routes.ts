import { inject, provideEnvironmentInitializer } from '@angular/core';
import { Routes } from '@angular/router';
import { loggedInGuard, loggedOutGuard } from '@app-shell';
import { provideNotificationsStore, provideProactiveHintStore, provideProductStore } from '@care-core';
import { provideUsageStore } from '@care-mobile';
import { provideBillsStore } from './bills-data/bills.store';
import { PreworldBootstrapService } from './preworld-bootstrap.service';
import { PreworldPreviewComponent } from './preworld-preview.component';
import { PreworldComponent } from './preworld.component';

const pages: Routes = [
  { path: '', pathMatch: 'full', data: { title: 'HOME' }, component: PreworldComponent },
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
    component: PreworldPreviewComponent,
  },
  {
    path: '',
    canActivate: [loggedInGuard],
    runGuardsAndResolvers: 'always',
    providers: [
      provideProductStore(),
      provideNotificationsStore(),
      provideProactiveHintStore(),
      provideBillsStore(),
      provideUsageStore(),
      provideEnvironmentInitializer(() => inject(PreworldBootstrapService).init()),
    ],
    children: pages,
  },
] satisfies Routes;
