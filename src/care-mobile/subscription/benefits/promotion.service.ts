import { inject, Injectable } from '@angular/core';
import { CustomerStoreService, ItemModel } from '@care-core';
import { map, Observable, switchMap } from 'rxjs';
import { WirelessBenefit, WirelessPromotion } from '../../contract/wireless-contract';
import { WirelessContractStoreService } from '../../contract/wireless-contract-store.service';

interface PromotionsAndBenefits {
  benefits?: WirelessBenefit[];
  promotions?: WirelessPromotion[];
  /** There is at least one of either. */
  show: boolean;
}

@Injectable({ providedIn: 'root' })
export class PromotionService {
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly contracts = inject(WirelessContractStoreService);

  /** Follows the stored contract, and fails when its load fails. */
  getPromotionsAndBenefits({ integrationId }: ItemModel): Observable<PromotionsAndBenefits> {
    return this.customerStoreService.selectCustomerVcn().pipe(
      switchMap((vcn) => this.contracts.checkAndLoadWirelessContract(integrationId, vcn)),
      map(({ benefits, promotions }) => ({ benefits, promotions, show: !!(benefits?.length || promotions?.length) })),
    );
  }
}
