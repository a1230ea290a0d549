import { Routes } from '@angular/router';
import { BarringSubpageComponent } from './barring-subpage.component';

export default [{ path: ':id', component: BarringSubpageComponent }] satisfies Routes;
