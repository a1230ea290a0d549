import { inject } from '@angular/core';
import { RefreshService } from '@app-shell';
import { KeyedEntry, keyedSlice, refreshed } from '@care-core';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, merge, mergeMap, withLatestFrom } from 'rxjs';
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

const effects = {
  /** Greetings are recorded by phone, so they are read anew when the customer refreshes or comes back to the app. */
  refresh: createEffect(
    (actions = inject(Actions), refreshService = inject(RefreshService), store = inject(Store)) =>
      merge(actions.pipe(ofType(refreshed)), refreshService.hasRefreshed.pipe(filter(Boolean))).pipe(
        withLatestFrom(store.select(greetingSlice.selectEntries)),
        mergeMap(([, entries]) =>
          entries.filter(({ loading }) => !loading).map(({ msisdn }) => greetingSlice.actions.load({ msisdn })),
        ),
      ),
    { functional: true },
  ),
};

export const provideGreetingStore = () => [greetingSlice.provide(), provideEffects(effects)];
