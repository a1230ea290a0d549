/*
 * Opens the security subpage for the account number in the path and provides the internet store
 * with it.
 */
import { Routes } from '@angular/router';
import { provideInternetStore } from '../internet.store';
import { InternetSecuritySubpageComponent } from './internet-security-subpage.component';

export default [
  { path: ':accountNumber', component: InternetSecuritySubpageComponent, providers: [provideInternetStore()] },
] satisfies Routes;
