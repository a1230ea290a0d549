import { Routes } from '@angular/router';
import { provideVoxiloStore } from '@care-voice-mailbox';
import { VoxiloListingPageComponent } from './voxilo-listing-page.component';

export default [
  { path: '', providers: [provideVoxiloStore()], component: VoxiloListingPageComponent },
] satisfies Routes;
