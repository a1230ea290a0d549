import { Routes } from '@angular/router';
import { provideWirelineBundleConfiguratorStore } from '@care-core';
import { TelephonyHubPageComponent } from './telephony-hub-page.component';

export default [
  { path: '', providers: [provideWirelineBundleConfiguratorStore()], component: TelephonyHubPageComponent },
] satisfies Routes;
