import { Routes } from '@angular/router';
import { provideWirelineBundleConfiguratorStore } from '@care-core';
import { TvHubPageComponent } from './tv-hub-page.component';

export default [
  { path: '', providers: [provideWirelineBundleConfiguratorStore()], component: TvHubPageComponent },
] satisfies Routes;
