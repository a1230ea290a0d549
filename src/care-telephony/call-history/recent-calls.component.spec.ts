/*
 * Drives the whole card through its visible text and buttons, while the tests answer the HTTP
 * requests by hand. `open` renders the card, answers its first load and records the error messages
 * that are showing. Time is faked, since an order lasts at least half a second, and a finished or
 * failed order is followed by a new load that each test has to answer.
 */
import { TestBed } from '@angular/core/testing';
import { ViewStateStoreService } from '@care-core';
import { backEnd, failure, openCard } from '@front-end-library/testing';
import { setUpTelephony, voipItem } from '../testing';
import { RecentCallsComponent } from './recent-calls.component';

const since = '2021-02-01T08:00:00';
/**
 * Older than `received`, so a test that passes the two in this order can tell that the card sorts
 * them.
 */
const missed = { targetPhoneNumber: '41791112233', dateTime: '2021-02-28T18:00:00', status: 'MISSED' };
const received = { targetPhoneNumber: '41313334455', dateTime: '2021-03-01T09:15:00', status: 'RECEIVED' };

/**
 * Claims exactly one waiting load and fails if there is none or more than one.
 */
const load = () => backEnd().expectOne('/qox/rir/telephony/callhistory/v1?bavn=91&phoneNumber=41440000011');
const order = (kind: string) => backEnd().expectOne(`/qox/rir/telephony/revirevidi/${kind}/v1`);

/**
 * Sets up a fresh test module on each call. `notified` mirrors the header: showing a message adds
 * its key, and removing the header empties the same array, so a test sees only what is still on
 * display.
 */
function open(calls: object[]) {
  const notified: string[] = [];
  const viewState = {
    showNotificationHeader: ({ messageKey }: { messageKey: string }) => notified.push(messageKey),
    removeNotificationHeader: () => notified.splice(0),
  };
  setUpTelephony({}, { provide: ViewStateStoreService, useValue: viewState });
  const card = openCard(RecentCallsComponent, { item: voipItem });
  load().flush({ calls });
  return { ...card, notified };
}

describe('care-recent-calls', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => {
    // Fails a test that left a request unanswered, which also proves that no unexpected order or
    // load was sent.
    backEnd().verify();
    vi.useRealTimers();
  });

  // The dates outrank the status: in the fourth row a manually blocked call with
  // `whitelistedSince` is offered for blocking again. A plus sign, a word or an empty string is
  // not made of plain digits, so those rows offer nothing.
  it.each([
    [{}, '079 111 22 33 Block number in the future'],
    [{ status: 'BLOCKED_REVIREVIDI' }, '079 111 22 33 Approve number for the future'],
    [{ blacklistedSince: since }, '079 111 22 33 Approve number for the future blocked since 01.02.2021, 08:00'],
    [
      { status: 'BLOCKED_MANUAL', blacklistedSince: '2020-01-01T00:00:00', whitelistedSince: since },
      '079 111 22 33 Block number in the future approved since 01.02.2021, 08:00',
    ],
    [{ targetPhoneNumber: '+41791112233' }, ''],
    [{ targetPhoneNumber: 'anonymous' }, ''],
    [{ targetPhoneNumber: '' }, ''],
  ])('offers for a missed call with %o "%s"', (call, offer) => {
    expect(open([{ ...missed, ...call }]).text('care-call-function')).toBe(offer);
  });

  it('says so when there is nothing to list, and who calls without a number', () => {
    expect(open([]).text('.status-box')).toBe('There have been no inbound calls recently.');
    // `open` sets up the module anew, which needs a reset within the same test.
    TestBed.resetTestingModule();

    const card = open([{ ...missed, targetPhoneNumber: 'anonymous' }]);
    expect(card.text('.caller')).toBe('Anonymous 28.02.2021, 18:00');
    card.press('qox-table-filter button');
    card.press('Answered call');

    expect(card.text('.status-box')).toBe('No calls match the filter.');
  });

  // The order comes from comparing strings, not parsed dates, and the unreadable time is simply
  // left out of the row.
  it('lists a call whose time cannot be read', () => {
    expect(open([{ ...missed, dateTime: 'yesterday' }]).text('tbody')).toMatch(/^\+41 79 111 22 33 Call missed /);
  });

  it('lists the newest first, and keeps the filter when a caller is blocked', () => {
    const card = open([missed, received]);
    expect(card.text('tbody')).toMatch(/^\+41 31 333 44 55 01\.03\.2021, 09:15 Answered call .* \+41 79 111 22 33 /);
    card.press('qox-table-filter button');
    card.press('Call missed');

    card.press('079 111 22 33 Block number in the future');
    const block = order('block');
    expect(block.request.body).toMatchObject({ numberToBlock: '41791112233' });
    // The back end has answered, but the loader stays, because the order also waits for its 500 ms
    // timer.
    block.flush({});
    expect(card.find('care-loader')).not.toBeNull();
    // The second tap of a double tap approves nobody.
    card.press('care-call-function button');
    // Ends the shortest duration. The tick then lets the card ask for the list again.
    vi.advanceTimersByTime(500);
    TestBed.tick();
    load().flush({ calls: [{ ...missed, blacklistedSince: since }, received] });

    // The list now holds both calls, yet only the missed one shows: the filter outlived the reload
    // because the phone number stayed the same.
    expect(card.text('ul')).toMatch(/^079 111 22 33 .* blocked since 01\.02\.2021, 08:00$/);
    expect(card.find('th vyn-icon')).not.toBeNull();
    card.press('Delete filter');
    expect(card.text('ul')).toMatch(/^031 333 44 55/);
    expect(card.find(':checked, th vyn-icon, care-loader')).toBeNull();
    // Both taps were tracked, although only the first one sent an order.
    expect(card.events()).toEqual(Array(2).fill('link call-history-table telephony-hub call-list'));
  });

  it('keeps the list when an approval fails, and marks an approved caller although no new list comes', () => {
    const card = open([{ ...missed, blacklistedSince: since }]);
    card.press('care-call-function button');
    // A failure does not wait for the 500 ms, so the next load follows without moving the clock.
    order('allow').flush(...failure());
    expect(card.notified).toEqual([expect.stringMatching(/ALLOWED_ERROR$/)]);
    TestBed.tick();
    load().flush(...failure());

    card.press('care-call-function button');
    order('allow').flush({});
    vi.advanceTimersByTime(500);
    TestBed.tick();
    // The new list fails to come, so "approved since" can only stem from what the card noted about
    // its own order. The earlier error is gone because a new order removes it first.
    load().flush(...failure());

    expect(card.text('care-call-function')).toContain('approved since');
    expect(card.notified).toEqual([]);
  });
});
