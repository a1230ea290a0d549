/*
 * Shows the terms at the root of the route that loads these.
 */
import { Routes } from '@angular/router';
import { TermsAndConditionsComponent } from './terms-and-conditions.component';

export default [{ path: '', component: TermsAndConditionsComponent }] satisfies Routes;
