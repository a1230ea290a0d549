import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [{ path: ':messagingServiceId', component: PageToComeComponent }] satisfies Routes;
