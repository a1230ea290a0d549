import { Routes } from '@angular/router';
import { PageToComeComponent } from '../shared/page-to-come.component';

export default [
  { path: '', data: { title: 'HELP' }, component: PageToComeComponent },
  { path: 'all-subjects', data: { title: 'ALL_SUBJECTS' }, component: PageToComeComponent },
] satisfies Routes;
