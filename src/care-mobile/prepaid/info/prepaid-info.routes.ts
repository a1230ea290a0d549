/*
 * Opens the info page for the prepaid line whose id is in the address, with the balance store
 * provided for that route.
 */
import { Routes } from '@angular/router';
import { providePrepaidBalanceStore } from '../prepaid-balance.store';
import { PrepaidInfoComponent } from './prepaid-info.component';

export default [
  { path: ':bundleIntegrationId', providers: [providePrepaidBalanceStore()], component: PrepaidInfoComponent },
] satisfies Routes;
