import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { answerKey, backEndAddress, Written } from '@front-end-library';
import { map, Observable } from 'rxjs';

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
  private readonly written = inject(Written);

  /** A line goes by its `bundleIntegrationId`. */
  getSimplePayRestamount(assetIntegrationId: string, vcn: string): Observable<SimplePayDetailModel | null> {
    return this.http
      .get<SimplePayDetailModel | null>(
        backEndAddress`/qox/rir/v1/price/restamount?assetIntegrationId=${assetIntegrationId}&vcn=${vcn}`,
      )
      .pipe(map((detail) => this.written.over(instalmentOf(assetIntegrationId), detail)));
  }

  /** The customer has ordered to pay the rest at once. */
  noteAsPaid(assetIntegrationId: string): void {
    this.written.add(instalmentOf(assetIntegrationId), (detail: SimplePayDetailModel | null) =>
      Number(detail?.restAmount) ? { ...detail, restAmount: 0 } : detail,
    );
  }
}

const instalmentOf = (assetIntegrationId: string) =>
  answerKey<SimplePayDetailModel | null>('instalment', assetIntegrationId);
