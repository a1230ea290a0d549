import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { Observable } from 'rxjs';

/** A device that is paid in instalments. */
export interface SimplePayDetailModel {
  /** The monthly instalment. */
  price?: number | string;
  /** Missing, empty or 0 when all is paid. */
  restAmount?: number | string | null;
  /** The number of instalments still to pay. */
  remainingPeriod?: number | string;
  /** The number of all instalments. */
  duration?: number | string;
}

@Injectable({ providedIn: 'root' })
export class SimplePayService {
  private readonly http = inject(HttpClient);

  /** A line goes by its `bundleIntegrationId`. */
  getSimplePayRestamount(assetIntegrationId: string, vcn: string): Observable<SimplePayDetailModel | null> {
    return this.http.get<SimplePayDetailModel | null>(
      backEndAddress`/qox/rir/v1/price/restamount?assetIntegrationId=${assetIntegrationId}&vcn=${vcn}`,
    );
  }
}
