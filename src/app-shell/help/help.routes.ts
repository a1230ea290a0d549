import { Routes } from '@angular/router';
import { AllSubjectsComponent } from './all-subjects.component';
import { HelpComponent } from './help.component';

export default [
  { path: '', data: { title: 'HELP' }, component: HelpComponent },
  { path: 'all-subjects', data: { title: 'ALL_SUBJECTS' }, component: AllSubjectsComponent },
] satisfies Routes;
