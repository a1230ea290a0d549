import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [{ path: ':accountNumber', component: PageToComeComponent }] satisfies Routes;
