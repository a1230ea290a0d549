import { inject, Injectable } from '@angular/core';
import { KeyedEntry, LoadError, skipEmpty, storedNow } from '@care-core';
import { Store } from '@ngrx/store';
import { first, Observable, repeat, retry, tap } from 'rxjs';
import { DeviceConfig, MobileDevice } from './device-config';
import { deviceSimSlice } from './device-sim.store';
import { PhoneServiceConfigurationService } from './phone-service-configuration.service';

const MAX_RELOADS = 5;
const RELOAD_DELAY_MS = 2000;

export type DevicesEntry = KeyedEntry<DeviceConfig, 'msisdn', 'deviceConfig'>;

/** The SIMs of each mobile number. A failed load is tried again by the next one who asks. */
@Injectable({ providedIn: 'root' })
export class DeviceSimStoreService {
  private readonly store = inject(Store);
  private readonly phoneServiceConfigurationService = inject(PhoneServiceConfigurationService);
  private readonly slice = deviceSimSlice.connect();

  /** For a card's walk: follows every change, and fails when the first load of this number fails. */
  checkAndLoadDevicesForMsisdn(msisdn: string, again = false): Observable<DeviceConfig> {
    return this.slice.data({ msisdn }, again);
  }

  /** For a page that outlives a failure: gives the outcome of every load, and never fails. */
  selectDevices(msisdn: string): Observable<DevicesEntry> {
    return this.slice.entry({ msisdn });
  }

  /** Only watches: it asks for nothing. */
  selectStoredDevices(msisdn: string): Observable<DeviceConfig | null> {
    return this.slice.storedData(msisdn);
  }

  loadDevice(msisdn: string): void {
    this.slice.reload({ msisdn });
  }

  /**
   * The network takes its time to show a change: asks until the SIM has another status, for about ten seconds. Gives the
   * last answer, in which the status may still be the old one. A reading that fails says nothing yet, and is repeated:
   * where some fail and others show the old status, it takes up to twenty seconds.
   */
  updateDevice(msisdn: string, iccid: string, previousSimStatus: string): Observable<DeviceConfig> {
    const statusIn = (config: DeviceConfig) => config.getDevice(iccid)?.connectivityStatus;
    return this.phoneServiceConfigurationService.getPhoneServiceConfiguration(msisdn).pipe(
      repeat({ delay: RELOAD_DELAY_MS }),
      retry({ count: MAX_RELOADS, delay: RELOAD_DELAY_MS }),
      first((config, reloadCounter) => statusIn(config) !== previousSimStatus || reloadCounter === MAX_RELOADS),
      tap((config) => {
        const status = statusIn(config);
        if (status !== undefined && status !== previousSimStatus) this.writeStatus(msisdn, iccid, () => status);
      }),
    );
  }

  /** The back end has taken the activation of a waiting SIM. How the SIM stands is known once the network tells. */
  setActivated(msisdn: string, iccid: string): void {
    this.writeStatus(msisdn, iccid, (status) => (status === 'pending' ? '' : status));
  }

  /** Takes over what the back end has answered to a switch of the call filter. */
  setSpamFilterActive(msisdn: string, active: boolean): void {
    this.slice.write({ msisdn }, ({ devices }) => new DeviceConfig(msisdn, devices, active));
  }

  /** What an order for a SIM is called: where the line has several, it also says which one. */
  titleOf(order: string, msisdn: string, device: MobileDevice): string {
    const { deviceConfig } = storedNow(this.store, deviceSimSlice.selectEntry(msisdn)) ?? {};
    const name = deviceConfig && deviceConfig.devices.length > 1 && device.getDisplayName();
    return name ? `${order} – ${name}` : order;
  }

  /** No page uses it. */
  selectError(msisdn: string): Observable<LoadError> {
    return this.slice.storedError(msisdn).pipe(skipEmpty());
  }

  selectLoading(msisdn: string): Observable<boolean> {
    return this.store.select((state) => deviceSimSlice.selectEntry(msisdn)(state)?.loading ?? false);
  }

  private writeStatus(msisdn: string, iccid: string, change: (status: string) => string): void {
    this.slice.write({ msisdn }, (config) => config.withStatus(iccid, change));
  }
}
