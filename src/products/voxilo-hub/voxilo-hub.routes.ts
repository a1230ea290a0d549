import { Routes } from '@angular/router';
import { provideGreetingStore, provideMessagesStore, provideVoxiloStore } from '@care-voice-mailbox';
import { VoxiloHubPageComponent } from './voxilo-hub-page.component';

export default [
  {
    path: '',
    providers: [provideVoxiloStore(), provideGreetingStore(), provideMessagesStore()],
    component: VoxiloHubPageComponent,
  },
] satisfies Routes;
