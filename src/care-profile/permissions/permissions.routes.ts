/*
 * Shows the permissions page at the parent's own path, with the product store provided on the
 * route.
 */
import { Routes } from '@angular/router';
import { provideProductStore } from '@care-core';
import { PermissionsPageComponent } from './permissions-page.component';

export default [{ path: '', providers: [provideProductStore()], component: PermissionsPageComponent }] satisfies Routes;
