/*
 * Plays the card for a shown or withheld number against a mocked back end. A test opens the card
 * with open(), answers both load requests with answerLoad(), presses controls and then checks
 * state, texts, orders and tracking events. After each test verify() fails if a request went out
 * that no expectation has matched, so an unwanted second load or order is noticed too.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { CardState, WindowRef } from '@front-end-library';
import { failure, openCard } from '@front-end-library/testing';
import { setUpTelephony, voipItem as item } from '../testing';
import { OutgoingNumberComponent } from './outgoing-number.component';

const address = '/qox/rir/telephony/outgoingnumber';
const withhold = 'Withhold telephone number';
const hidden = 'Your telephone number or name will be hidden and displayed as anonymous to recipients.';
const notHidden = 'Your telephone number or name will not be hidden.';

describe('care-outgoing-number', () => {
  let http: HttpTestingController;
  const secureOpen = vi.fn();

  function open(...otherLandlines: string[]) {
    const landlines = [item.phoneNumber, ...otherLandlines];
    setUpTelephony({ landlines }, { provide: WindowRef, useValue: { secureOpen } });
    http = TestBed.inject(HttpTestingController);
    const card = openCard(OutgoingNumberComponent, { item });
    // Undefined means that the card shows no switch at all, which the tests tell apart from false
    // for a switch that is off.
    return { ...card, isOn: () => card.find<HTMLInputElement>('[role="switch"]')?.checked };
  }

  // Both requests need an answer, because the card joins them and shows nothing of the setting
  // until the second one has arrived.
  function answerLoad(status: object, displayedOutgoingNumber = '41440000011'): void {
    http.expectOne(`${address}/numberdisplayed/v1?phoneNumber=41440000011`).flush({ displayedOutgoingNumber });
    http.expectOne(`${address}/anonymousstatus/v1?phoneNumber=41440000011`).flush(status);
  }

  // expectOne fails on two matching requests, so calling this after two presses also proves that a
  // single order was sent.
  const order = () => http.expectOne({ method: 'PUT', url: `${address}/anonymousstatus/v1` });

  afterEach(() => http.verify());

  // The number is named in one case: not withheld and known. An empty displayed number drops the
  // second sentence instead of leaving it unfinished.
  it.each([
    [true, '41440000011', hidden],
    [false, '41440000011', `${notHidden} Recipients will see the following number: 044 000 00 11`],
    [false, '', notHidden],
  ])('shows for a withheld number (%s) displayed as "%s": %s', (active, displayedNumber, text) => {
    const card = open();
    expect(card.isOn()).toBeUndefined();

    answerLoad({ active }, displayedNumber);

    expect([card.isOn(), card.text()]).toEqual([active, text]);
  });

  it('states nothing when the answer lacks the setting', () => {
    const card = open();
    answerLoad({});

    expect([card.state(), card.isOn()]).toEqual([CardState.INITIAL_ERROR, undefined]);
  });

  it('orders the other state once, however often the switch is pressed', () => {
    const card = open();
    answerLoad({ active: false });

    card.press(withhold);
    // A new item object with the same phone number must neither load again nor lose the running
    // order.
    card.setInputs({ item: { ...item, name: 'The products were loaded again' } });
    card.press(withhold);
    // The switch already stands at the ordered state, while the text keeps telling the old setting
    // until the back end has answered.
    expect(card.isOn()).toBe(true);
    expect(card.text()).toContain(notHidden);

    const running = order();
    expect(running.request.body).toEqual({ assetId: 'V1', phoneNumber: '41440000011', active: true });
    running.flush({});
    expect([card.isOn(), card.text()]).toEqual([true, hidden]);
    // Closing the finished order loads the setting again, and this answers that load.
    answerLoad({ active: true });
    expect(card.events()).toEqual(['toggle-on tile-outgoing-number telephony-barring anonymous-status']);
  });

  it('shows no setting after a failed order, and loads again when the error is closed', () => {
    const card = open();
    answerLoad({ active: false });
    card.press(withhold);
    order().flush(...failure());
    expect([card.state(), card.isOn()]).toEqual([CardState.PROCESS_ERROR, undefined]);
    expect(card.events()).toContain('view tile-outgoing-number telephony-barring process-error');

    card.press('care-card-error button');
    answerLoad({ active: false });
    expect(card.isOn()).toBe(false);
  });

  it('leads customers with several numbers to the settings in the portal', () => {
    const card = open('+41 44 000 00 12');
    answerLoad({ active: false });

    card.press('Advanced settings');

    // Decoded, the pattern asks for +41 44 000 00 11: %2B is the plus sign and %20 a space.
    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(
      expect.stringMatching(/accordion=callerId.*phoneNumber=%2B41%2044%20000%2000%2011/),
      '_self',
    );
    expect(card.events()).toEqual(['button tile-outgoing-number telephony-barring additional-settings']);
  });
});
