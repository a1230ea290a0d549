import { Routes } from '@angular/router';
import { provideLineupStore } from './store/providers';
import { TvLineupsComponent } from './tv-lineups.component';

export default [
  { path: ':tvDetailsId', providers: [provideLineupStore()], component: TvLineupsComponent },
  { path: ':tvDetailsId/:lineupId', loadChildren: () => import('../lineup-editor/lineup-editor.routes') },
] satisfies Routes;
