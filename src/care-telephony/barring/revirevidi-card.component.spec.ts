/*
 * Checks the call filter card from loading through choosing to ordering, with the back end mocked.
 * The three switches travel as three separate requests, so the tests look at all of them together,
 * at what happens when one fails, and at the tracking label that repeats the choice.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ScrollService } from '@care-core';
import { CardState } from '@front-end-library';
import { failure, openCard, provideCardSurroundings } from '@front-end-library/testing';
import { voipItem } from '../testing';
import texts from '../texts/en.json';
import { RevirevidiCardComponent } from './revirevidi-card.component';

const address = '/qox/rir/telephony/revirevidi/v1';
const off = { globalSpam: false, anonymousCallRejection: false, unavailableCallRejection: false };
const anonymousOnly = { ...off, anonymousCallRejection: true };

describe('care-revirevidi-card', () => {
  let http: HttpTestingController;

  function open(item = voipItem) {
    TestBed.configureTestingModule({
      providers: [provideCardSurroundings(texts), { provide: ScrollService, useValue: { animate: vi.fn() } }],
    });
    http = TestBed.inject(HttpTestingController);
    return openCard(RevirevidiCardComponent, { item });
  }

  const answerLoad = (state: object) =>
    http.expectOne(`${address}?bavn=91&selectedPhoneNumber=41440000011`).flush(state);
  // match() accepts any number of requests, even none, and takes them off the open list, so
  // verify() does not complain about those left unanswered.
  const orders = () => http.match({ method: 'PUT', url: address });

  afterEach(() => http.verify());

  // From all off, opening the choice presets all three to blocked, and pressing #ANONYMOUS
  // releases one: true, false, true. With a filter already active nothing is preset, so pressing
  // #SPAM adds to the loaded choice, and releasing the last blocked type turns the order into a
  // deactivation.
  it.each([
    [off, ['Activate Revirevidi', '#ANONYMOUS', 'Save and activate'], [true, false, true], 'was activated with'],
    [anonymousOnly, ['Adjust / disable', '#SPAM', 'Save adjustments'], [true, true, false], 'was activated with'],
    [anonymousOnly, ['Adjust / disable', '#ANONYMOUS', 'Deactivate the Revirevidi'], [false, false, false], 'disabled'],
  ])('orders all three switches: from %j by %j', (loaded, presses, [spam, anonymous, unavailable], success) => {
    const card = open();
    answerLoad(loaded);

    presses.forEach((name) => card.press(name));

    // All three requests are already out here, before one of them has been answered.
    const sent = orders();
    const line = { bavn: '91', assetId: 'V1', selectedPhoneNumber: '41440000011' };
    expect(sent.map(({ request }) => request.body)).toEqual([
      { ...line, reviRevidiType: 'SPAM', activate: spam },
      { ...line, reviRevidiType: 'ANONYMOUS', activate: anonymous },
      { ...line, reviRevidiType: 'UNAVAILABLE', activate: unavailable },
    ]);
    expect(card.events()).toContain(
      `button tile-revirevidi telephony-barring confirmation-SPAM:${spam},ANONYMOUS:${anonymous},UNAVAILABLE:${unavailable}`,
    );
    sent.forEach((order) => order.flush({}));
    expect(card.text()).toContain(success);
  });

  it('fails when one switch fails, and then shows what the back end holds', () => {
    const card = open();
    answerLoad(off);
    card.press('Activate Revirevidi');
    card.press('Save and activate');
    // The third request stays unanswered, since the failure of the second must be enough for the
    // error state.
    const [spam, anonymous] = orders();
    spam.flush({});
    anonymous.flush(...failure());
    expect(card.state()).toBe(CardState.PROCESS_ERROR);

    card.press('Close error message');
    // The first switch did go through, so the back end now holds a mix that the customer never
    // chose. The card has to show this and not the choice of three blocked types.
    answerLoad({ ...off, globalSpam: true });

    expect(card.text()).toContain('Block advertising calls : blocked Block anonymous calls : not blocked');
    // The label still carries the failed choice, because closing is tracked before the reload
    // replaces it.
    expect(card.events().at(-1)).toContain('close-error-SPAM:true,ANONYMOUS:true,UNAVAILABLE:true');
  });

  it('asks nothing for a home without an account number', () => {
    // Without an account number the load fails before a request is made, which verify() confirms.
    expect(open({ ...voipItem, bavn: '' }).state()).toBe(CardState.INITIAL_ERROR);
  });
});
