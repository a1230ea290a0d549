import { computed, Signal } from '@angular/core';
import { ComponentStatus, isInTime } from '@care-core';
import { WirelessOtherOption } from '../../contract/wireless-contract';
import { ProductLookupModel } from '../packages/product-lookup.service';

/** What the options page has learnt about a line so far. */
export interface LineOptions {
  /** The booked ones, as the catalogue describes them. */
  options: ProductLookupModel[];
  /** Of `options`. */
  subscriptionsStatus: ComponentStatus;
  otherOptions?: WirelessOtherOption[];
  /** Of `otherOptions`. */
  contractStatus: ComponentStatus;
  /** For a customer who reads that something has failed. */
  loadAgain: () => void;
}

/** What stands below the open list comes with it. */
export const isListInTime = (lineOptions: Signal<LineOptions>): Signal<boolean | undefined> =>
  isInTime(computed(() => lineOptions().subscriptionsStatus !== ComponentStatus.LOADING || undefined));
