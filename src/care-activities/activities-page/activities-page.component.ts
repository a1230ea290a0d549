/*
 * Wraps the activities as a routed page, sets the dashboard title and reports the page view once
 * per instance.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { CareTrackingService, DashboardTitleService } from '@care-core';
import { ActivitiesComponent } from './activities.component';

@Component({
  selector: 'care-activities-page',
  imports: [ActivitiesComponent],
  template: `<care-activities />`,
})
export class ActivitiesPageComponent {
  constructor() {
    // Without an argument, takeUntilDestroyed needs an injection context, which the constructor
    // has.
    inject(DashboardTitleService).setTitle('ACTIVITIES.SECTION.TITLE').pipe(takeUntilDestroyed()).subscribe();
    inject(CareTrackingService).trackPage('activities', '');
  }
}
