/*
 * Defines the store slice that holds the usage of lines by subscription id, with its action names
 * and its load.
 */
import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { SubscriptionQuery } from '../lines/subscription-query';
import { CurrentUsageService } from './current-usage.service';

export const usageSlice = keyedSlice({
  name: 'usage',
  fields: { key: 'subscriptionId', data: 'usageModel' },
  types: {
    load: '[Freeunit] Load Freeunit',
    success: '[Freeunit] Freeunit load success',
    error: '[Freeunit] Freeunit load fail',
  },
  // `vcn` serves the request only and is no part of the key. `inject` needs an injection context
  // whenever this runs.
  load: ({ vcn, subscriptionId }: SubscriptionQuery) =>
    inject(CurrentUsageService).getCurrentUsageFreeUnitAreas(vcn, subscriptionId),
  keepsData: true,
  retriesFailed: true,
  changesWithFlows: true,
});

export const provideUsageStore = usageSlice.provide;
