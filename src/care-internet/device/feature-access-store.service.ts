import { inject, Injectable } from '@angular/core';
import { Store } from '@ngrx/store';
import { filter, Observable } from 'rxjs';
import { featureAccessSlice, selectHasFeatureAccess } from './feature-access.store';

/** Which features a customer may use. An answer is kept; after a failure the next question asks again. */
@Injectable({ providedIn: 'root' })
export class FeatureAccessStoreService {
  private readonly store = inject(Store);
  private readonly slice = featureAccessSlice.connect();
  private readonly internetSpeedFeature = 'internet-speed';

  /** Says yes or stays silent. */
  hasInternetSpeedAccess(vcn: string): Observable<true> {
    this.loadFeatureAccess(vcn, this.internetSpeedFeature);
    return this.store
      .select(selectHasFeatureAccess(vcn, this.internetSpeedFeature))
      .pipe(filter((allowed) => allowed === true));
  }

  loadFeatureAccess(vcn: string, feature: string): void {
    this.slice.request({ vcn, feature });
  }
}
