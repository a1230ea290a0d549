import { Injectable } from '@angular/core';
import { KeyedEntry } from '@care-core';
import { Observable } from 'rxjs';
import { SettopBox } from './settop-box.service';
import { settopBoxSlice } from './settop-box.store';

type SettopBoxesEntry = KeyedEntry<SettopBox[], 'bavn', 'boxes'>;

/** The TV boxes of each account, loaded once. */
@Injectable({ providedIn: 'root' })
export class SettopBoxStoreService {
  private readonly slice = settopBoxSlice.connect();

  /** Emits whenever a load has ended, even a failed one. */
  getSetTopBoxes(bavn: string): Observable<SettopBoxesEntry> {
    return this.slice.entry({ bavn });
  }

  /** For a card's walk: fails when a load fails. */
  followSetTopBoxes(bavn: string, again = false): Observable<SettopBox[]> {
    return this.slice.data({ bavn }, again);
  }
}
