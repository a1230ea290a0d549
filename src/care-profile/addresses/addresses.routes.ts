/*
 * Shows the addresses page at the root of wherever these routes are mounted.
 */
import { Routes } from '@angular/router';
import { AddressesPageComponent } from './addresses-page.component';

export default [{ path: '', component: AddressesPageComponent }] satisfies Routes;
