import { Routes } from '@angular/router';
import { provideDeviceSimStore } from '../devices/sims/device-sim.store';
import { CallBarringComponent } from './call-barring.component';

export default [
  { path: ':bundleIntegrationId', providers: [provideDeviceSimStore()], component: CallBarringComponent },
] satisfies Routes;
