import { Routes } from '@angular/router';
import { PageToComeComponent } from '../shared/page-to-come.component';

export default [{ path: '', component: PageToComeComponent }] satisfies Routes;
