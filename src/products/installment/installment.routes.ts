/*
 * Leads to the same page with or without an id; without one all contracts load.
 */
import { Routes } from '@angular/router';
import { InstallmentHubPageComponent } from './installment-hub-page.component';

export default [
  { path: '', component: InstallmentHubPageComponent },
  { path: ':integrationId', component: InstallmentHubPageComponent },
] satisfies Routes;
