/*
 * Opens the main number page and provides the product store for its route.
 */
import { Routes } from '@angular/router';
import { provideProductStore } from '@care-core';
import { MainNumberComponent } from './main-number.component';

export default [{ path: '', providers: [provideProductStore()], component: MainNumberComponent }] satisfies Routes;
