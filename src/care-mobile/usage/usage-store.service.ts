import { Injectable } from '@angular/core';
import { LoadError } from '@care-core';
import { Observable } from 'rxjs';
import { isSwitzerlandInclusiveUnitsProduct } from './inclusive-units-products';
import { CurrentUsage } from './usage';
import { usageSlice } from './usage.store';

/**
 * The usage of each postpaid line. A failed load is tried again by the next one who asks.
 * No page uses more of it than `checkAndLoadFreeUnitAreas`.
 */
@Injectable({ providedIn: 'root' })
export class UsageStoreService {
  private readonly slice = usageSlice.connect();

  readonly isSwitzerlandInclusiveUnitsProduct = isSwitzerlandInclusiveUnitsProduct;

  /** For a card's walk: fails when the load of this line fails. */
  checkAndLoadFreeUnitAreas(vcn: string, subscriptionId: string, again = false): Observable<CurrentUsage> {
    return this.slice.data({ vcn, subscriptionId }, again);
  }

  loadFreeUnit(vcn: string, subscriptionId: string): void {
    this.slice.reload({ vcn, subscriptionId });
  }

  selectUsageBySubscriptionId(subscriptionId: string): Observable<CurrentUsage | null> {
    return this.slice.storedData(subscriptionId);
  }

  hasUsageServiceError(subscriptionId: string): Observable<LoadError | null> {
    return this.slice.storedError(subscriptionId);
  }
}
