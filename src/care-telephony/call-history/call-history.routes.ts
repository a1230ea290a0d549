import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [{ path: ':id', component: PageToComeComponent }] satisfies Routes;
