/*
 * Runs the store of SIMs against a mocked back end: loading, the main device, display names,
 * failures, the readings after a change, and the activation of a waiting SIM. The cases flush the
 * answers by hand and mostly compare the statuses that the store has emitted. Fake timers drive
 * the waits between readings.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { now, provideStoreAndBackEnd } from '@care-core/testing';
import { failure, requestTo } from '@front-end-library/testing';
import { map, Observable } from 'rxjs';
import { aSim, follow } from '../../testing';
import { Connectivity, DeviceConfig, MobileDevice } from './device-config';
import { DeviceSimStoreService } from './device-sim-store.service';
import { provideDeviceSimStore } from './device-sim.store';

const msisdn = '+41790000001';
/**
 * The address takes the number without its plus sign.
 */
const request = () => requestTo('/qox/rir/serviceconfiguration/v1/41790000001');
/**
 * SIMs are numbered from 1 in the order of the statuses: sims('active', 'pending') makes SIM 1
 * active and SIM 2 pending.
 */
const sims = (...statuses: string[]) => ({
  connectivities: statuses.map((connectivityStatus, index) => aSim(`${index + 1}`, { connectivityStatus })),
});
/**
 * Each configuration becomes one string, such as "blocked,active" for two SIMs. A failure shows up
 * in the list as "failed".
 */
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
    // Readings are two seconds apart, so a minute brings up one that should have stopped, and
    // verify then finds its request. This needs the fake clock, so it comes before the real timers
    // return.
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
    // SIM 2 has the unknown status. It and the null entry must go, which leaves SIMs 1 and 3.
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
    // A lone SIM is the main one even when its flag is false. Among several the first with a true
    // flag wins, so false, true, true gives "2".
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
    // Asking twice shows that the second call fails as well and does not hang on the first
    // failure.
    const invalid = [1, 2].map(() => follow(store.checkAndLoadDevicesForMsisdn('12')));
    request().flush(sims('active'));

    expect([valid, ...invalid]).toEqual([['active'], ['failed'], ['failed']]);
    expect(now(store.selectError(msisdn))).toBeUndefined();
  });

  it.each([
    ['the third answer shows it', ['active', 'active', 'blocked'], 'blocked', ['active', 'blocked']],
    ['an answer after a failed one shows it', ['failed', 'blocked'], 'blocked', ['active', 'blocked']],
    ['the sixth answer still lacks it', Array<string>(6).fill('active'), 'active', ['active']],
    ['the sixth one fails too', Array<string>(6).fill('failed'), 'failed', ['active']],
    ['the SIM is gone', ['unknown'], '', ['active']],
  ])('follows a change until %s', (_, answers, outcome, shown) => {
    load(sims('active'));
    const page = statuses(store.checkAndLoadDevicesForMsisdn(msisdn));
    // The first reading goes out at once and at most five follow when nothing changes. The sixth
    // "active" is then given as the outcome, and a sixth failure comes through as an error. A SIM
    // that is gone has no status, which differs from "active": the change ends with an empty list,
    // and the page keeps what it had.
    const change = statuses(store.updateDevice(msisdn, '1', 'active'));

    for (const status of answers) {
      if (status === 'failed') request().flush(...failure());
      else request().flush(sims(status));
      // No reading may go out before the full 2000 ms, so the last millisecond is stepped
      // separately.
      vi.advanceTimersByTime(1999);
      http.verify();
      vi.advanceTimersByTime(1);
    }

    expect([page, change]).toEqual([shown, [outcome]]);
  });

  it('lets what the network has shown of two SIMs stand when later answers lack it', () => {
    load(sims('active', 'active', 'active'));
    const changes = ['1', '2'].map((iccid) => statuses(store.updateDevice(msisdn, iccid, 'active')));
    // Both changes have their request open at the same time, so all open ones are answered
    // together.
    http.match(() => true).forEach((open) => open.flush(sims('blocked', 'blocked', 'active')));
    expect(changes.flat()).toEqual(Array(2).fill('blocked,blocked,active'));

    store.loadDevice(msisdn);
    // This answer still calls SIM 1 active, but the blocked status seen before must stand. The
    // news about SIM 3 is taken over.
    request().flush(sims('active', 'blocked', 'blocked'));
    expect(statuses(store.checkAndLoadDevicesForMsisdn(msisdn))).toEqual(['blocked,blocked,blocked']);
  });

  it('has no waiting SIM any more once that is activated, and calls it active when the network does', () => {
    load(sims('pending'));
    const page = statuses(store.checkAndLoadDevicesForMsisdn(msisdn));
    store.setActivated(msisdn, '1');

    for (const status of ['pending', 'active', 'blocked']) {
      store.loadDevice(msisdn);
      request().flush(sims(status));
    }
    // In order: the load, the activation that blanks the status, a late "pending" that must not
    // bring the waiting SIM back, and then the two statuses that the network reports.
    expect(page).toEqual(['pending', '', '', 'active', 'blocked']);
  });
});
