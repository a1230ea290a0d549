/*
 * Receives an activity together with its model, already loaded, and hands them to the views that
 * its template file places; it loads nothing itself. A deletion travels the other way, as a string
 * through the output. Without encapsulation its styles apply to the whole page, and so reach into
 * the child views.
 */
import { Component, input, output, ViewEncapsulation } from '@angular/core';
import { Activity, ActivityStatus } from '@care-core';
import { ActivitiesDocumentComponent } from '../document/activities-document.component';
import { ActivitiesIncidentComponent } from '../incident/activities-incident.component';
import { ActivitiesTamsaComponent } from '../interaction/activities-tamsa.component';
import { ActivitiesLeadComponent } from '../lead/activities-lead.component';
import { ActivitiesOrderComponent } from '../order/activities-order.component';
import { ActivitiesRepairComponent } from '../repair/activities-repair.component';
import { ActivityDetailModel } from './activities-details.service';

/** The view that fits a loaded detail, and the layout that all of them share. */
@Component({
  selector: 'care-activity-detail',
  imports: [
    ActivitiesDocumentComponent,
    ActivitiesIncidentComponent,
    ActivitiesLeadComponent,
    ActivitiesOrderComponent,
    ActivitiesRepairComponent,
    ActivitiesTamsaComponent,
  ],
  templateUrl: './activity-detail.component.html',
  styleUrl: './activity-detail.component.scss',
  encapsulation: ViewEncapsulation.None,
})
export class ActivityDetailComponent {
  readonly activity = input.required<Activity>();
  /**
   * The input is required, so this component cannot stand in for a detail that is still loading.
   */
  readonly activityDetailModel = input.required<ActivityDetailModel>();
  /** Of the list that the activity stands in. */
  readonly status = input.required<ActivityStatus>();
  readonly portInSignature = input(false);
  readonly deleteActivity = output<string>();
}
