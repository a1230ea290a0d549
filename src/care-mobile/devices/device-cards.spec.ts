/*
 * Tests the cards around a mobile device through what a customer sees and presses, with the back
 * end replaced by answers given in the test. Each group has a small helper that opens its card
 * and, where needed, answers the first requests. The order matters: a request has to be answered
 * before the text or the next request that depends on it can be checked. Opened windows are
 * recorded instead of being opened.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { buildEmptyItemModel, HubNavigationService, ProductType, provideWhitelistStore, refreshed } from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { CardState, WindowRef } from '@front-end-library';
import { failure, openCard, provideCardSurroundings, requestTo } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { providePrepaidBalanceStore } from '../prepaid/prepaid-balance.store';
import { aSim } from '../testing';
import texts from '../texts/en.json';
import { DeviceInformationComponent } from './information/device-information.component';
import { PukInformationComponent } from './puk/puk-information.component';
import { ActivateReplacementSimComponent } from './replacement/activate-replacement-sim.component';
import { OrderSimReplacementComponent } from './replacement/order-sim-replacement.component';
import { ResidentialCustomerDeviceComponent } from './sections/residential-customer-device.component';
import { Connectivity, MobileDevice } from './sims/device-config';
import { provideDeviceSimStore } from './sims/device-sim.store';
import { provideImeiStore } from './warranty/imei.store';
import { provideWarrantyStore } from './warranty/warranty.store';

/**
 * Kept with its plus sign, as the cards receive it. The expected requests further down carry the
 * number without it.
 */
const msisdn = '+41790000001';
const device = (differences: Partial<Connectivity> = {}) => new MobileDevice(aSim('891', differences));
/**
 * `match` also takes the requests it finds off the list of open ones, so a second call does not
 * return them again.
 */
const openRequests = () => TestBed.inject(HttpTestingController).match(() => true);
let opened: string[];

// Sets up fresh stores and an empty record of opened addresses, so no test sees what an earlier
// one left.
beforeEach(() => {
  opened = [];
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts, { COMMON: { YES: 'Yes' } }),
      provideRouter([]),
      { provide: HubNavigationService, useValue: {} },
      provideWhitelistStore(),
      provideDeviceSimStore(),
      provideImeiStore(),
      provideWarrantyStore(),
      providePrepaidBalanceStore(),
    ],
  });
  // The first `inject` builds the injector, after which providers can no longer be configured. So
  // the spy and the login come after the setup.
  vi.spyOn(TestBed.inject(WindowRef), 'secureOpen').mockImplementation((url) => void opened.push(url));
  logIn({ vcn: '100' });
});

// Stands outside the test that uses fake timers, so the real ones come back even if that test
// fails.
afterEach(() => vi.useRealTimers());

describe('care-residential-customer-device', () => {
  // Opens the section for a line and returns a function, not a list, so that a test can read the
  // cards again after an answer has changed them.
  function open(line: object, main: boolean) {
    const section = openCard(ResidentialCustomerDeviceComponent, {
      line: { ...buildEmptyItemModel(), name: msisdn, bundleIntegrationId: 'MB1', ...line },
      selectedDevice: device({ main }),
    });
    // Gives the element names in their order on the page, without the prefix "care-". Without a
    // grid the list is empty.
    return () =>
      [...(section.find('.card-grid')?.children ?? [])].map(({ localName }) => localName.replace('care-', ''));
  }

  it.each([
    [ProductType.MOBILE_VOICE, true, ['signio', 'buy-accessories', 'broken-device', 'device-related-topics']],
    [ProductType.MOBILE_VOICE, false, ['device-related-topics']],
    [ProductType.MOBILE_DATA, true, ['broken-device']],
    [ProductType.MOBILE_PREPAID, true, ['signio', 'buy-accessories', 'broken-device']],
  ])('adds to the five cards of every SIM, for %s with main device %s: %j', (productType, main, further) => {
    // Skips the first five cards and compares the rest, including their order. A data line with
    // the main device must add the broken-device card alone.
    expect(open({ productType }, main)().slice(5)).toEqual(further);
  });

  // The open amount may come as a number or as text: 450 offers the termination, "0" does not, and
  // neither does an empty answer.
  it.each([
    [{ restAmount: 450 }, true],
    [{ restAmount: '0' }, false],
    [null, false],
  ])('offers to end an instalment with %o: %s', (answer, isOffered) => {
    // The cards are read after the answer, since the offer depends on it.
    const cards = open({ productId: '5-22QW9' }, true);
    requestTo('/restamount?assetIntegrationId=MB1&vcn=100').flush(answer);
    expect(cards().includes('lib-simple-pay-termination')).toBe(isOffered);
  });
});

describe('care-device-information', () => {
  const open = (differences?: Partial<Connectivity>) =>
    openCard(DeviceInformationComponent, { msisdn, selectedDevice: device(differences) });

  // A list stands for the body of the answer and a number for a failing status. The years 2999 and
  // 2020 lie far from the present, so the results do not depend on the day of the run. A date that
  // cannot be read drops the guarantee, and insurance is named only when it is true or could not
  // be loaded.
  it.each([
    [
      [{ warrantyDate: '2999-02-01', assurance: true }],
      'Manufacturer: Phone Guarantee until: 01.02.2999 IMEI: 35 Insurance: Yes',
    ],
    [
      [{ warrantyDate: '2020-02-01', assurance: false }],
      'Manufacturer: Phone Guarantee expired on: 01.02.2020 IMEI: 35',
    ],
    [[{ warrantyDate: 'soon' }], 'Manufacturer: Phone IMEI: 35'],
    [500, 'Manufacturer: Phone IMEI: 35 Guarantee: Data not available Insurance: Data not available'],
    [403, 'You do not have permission to use this function.'],
  ])('shows the warranty %j', (answer, text) => {
    const card = open();
    // The warranty request contains the IMEI, so it cannot be expected before this answer.
    requestTo('/imei/891').flush({ imeisv: '35' });
    if (typeof answer === 'number') requestTo('imeisv=35').flush(...failure(answer));
    else requestTo('imeisv=35').flush(answer);
    expect([card.text('h2 + p'), card.text()]).toEqual(['Phone A', text]);
  });

  it('keeps a refusal when asking again fails', () => {
    const card = open();
    requestTo('/imei/891').flush({ imeisv: '35' });
    requestTo('imeisv=35').flush(...failure(403));

    // Makes the card ask again. The tick runs the pending effects, so that the new request is
    // there before it is answered.
    TestBed.inject(Store).dispatch(refreshed());
    TestBed.tick();
    requestTo('imeisv=35').flush(...failure(500));
    // The later status 500 must not replace the refusal by "Data not available", which a first 500
    // would show.
    expect(card.text()).toBe('You do not have permission to use this function.');
  });

  // The model goes into the address in lower case, with hyphens for spaces and special characters
  // encoded, so that "/", "?" and "#" cannot split the path. Without a model the address ends at
  // the brand.
  it.each([
    ['Galaxy S10 Lite', '/samsung/galaxy-s10-lite'],
    ['A/B?c#d', '/samsung/a%2Fb%3Fc%23d'],
    [undefined, '/samsung'],
  ])('leads to the help for the model %s, also without an IMEI', (model, path) => {
    const card = open({ device: { brand: 'Samsung', model } });
    // The IMEI fails to load here, yet the button has to work, because the address needs the brand
    // and model alone.
    requestTo('/imei/891').flush(...failure());
    card.press('Learn about the device');
    expect(opened).toEqual([texts.MAIN_DEVICE.DEVICE_INFORMATION.BUTTON.URL + path]);
  });
});

describe('care-puk-information', () => {
  const query = '/puks?iccid=891&msisdn=41790000001&vcn=100&assetIntegrationId=MB1';

  function open() {
    const card = openCard(PukInformationComponent, { msisdn, selectedDevice: device(), assetIntegrationId: 'MB1' });
    // The first request just checks the permission. Its answer carries a value too, and the hidden
    // dots checked below show that the card does not display it.
    requestTo(`${query}&checkPermissionOnly=true`).flush({ simPUK1: 'unread' });
    return card;
  }

  it('fetches the PUK on request, once, and keeps it out of the events', () => {
    const card = open();
    expect(card.text()).toContain('Phone A: PUK: ••••••••');

    card.press('Show PUK');
    // The same address without the permission flag: the PUK itself is fetched when the customer
    // asks to see it.
    requestTo(query).flush({ simPUK1: '1234' });
    expect(card.text()).toContain('PUK: 1234');
    card.press('Hide PUK');

    expect(card.text()).toContain('PUK: ••••••••');
    // Nothing is left to answer, so neither showing nor hiding the PUK has sent a further request.
    expect(openRequests()).toEqual([]);
    // The whole list is compared, so an event with the PUK in it, or an extra event, would fail
    // the test.
    expect(card.events()).toEqual(
      ['show-puk', 'hide-puk'].map((label) => `button tile-puk-information devices ${label}`),
    );
  });

  it('takes an answer without a PUK for a failure, and offers it again', () => {
    const card = open();
    card.press('Show PUK');
    // The request succeeds, but without a PUK there is nothing to show, so the card has to end in
    // an error.
    requestTo(query).flush({});
    expect(card.state()).toBe(CardState.PROCESS_ERROR);

    card.press('Close error message');
    expect(card.text()).toContain('PUK: ••••••••');
    // After the error a new press must send a new request; the empty answer must not be kept as a
    // result.
    card.press('Show PUK');
    requestTo(query).flush({ simPUK1: '1234' });
    expect(card.text()).toContain('PUK: 1234');
  });
});

describe('care-order-sim-replacement', () => {
  // Opens the card, answers the request for the portal link and presses the order button. What
  // follows depends on the kind of line, so the tests go on from there.
  function order(isPrepaidMobile: boolean) {
    const card = openCard(OrderSimReplacementComponent, {
      subscriptionId: 'MB1',
      msisdn,
      iccid: '891',
      isPrepaidMobile,
    });
    const link = requestTo('/order-sim-replacement/encrypt');
    // `get` returns null for a parameter that is not set, so a postpaid line must send no mode at
    // all.
    expect(link.request.params.get('mode')).toBe(isPrepaidMobile ? 'ngprepaid' : null);
    link.flush('https://portal.example/sim');
    card.press('Order replacement SIM');
    return card;
  }

  it('opens the portal for a postpaid line without asking for a credit', () => {
    order(false);
    expect(opened).toEqual(['https://portal.example/sim']);
    // An open balance request would show up here.
    expect(openRequests()).toEqual([]);
  });

  it('refuses a prepaid line below CHF 40, and lets it order after a top-up', () => {
    const card = order(true);
    // Five centimes below the limit, to test the edge from underneath.
    requestTo('/prepaidBalance?').flush({ amount: '39.95' });
    expect(card.text()).toContain('Your current balance is CHF 39.95');
    // The link for a top-up fails as well, so the note must show a disabled link without an
    // address.
    requestTo('/top-up-balance/encrypt').flush(...failure());
    expect(card.text('a.disabled:not([href])')).toContain('You cannot top up');
    // The portal link was there before the press, so it is the balance that has held the order
    // back.
    expect(opened).toEqual([]);

    card.press('Close note');
    card.press('Order replacement SIM');
    // The balance is asked for again at the second attempt and not remembered. Exactly 40 is
    // enough, so the limit itself is included.
    requestTo('/prepaidBalance?').flush({ amount: '40' });
    expect(opened).toEqual(['https://portal.example/sim']);
  });

  it('says so when the credit cannot be read', () => {
    const card = order(true);
    requestTo('/prepaidBalance?').flush(...failure());
    // An unknown balance is treated neither as enough nor as too low: the card shows an error.
    expect(card.state()).toBe(CardState.PROCESS_ERROR);
  });
});

describe('care-activate-replacement-sim', () => {
  function activate() {
    // Faked before the card opens, so that the waiting time after the order runs on the test's
    // clock.
    vi.useFakeTimers();
    const card = openCard(ActivateReplacementSimComponent, { msisdn, selectedDevice: device() });
    card.press('Activate SIM');
    card.press('Confirm order');
    const order = requestTo('/sim/activate');
    // The number goes out without its plus sign, next to the two ids of the selected SIM.
    expect(order.request.body).toEqual({ msisdn: '41790000001', iccid: '891', connectivityCfsId: 'CFS-891' });
    order.flush({});
    // One millisecond short of five seconds the card still has to wait, although the order has
    // already been answered.
    vi.advanceTimersByTime(4999);
    expect(card.state()).toBe(CardState.SPINNER);
    return card;
  }

  it.each(['Reload', 'Close confirmation'])('reads the line anew when the success is left by "%s"', (way) => {
    const card = activate();
    // Completes the five seconds that the helper left unfinished, and the success appears.
    vi.advanceTimersByTime(1);
    expect(card.state()).toBe(CardState.PROCESS_SUCCESS);
    // The success alone loads nothing. The line is read again when the customer leaves the
    // message, whichever of the two buttons is used.
    expect(openRequests()).toEqual([]);

    card.press(way);
    requestTo('/serviceconfiguration/v1/41790000001');
  });
});
