import { inject, Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { CurrentUsageService } from './current-usage.service';
import { isSwitzerlandInclusiveUnitsProduct } from './inclusive-units-products';
import { CurrentUsage } from './usage';

/** The usage of a line as it is now: nothing is kept, every call asks the back end. */
@Injectable({ providedIn: 'root' })
export class CurrentUsageDataService {
  private readonly currentUsageService = inject(CurrentUsageService);

  readonly isSwitzerlandInclusiveUnitsProduct = isSwitzerlandInclusiveUnitsProduct;

  checkAndLoadFreeUnitAreas(vcn: string, subscriptionId: string): Observable<CurrentUsage> {
    return this.currentUsageService.getCurrentUsageFreeUnitAreas(vcn, subscriptionId);
  }
}
