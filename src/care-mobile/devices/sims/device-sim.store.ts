import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { PhoneServiceConfigurationService } from './phone-service-configuration.service';

export const deviceSimSlice = keyedSlice({
  name: 'simDevice',
  fields: { key: 'msisdn', data: 'deviceConfig' },
  types: {
    load: '[Device] Load Devices',
    success: '[Device] Device load success',
    error: '[Device] Devices load fail',
  },
  load: ({ msisdn }: { msisdn: string }) =>
    inject(PhoneServiceConfigurationService).getPhoneServiceConfiguration(msisdn),
  keepsData: true,
  retriesFailed: true,
  changesWithFlows: true,
});

export const provideDeviceSimStore = deviceSimSlice.provide;
