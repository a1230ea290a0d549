/*
 * Maps a line's id to its usage page and provides the usage store on that route.
 */
import { Routes } from '@angular/router';
import { CurrentUsageComponent } from './current-usage.component';
import { provideUsageStore } from './usage.store';

export default [
  { path: ':bundleIntegrationId', providers: [provideUsageStore()], component: CurrentUsageComponent },
] satisfies Routes;
