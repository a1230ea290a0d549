/*
 * Asks the back end for the free units of one prepaid line and has `PrepaidUsageResponseMapper`
 * turn the answer into package groups. The request starts only when someone subscribes, and anew
 * for each subscriber, so sharing and keeping the result is up to the store.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { injectLanguage, PrepaidFreeunitGroup, PrepaidUsageResponse, PrepaidUsageResponseMapper } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

@Injectable({ providedIn: 'root' })
export class PrepaidUsageService {
  private readonly http = inject(HttpClient);
  private readonly language = injectLanguage();
  private readonly mapper = inject(PrepaidUsageResponseMapper);

  /**
   * The language is read at the call, so a later load follows a change of language.
   */
  getPrepaidUsage(vcn: string, subscriptionId: string): Observable<PrepaidFreeunitGroup[]> {
    return this.http
      .get<PrepaidUsageResponse>(
        backEndAddress`/qox/rir/v1/freeunitList/customers/${vcn}/subscriptions/${subscriptionId}/prepaidFreeunits`,
        { params: { language: this.language() } },
      )
      .pipe(map((response) => this.mapper.mapPrepaidUsageResponse(response)));
  }
}
