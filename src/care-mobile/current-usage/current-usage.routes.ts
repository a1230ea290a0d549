/*
 * Opens the usage page for the bundle id in the address, with the usage store provided on that
 * route.
 */
import { Routes } from '@angular/router';
import { provideUsageStore } from '../usage/usage.store';
import { CurrentUsageComponent } from './current-usage.component';

export default [
  { path: ':bundleIntegrationId', providers: [provideUsageStore()], component: CurrentUsageComponent },
] satisfies Routes;
