/*
 * Opens the payment page for the line id in the address.
 */
import { Routes } from '@angular/router';
import { MobilePaymentComponent } from './mobile-payment.component';

export default [{ path: ':bundleIntegrationId', component: MobilePaymentComponent }] satisfies Routes;
