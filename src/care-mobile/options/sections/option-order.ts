import { computed, Signal } from '@angular/core';
import { ItemModel } from '@care-core';
import { Change } from '@front-end-library';
import { WirelessContractModel } from '../../contract/wireless-contract';
import { wirelessContractSlice } from '../../contract/wireless-contract.store';

interface OptionOrder {
  code: string;
  title?: string;
  active: boolean;
}

/**
 * For the element that changes options: all that tell of the line's options know at once what was ordered. They ask for
 * its contract with either of its ids.
 */
export function whenOptionOrdered(mobile: Signal<ItemModel | undefined>, vcn: Signal<string | undefined>) {
  const contracts = wirelessContractSlice.connect();
  return computed(() => {
    const { bundleIntegrationId, integrationId } = mobile() ?? {};
    const customer = vcn();
    if (!bundleIntegrationId || !integrationId || !customer) return undefined;
    return (order: OptionOrder) => {
      for (const assetIntegrationId of [bundleIntegrationId, integrationId])
        contracts.write({ assetIntegrationId, vcn: customer }, withOption(order));
    };
  });
}

const withOption =
  ({ code, title = '', active }: OptionOrder): Change<WirelessContractModel> =>
  (contract) => {
    const options = contract.options ?? [];
    if (options.some(({ elasticPathId }) => elasticPathId === code) === active) return contract;
    const others = options.filter(({ elasticPathId }) => elasticPathId !== code);
    return { ...contract, options: active ? [...others, { title, elasticPathId: code }] : others };
  };
