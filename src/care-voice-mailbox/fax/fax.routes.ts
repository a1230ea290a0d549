/*
 * Leads a `:hash` segment to the fax page and provides the mailbox store on that route.
 */
import { Routes } from '@angular/router';
import { provideVoxiloStore } from '../mailboxes/voxilo.store';
import { VoxiloFaxComponent } from './fax.component';

export default [{ path: ':hash', providers: [provideVoxiloStore()], component: VoxiloFaxComponent }] satisfies Routes;
