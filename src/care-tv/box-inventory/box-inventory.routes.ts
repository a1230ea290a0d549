/*
 * Maps a tvDetailsId to the inventory page and provides the boxes' store slice along with it.
 */
import { Routes } from '@angular/router';
import { BoxInventorySubpageComponent } from './box-inventory-subpage.component';
import { provideSettopBoxStore } from './settop-box.store';

export default [
  { path: ':tvDetailsId', providers: [provideSettopBoxStore()], component: BoxInventorySubpageComponent },
] satisfies Routes;
