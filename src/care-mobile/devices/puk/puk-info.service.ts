/*
 * Asks one back-end address about the PUK of a SIM, either to read the code or just to learn
 * whether the customer may see it. The same four identifiers go along both times, and
 * checkPermissionOnly tells the two requests apart.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { required } from '@care-core';
import { map, Observable } from 'rxjs';

const ADDRESS = '/qox/rir/deviceinformation/v1/puks';

export interface PukInformationDetails {
  simPUK1: string;
}

@Injectable({ providedIn: 'root' })
export class PukInfoService {
  private readonly http = inject(HttpClient);

  getPukInformationDetails(
    iccid: string,
    msisdn: string,
    vcn: string,
    assetIntegrationId: string,
  ): Observable<PukInformationDetails> {
    // A null body and a body without simPUK1 both reach required as undefined, together with the
    // error text.
    return this.http
      .get<Partial<PukInformationDetails> | null>(ADDRESS, { params: { iccid, msisdn, vcn, assetIntegrationId } })
      .pipe(map((answer) => ({ simPUK1: required(answer?.simPUK1, 'The answer holds no PUK') })));
  }

  /** Any answer means that the customer may see the PUK. */
  getPukInformationDetailsPermission(
    iccid: string,
    msisdn: string,
    vcn: string,
    assetIntegrationId: string,
  ): Observable<unknown> {
    return this.http.get(ADDRESS, { params: { iccid, msisdn, vcn, assetIntegrationId, checkPermissionOnly: true } });
  }
}
