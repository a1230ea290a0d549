/*
 * Finds the instalment item in the product store, fetches single contracts over HTTP and turns an
 * answer into the strict product type. Any field of an answer may be missing;
 * `toInstallmentProduct` is the gate after which each term has a value.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { ItemModel, ProductStoreService, ProductType } from '@care-core';
import { map, Observable } from 'rxjs';

interface InstallmentContract {
  /** The integration id of the asset. */
  externalReferenceNumber?: string;
  deviceName?: string | null;
  devicePrice?: number | string | null;
  startDate?: string | null;
  durationMonths?: number | null;
  endDate?: string | null;
}

/** A device that is paid in instalments. */
export interface InstallmentProduct {
  assetIntegrationId: string;
  /** May be empty. */
  deviceName: string;
  devicePrice: number | string;
  purchaseDate: string;
  durationMonths: number;
  contractEndDate: string;
}

@Injectable({ providedIn: 'root' })
export class InstallmentService {
  private readonly http = inject(HttpClient);
  private readonly productStoreService = inject(ProductStoreService);

  /** The one item that stands for all instalment contracts. */
  getInstallmentItem(): Observable<ItemModel | undefined> {
    // Undefined when the list holds no such item; with several, the first counts.
    return this.productStoreService
      .selectOtherSubscriptions()
      .pipe(map((items) => items.find(({ productType }) => productType === ProductType.SIMPLE_PAY)));
  }

  /**
   * Each subscription sends its own request. The answer may be null or about another contract, so
   * the wrapper compares `externalReferenceNumber`.
   */
  getInstallmentDetails(assetIntegrationId: string): Observable<InstallmentContract | null> {
    return this.http.get<InstallmentContract | null>('/qox/rir/contracts/v1/installment-subscriptions', {
      params: { assetIntegrationId },
    });
  }
}

/** Throws for a contract without its terms. */
export function toInstallmentProduct(assetIntegrationId: string, contract: InstallmentContract): InstallmentProduct {
  // `??` lets 0 and empty strings through, so a price of 0 passes and only null or undefined
  // throws. The name alone has a fallback.
  return {
    assetIntegrationId,
    deviceName: contract.deviceName ?? '',
    devicePrice: contract.devicePrice ?? lacks('price'),
    purchaseDate: contract.startDate ?? lacks('start'),
    durationMonths: contract.durationMonths ?? lacks('duration'),
    contractEndDate: contract.endDate ?? lacks('end'),
  };
}

function lacks(term: string): never {
  throw new Error(`The instalment contract has no ${term}`);
}
