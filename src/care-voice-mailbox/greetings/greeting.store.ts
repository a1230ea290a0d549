import { inject } from '@angular/core';
import { KeyedEntry, keyedSlice } from '@care-core';
import { VoxiloService } from '../voxilo.service';
import { GreetingSettingsModel } from './greeting.model';

export type VoxiloGreetingEntry = KeyedEntry<GreetingSettingsModel, 'msisdn', 'data'>;

export const greetingSlice = keyedSlice({
  name: 'voxilo.greeting',
  fields: { key: 'msisdn', data: 'data' },
  types: {
    load: '[Voxilo] load greeting',
    success: '[Voxilo] greetings load success',
    error: '[Voxilo] greetings load error',
  },
  load: ({ msisdn }: { msisdn: string }) => inject(VoxiloService).getVoxiloGreetingSettings(msisdn),
});

export const provideGreetingStore = greetingSlice.provide;
