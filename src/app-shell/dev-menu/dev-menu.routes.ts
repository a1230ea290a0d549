import { Routes } from '@angular/router';
import { PageToComeComponent } from '../shared/page-to-come.component';

export default [
  { path: '', data: { title: 'DEV_MENU' }, component: PageToComeComponent },
  { path: 'user-vcn', data: { title: 'USER_VCN' }, component: PageToComeComponent },
] satisfies Routes;
