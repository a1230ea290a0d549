import { inject, Signal } from '@angular/core';
import { sideAnswer } from '@care-core';
import { EMPTY } from 'rxjs';
import { DeviceConfig } from './device-config';
import { DeviceSimStoreService } from './device-sim-store.service';

/** The SIMs of a number, for a screen that can do without them: undefined until they come, and when they don't. */
export function devicesOf(msisdn: () => string | undefined): Signal<DeviceConfig | undefined> {
  const store = inject(DeviceSimStoreService);
  return sideAnswer(msisdn, (msisdn) => (msisdn ? store.checkAndLoadDevicesForMsisdn(msisdn) : EMPTY));
}
