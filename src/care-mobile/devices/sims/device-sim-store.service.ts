import { inject, Injectable } from '@angular/core';
import { KeyedEntry, LoadError, skipEmpty, untilLoggedOut } from '@care-core';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { connectable, first, map, Observable, ReplaySubject } from 'rxjs';
import { DeviceConfig } from './device-config';
import { deviceSimSlice, updateDevice } from './device-sim.store';

export type DevicesEntry = KeyedEntry<DeviceConfig, 'msisdn', 'deviceConfig'>;

/** The SIMs of each mobile number, loaded once. A failed load is tried again by the next one who asks. */
@Injectable({ providedIn: 'root' })
export class DeviceSimStoreService {
  private readonly store = inject(Store);
  private readonly actions = inject(Actions);
  private readonly slice = deviceSimSlice.connect();

  /** For a card's walk: follows every change, and fails when a load of this number fails. */
  checkAndLoadDevicesForMsisdn(msisdn: string, again = false): Observable<DeviceConfig> {
    return this.slice.data({ msisdn }, again);
  }

  /** For a page that outlives a failure: gives the outcome of every load, and never fails. */
  selectDevices(msisdn: string): Observable<DevicesEntry> {
    return this.slice.entry({ msisdn });
  }

  loadDevice(msisdn: string): void {
    this.slice.reload({ msisdn });
  }

  /**
   * Reloads until the SIM has another status, for about ten seconds at most, whether somebody listens or not.
   * Answers once with what is then stored, in which the status may still be the old one; fails when a request fails.
   */
  updateDevice(msisdn: string, iccid: string, previousSimStatus: string): Observable<DeviceConfig> {
    const outcome = connectable(this.outcomeOfUpdate(iccid), {
      connector: () => new ReplaySubject(),
      resetOnDisconnect: false,
    });
    outcome.connect();
    this.store.dispatch(updateDevice({ msisdn, iccid, previousSimStatus }));
    return outcome;
  }

  /** Takes over what the back end has answered to a switch of the call filter. */
  setSpamFilterActive(msisdn: string, active: boolean): void {
    this.slice
      .storedData(msisdn)
      .pipe(first(), skipEmpty())
      .subscribe(({ devices }) => {
        const deviceConfig = new DeviceConfig(msisdn, devices, active);
        this.store.dispatch(deviceSimSlice.actions.success({ msisdn, deviceConfig }));
      });
  }

  selectError(msisdn: string): Observable<LoadError> {
    return this.slice.storedError(msisdn).pipe(skipEmpty());
  }

  selectLoading(msisdn: string): Observable<boolean> {
    return this.store.select((state) => deviceSimSlice.selectEntry(msisdn)(state)?.loading ?? false);
  }

  private outcomeOfUpdate(iccid: string): Observable<DeviceConfig> {
    return this.actions.pipe(
      ofType(deviceSimSlice.actions.success, deviceSimSlice.actions.error),
      untilLoggedOut(this.actions),
      first((action) => action.iccid === iccid),
      map((action) => {
        if ('error' in action) throw action.error;
        return action.deviceConfig;
      }),
    );
  }
}
