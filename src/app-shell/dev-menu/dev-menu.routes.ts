import { Routes } from '@angular/router';
import { DevMenuComponent } from './dev-menu.component';
import { UserVcnComponent } from './user-vcn.component';

export default [
  { path: '', data: { title: 'DEV_MENU' }, component: DevMenuComponent },
  { path: 'user-vcn', data: { title: 'USER_VCN' }, component: UserVcnComponent },
] satisfies Routes;
