import { Routes } from '@angular/router';
import { loggedInGuard } from '../auth/guards';
import { PageToComeComponent } from '../shared/page-to-come.component';

export default [
  { path: '', data: { title: 'SETTINGS' }, component: PageToComeComponent },
  { path: 'language', data: { title: 'LANGUAGE' }, component: PageToComeComponent },
  { path: 'tarvelo-apps', data: { title: 'TARVELO_APPS' }, component: PageToComeComponent },
  { path: 'imprint', data: { title: 'IMPRINT' }, component: PageToComeComponent },
  { path: 'devmenu', loadChildren: () => import('../dev-menu/dev-menu.routes') },
  {
    path: 'main-number',
    data: { title: 'MAIN_NUMBER' },
    canActivate: [loggedInGuard],
    runGuardsAndResolvers: 'always',
    component: PageToComeComponent,
  },
] satisfies Routes;
