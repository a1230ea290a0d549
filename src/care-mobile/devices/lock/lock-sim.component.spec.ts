/*
 * Tests the card that blocks and unblocks a SIM against a faked back end, by its texts, states and
 * tracking events. `open` shows the card for a device and answers its first status request;
 * `networkShows` then plays a reading of the line. A new record reaches the card in two ways, as
 * the answer to the line request and as a new `device` input, and the tests have to supply both.
 * Fake timers bring on the repeated readings.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { createSimpleItemModel, ProductStoreService, ProductType } from '@care-core';
import { loadProducts, now, provideCustomerAndBackEnd } from '@care-core/testing';
import { CardState } from '@front-end-library';
import { failure, openCard, provideCardSurroundings, requestTo } from '@front-end-library/testing';
import { aSim, follow } from '../../testing';
import texts from '../../texts/en.json';
import { MobileDevice } from '../sims/device-config';
import { DeviceSimStoreService } from '../sims/device-sim-store.service';
import { provideDeviceSimStore } from '../sims/device-sim.store';
import { LockSimComponent } from './lock-sim.component';

const msisdn = '+41 79 000 00 01';
const sim = (connectivityStatus: string) => aSim('891', { connectivityStatus });
/**
 * The back end gets the number without plus sign and spaces: "+41 79 000 00 01" is sent as
 * 41790000001.
 */
const statusRequest = () => requestTo('/simstatus?msisdn=41790000001&iccid=891');
const lineRequest = () => requestTo('/serviceconfiguration/v1/41790000001');

describe('care-lock-sim', () => {
  const handleError = vi.fn();

  beforeEach(() => {
    vi.useFakeTimers();
    TestBed.configureTestingModule({
      providers: [
        provideCustomerAndBackEnd(),
        provideCardSurroundings(texts),
        provideDeviceSimStore(),
        { provide: ErrorHandler, useValue: { handleError } },
      ],
    });
  });

  afterEach(() => {
    vi.useRealTimers();
    // Any request that a test leaves unanswered fails it here, which is why some tests end with a
    // flush that no expectation follows.
    TestBed.inject(HttpTestingController).verify();
  });

  function open(status: string, answer: object | null = {}) {
    const card = openCard(LockSimComponent, { msisdn, device: new MobileDevice(sim(status)) });
    if (answer) statusRequest().flush(answer);
    return {
      ...card,
      block(): void {
        card.press('Block SIM');
        card.press('Confirm order');
      },
      /** The network answers, and the page hands the card its new record. */
      networkShows(status: string): void {
        // The answer comes before the new input, as on the page: the store learns of the record
        // first and the card is given it afterwards.
        lineRequest().flush({ connectivities: [sim(status)] });
        card.setInputs({ device: new MobileDevice(sim(status)) });
        // The first reading follows the order at once, the next ones after a pause. Without this
        // step the next call would find no line request to answer.
        vi.advanceTimersByTime(2000);
      },
    };
  }

  // The last two differ only in the open order: it hides the button for unblocking, even though
  // the SIM is blocked.
  it.each([
    ['active', {}, /^Block the SIM if .* Block SIM$/],
    ['blocked', { openorders: false }, /^The SIM for this device is blocked\. Unblock SIM$/],
    ['blocked', { openorders: true }, /^Your settings are currently being configured .* completed\.$/],
  ])('starts with a SIM that is %s and the status %o', (status, answer, text) => {
    expect(open(status, answer).text()).toMatch(text);
  });

  it('blocks after a confirmation, and says so only when the network does', () => {
    const card = open('active');
    card.press('Block SIM');
    // Going back orders nothing but is tracked, hence `block-sim` appears twice in the events
    // below.
    card.press('Back');
    card.press('Block SIM');
    // The focus has to move to the confirmation when the card turns.
    expect(document.activeElement?.textContent).toContain('The following order');
    card.press('Confirm order');

    const order = requestTo('/simstatus');
    expect(order.request.body).toEqual({ blocked: true, iccid: '891', msisdn: '41790000001' });
    order.flush({ openorders: true });
    // The order is accepted, but a record that is still active is no outcome, so the card goes on
    // waiting.
    card.networkShows('active');
    expect(card.state()).toBe(CardState.SPINNER);
    card.networkShows('blocked');

    expect(card.text()).toContain('Your SIM has been blocked.');
    card.press('Close confirmation');
    // Closing asks for the status again. Until that is answered, the open order from the answer to
    // the order itself still counts.
    expect(card.text()).toContain('currently being configured');
    statusRequest().flush({ openorders: false });
    expect(card.text()).toContain('The SIM for this device is blocked.');
    expect(card.events()).toEqual([
      ...['block-sim', 'block-confirm-back', 'block-sim', 'block-confirm-order'].map(
        (label) => `button tile-block-sim devices ${label}`,
      ),
      'view tile-block-sim devices block-confirmation selfCared',
    ]);
  });

  it.each([
    ['the only device', [aSim('891')], 'with your mobile phone'],
    ['a tablet', [aSim('891'), aSim('892', { main: true })], 'with this device'],
  ])('says what no longer works once the SIM of %s is blocked', (_, connectivities, text) => {
    // The card finds the main device among the stored ones, so the line has to be loaded first. In
    // the second case 892 is the main device, which makes 891 one of the others.
    TestBed.inject(DeviceSimStoreService).loadDevice(msisdn);
    lineRequest().flush({ connectivities });
    const card = open('active');
    card.press('Block SIM');
    expect(card.text()).toContain(text);

    card.press('Confirm order');
    requestTo('/simstatus').flush({});
    card.networkShows('blocked');
    expect(card.text()).toContain(text);
  });

  // An unchanged status is read six times before the card gives up, whereas a status that is
  // neither the old nor the ordered one ends the wait at the first reading.
  it.each([
    ['stays as it was', Array<string>(6).fill('active')],
    ['takes another status than "blocked"', ['suspended']],
    ['is no longer listed', ['unknown']],
  ])('fails when the SIM %s, and then asks how it stands', (_, statuses) => {
    const card = open('active');
    card.block();
    requestTo('/simstatus').flush({});
    statuses.forEach(card.networkShows);
    expect(card.state()).toBe(CardState.PROCESS_ERROR);

    card.press('Close error message');
    statusRequest().flush({});
    // The status alone is not enough after a doubtful order: the card stays in loading until the
    // line has been read as well.
    expect(card.state()).toBe(CardState.INITIAL_LOADING);
    card.networkShows('blocked');
    expect(card.text()).toContain('The SIM for this device is blocked.');
  });

  it('does not call a SIM blocked when an unblocking could not be checked', () => {
    const card = open('blocked');
    card.press('Unblock SIM');
    const order = requestTo('/simstatus');
    expect(order.request.body.blocked).toBe(false);
    order.flush({});
    // A failed reading is not the end of the order; only the sixth one is.
    for (let reading = 1; reading <= 6; reading++) {
      expect(card.state()).toBe(CardState.SPINNER);
      lineRequest().flush(...failure());
      vi.advanceTimersByTime(2000);
    }
    expect(card.state()).toBe(CardState.PROCESS_ERROR);

    card.press('Close error message');
    statusRequest().flush({});
    // With the line unread the card must show an error, because the `device` it holds still says
    // blocked and may be out of date.
    lineRequest().flush(...failure());
    expect(card.state()).toBe(CardState.INITIAL_ERROR);
  });

  // The hub gets its lock from the products and not from the devices, so both stores are filled
  // here and have to agree in the end.
  it('has the next visit read a line anew whose SIM did not follow in time, and its hub say the same', () => {
    const line = { blockedReason: ['BARRING_MOBILE_SIM_LOCKED'] };
    loadProducts({ mobileSubscriptions: [createSimpleItemModel(ProductType.MOBILE_VOICE, msisdn, line)] });
    const hub = () => now(TestBed.inject(ProductStoreService).selectUnwrappedMobileSubscriptions());
    const visit = () => follow(TestBed.inject(DeviceSimStoreService).selectDevices(msisdn));
    visit();
    lineRequest().flush({ connectivities: [sim('blocked')] });
    const card = open('blocked');
    card.press('Unblock SIM');
    requestTo('/simstatus').flush({});
    // Six readings without a change use up the patience of the card, so the order fails here while
    // the back end may still carry it out.
    Array<string>(6).fill('blocked').forEach(card.networkShows);
    card.leave();
    // No reading has shown the SIM as unblocked, so the hub must keep its reason.
    expect(hub()).toMatchObject([line]);

    const entries = visit();
    // The card is gone by now, yet this reading has to clear the reason in the hub too.
    lineRequest().flush({ connectivities: [sim('active')] });
    expect(hub()).toMatchObject([{ blockedReason: [] }]);
    expect(entries.at(-1)).toMatchObject({ deviceConfig: { devices: [{ connectivityStatus: 'active' }] } });
  });

  it('reports a refused order, and offers it again at once', () => {
    const card = open('active');
    card.block();
    requestTo('/simstatus').flush(...failure());
    expect(handleError).toHaveBeenCalledOnce();

    card.press('Close error message');
    // The order was refused, so nothing is in doubt: the button is back before the status is
    // answered, and no line request goes out.
    expect(card.text()).toMatch(/Block SIM$/);
    statusRequest().flush({});
  });

  it('takes a new record for no outcome while it has ordered nothing', () => {
    const card = open('active');
    card.setInputs({ device: new MobileDevice(sim('active')) });
    expect(card.state()).toBe(CardState.DEFAULT);

    card.setInputs({ device: new MobileDevice(sim('blocked')) });
    expect(card.state()).toBe(CardState.PROCESS_WARNING);
    // The card follows the new record into its locked state, but tracks no confirmation, since
    // nobody ordered anything here.
    expect(card.events()).toEqual([]);
  });
});
