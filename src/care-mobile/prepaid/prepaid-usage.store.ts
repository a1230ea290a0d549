/*
 * Defines the part of the store that holds the packages by `subscriptionId` and gets them from
 * `PrepaidUsageService`. It doesn't set `retriesFailed` as the balance does, so a failed load is
 * repeated only for a caller that passes `again`.
 */
import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { SubscriptionQuery } from '../lines/subscription-query';
import { PrepaidUsageService } from './prepaid-usage.service';

export const prepaidUsageSlice = keyedSlice({
  name: 'prepaidUsage',
  fields: { key: 'subscriptionId', data: 'prepaidUsage' },
  types: {
    load: '[PrepaidUsage] Load Prepaid Usage',
    success: '[PrepaidUsage] Load Prepaid Usage Success',
    error: '[PrepaidUsage] Load Prepaid Usage Error',
  },
  load: ({ vcn, subscriptionId }: SubscriptionQuery) =>
    inject(PrepaidUsageService).getPrepaidUsage(vcn, subscriptionId),
  changesWithFlows: true,
});

export const providePrepaidUsageStore = prepaidUsageSlice.provide;
