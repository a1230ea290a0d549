/*
 * Defines two slices of WLANs per account number, which differ in their source: one loads with
 * loadLiveData false, the other with true. Both deliver the same type of entry, so
 * WlanStoreService can switch a subscriber from one to the other.
 */
import { inject } from '@angular/core';
import { KeyedEntry, keyedSlice } from '@care-core';
import { InternetDeviceService } from './internet-device.service';
import { Wlan } from './wlan';

export type WlanEntry = KeyedEntry<Wlan[], 'accountNumber', 'wlans'>;

/** The WLANs as the back end has recorded them. */
export const wlanSlice = keyedSlice({
  name: 'internet.wlan',
  fields: { key: 'accountNumber', data: 'wlans' },
  types: {
    request: '[Internet] Request Wlan',
    load: '[Internet] Load Wlan',
    success: '[Internet] Load Wlan Success',
    error: '[Internet] Load Wlan Error',
  },
  // The call of inject works only in an injection context, so load has to be run in one.
  load: ({ accountNumber }: { accountNumber: string }) => inject(InternetDeviceService).getWlans(accountNumber, false),
});

/** The WLANs as the router has them now. */
export const wlanLiveDataSlice = keyedSlice({
  name: 'internet.wlan-live-data',
  fields: { key: 'accountNumber', data: 'wlans' },
  types: {
    request: '[Internet] Request Wlan from device',
    load: '[Internet] Load Wlan from device',
    success: '[Internet] Load Wlan from device Success',
    error: '[Internet] Load Wlan from device Error',
  },
  // Kept apart from the records, since the mere presence of live data makes
  // WlanStoreService.getWlans prefer this slice.
  load: ({ accountNumber }: { accountNumber: string }) => inject(InternetDeviceService).getWlans(accountNumber, true),
  retriesFailed: true,
});
