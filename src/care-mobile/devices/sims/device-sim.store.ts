import { inject } from '@angular/core';
import { keyedSlice, LoadError, untilLoggedOut } from '@care-core';
import { Actions, createEffect, ofType, provideEffects } from '@ngrx/effects';
import { createAction, props } from '@ngrx/store';
import { catchError, first, map, mergeMap, Observable, of, repeat } from 'rxjs';
import { DeviceConfig } from './device-config';
import { PhoneServiceConfigurationService } from './phone-service-configuration.service';

const MAX_RELOADS = 5;
const RELOAD_DELAY_MS = 2000;

interface DevicesQuery {
  msisdn: string;
  /** Only in the outcome of an update: the SIM that it followed. */
  iccid?: string;
}

interface SimChange extends Required<DevicesQuery> {
  previousSimStatus: string;
}

export const deviceSimSlice = keyedSlice({
  name: 'simDevice',
  fields: { key: 'msisdn', data: 'deviceConfig' },
  types: {
    load: '[Device] Load Devices',
    success: '[Device] Device load success',
    error: '[Device] Devices load fail',
  },
  load: ({ msisdn }: DevicesQuery) => inject(PhoneServiceConfigurationService).getPhoneServiceConfiguration(msisdn),
  keepsData: true,
  retriesFailed: true,
  changesWithFlows: true,
});

export const updateDevice = createAction('[Device] Update device', props<SimChange>());

const effects = {
  updateDevices: createEffect(
    (actions = inject(Actions), service = inject(PhoneServiceConfigurationService)) =>
      actions.pipe(
        ofType(updateDevice),
        mergeMap(({ msisdn, iccid, previousSimStatus }) =>
          reloadUntilChanged(service.getPhoneServiceConfiguration(msisdn), iccid, previousSimStatus).pipe(
            map((deviceConfig) => deviceSimSlice.actions.success({ msisdn, iccid, deviceConfig })),
            catchError((error: LoadError) => of(deviceSimSlice.actions.error({ msisdn, iccid, error }))),
            untilLoggedOut(actions),
          ),
        ),
      ),
    { functional: true },
  ),
};

export const provideDeviceSimStore = () => [deviceSimSlice.provide(), provideEffects(effects)];

/** The network takes its time to show a change. The last answer counts, whatever it says. */
function reloadUntilChanged(request: Observable<DeviceConfig>, iccid: string, previousSimStatus: string) {
  const hasChanged = ({ devices }: DeviceConfig) =>
    devices.find((device) => device.iccid === iccid)?.connectivityStatus !== previousSimStatus;
  return request.pipe(
    repeat({ delay: RELOAD_DELAY_MS }),
    first((config, reloadCounter) => hasChanged(config) || reloadCounter === MAX_RELOADS),
  );
}
