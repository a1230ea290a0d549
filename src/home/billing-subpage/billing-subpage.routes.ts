import { Routes } from '@angular/router';
import { BillingSubpageComponent } from './billing-subpage.component';

/** No route table of the app mounts these. They need a reducer and an effect for the slice "invoices". */
export default [
  { path: '', pathMatch: 'full', redirectTo: 'invoices' },
  { path: 'invoices', component: BillingSubpageComponent },
] satisfies Routes;
