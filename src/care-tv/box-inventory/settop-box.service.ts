/*
 * Reads an account's TV boxes from the back end and defines their shape. The store slice calls it
 * when a list has to be loaded.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { requireList } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

export interface SettopBox {
  stbId: string;
  /** Any code, not only those that the app has a picture of. */
  model: string;
  displayName?: string;
  /**
   * Optional, so readers need a fallback for a box without it.
   */
  hardwareCapabilities?: SettopBoxHardwareCapabilities;
}

interface SettopBoxHardwareCapabilities {
  uhd: boolean;
  netflix: boolean;
  voiceSearch: boolean;
  voiceAssistant: boolean;
}

@Injectable({ providedIn: 'root' })
export class SettopBoxService {
  private readonly http = inject(HttpClient);

  /**
   * Each subscription sends its own request; sharing a list between components is left to the
   * store.
   */
  getSettopBoxes(bavn: string): Observable<SettopBox[]> {
    return this.http.get<SettopBox[]>(backEndAddress`/qox/rir/tv/boxes/v1/${bavn}`).pipe(map(requireList));
  }
}
