import { toSignal } from '@angular/core/rxjs-interop';
import { TestBed } from '@angular/core/testing';
import { loggedOut } from '@care-core';
import { now } from '@care-core/testing';
import { answer, requestsTo } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { FeatureAccessStoreService } from './device/feature-access-store.service';
import { WlanStoreService } from './device/wlan-store.service';
import { InternetDetailsStoreService } from './line/internet-details-store.service';
import { createBundle, loadProducts, logInWith, provideInternetSurroundings } from './testing';

const watch = <T>(stream: Observable<T>) => toSignal(stream, { manualCleanup: true });

describe('the internet store', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: provideInternetSurroundings() }));

  it('gives the WLANs that the router has, and the recorded ones while it has not said', () => {
    const service = TestBed.inject(WlanStoreService);
    const [entry, followed] = [watch(service.getWlans('9001')), watch(service.followWlans('9001'))];
    const names = () => [entry()?.wlans?.[0].ssid, followed()?.[0].ssid];
    const wlans = (ssid: string) => ({ wlans: [{ ssid, wlanProfiles: [] }] });

    answer('9001?loadLiveData=false', wlans('Recorded'));
    const live = watch(service.getWlansFromDevice('9001'));
    answer('9001?loadLiveData=true', 500);
    expect([names(), live()?.error?.status]).toEqual([['Recorded', 'Recorded'], 500]);

    service.reloadWlansFromDevice('9001');
    answer('9001?loadLiveData=true', wlans('Live'));
    expect(names()).toEqual(['Live', 'Live']);
  });

  it('asks again for a feature after a failure, but not after a no', () => {
    const service = TestBed.inject(FeatureAccessStoreService);
    const isAllowed = watch(service.hasInternetSpeedAccess('100'));
    answer('/100/features/internet-speed', 500);
    service.hasInternetSpeedAccess('100');
    answer('/100/features/internet-speed', { allowed: false });
    service.hasInternetSpeedAccess('100');

    expect([isAllowed(), requestsTo('features')]).toEqual([undefined, []]);
  });

  describe('the details of a line', () => {
    const details = (accountNumber = '9001') =>
      TestBed.inject(InternetDetailsStoreService).getInternetDetails(accountNumber);

    it('follow the products, with an access id that is asked for once', () => {
      const bundle = () => createBundle({ selectedAccessId: '' });
      logInWith([{ ...bundle(), bundleAdditionalParameters: undefined }, bundle()]);
      const entry = watch(details());
      answer('accessid/9001', { accessId: 'ASKED' });
      answer('II1/internet-details?vcn=100&targetAccessId=ASKED', { downloadSpeed: '100' });

      loadProducts([bundle()]);
      expect(now(details())?.internetDetails).toEqual({ downloadSpeed: '100' });
      answer('targetAccessId=ASKED', { downloadSpeed: '200' });
      expect(entry()?.internetDetails).toEqual({ downloadSpeed: '200' });
    });

    it('fail for an account number of no bundle', () => {
      logInWith([createBundle()]);

      expect(now(details('9002'))?.error?.message).toBe('Cannot find internet bundle');
    });

    it('leave nothing behind for the next log-in', () => {
      const bundle = createBundle({ selectedAccessId: '' });
      logInWith([bundle]);
      details();
      answer('accessid/9001', { accessId: 'OLD' });
      answer('internet-details', {});

      TestBed.inject(Store).dispatch(loggedOut());
      expect(now(details())).toBeUndefined();

      logInWith([bundle]);
      expect(requestsTo('accessid/9001')).toHaveLength(1);
    });
  });
});
