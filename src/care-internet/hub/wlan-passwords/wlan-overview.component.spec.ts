/*
 * Tests the tile that shows WLAN passwords, from the first request to the copied text. `open`
 * brings the card to the state where its button can be pressed; the passwords themselves are
 * requested only after that press. The tests follow them through showing, reloading, hiding and
 * failing, and check that a long press copies without toggling the row.
 */
import { TestBed } from '@angular/core/testing';
import { PresentationStyle, refreshed } from '@care-core';
import { CardState } from '@front-end-library';
import { answer, openCard, requestsTo } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { setUpHub } from '../testing';
import { WlanOverviewComponent } from './wlan-overview.component';

const { PHONE, DESKTOP } = PresentationStyle;
const wlans = ['Home', 'Guests'].map((title) => ({ title, ssid: title.toLowerCase(), wlanProfiles: [] }));
/**
 * Only the first password can be set, so that a test can tell a new answer from an earlier one.
 */
const keys = (wlanKey = 'secret') => ({
  wlanKeys: [
    { ...wlans[0], wlanKey },
    { ...wlans[1], wlanKey: '' },
  ],
});
const SHOW = 'Display passwords';

/**
 * Answers the three requests that come before any password: the router, the permission for QR
 * codes and the list of WLANs. The shared tail of the tracked events is cut off to keep the
 * expectations short.
 */
function open(style: PresentationStyle, { isWhitelisted = true, list = wlans } = {}) {
  setUpHub({ style });
  const card = openCard(WlanOverviewComponent, { accountNumber: '9001' });
  answer('router/v1/9001', { oui: 'A', productClass: 'B', serialNumber: 'C' });
  answer('WLAN_QR_CODE?vcn=100', { status: isWhitelisted });
  answer('9001?loadLiveData=false', { wlans: list });
  const events = () => card.events().map((event) => event.replace(' tile-wlan-passwords internet-hub', ''));
  return { ...card, events };
}

describe('care-wlan-overview', () => {
  it.each([
    [DESKTOP, false, 'Home Password: secret Guests Password: no password Hide passwords'],
    [DESKTOP, true, 'Home Password: secret Scan the QR Code to connect to the WLAN home. Guests no password Hide'],
    [PHONE, false, 'home secret guests no password'],
    [PHONE, true, 'Home secret Scan the QR Code to connect to the WLAN home. Guests no password Back'],
  ])('shows the passwords (%s, QR codes: %s)', (style, isWhitelisted, text) => {
    const card = open(style, { isWhitelisted });
    expect(requestsTo('/keys')).toEqual([]);

    card.press(SHOW);
    // The router's three identifiers A, B and C, joined by `$$$`, address the keys.
    answer('A$$$B$$$C/keys', keys());

    expect(card.text()).toContain(text);
    expect(card.events()).toEqual(['button show-passwords', 'view show-passwords']);
  });

  it.each([
    [DESKTOP, 'Hide passwords'],
    [PHONE, 'Back'],
  ])('asks anew for a password after a return, forgets it (%s) on "%s", and asks again', (style, hide) => {
    const card = open(style);
    card.press(SHOW);
    answer('/keys', keys('first'));
    card.press('care-accordion button');
    expect(card.find('care-qr-code')).not.toBeNull();
    // The refresh loads the keys again while they are on show. The row must stay open with its QR
    // code and merely take over the new password.
    TestBed.inject(Store).dispatch(refreshed());
    answer('/keys', keys('old'));
    expect([card.text('strong'), card.find('care-qr-code') !== null]).toEqual(['old', true]);
    expect(card.events()).toContain('open wlan-key-1');

    card.press(hide);
    // Hiding removes the password from the page and asks for nothing.
    expect([card.text().includes('old'), requestsTo('/keys')]).toEqual([false, []]);

    card.press(SHOW);
    answer('/keys', keys('new'));
    // The QR code is gone because the row starts closed again after hiding.
    expect([card.text('strong'), card.find('care-qr-code')]).toEqual(['new', null]);
  });

  it('takes no tap on the error of its tile for a wish to see the passwords', () => {
    const card = open(PHONE);
    card.press(SHOW);
    card.press('qox-card');
    answer('/keys', 500);
    expect(card.state()).toBe(CardState.INITIAL_ERROR);

    // Both taps land inside the tile. Closing the error leads back to the default state, and
    // neither tap may send a request for the keys.
    card.press('care-card-error p');
    card.press('care-card-error button');

    expect([card.state(), requestsTo('/keys')]).toEqual([CardState.DEFAULT, []]);
  });

  it('offers no passwords for a router without WLANs', () => {
    expect(open(DESKTOP, { list: [] }).find<HTMLButtonElement>('qox-card-button button')?.disabled).toBe(true);
  });

  it.each([
    [749, [], 'true'],
    [750, ['secret'], 'false'],
  ])('after a press of %d ms has copied %j', (duration, expected, isExpanded) => {
    const card = open(DESKTOP);
    card.press(SHOW);
    answer('/keys', keys());
    const copied: unknown[] = [];
    // Records what is selected at the moment of copying, which also proves that selecting comes
    // first.
    document.execCommand = () => !!copied.push(getSelection()?.toString());
    // A selection left from before would swallow the click in the short case.
    getSelection()?.removeAllRanges();
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());

    card.find('strong')?.dispatchEvent(new Event('touchstart', { bubbles: true }));
    vi.advanceTimersByTime(duration);
    card.find('strong')?.dispatchEvent(new Event('touchend', { bubbles: true }));
    card.press('strong');
    // Goes well past the limit, so a timer that the release had not stopped would still copy and
    // fail the short case.
    vi.advanceTimersByTime(1000);

    expect(copied).toEqual(expected);
    expect(card.find('care-accordion button')?.getAttribute('aria-expanded')).toBe(isExpanded);
    expect(card.events().includes('button copy-to-clipboard-success')).toBe(!!expected.length);
  });
});
