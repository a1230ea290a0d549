import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [{ path: '', component: PageToComeComponent }] satisfies Routes;
