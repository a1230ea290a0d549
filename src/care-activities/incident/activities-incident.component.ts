/*
 * Takes the incident's detail together with the status, type and id of its activity, and derives
 * from status and type the flags for the template. The flags are computed signals, so a status
 * that changes while the row is open reaches the template without further calls.
 */
import { Component, computed, input } from '@angular/core';
import { ActivityStatus, ActivityType } from '@care-core';
import { CommonBoxComponent } from '../detail/common-box.component';
import { IncidentDetailModel } from './incident-detail.service';
import { IncidentNumberRegistrationComponent } from './incident-number-registration.component';

/** A fault or planned work: what is the matter and, while it lasts, what the customer can do. */
@Component({
  selector: 'care-activities-incident',
  imports: [CommonBoxComponent, IncidentNumberRegistrationComponent],
  templateUrl: './activities-incident.component.html',
})
export class ActivitiesIncidentComponent {
  readonly activityDetailModel = input.required<IncidentDetailModel>();
  readonly status = input.required<ActivityStatus>();
  readonly srIntegrationId = input.required<string>();
  readonly activityType = input.required<ActivityType>();

  /**
   * Not the opposite of isStatusCompleted: for INPROGRESS both flags are false.
   */
  protected readonly isStatusOpen = computed(() => this.status() === ActivityStatus.OPEN);
  protected readonly isStatusCompleted = computed(() => this.status() === ActivityStatus.COMPLETED);
  protected readonly isOutageIncidentActivity = computed(() => this.activityType() === ActivityType.INCIDENT_OUTAGE);
}
