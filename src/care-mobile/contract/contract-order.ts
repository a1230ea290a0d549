import { computed, Signal } from '@angular/core';
import { ItemModel } from '@care-core';
import { Change } from '@front-end-library';
import { WirelessContractModel } from './wireless-contract';
import { wirelessContractSlice } from './wireless-contract.store';

/**
 * For the elements that change a line: all that tell of its contract know at once what was ordered. They ask for it with
 * either of its ids.
 */
export function whenContractOrdered<Order>(
  mobile: Signal<ItemModel | undefined>,
  vcn: Signal<string | undefined>,
  changeBy: (order: Order) => Change<WirelessContractModel>,
) {
  const contracts = wirelessContractSlice.connect();
  return computed(() => {
    const { bundleIntegrationId, integrationId } = mobile() ?? {};
    const customer = vcn();
    if (!bundleIntegrationId || !integrationId || !customer) return undefined;
    return (order: Order) => {
      for (const assetIntegrationId of [bundleIntegrationId, integrationId])
        contracts.write({ assetIntegrationId, vcn: customer }, changeBy(order));
    };
  });
}
