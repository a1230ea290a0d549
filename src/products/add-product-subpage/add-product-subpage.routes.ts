/*
 * Maps the empty path to the subpage; the default export lets a lazy route load it without
 * unwrapping.
 */
import { Routes } from '@angular/router';
import { AddProductSubpageComponent } from './add-product-subpage.component';

export default [{ path: '', component: AddProductSubpageComponent }] satisfies Routes;
