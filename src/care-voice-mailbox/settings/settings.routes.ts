/*
 * Opens the settings page for the hash in the path and provides the mailbox and greeting stores
 * for this route.
 */
import { Routes } from '@angular/router';
import { provideGreetingStore } from '../greetings/greeting.store';
import { provideVoxiloStore } from '../mailboxes/voxilo.store';
import { VoxiloSettingsComponent } from './settings.component';

export default [
  { path: ':hash', providers: [provideVoxiloStore(), provideGreetingStore()], component: VoxiloSettingsComponent },
] satisfies Routes;
