import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [{ path: ':hash', component: PageToComeComponent }] satisfies Routes;
