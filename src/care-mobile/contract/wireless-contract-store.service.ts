import { inject, Injectable } from '@angular/core';
import { LoadError, skipEmpty } from '@care-core';
import { Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { WirelessContractModel } from './wireless-contract';
import { selectWirelessContractEntities, wirelessContractSlice } from './wireless-contract.store';

/**
 * The contract of each postpaid line, under each id that it is asked for with. A failed load is tried again by the next
 * one who asks. No page uses more of it than `checkAndLoadWirelessContract`.
 */
@Injectable({ providedIn: 'root' })
export class WirelessContractStoreService {
  private readonly store = inject(Store);
  private readonly slice = wirelessContractSlice.connect();

  /** For a card's walk: fails when the load of this contract fails. */
  checkAndLoadWirelessContract(
    assetIntegrationId: string,
    vcn: string,
    again = false,
  ): Observable<WirelessContractModel> {
    return this.slice.data({ assetIntegrationId, vcn }, again);
  }

  /** A contract that is stored stays as it is. */
  loadWirelessContract(assetIntegrationId: string, vcn: string): void {
    this.slice.request({ assetIntegrationId, vcn });
  }

  getWirelessContract(assetIntegrationId: string): Observable<WirelessContractModel | null> {
    return this.slice.storedData(assetIntegrationId);
  }

  getWirelessContractEntities(): Observable<Record<string, WirelessContractModel>> {
    return this.store.select(selectWirelessContractEntities);
  }

  hasWirelessContractServiceError(assetIntegrationId: string): Observable<LoadError> {
    return this.slice.storedError(assetIntegrationId).pipe(skipEmpty());
  }
}
