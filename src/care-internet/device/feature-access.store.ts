import { inject } from '@angular/core';
import { keyedSlice } from '@care-core';
import { createSelector } from '@ngrx/store';
import { InternetDeviceService } from './internet-device.service';

interface FeatureQuery {
  vcn: string;
  feature: string;
}

const keyOf = ({ vcn, feature }: FeatureQuery) => vcn + feature;

export const featureAccessSlice = keyedSlice({
  name: 'internet.feature-access',
  fields: { key: 'vcnFeatureKey', data: 'data' },
  types: {
    request: '[Internet] Request Feature Access',
    load: '[Internet] Load Feature Access',
    success: '[Internet] Load Feature Access Success',
    error: '[Internet] Load Feature Access Error',
    alreadyLoaded: '[Internet] Feature Access is already loaded. Do nothing',
  },
  load: ({ vcn, feature }: FeatureQuery) => inject(InternetDeviceService).checkFeatureAccess(vcn, feature),
  keyOf,
  retriesFailed: true,
});

/** Undefined until the back end has answered; a failure is a no. */
export const selectHasFeatureAccess = (vcn: string, feature: string) =>
  createSelector(featureAccessSlice.selectLoadedEntry(keyOf({ vcn, feature })), (entry) =>
    entry?.error ? false : entry?.data?.allowed,
  );
