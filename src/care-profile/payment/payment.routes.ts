/*
 * Shows the payment page at the empty path and provides the product store for this route.
 */
import { Routes } from '@angular/router';
import { provideProductStore } from '@care-core';
import { PaymentPageComponent } from './payment-page.component';

export default [{ path: '', providers: [provideProductStore()], component: PaymentPageComponent }] satisfies Routes;
