import { Routes } from '@angular/router';
import { MobileVoxiloComponent } from './mobile-voxilo.component';

export default [{ path: ':bundleIntegrationId', component: MobileVoxiloComponent }] satisfies Routes;
