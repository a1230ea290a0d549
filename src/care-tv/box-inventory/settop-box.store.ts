/*
 * Defines the store slice that keeps lists of boxes by account number, with its action types and
 * its loader.
 */
import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { SettopBoxService } from './settop-box.service';

export const settopBoxSlice = keyedSlice({
  name: 'tv.boxes',
  fields: { key: 'bavn', data: 'boxes' },
  types: {
    request: '[TV Boxes] Request Set-Top Boxes',
    load: '[TV Boxes] Load Set-Top Boxes',
    success: '[TV Boxes] Load Set-Top Boxes Success',
    error: '[TV Boxes] Load Set-Top Boxes Error',
  },
  // inject works only in an injection context, so the slice has to call this loader within one.
  load: ({ bavn }: { bavn: string }) => inject(SettopBoxService).getSettopBoxes(bavn),
});

export const provideSettopBoxStore = settopBoxSlice.provide;
