import { Routes } from '@angular/router';
import { BillDetailComponent } from './bill-detail.component';

export default [{ path: '', component: BillDetailComponent }] satisfies Routes;
