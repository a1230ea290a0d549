import { Routes } from '@angular/router';
import { PageToComeComponent } from '../shared/page-to-come.component';

export default [
  { path: '', data: { title: 'ONBOARDING' }, component: PageToComeComponent },
  { path: 'onboarding-slider', data: { title: 'ONBOARDING_SLIDER' }, component: PageToComeComponent },
  {
    path: 'onboarding-push-notifications',
    data: { title: 'ONBOARDING_PUSH_NOTIFICATIONS' },
    component: PageToComeComponent,
  },
] satisfies Routes;
