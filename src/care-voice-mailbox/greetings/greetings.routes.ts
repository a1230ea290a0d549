import { Routes } from '@angular/router';
import { provideVoxiloStore } from '../mailboxes/voxilo.store';
import { provideGreetingStore } from './greeting.store';
import { VoxiloGreetingsComponent } from './greetings.component';

export default [
  { path: ':hash', providers: [provideVoxiloStore(), provideGreetingStore()], component: VoxiloGreetingsComponent },
] satisfies Routes;
