import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

export interface WarrantyDates {
  deviceIdentifier?: string;
  warrantyDate?: string;
  /** The device is insured. */
  assurance: boolean;
}

@Injectable({ providedIn: 'root' })
export class WarrantyDatesService {
  private readonly http = inject(HttpClient);

  /** A device that the operator does not know has no warranty and is not insured. */
  getWarrantyDates(imeisv: string): Observable<WarrantyDates> {
    return this.http
      .get<WarrantyDates[]>(backEndAddress`/qox/rir/deviceinformation/v1/warrantydates?imeisv=${imeisv}`, {
        headers: { originApplicationId: 'qox' },
      })
      .pipe(map((dates) => dates.at(0) ?? { assurance: false }));
  }
}
