/*
 * Both paths show the options page with its contract and device SIM stores provided at the route;
 * the longer one also names a section to open.
 */
import { Routes } from '@angular/router';
import { provideWirelessContractStore } from '../contract/wireless-contract.store';
import { provideDeviceSimStore } from '../devices/sims/device-sim.store';
import { OptionsComponent } from './options.component';

const page = { providers: [provideWirelessContractStore(), provideDeviceSimStore()], component: OptionsComponent };

export default [
  { path: ':bundleIntegrationId/:openAccordion', ...page },
  { path: ':bundleIntegrationId', ...page },
] satisfies Routes;
