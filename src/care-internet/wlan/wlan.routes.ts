import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [
  { path: ':accountNumber/:openAccordion', component: PageToComeComponent },
  { path: ':accountNumber', component: PageToComeComponent },
] satisfies Routes;
