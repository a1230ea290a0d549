import { Routes } from '@angular/router';
import { provideProductStore } from '@care-core';
import { CustomerProfileComponent } from './customer-profile.component';

/** The app doesn't load this list: it shows the profile as a menu with a page for each section. */
export default [
  { path: '', data: { title: 'MY_PROFILE' }, providers: [provideProductStore()], component: CustomerProfileComponent },
] satisfies Routes;
