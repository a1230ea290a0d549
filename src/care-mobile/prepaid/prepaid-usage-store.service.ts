import { Injectable } from '@angular/core';
import { LoadError, PrepaidFreeunitGroup } from '@care-core';
import { filter, map, Observable } from 'rxjs';
import { prepaidUsageSlice } from './prepaid-usage.store';

/**
 * The packages of each prepaid line, by its `bundleIntegrationId`.
 * No page uses more of it than `checkAndLoadPrepaidUsage`.
 */
@Injectable({ providedIn: 'root' })
export class PrepaidUsageStoreService {
  private readonly slice = prepaidUsageSlice.connect();

  /** For a card's walk: fails when the load of this line fails or has failed. That is only repeated with `again`. */
  checkAndLoadPrepaidUsage(vcn: string, subscriptionId: string, again = false): Observable<PrepaidFreeunitGroup[]> {
    return this.slice.data({ vcn, subscriptionId }, again);
  }

  /** For a badge: silent when the line has no package, and when the load fails. */
  getNumberOfPrepaidPackages(vcn: string, subscriptionId: string): Observable<number> {
    return this.slice.entry({ vcn, subscriptionId }).pipe(
      map(({ prepaidUsage }) => prepaidUsage?.length ?? 0),
      filter((count) => count > 0),
    );
  }

  hasPrepaidUsageServiceError(subscriptionId: string): Observable<LoadError | null> {
    return this.slice.storedError(subscriptionId);
  }
}
