/*
 * Reads outages and recommendations for a customer's vcn and can hide a single recommendation.
 * Outages and prioritized recommendations share one query and come out as `Outage` objects with
 * their lists filled in; the plain recommendations are passed on as they arrive, which may be
 * null.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { mapOutages, Outage, OutagesDto } from './outage';

/** Disruptions and maintenance that touch a line, and what the back end recommends for it. */
@Injectable({ providedIn: 'root' })
export class ServiceStatusService {
  private readonly http = inject(HttpClient);

  getOutages(vcn: string, accessId?: string, services?: string): Observable<Outage[]> {
    return this.queryServiceStatus(accessId, services, backEndAddress`outages/v1/${vcn}`);
  }

  /** The most important one comes first. */
  getPrioritizedRecommendations(vcn: string, accessId?: string, services?: string): Observable<Outage[]> {
    return this.queryServiceStatus(accessId, services, backEndAddress`recommendations/v1/${vcn}/prioritized`);
  }

  /** Here it is `type` that names the rule. */
  getRecommendations(vcn: string, accessId: string): Observable<{ type?: string }[] | null> {
    return this.http.get<{ type?: string }[] | null>(
      backEndAddress`/qox/rir/servicestatus/recommendations/v1/${vcn}?accessId=${accessId}`,
    );
  }

  /**
   * Nothing is deleted until the caller subscribes, as with any `HttpClient` call.
   */
  hideRecommendation(vcn: string, recommendationId: string): Observable<unknown> {
    return this.http.delete(
      backEndAddress`/qox/rir/servicestatus/recommendations/v1/${vcn}/recommendation/${recommendationId}`,
    );
  }

  /**
   * The path comes without a leading slash and already built with `backEndAddress`, since it is
   * inserted here as it is.
   */
  private queryServiceStatus(accessId: string | undefined, services: string | undefined, path: string) {
    // Spreading undefined or an empty string adds nothing: '' and 'INTERNET' give only
    // `services=INTERNET`.
    const params = { ...(accessId && { accessId }), ...(services && { services }) };
    return this.http.get<OutagesDto>(`/qox/rir/servicestatus/${path}`, { params }).pipe(map(mapOutages));
  }
}
