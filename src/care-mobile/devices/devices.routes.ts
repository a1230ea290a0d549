/*
 * Leads to the same page with or without a device id, and provides the same stores on both paths;
 * without the id the page itself picks the device.
 */
import { Routes } from '@angular/router';
import { providePrepaidBalanceStore } from '../prepaid/prepaid-balance.store';
import { DeviceComponent } from './device.component';
import { provideDeviceSimStore } from './sims/device-sim.store';
import { provideImeiStore } from './warranty/imei.store';
import { provideWarrantyStore } from './warranty/warranty.store';

const providers = [provideDeviceSimStore(), provideImeiStore(), provideWarrantyStore(), providePrepaidBalanceStore()];

export default [
  { path: ':bundleIntegrationId/device/:deviceId', providers, component: DeviceComponent },
  { path: ':bundleIntegrationId', providers, component: DeviceComponent },
] satisfies Routes;
