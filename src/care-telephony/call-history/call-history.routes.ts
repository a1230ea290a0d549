/*
 * Sends the `:id` path to the page that shows the call history.
 */
import { Routes } from '@angular/router';
import { CallHistoryComponent } from './call-history.component';

export default [{ path: ':id', component: CallHistoryComponent }] satisfies Routes;
