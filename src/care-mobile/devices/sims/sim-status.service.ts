import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { Observable } from 'rxjs';

export interface SimStatus {
  /** An order for this SIM is still being carried out. */
  openorders?: boolean;
}

/** Orders for one SIM. Numbers are in the back end's form. */
@Injectable({ providedIn: 'root' })
export class SimStatusService {
  private readonly http = inject(HttpClient);

  getSimStatus(msisdn: string, iccid: string): Observable<SimStatus | null> {
    return this.http.get<SimStatus | null>(getSimStatusUrl(msisdn, iccid));
  }

  /** The answer says that the order was taken, not that the SIM has followed it. */
  putSimStatus(msisdn: string, iccid: string, blocked: boolean): Observable<SimStatus | null> {
    return this.http.put<SimStatus | null>('/qox/rir/deviceinformation/v1/simstatus', { blocked, iccid, msisdn });
  }

  simActivate(msisdn: string, iccid: string, connectivityCfsId: string): Observable<unknown> {
    return this.http.put('/qox/rir/deviceinformation/v1/sim/activate', { msisdn, iccid, connectivityCfsId });
  }
}

const getSimStatusUrl = (msisdn: string, iccid: string) =>
  backEndAddress`/qox/rir/deviceinformation/v1/simstatus?msisdn=${msisdn}&iccid=${iccid}`;
