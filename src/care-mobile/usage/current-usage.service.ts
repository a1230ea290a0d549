/*
 * Asks the back end for the free units of one subscription and turns the raw list into the usage
 * model with its zones and data packages. Errors aren't handled here; they reach the subscriber.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { injectLanguage } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { CurrentUsage, FreeUnitListResponse } from './usage';
import { mapSubscriptionsAndDataPackagesUsage } from './usage-mapping';

@Injectable({ providedIn: 'root' })
export class CurrentUsageService {
  private readonly http = inject(HttpClient);
  private readonly language = injectLanguage();

  /**
   * The language is read when the method is called, so a later change of language needs a new
   * call. HttpClient sends a request for each subscription to the result.
   */
  getCurrentUsageFreeUnitAreas(vcn: string, subscriptionId: string): Observable<CurrentUsage> {
    return this.http
      .get<FreeUnitListResponse>(
        backEndAddress`/qox/rir/v1/freeunitList/customers/${vcn}/subscriptions/${subscriptionId}/freeunits`,
        { params: { language: this.language() } },
      )
      .pipe(map(mapSubscriptionsAndDataPackagesUsage));
  }
}
