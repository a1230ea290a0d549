import { Routes } from '@angular/router';
import { provideProductStore } from '@care-core';
import { ActivitiesPageComponent } from './activities-page.component';

export default [
  {
    path: '',
    // The request for a call names one of the customer's numbers.
    providers: [provideProductStore()],
    children: [
      { path: '', component: ActivitiesPageComponent },
      { path: ':srIntegrationId', component: ActivitiesPageComponent },
    ],
  },
] satisfies Routes;
