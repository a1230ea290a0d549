import { Routes } from '@angular/router';
import { BillsComponent } from './bills.component';

export default [{ path: '', component: BillsComponent }] satisfies Routes;
