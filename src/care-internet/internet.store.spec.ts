/*
 * Drives the stores behind the internet pages through whole stories with a mocked back end. A test
 * follows a stream, answers the pending requests by a part of their address and reads what the
 * stream shows then. Between the answers, `ordered`, `loggedOut` and newly loaded products play
 * the events that make data load again or disappear, so the order of the steps is the scenario
 * itself.
 */
import { toSignal } from '@angular/core/rxjs-interop';
import { TestBed } from '@angular/core/testing';
import { loggedOut, ordered } from '@care-core';
import { loadProducts, now } from '@care-core/testing';
import { answer, requestsTo } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { FeatureAccessStoreService } from './device/feature-access-store.service';
import { Wlan } from './device/wlan';
import { WlanStoreService } from './device/wlan-store.service';
import { WlanEncryptionType } from './device/wlan-encryption-type';
import { InternetDetailsStoreService } from './line/internet-details-store.service';
import { createBundle, logInWith, provideInternetSurroundings } from './testing';

/**
 * Stays subscribed and gives the latest value, undefined before the first one. Without
 * `manualCleanup`, `toSignal` would throw here, because the tests call it outside an injection
 * context.
 */
const watch = <T>(stream: Observable<T>) => toSignal(stream, { manualCleanup: true });

describe('the internet store', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: provideInternetSurroundings() }));

  it('shows what was saved while the records lag and the router restarts', () => {
    const service = TestBed.inject(WlanStoreService);
    const shown = watch(service.followWlans('9001'));
    const home = () => [shown()?.[0].ssid, shown()?.[0].encryptionType];
    // The change is passed as a function, so it can be laid over the WLAN that the store hands in
    // instead of replacing it whole.
    const save = (change: Partial<Wlan>) => service.noteSaved('9001', shown()![0], (wlan) => ({ ...wlan, ...change }));
    const renew = () => TestBed.inject(Store).dispatch(ordered());
    // Two WLANs whose profile ids are their positions: 0 for the given ssid, 1 for Guests.
    const wlans = (ssid: string) => ({
      wlans: [ssid, 'Guests'].map((ssid, id) => ({ ssid, encryptionType: 'WPA2', wlanProfiles: [{ id }] })),
    });
    answer('loadLiveData=false', wlans('Recorded'));

    save({ ssid: 'Saved' });
    save({ encryptionType: WlanEncryptionType.WPA3 });
    renew();
    answer('loadLiveData=false', wlans('Recorded'));
    // The records still answer with the old ssid and WPA2, but both saved changes stay on top.
    expect(home()).toEqual(['Saved', 'WPA3']);

    service.requestWlansLiveData('9001');
    answer('loadLiveData=true', wlans('Live'));
    // Live data ends the saved changes: WPA3 gives way to the WPA2 of the live answer.
    expect(home()).toEqual(['Live', 'WPA2']);
    save({ ssid: 'New' });
    renew();
    answer('loadLiveData=true', 500);
    // The failed load leaves the last live list in place, with the later save still on it.
    expect(home()).toEqual(['New', 'WPA2']);
    expect(shown()?.[1].ssid).toBe('Guests');
  });

  it('asks again for a feature after a failure, but not after a no', () => {
    const service = TestBed.inject(FeatureAccessStoreService);
    const isAllowed = watch(service.hasInternetSpeedAccess('100'));
    answer('/100/features/internet-speed', 500);
    // A failure is not kept as an answer, so this call sends the request that the next line
    // answers.
    service.hasInternetSpeedAccess('100');
    answer('/100/features/internet-speed', { allowed: false });
    service.hasInternetSpeedAccess('100');

    // The no was kept, so the third call has left no request open.
    expect([isAllowed(), requestsTo('features')]).toEqual([undefined, []]);
  });

  describe('the details of a line', () => {
    const details = (accountNumber = '9001') =>
      TestBed.inject(InternetDetailsStoreService).getInternetDetails(accountNumber);

    it('follow the products, with an access id that is asked for once', () => {
      // Called anew for each load, so that the products get another object: the bundle search
      // passes over a repeat of the same one.
      const bundle = () => createBundle({ selectedAccessId: '' });
      logInWith([{ ...bundle(), bundleAdditionalParameters: undefined }, bundle()]);
      const entry = watch(details());
      answer('accessid/9001', { accessId: 'ASKED' });
      answer('II1/internet-details?vcn=100&targetAccessId=ASKED', { downloadSpeed: '100' });

      loadProducts({ bundleSubscriptions: [bundle()] });
      // The earlier details stay readable while the new ones are on their way.
      expect(now(details())?.internetDetails).toEqual({ downloadSpeed: '100' });
      answer('targetAccessId=ASKED', { downloadSpeed: '200' });
      expect(entry()?.internetDetails).toEqual({ downloadSpeed: '200' });
    });

    it('fail for an account number of no bundle', () => {
      logInWith([createBundle()]);

      // The failure arrives as the `error` of the entry; the stream itself goes on to emit.
      expect(now(details('9002'))?.error?.message).toBe('Cannot find internet bundle');
    });

    it('leave nothing behind for the next log-in', () => {
      const bundle = createBundle({ selectedAccessId: '' });
      logInWith([bundle]);
      details();
      answer('accessid/9001', { accessId: 'OLD' });
      answer('internet-details', { downloadSpeed: '100' });

      TestBed.inject(Store).dispatch(loggedOut());
      expect(now(details())).toBeUndefined();

      logInWith([bundle]);
      // The access id is requested again, so the one from the earlier session was dropped.
      expect(requestsTo('accessid/9001')).toHaveLength(1);
    });
  });
});
