import { Routes } from '@angular/router';
import { provideGreetingStore, provideVoxiloStore } from '@care-voice-mailbox';
import { VoxiloHubPageComponent } from './voxilo-hub-page.component';

export default [
  { path: '', providers: [provideVoxiloStore(), provideGreetingStore()], component: VoxiloHubPageComponent },
] satisfies Routes;
