import { inject } from '@angular/core';
import { customerLoaded, KeyedEntry, keyedSlice } from '@care-core';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { mergeMap, withLatestFrom } from 'rxjs';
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
  keyOf: ({ msisdn }) => msisdn,
});

const effects = {
  /** Greetings are recorded by phone, and the customer is told to refresh the page afterwards. */
  refresh: createEffect(
    (actions = inject(Actions), store = inject(Store)) =>
      actions.pipe(
        ofType(customerLoaded),
        withLatestFrom(store.select(greetingSlice.selectEntries)),
        mergeMap(([, entries]) =>
          entries.filter(({ data }) => data).map(({ msisdn }) => greetingSlice.actions.load({ msisdn })),
        ),
      ),
    { functional: true },
  ),
};

export const provideGreetingStore = () => [greetingSlice.provide(), provideEffects(effects)];
