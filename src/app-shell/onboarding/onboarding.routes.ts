/*
 * Lists the three onboarding pages, relative to the path where they are mounted; the empty path is
 * the welcome page.
 */
import { Routes } from '@angular/router';
import { OnboardingSliderComponent } from './onboarding-slider.component';
import { OnboardingComponent } from './onboarding.component';
import { PushNotificationsOnboardingComponent } from './push-notifications-onboarding.component';

/**
 * `getRouteKeyTitle` puts `TITLES.` before each title, so `ONBOARDING` becomes
 * `TITLES.ONBOARDING`.
 */
export default [
  { path: '', data: { title: 'ONBOARDING' }, component: OnboardingComponent },
  { path: 'onboarding-slider', data: { title: 'ONBOARDING_SLIDER' }, component: OnboardingSliderComponent },
  {
    path: 'onboarding-push-notifications',
    data: { title: 'ONBOARDING_PUSH_NOTIFICATIONS' },
    component: PushNotificationsOnboardingComponent,
  },
] satisfies Routes;
