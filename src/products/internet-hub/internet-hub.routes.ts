/*
 * Opens the internet hub page and provides its stores on the route, so they are there when the
 * page is created.
 */
import { Routes } from '@angular/router';
import { provideWirelineBundleConfiguratorStore } from '@care-core';
import { provideInternetStore } from '@care-internet';
import { InternetHubPageComponent } from './internet-hub-page.component';

export default [
  {
    path: '',
    providers: [provideInternetStore(), provideWirelineBundleConfiguratorStore()],
    component: InternetHubPageComponent,
  },
] satisfies Routes;
