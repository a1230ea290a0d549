/*
 * Turns an entry of the lists into a request for its details, with the template choosing the
 * service and the entry supplying the address. Each answer is first checked for content; incidents
 * then also pass through Written. A caller has to tell three results apart: undefined for an entry
 * without details, a stream that fails, and one that brings the details.
 */
import { inject, Injectable } from '@angular/core';
import { Activity, ActivityDetailsTemplate } from '@care-core';
import { Written } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { DocumentDetailModel, DocumentDetailService } from '../document/document-detail.service';
import { IncidentDetailModel, IncidentDetailService, incidentOf } from '../incident/incident-detail.service';
import { TamsaActivityDetailModel, TamsaActivityDetailsService } from '../interaction/tamsa-activity-details.service';
import { LeadDetailModel, LeadDetailService } from '../lead/lead-detail.service';
import { OrderDetailModel } from '../order/order-detail.model';
import { OrderDetailService } from '../order/order-detail.service';
import { RepairDetailModel, RepairDetailService } from '../repair/repair-detail.service';
import { ActivityDetailType } from './activity-detail-type';

/**
 * The members share the field type, by which loadDetails recognises incidents.
 */
export type ActivityDetailModel =
  | OrderDetailModel
  | IncidentDetailModel
  | LeadDetailModel
  | RepairDetailModel
  | DocumentDetailModel
  | TamsaActivityDetailModel;

/** Loads what stands behind an entry of the lists. Nothing is kept: every call asks again. */
@Injectable({ providedIn: 'root' })
export class ActivitiesDetailsService {
  private readonly orders = inject(OrderDetailService);
  private readonly incidents = inject(IncidentDetailService);
  private readonly leads = inject(LeadDetailService);
  private readonly repairs = inject(RepairDetailService);
  private readonly documents = inject(DocumentDetailService);
  private readonly interactions = inject(TamsaActivityDetailsService);
  private readonly written = inject(Written);

  /** Undefined for an activity that has no details which the app could show. */
  loadDetails(activity: Activity): Observable<ActivityDetailModel> | undefined {
    const incident = incidentOf(activity.integrationId);
    // The optional chaining skips the whole pipe, so undefined reaches the caller as it is. The
    // content is checked first, so an empty incident fails before Written is asked.
    return this.askForDetails(activity)?.pipe(
      map(withContent),
      map((details) =>
        details.type === ActivityDetailType.INCIDENT_DETAIL ? this.written.over(incident, details) : details,
      ),
    );
  }

  private askForDetails({
    activityDetails: url,
    activityDetailsTemplate,
  }: Activity): Observable<ActivityDetailModel> | undefined {
    // A missing address and an empty one both mean that there is nothing to load.
    if (!url) return undefined;

    switch (activityDetailsTemplate) {
      case ActivityDetailsTemplate.SERVICE_REQUEST:
        return this.orders.loadOrderDetails(url);
      case ActivityDetailsTemplate.INCIDENT:
        return this.incidents.loadIncidentDetails(url);
      case ActivityDetailsTemplate.LEAD:
        return this.leads.loadLeadDetails(url);
      case ActivityDetailsTemplate.REPAIR:
        return this.repairs.loadRepairDetails(url);
      case ActivityDetailsTemplate.DOCUMENT:
        return this.documents.loadDocumentActivityDetail(url);
      // Both templates share one service, as they have the same kind of details.
      case ActivityDetailsTemplate.JORA:
      case ActivityDetailsTemplate.DEFAULT:
        return this.interactions.loadTamsaActivityDetails(url);
      // Also catches an entry without a template or with one that isn't listed above.
      default:
        return undefined;
    }
  }
}

/** Without any, the row would open on nothing. */
function withContent(details: ActivityDetailModel): ActivityDetailModel {
  // The type is set aside because it would make even an empty answer look filled.
  const { type, ...content } = details;
  // Only null and undefined count as missing; an empty text, 0, false or an empty list is content.
  // An answer with nothing but its type fails too, since every is true for no values. Thrown
  // inside map, the error reaches the subscriber like a failed request.
  if (Object.values(content).every((value) => value == null)) throw new Error(`The ${type} is empty`);
  return details;
}
