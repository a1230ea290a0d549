import { provideWirelessContractStore } from '../contract/wireless-contract.store';
import { provideDeviceSimStore } from '../devices/sims/device-sim.store';
import { provideImeiStore } from '../devices/warranty/imei.store';
import { provideWarrantyStore } from '../devices/warranty/warranty.store';
import { providePrepaidBalanceStore } from '../prepaid/prepaid-balance.store';
import { providePrepaidUsageStore } from '../prepaid/prepaid-usage.store';

/** The slices that the hubs read, for each page on which the panel of a line can open. */
export const provideMobilePanelStores = () => [
  provideWirelessContractStore(),
  provideDeviceSimStore(),
  provideImeiStore(),
  provideWarrantyStore(),
  providePrepaidBalanceStore(),
  providePrepaidUsageStore(),
];
