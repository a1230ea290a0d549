import { computed, inject, Signal } from '@angular/core';
import { ItemModel, ProductStoreService, sideAnswer, withPlan } from '@care-core';
import { Change } from '@front-end-library';
import { whenContractOrdered } from '../../contract/contract-order';
import { WirelessContractModel } from '../../contract/wireless-contract';
import { WirelessContractStoreService } from '../../contract/wireless-contract-store.service';

interface Plan {
  code: string;
  title?: string;
  price?: number | null;
}

type Price = WirelessContractModel['price'];

/** For the element that changes the plan: inventory and contract may tell of the one before for some minutes. */
export function whenPlanOrdered(line: Signal<ItemModel>, vcn: Signal<string | undefined>) {
  const products = inject(ProductStoreService);
  const contracts = inject(WirelessContractStoreService);
  const contract = sideAnswer(
    () => line().integrationId,
    (id) => contracts.getWirelessContract(id),
  );
  const whenPriceOrdered = whenContractOrdered(line, vcn, withPrice);

  return computed(() => {
    const { bundleIntegrationId } = line();
    const before = contract()?.price;
    const writePrice = whenPriceOrdered();
    return (plan: Plan) => {
      products.write(withPlan(bundleIntegrationId, plan));
      writePrice?.({ before, price: plan.price ?? undefined });
    };
  });
}

/** A contract with another price than before is the new one. */
const withPrice =
  ({ before, price }: { before: Price; price: Price }): Change<WirelessContractModel> =>
  (contract) =>
    contract.price === before
      ? { ...contract, price, hasSpecialPrice: false, showQuadraMobileGoPromotion: false }
      : contract;
