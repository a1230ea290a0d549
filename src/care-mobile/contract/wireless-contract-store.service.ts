import { inject, Injectable } from '@angular/core';
import { ItemModel, LoadError, skipEmpty } from '@care-core';
import { Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { WirelessContractModel } from './wireless-contract';
import { selectWirelessContractEntities, wirelessContractSlice } from './wireless-contract.store';

export interface OptionOrder {
  code: string;
  title?: string;
  active: boolean;
}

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

  /** An option was booked or cancelled. The line's contract is asked for with either of its ids. */
  writeOption(line: ItemModel, vcn: string, { code, title = '', active }: OptionOrder): void {
    for (const assetIntegrationId of [line.bundleIntegrationId, line.integrationId]) {
      this.slice.write({ assetIntegrationId, vcn }, (contract) => {
        const options = contract.options ?? [];
        if (options.some(({ elasticPathId }) => elasticPathId === code) === active) return contract;
        const others = options.filter(({ elasticPathId }) => elasticPathId !== code);
        return { ...contract, options: active ? [...others, { title, elasticPathId: code }] : others };
      });
    }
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
