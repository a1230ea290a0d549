import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { loggedOut } from '@care-core';
import { now, provideStoreAndBackEnd } from '@care-core/testing';
import { failure, requestTo } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { map, Observable } from 'rxjs';
import { aSim, follow } from '../../testing';
import { Connectivity, DeviceConfig, MobileDevice } from './device-config';
import { DeviceSimStoreService } from './device-sim-store.service';
import { provideDeviceSimStore } from './device-sim.store';

const msisdn = '+41790000001';
const request = () => requestTo('/qox/rir/serviceconfiguration/v1/41790000001');
const sims = (...statuses: string[]) => ({
  connectivities: statuses.map((connectivityStatus, index) => aSim(`${index + 1}`, { connectivityStatus })),
});
const statuses = (configs: Observable<DeviceConfig>) =>
  follow(configs.pipe(map(({ devices }) => devices.map((device) => device.connectivityStatus).join())));

describe('DeviceSimStoreService', () => {
  let store: DeviceSimStoreService;
  let http: HttpTestingController;

  beforeEach(() => {
    vi.useFakeTimers();
    TestBed.configureTestingModule({ providers: [provideStoreAndBackEnd(), provideDeviceSimStore()] });
    store = TestBed.inject(DeviceSimStoreService);
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => {
    vi.advanceTimersByTime(60_000);
    vi.useRealTimers();
    http.verify();
  });

  function load(answer: object): DeviceConfig | undefined {
    follow(store.checkAndLoadDevicesForMsisdn(msisdn));
    request().flush(answer);
    return now(store.checkAndLoadDevicesForMsisdn(msisdn));
  }

  it('keeps a SIM that waits for activation, and drops unknown ones', () => {
    const { connectivities } = sims('active', 'unknown', 'pending');
    const config = load({ connectivities: [...connectivities, null], spamFilterActive: true });

    expect(config).toMatchObject({ msisdn, spamFilterActive: true, devices: [{ iccid: '1' }, { iccid: '3' }] });
    expect(config?.getPendingDevices()).toMatchObject([{ iccid: '3', connectivityCfsId: 'CFS-3' }]);
  });

  it.each([
    [[], undefined],
    [[false], '1'],
    [[false, false], undefined],
    [[false, true, true], '2'],
  ])('finds the main device among %j', (flags, iccid) => {
    const connectivities = flags.map((main, index) => aSim(`${index + 1}`, { main }));
    expect(load({ connectivities })?.getMainDeviceId()).toBe(iccid);
  });

  it.each<[Connectivity['device'], string | undefined, string]>([
    [{ brand: 'Phone', model: 'A' }, 'eSIM', 'Phone A'],
    [{ model: 'A' }, 'eSIM', 'A'],
    [{}, 'eSIM', 'SIM (eSIM)'],
    [{}, undefined, 'unknown'],
  ])('calls %j with %s "%s"', (device, simCardType, name) => {
    const sim = aSim('1', { device, simCard: { serialNumber: '1', simCardType } });
    expect(new MobileDevice(sim).getDisplayName('unknown')).toBe(name);
  });

  it('fails for an invalid number without a request, each time, and for nobody else', () => {
    const valid = statuses(store.checkAndLoadDevicesForMsisdn(msisdn));
    const invalid = [1, 2].map(() => follow(store.checkAndLoadDevicesForMsisdn('12')));
    request().flush(sims('active'));

    expect([valid, ...invalid]).toEqual([['active'], ['failed'], ['failed']]);
    expect(now(store.selectError(msisdn))).toBeUndefined();
  });

  it.each([
    ['the third answer shows it', ['active', 'active', 'blocked'], 'blocked'],
    ['the sixth answer still lacks it', Array<string>(6).fill('active'), 'active'],
    ['the SIM is gone', ['unknown'], ''],
  ])('follows a change until %s', (_, answers, stored) => {
    load(sims('active'));
    const page = statuses(store.checkAndLoadDevicesForMsisdn(msisdn));
    const outcome = store.updateDevice(msisdn, '1', 'active');

    for (const status of answers) {
      request().flush(sims(status));
      vi.advanceTimersByTime(1999);
      http.verify();
      vi.advanceTimersByTime(1);
    }

    expect(page).toEqual(['active', stored]);
    expect(statuses(outcome)).toEqual([stored]);
  });

  it('follows two SIMs of a line side by side, each to its own outcome', () => {
    const first = statuses(store.updateDevice(msisdn, '1', 'active'));
    request().flush(sims('active', 'active'));
    vi.advanceTimersByTime(1000);
    const second = statuses(store.updateDevice(msisdn, '2', 'active'));
    request().flush(sims('active', 'active'));

    for (const answer of [sims('blocked', 'active'), sims('blocked', 'blocked')]) {
      vi.advanceTimersByTime(1000);
      request().flush(answer);
    }

    expect([first, second]).toEqual([['blocked,active'], ['blocked,blocked']]);
  });

  it('ends a change with a failed request, and loads anew for the next one who asks', () => {
    load(sims('active'));
    const outcome = statuses(store.updateDevice(msisdn, '1', 'active'));
    request().flush(...failure());

    expect(outcome).toEqual(['failed']);
    expect(load(sims('blocked'))?.getMainDevice()?.connectivityStatus).toBe('blocked');
  });

  it('ends a change with the log-out', () => {
    const outcome = statuses(store.updateDevice(msisdn, '1', 'active'));
    request().flush(sims('active'));
    TestBed.inject(Store).dispatch(loggedOut());

    expect(outcome).toEqual(['failed']);
  });
});
