import { Injectable } from '@angular/core';
import { KeyedEntry } from '@care-core';
import { Observable } from 'rxjs';
import { WarrantyDates } from './warranty-dates.service';
import { warrantySlice } from './warranty.store';

export type WarrantyEntry = KeyedEntry<WarrantyDates, 'imeisv', 'data'>;

/** Warranty and insurance of each device, loaded once. */
@Injectable({ providedIn: 'root' })
export class WarrantyStoreService {
  private readonly slice = warrantySlice.connect();

  /** Emits when the load has ended, even a failed one. That is only repeated with `again`. */
  selectWarranty(imeisv: string, again = false): Observable<WarrantyEntry> {
    return this.slice.entry({ imeisv }, again);
  }
}
