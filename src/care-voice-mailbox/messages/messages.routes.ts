/*
 * Routes a path of one segment, `hash`, to the message page and provides both stores along with
 * it.
 */
import { Routes } from '@angular/router';
import { provideVoxiloStore } from '../mailboxes/voxilo.store';
import { VoxiloMessagesComponent } from './messages.component';
import { provideMessagesStore } from './messages.store';

export default [
  { path: ':hash', providers: [provideVoxiloStore(), provideMessagesStore()], component: VoxiloMessagesComponent },
] satisfies Routes;
