/*
 * Maps the empty path to the page and registers the providers of the bundle configurator store
 * with that route.
 */
import { Routes } from '@angular/router';
import { provideWirelineBundleConfiguratorStore } from '@care-core';
import { AddProductPageComponent } from './add-product-page.component';

export default [
  { path: '', providers: [provideWirelineBundleConfiguratorStore()], component: AddProductPageComponent },
] satisfies Routes;
