/*
 * Maps a line's id in the address to the subscription page and provides the contract store on that
 * route.
 */
import { Routes } from '@angular/router';
import { provideWirelessContractStore } from '../contract/wireless-contract.store';
import { SubscriptionComponent } from './subscription.component';

export default [
  { path: ':bundleIntegrationId', providers: [provideWirelessContractStore()], component: SubscriptionComponent },
] satisfies Routes;
