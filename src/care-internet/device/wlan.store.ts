import { inject } from '@angular/core';
import { KeyedEntry, keyedSlice } from '@care-core';
import { createAction, createFeature, createReducer, createSelector, on, props, provideState } from '@ngrx/store';
import { InternetDeviceService } from './internet-device.service';
import { profilesOf, Wlan } from './wlan';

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
  load: ({ accountNumber }: { accountNumber: string }) => inject(InternetDeviceService).getWlans(accountNumber, true),
  retriesFailed: true,
});

export const wlanSaved = createAction('[Internet] Wlan saved', props<{ accountNumber: string; wlan: Wlan }>());

/**
 * The last word on each WLAN: what the router said, or has taken since. After a change it restarts and can't be read
 * for a while, and the back end's records are one change behind.
 */
const lastWordFeature = createFeature({
  name: 'internetWlanLastWord',
  reducer: createReducer(
    {} as Partial<Record<string, Wlan[]>>,
    on(wlanLiveDataSlice.actions.success, (state, { accountNumber, wlans }) => ({
      ...state,
      [accountNumber]: wlans,
    })),
    on(wlanSaved, (state, { accountNumber, wlan }) => {
      const others = (state[accountNumber] ?? []).filter((other) => profilesOf(other) !== profilesOf(wlan));
      return { ...state, [accountNumber]: [...others, wlan] };
    }),
  ),
});

export const selectLoadedWlanEntry = wlanSlice.selectLoadedEntry;
export const selectLoadedWlanLiveDataEntry = wlanLiveDataSlice.selectLoadedEntry;
export const selectLastWord = (accountNumber: string) =>
  createSelector(lastWordFeature.selectInternetWlanLastWordState, (lastWords) => lastWords[accountNumber] ?? []);

export const provideWlanStore = () => [wlanSlice.provide(), wlanLiveDataSlice.provide(), provideState(lastWordFeature)];
