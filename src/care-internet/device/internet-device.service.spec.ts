import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { SESSION_END } from '@front-end-library';
import { failure } from '@front-end-library/testing';
import { firstValueFrom, Observable, Subject, takeUntil } from 'rxjs';
import { InternetDeviceService } from './internet-device.service';
import { InternetDeviceIdentifier, RouterFeature } from './router';
import { OrientationType } from './toolkit';
import { WlanEncryptionType } from './wlan-encryption-type';

const identifier = new InternetDeviceIdentifier('A1', 'B2', 'C3');
const wlanAddress = '/qox/rir/internetdevice/wlan/v1/A1$$$B2$$$C3';

describe('InternetDeviceService', () => {
  const logOuts = new Subject<void>();
  let service: InternetDeviceService;
  let http: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideHttpClient(), provideHttpClientTesting(), { provide: SESSION_END, useValue: logOuts }],
    });
    service = TestBed.inject(InternetDeviceService);
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => http.verify());

  function read(ask: () => Observable<unknown>, answer: object): Promise<unknown> {
    const result = firstValueFrom(ask());
    http.expectOne({ method: 'GET' }).flush(answer);
    return result;
  }

  const wlans = () => service.getWlans('9', false);
  const keys = () => service.getWlanKeys(identifier);
  const router = () => service.getInternetRouter('9');
  const fixedIps = () => service.hasFixedIps('9');
  const accessId = () => service.getAccessId('9');
  const atHome = () => service.checkHomeNetworkConnection('9');
  const directions = () => service.getToolkitOrientationInfo('9');

  it.each<[string, () => Observable<unknown>, object, object]>([
    ['no WLANs', wlans, {}, []],
    [
      'a WLAN in unknown words',
      wlans,
      { wlans: [{ wlanStatus: 'on', encryptionType: 'wpa2', wlanProfiles: [{ id: 1 }] }] },
      [{ wlanStatus: undefined, encryptionType: WlanEncryptionType.UNKNOWN, wlanProfiles: [{ id: 1 }] }],
    ],
    ['an open WLAN', keys, { wlanKeys: [{ wlanKey: 'k' }, { wlanKey: '' }] }, { keys: [{ key: 'k' }, { key: '' }] }],
    [
      'a router with unknown features',
      router,
      { ...identifier, features: ['SSO_LOGIN_CAPABLE', 'FEATURE_WLAN', 'NEW', '0'] },
      { features: [RouterFeature.SSO_LOGIN_CAPABLE, RouterFeature.FEATURE_WLAN], supportedWlanEncryptionTypes: [] },
    ],
    ['the text "false"', atHome, { userInHomeNetwork: 'false' }, { userInHomeNetwork: false }],
    [
      'the directions that it knows',
      directions,
      [{ direction: 'NORTH' }, { direction: 'UP' }, { direction: 'SOUTH-EAST' }],
      [{ direction: OrientationType.NORTH }, { direction: OrientationType.SOUTH_EAST }],
    ],
  ])('reads %s', async (_, ask, answer, expected) => {
    expect(await read(ask, answer)).toMatchObject(expected);
  });

  it.each<[string, () => Observable<unknown>, object]>([
    ['Invalid InternetDeviceIdentifier: A1/B2/ ', router, { ...identifier, serialNumber: ' ' }],
    ['no profiles', wlans, { wlans: [{ ssid: 'Home' }] }],
    ['no WLAN keys', keys, {}],
    ['no key for a WLAN', keys, { wlanKeys: [{ wlanKey: 'k' }, {}] }],
    ['Unable to map FixedIps', fixedIps, {}],
    ['Unable to map AccessId.', accessId, { accessId: '' }],
    ['JSON', atHome, {}],
  ])('fails with "%s"', async (message, ask, answer) => {
    await expect(read(ask, answer)).rejects.toThrow(message);
  });

  it('keeps the ids of a router inside their path segment', () => {
    service.getWlanKeys(new InternetDeviceIdentifier('../A', 'B?', 'C$')).subscribe();

    http.expectOne('/qox/rir/internetdevice/wlan/v1/..%2FA$$$B%3F$$$C%24/keys');
  });

  it('sends one change after the other, even after a failure, and asks for the passwords behind them', () => {
    const config = { ssid: 'New', broadcastEnabled: false, enabled: true, wlanProfileIds: [1, 2] };
    const encryption = { encryptionType: WlanEncryptionType.WPA2_WPA3, newPassword: 'secret', wlanProfileIds: [3] };
    const failed = vi.fn();

    service.updateWlanConfig(config, identifier).subscribe({ error: failed });
    service.updateWlanEncryption(encryption, identifier).subscribe();
    keys().subscribe();

    const first = http.expectOne({ method: 'PUT' });
    expect([first.request.url, first.request.body]).toEqual([wlanAddress, config]);
    first.flush(...failure());
    expect(failed).toHaveBeenCalledWith(expect.objectContaining({ status: 500 }));

    const second = http.expectOne(`${wlanAddress}/keys`);
    expect(second.request.body).toEqual({ encryptionType: 'WPA2-WPA3', wlanKey: 'secret', wlanProfileIds: [3] });
    second.flush({});
    http.expectOne({ method: 'GET', url: `${wlanAddress}/keys` });
  });

  it("drops the changes that still wait at the log-out, and sends the next customer's", () => {
    const rename = (ssid: string) =>
      service
        .updateWlanConfig({ ssid, broadcastEnabled: true, enabled: true, wlanProfileIds: [1] }, identifier)
        .pipe(takeUntil(logOuts))
        .subscribe();
    ['Running', 'Waiting'].forEach(rename);
    logOuts.next();
    rename('Next');

    expect(http.match(wlanAddress).map(({ request }) => request.body.ssid)).toEqual(['Running', 'Next']);
  });
});
