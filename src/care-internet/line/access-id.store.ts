/*
 * Keeps access ids by account number and fetches them through the device service, for the lookup
 * in `AccessIdService` to fall back on.
 */
import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { InternetDeviceService } from '../device/internet-device.service';

/** Only for lines whose access id the products don't have. */
export const accessIdSlice = keyedSlice({
  name: 'internet.access-id',
  fields: { key: 'accountNumber', data: 'accessId' },
  types: {
    load: '[Internet] Load AccessId',
    success: '[Internet] Load AccessId Success',
    error: '[Internet] Load AccessId Error',
  },
  // `inject` works here only if the slice runs `load` in an injection context.
  load: ({ accountNumber }: { accountNumber: string }) => inject(InternetDeviceService).getAccessId(accountNumber),
  retriesFailed: true,
});
