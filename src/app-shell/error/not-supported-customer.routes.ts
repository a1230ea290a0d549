import { Routes } from '@angular/router';
import { NotSupportedCustomerComponent } from './not-supported-customer.component';

export default [{ path: '', component: NotSupportedCustomerComponent }] satisfies Routes;
