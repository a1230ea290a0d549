/*
 * Sets up the store slice that keeps messaging services by account number and fetches them through
 * MailService.
 */
import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { MailService } from './mail.service';

export const mailSlice = keyedSlice({
  name: 'mail',
  fields: { key: 'accountNumber', data: 'messagingService' },
  types: {
    request: '[Mail] Request Messaging Service',
    load: '[Mail] Load Messaging Service',
    success: '[Mail] Load Messaging Service Success',
    error: '[Mail] Load Messaging Service Error',
  },
  // Calls inject, so it can only run within an injection context.
  load: ({ accountNumber }: { accountNumber: string }) => inject(MailService).getMessagingService(accountNumber),
  keepsData: true,
});

export const provideMailStore = mailSlice.provide;
