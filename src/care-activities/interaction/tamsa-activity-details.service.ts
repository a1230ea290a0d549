/*
 * Fetches an entry and makes it ready for display: the answer is kept as it is, apart from an
 * added type and a modifiedBy code exchanged for a text key.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';
import { ActivityDetailType } from '../detail/activity-detail-type';
import { WirePair } from '../detail/wire-pair';

/** An entry of the operator's interaction system. */
export interface TamsaActivityDetailModel {
  type: 'tamsa-detail';
  creationTimestamp?: string;
  accessNumber?: string;
  /** A text key. */
  modifiedBy?: string;
  genericLabelValues?: WirePair[];
}

enum TamsaActivityModification {
  USER_TYPE = 'USER',
  USER_DESC = 'ACTIVITIES.DETAIL.CHANGED_BY.USER',
  TARVELO_TYPE = 'TARVELO',
  TARVELO_DESC = 'ACTIVITIES.DETAIL.CHANGED_BY.TARVELO_EMPLOYEE',
}

/**
 * Undefined is allowed as a key so that an answer without modifiedBy can be looked up too.
 */
const modifiers = new Map<string | undefined, string>([
  [TamsaActivityModification.USER_TYPE, TamsaActivityModification.USER_DESC],
  [TamsaActivityModification.TARVELO_TYPE, TamsaActivityModification.TARVELO_DESC],
]);

@Injectable({ providedIn: 'root' })
export class TamsaActivityDetailsService {
  private readonly http = inject(HttpClient);

  loadTamsaActivityDetails(url: string): Observable<TamsaActivityDetailModel> {
    // The spread comes first so that the two fields after it win. 'USER' becomes
    // 'ACTIVITIES.DETAIL.CHANGED_BY.USER'; an unknown code becomes undefined, not the raw code.
    return this.http.get<Omit<TamsaActivityDetailModel, 'type'>>(url).pipe(
      map((answer) => ({
        ...answer,
        type: ActivityDetailType.TAMSA_DETAIL,
        modifiedBy: modifiers.get(answer.modifiedBy),
      })),
    );
  }
}
