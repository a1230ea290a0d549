import { computed, inject, Signal } from '@angular/core';
import { ItemModel } from '@care-core';
import { OptionOrder, WirelessContractStoreService } from '../../contract/wireless-contract-store.service';

/** For the element that changes options: all that tell of the line's options know at once what was ordered. */
export function whenOptionOrdered(mobile: Signal<ItemModel | undefined>, vcn: Signal<string | undefined>) {
  const contracts = inject(WirelessContractStoreService);
  return computed(() => {
    const [line, customer] = [mobile(), vcn()];
    return line && customer ? (order: OptionOrder) => contracts.writeOption(line, customer, order) : undefined;
  });
}
