import { Injectable } from '@angular/core';
import { KeyedEntry } from '@care-core';
import { Observable } from 'rxjs';
import { imeiSlice } from './imei.store';

type ImeiEntry = KeyedEntry<string | undefined, 'iccid', 'imeisv'>;

/** The identity of the device that each SIM sits in, loaded once. */
@Injectable({ providedIn: 'root' })
export class ImeiStoreService {
  private readonly slice = imeiSlice.connect();

  /** Emits when the load has ended, even a failed one. That is only repeated with `again`. */
  selectDeviceImei(msisdn: string, iccid: string, again = false): Observable<ImeiEntry> {
    return this.slice.entry({ msisdn, iccid }, again);
  }
}
