/*
 * Defines the part of the store that holds the contracts, with the service as its source. Entries
 * are filed by the id alone, so a line asked for under two ids has two entries, and a change has
 * to be written to both.
 */
import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { createSelector } from '@ngrx/store';
import { WirelessContractService } from './wireless-contract.service';

export const wirelessContractSlice = keyedSlice({
  name: 'wirelessContract',
  fields: { key: 'assetIntegrationId', data: 'wirelessContract' },
  types: {
    load: '[Contract] Load Wireless Contract',
    success: '[Contract] Wireless Contract load success',
    error: '[Contract] Wireless Contract load fail',
  },
  // Calls `inject`, so it must run in an injection context. The customer number is needed for the
  // request but is not part of the key.
  load: ({ assetIntegrationId, vcn }: { assetIntegrationId: string; vcn: string }) =>
    inject(WirelessContractService).getWirelessContract(assetIntegrationId, vcn),
  retriesFailed: true,
  changesWithFlows: true,
});

/** The contracts that are loaded, by their ids. No page uses it. */
export const selectWirelessContractEntities = createSelector(wirelessContractSlice.selectEntries, (entries) =>
  Object.fromEntries(
    entries.flatMap(({ assetIntegrationId, wirelessContract }) =>
      wirelessContract ? [[assetIntegrationId, wirelessContract] as const] : [],
    ),
  ),
);

export const provideWirelessContractStore = wirelessContractSlice.provide;
