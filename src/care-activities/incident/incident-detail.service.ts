/*
 * Loads an incident and reshapes the answer into the model, and registers or unsubscribes the
 * phone number that is notified about it. Both changes go through onceSaved with the incident's
 * key and a function from withNumber, which works out the incident as it stands after the change.
 * Loading and changing thus have to agree on the shape of IncidentDetailModel.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { answerKey, backEndAddress, Change, Written } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { ActivityDetailType } from '../detail/activity-detail-type';
import { WirePair } from '../detail/wire-pair';

export interface IncidentDetailModel {
  type: 'incident-detail';
  description?: string;
  additionalInfo?: WirePair[];
  workaround?: Workaround;
  notificationAllowed?: boolean;
  notificationRegistration?: NotificationRegistration;
}

interface Workaround {
  title?: string;
  description?: string;
  /** Link texts and their addresses. */
  urls: WirePair[];
}

interface NotificationRegistration {
  channel?: string;
  /** The registered number, with or without its plus. */
  value?: string;
}

/**
 * The answer calls the pairs attributes and has no type; toIncidentDetail bridges both
 * differences.
 */
type IncidentAnswer = Omit<IncidentDetailModel, 'type' | 'additionalInfo'> & { attributes?: WirePair[] };

/**
 * Registering and unsubscribing both take their key from here, so they address the same incident.
 */
export const incidentOf = (integrationId: string) => answerKey<IncidentDetailModel>('incident', integrationId);

@Injectable({ providedIn: 'root' })
export class IncidentDetailService {
  private readonly http = inject(HttpClient);
  private readonly written = inject(Written);

  loadIncidentDetails(url: string): Observable<IncidentDetailModel> {
    return this.http.get<IncidentAnswer>(url).pipe(map(toIncidentDetail));
  }

  subscribeIncidentNotification(srIntegrationId: string, vcn: string, value: string, medium: string) {
    return this.http
      .post<unknown>(getIncidentNotificationUrl(srIntegrationId, vcn, value, medium), null)
      .pipe(this.written.onceSaved(incidentOf(srIntegrationId), withNumber(value)));
  }

  unsubscribeIncidentNotification(srIntegrationId: string, vcn: string, value: string, medium: string) {
    return this.http
      .delete<unknown>(getIncidentNotificationUrl(srIntegrationId, vcn, value, medium))
      .pipe(this.written.onceSaved(incidentOf(srIntegrationId), withNumber(undefined)));
  }
}

/**
 * Builds the change for a new number, or for none when given undefined. It returns a new object
 * and leaves the given incident untouched.
 */
const withNumber =
  (number: string | undefined): Change<IncidentDetailModel> =>
  (incident) => {
    // The plus is ignored in the comparison: '41791234567' and '+41791234567' count as equal, and
    // the same object comes back. An empty registered value counts as none.
    const registered = incident.notificationRegistration?.value?.replace('+', '');
    if ((registered || undefined) === number?.replace('+', '')) return incident;
    return { ...incident, notificationRegistration: number ? { value: number } : undefined };
  };

/**
 * Throwing inside map turns a workaround without links into an error of the observable. An
 * incident with no workaround at all passes.
 */
function toIncidentDetail(answer: IncidentAnswer): IncidentDetailModel {
  const { description, attributes, workaround, notificationAllowed, notificationRegistration } = answer;
  if (workaround && !workaround.urls) throw new Error('The workaround has no list of links');

  return {
    type: ActivityDetailType.INCIDENT_DETAIL,
    description,
    additionalInfo: attributes?.map(({ label, value }) => ({ label, value })),
    workaround,
    notificationAllowed,
    notificationRegistration: notificationAllowed ? notificationRegistration : undefined,
  };
}

/**
 * The spec shows a plus in the value going out as %2B; left raw in a query, it is commonly read as
 * a space.
 */
const getIncidentNotificationUrl = (id: string, vcn: string, value: string, medium: string) =>
  backEndAddress`/qox/rir/interactions/v1/incidents/${id}/number-registration?vcn=${vcn}&value=${value}&medium=${medium}`;
