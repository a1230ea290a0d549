import { inject, Signal } from '@angular/core';
import { sideAnswer } from '@care-core';
import { EMPTY, map } from 'rxjs';
import { DeviceConfig } from './device-config';
import { DeviceSimStoreService } from './device-sim-store.service';

/** The SIMs of a number, for a screen that can do without them: undefined until they come, be it after a failed load. */
export function devicesOf(msisdn: () => string | undefined): Signal<DeviceConfig | undefined> {
  const store = inject(DeviceSimStoreService);
  return sideAnswer(msisdn, (msisdn) =>
    msisdn ? store.selectDevices(msisdn).pipe(map(({ deviceConfig }) => deviceConfig ?? undefined)) : EMPTY,
  );
}
