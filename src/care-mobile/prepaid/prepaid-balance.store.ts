/*
 * Defines the part of the store that keeps the credit by `subscriptionId` and gets it from
 * `PrepaidBalanceService`. With `retriesFailed` a failure doesn't stick to a line.
 */
import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { SubscriptionQuery } from '../lines/subscription-query';
import { PrepaidBalanceService } from './prepaid-balance.service';

export const prepaidBalanceSlice = keyedSlice({
  name: 'prepaidBalance',
  fields: { key: 'subscriptionId', data: 'prepaidBalance' },
  types: {
    load: '[PrepaidBalance] Load Prepaid Balance',
    success: '[PrepaidBalance] Load Prepaid Balance Success',
    error: '[PrepaidBalance] Load Prepaid Balance Error',
  },
  // Calls `inject` when a load starts, so it has to run within an injection context.
  load: ({ vcn, subscriptionId }: SubscriptionQuery) =>
    inject(PrepaidBalanceService).getPrepaidBalance(vcn, subscriptionId),
  keepsData: true,
  retriesFailed: true,
  changesWithFlows: true,
});

export const providePrepaidBalanceStore = prepaidBalanceSlice.provide;
