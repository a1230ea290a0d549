import { inject } from '@angular/core';
import { KeyedEntry, keyedSlice } from '@care-core';
import { InternetDeviceService } from './internet-device.service';
import { Router } from './router';

export type RouterEntry = KeyedEntry<Router, 'accountNumber', 'router'>;

export const routerSlice = keyedSlice({
  name: 'internet.router',
  fields: { key: 'accountNumber', data: 'router' },
  types: {
    request: '[Internet] Request Router',
    load: '[Internet] Load Router',
    success: '[Internet] Load Router Success',
    error: '[Internet] Load Router Error',
  },
  load: ({ accountNumber }: { accountNumber: string }) =>
    inject(InternetDeviceService).getInternetRouter(accountNumber),
});
