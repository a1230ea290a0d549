import { inject, Injectable } from '@angular/core';
import { KeyedEntry } from '@care-core';
import { Observable, of, switchMap } from 'rxjs';
import { ImeiStoreService } from './imei-store.service';
import { WarrantyDates } from './warranty-dates.service';
import { warrantySlice } from './warranty.store';

export type WarrantyEntry = KeyedEntry<WarrantyDates, 'imeisv', 'data'>;

/** Warranty and insurance of each device, loaded once. */
@Injectable({ providedIn: 'root' })
export class WarrantyStoreService {
  private readonly slice = warrantySlice.connect();
  private readonly imeiStoreService = inject(ImeiStoreService);

  /** Emits when the load has ended, even a failed one. That is only repeated with `again`. */
  selectWarranty(imeisv: string, again = false): Observable<WarrantyEntry> {
    return this.slice.entry({ imeisv }, again);
  }

  /** The same for the device that a SIM sits in; null when nobody knows which one that is. */
  selectWarrantyOfSim(msisdn: string, iccid: string): Observable<WarrantyEntry | null> {
    return this.imeiStoreService
      .selectDeviceImei(msisdn, iccid)
      .pipe(switchMap(({ imeisv }) => (imeisv ? this.selectWarranty(imeisv) : of(null))));
  }
}
