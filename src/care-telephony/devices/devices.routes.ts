/*
 * Sends the `:id` path to the page that shows the devices.
 */
import { Routes } from '@angular/router';
import { VoipDevicesComponent } from './voip-devices.component';

export default [{ path: ':id', component: VoipDevicesComponent }] satisfies Routes;
