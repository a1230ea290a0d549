import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [{ path: ':tvDetailsId', component: PageToComeComponent }] satisfies Routes;
