/*
 * Asks the back end for an order address and turns an answer without one into an error, so callers
 * handle both kinds of failure in one place.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { required } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

type Optional = string | null | undefined;

@Injectable({ providedIn: 'root' })
export class InternetContractService {
  private readonly http = inject(HttpClient);

  /** The address of the page on which this bundle's customer orders a new router. */
  getNewRouterLink(
    assetIntegrationId: string,
    vcn: Optional,
    returnUrl: Optional,
    accessId: Optional,
    accessTechnology: Optional,
    uniqueAddressId: Optional,
  ): Observable<string> {
    // The variable names become the names of the query parameters, so renaming one changes the
    // request. Empty values are left out: an accessId of '' sends no accessId at all.
    const query = Object.entries({ vcn, returnUrl, accessId, accessTechnology, uniqueAddressId });
    return this.http
      .get<{ newRouterLink?: string } | null>(
        backEndAddress`/qox/rir/contracts/v1/wireline-subscriptions/${assetIntegrationId}/new-router-link`,
        { params: Object.fromEntries(query.flatMap(([name, value]) => (value ? [[name, value]] : []))) },
      )
      .pipe(map((answer) => required(answer?.newRouterLink, 'The back end gave no address for a new router')));
  }
}
