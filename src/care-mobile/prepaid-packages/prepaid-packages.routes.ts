/*
 * Routes an address with a single id segment to PageToComeComponent.
 */
import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [{ path: ':bundleIntegrationId', component: PageToComeComponent }] satisfies Routes;
