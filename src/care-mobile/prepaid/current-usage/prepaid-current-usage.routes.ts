/*
 * Opens the usage page for the id in the address and provides the usage store along with it.
 */
import { Routes } from '@angular/router';
import { providePrepaidUsageStore } from '../prepaid-usage.store';
import { PrepaidCurrentUsageComponent } from './prepaid-current-usage.component';

export default [
  { path: ':bundleIntegrationId', providers: [providePrepaidUsageStore()], component: PrepaidCurrentUsageComponent },
] satisfies Routes;
