import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { WarrantyDatesService } from './warranty-dates.service';

export const warrantySlice = keyedSlice({
  name: 'warranty',
  fields: { key: 'imeisv', data: 'data' },
  types: {
    request: '[Warranty] Warranty request',
    load: '[Warranty] Warranty loading',
    success: '[Warranty] Warranty load success',
    error: '[Warranty] Warranty load error',
  },
  load: ({ imeisv }: { imeisv: string }) => inject(WarrantyDatesService).getWarrantyDates(imeisv),
});

export const provideWarrantyStore = warrantySlice.provide;
