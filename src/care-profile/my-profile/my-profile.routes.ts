import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [
  { path: '', data: { title: 'MY_PROFILE' }, component: PageToComeComponent },
  {
    path: 'settings/personal-data',
    data: { title: 'PROFILE.PERSONAL_DATA.TITLE', keepKey: true },
    loadChildren: () => import('../personal-data/personal-data.routes'),
  },
  {
    path: 'settings/payment',
    data: { title: 'PROFILE.PAYMENT.TITLE', keepKey: true },
    loadChildren: () => import('../payment/payment.routes'),
  },
  {
    path: 'settings/addresses',
    data: { title: 'PROFILE.ADDRESSES.TITLE', keepKey: true },
    loadChildren: () => import('../addresses/addresses.routes'),
  },
  {
    path: 'settings/login-and-password',
    data: { title: 'PROFILE.LOGIN_AND_PASSWORD.TITLE', keepKey: true },
    loadChildren: () => import('../login-and-password/login-and-password.routes'),
  },
  {
    path: 'settings/permissions',
    data: { title: 'PROFILE.PERMISSIONS.TITLE', keepKey: true },
    loadChildren: () => import('../permissions/permissions.routes'),
  },
  {
    path: 'settings/data-protection',
    data: { title: 'PROFILE.DATA_PROTECTION.TITLE', keepKey: true },
    loadChildren: () => import('../data-protection/data-protection.routes'),
  },
] satisfies Routes;
