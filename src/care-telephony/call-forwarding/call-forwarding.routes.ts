/*
 * Sends the `:id` path to the page that shows call forwarding.
 */
import { Routes } from '@angular/router';
import { CallForwardingComponent } from './call-forwarding.component';

export default [{ path: ':id', component: CallForwardingComponent }] satisfies Routes;
