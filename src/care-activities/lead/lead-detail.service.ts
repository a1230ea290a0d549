/*
 * Loads and deletes leads at addresses that the caller passes in. A loaded answer is reshaped once
 * on its way, so that views get a type to tell details apart by and a text key instead of the
 * creator's code. The subject deletedMeanwhile is shared by all who inject this root service, and
 * the delete component writes to it.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, Observable, Subject } from 'rxjs';
import { ActivityDetailType } from '../detail/activity-detail-type';

/** A sale that is not made yet: an appointment in a shop, a call to come or an interrupted purchase. */
export interface LeadDetailModel {
  type: 'lead-detail';
  creationTimestamp?: string;
  expirationTimestamp?: string;
  /** A text key. */
  createdBy?: string;
  leadType?: LeadType;
  comment?: string;
  aboName?: string;
  contract?: string;
  phoneNumber?: string;
  deviceName?: string;
  deleteLink?: string;
  bundleContentNames?: string[];
  address?: { street?: string; houseNumber?: string; zipCode?: string; city?: string };
  resumeLink?: string;
  leadProductGroup?: LeadProductGroup;
}

export enum LeadType {
  EMAIL = 'EMAIL',
  CALL = 'CALL',
  SHOP = 'SHOP',
}

export enum LeadProductGroup {
  WIRELESS = 'WIRELESS',
  WIRELINE = 'WIRELINE',
}

/**
 * Codes from the answer and the text keys for them, in pairs: a new creator needs both members and
 * an entry in the map below.
 */
enum LeadCreatedBy {
  USER_TYPE = 'USER',
  USER_DESC = 'ACTIVITIES.DETAIL.CREATED_BY.USER',
  TARVELO_TYPE = 'TARVELO',
  TARVELO_DESC = 'ACTIVITIES.DETAIL.CREATED_BY.TARVELO',
  PARTNER_TYPE = 'PARTNER',
  PARTNER_DESC = 'ACTIVITIES.DETAIL.CREATED_BY.PARTNER',
}

/**
 * "USER" becomes "ACTIVITIES.DETAIL.CREATED_BY.USER". The key type admits undefined so that a lead
 * without a creator can be looked up unchecked. It finds nothing, like an unknown code, and
 * createdBy ends up undefined.
 */
const creators = new Map<string | undefined, string>([
  [LeadCreatedBy.USER_TYPE, LeadCreatedBy.USER_DESC],
  [LeadCreatedBy.TARVELO_TYPE, LeadCreatedBy.TARVELO_DESC],
  [LeadCreatedBy.PARTNER_TYPE, LeadCreatedBy.PARTNER_DESC],
]);

@Injectable({ providedIn: 'root' })
export class LeadDetailService {
  /** The integration id of a lead whose deletion ended after its row was closed. */
  readonly deletedMeanwhile = new Subject<string>();

  private readonly http = inject(HttpClient);

  /**
   * The two fields after the spread win over fields of the same name in the answer. In the other
   * order the raw code would stay in createdBy.
   */
  loadLeadDetails(url: string): Observable<LeadDetailModel> {
    return this.http
      .get<Omit<LeadDetailModel, 'type'>>(url)
      .pipe(
        map((lead) => ({ ...lead, type: ActivityDetailType.LEAD_DETAIL, createdBy: creators.get(lead.createdBy) })),
      );
  }

  /**
   * Nothing is sent before somebody subscribes, and a second subscription would send a second
   * request. Errors reach the caller unhandled.
   */
  deleteLead(url: string): Observable<unknown> {
    return this.http.post(url, { lastChangedSystem: 'DASHBOARD' });
  }
}
