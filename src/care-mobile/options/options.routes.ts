import { Routes } from '@angular/router';
import { PageToComeComponent } from '@app-shell';

export default [
  { path: ':bundleIntegrationId/:openAccordion', component: PageToComeComponent },
  { path: ':bundleIntegrationId', component: PageToComeComponent },
] satisfies Routes;
