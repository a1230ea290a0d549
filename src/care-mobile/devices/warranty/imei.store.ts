import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { PhoneServiceConfigurationService } from '../sims/phone-service-configuration.service';

export const imeiSlice = keyedSlice({
  name: 'imei',
  fields: { key: 'iccid', data: 'imeisv' },
  types: {
    request: '[Imei] Imei request',
    load: '[Imei] Imei loading',
    success: '[Imei] Imei load succes',
    error: '[Imei] Imei load error',
  },
  load: ({ msisdn, iccid }: { msisdn: string; iccid: string }) =>
    inject(PhoneServiceConfigurationService).getDeviceImei(msisdn, iccid),
});

export const provideImeiStore = imeiSlice.provide;
