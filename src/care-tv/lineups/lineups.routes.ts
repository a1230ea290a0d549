import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [
  { path: ':tvDetailsId', component: PageToComeComponent },
  { path: ':tvDetailsId/:lineupId', loadChildren: () => import('../lineup-editor/lineup-editor.routes') },
] satisfies Routes;
