/*
 * Opens the packages page for the line whose id is in the address, with the usage store provided
 * for that route.
 */
import { Routes } from '@angular/router';
import { providePrepaidUsageStore } from '../prepaid-usage.store';
import { PrepaidPackagesComponent } from './prepaid-packages.component';

export default [
  { path: ':bundleIntegrationId', providers: [providePrepaidUsageStore()], component: PrepaidPackagesComponent },
] satisfies Routes;
