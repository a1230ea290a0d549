/*
 * Opens the hub, or the credit card alone, and answers the requests by hand to check texts, card
 * states, opened addresses and tracking events. An answer is matched by a part of the request's
 * address, so each test decides what arrives, in which order, and what fails. The first group
 * covers how the cards behave side by side, the second the wording of the credit and the top-up.
 */
import { TestBed } from '@angular/core/testing';
import { refreshed } from '@care-core';
import { answer, openCard } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { aPackage, calls, data, packagesAnswer, prepaidLine, setUpPrepaid } from '../testing';
import { BalanceWidgetComponent } from './balance-widget.component';
import { PrepaidMobileHubComponent } from './prepaid-mobile-hub.component';

const USAGE = 'care-prepaid-hub-usage';
const OPTIONS = 'care-prepaid-options-widget';

describe('the prepaid hub', () => {
  function open(surroundings = {}) {
    // Has to run before the component is created, since the component is built from these
    // surroundings. It returns the list in which opened addresses are collected.
    const opened = setUpPrepaid(surroundings);
    const hub = openCard(PrepaidMobileHubComponent, { mobileItem: prepaidLine(1), vcn: '100' });
    // Reads the state from the card's data attribute. It gives undefined when the card is not
    // there, which some tests below expect.
    return { ...hub, opened, stateOf: (card: string) => hub.find(`${card} qox-card`)?.dataset['state'] };
  }

  // The third row has three packages with data, of which C is cut off. In the fourth only C has
  // data: it is shown although it comes last, under the plural title.
  it.each([
    [[aPackage('A', data(499), calls)], 'Usage A A renews Data Buy datapackages'],
    [[aPackage('A', calls)], 'Usage A'],
    [['A', 'B', 'C'].map((title) => aPackage(title, data())), 'Usage of package units A renews Data B renews Data'],
    [[aPackage('A', calls), aPackage('B', calls), aPackage('C', data())], 'Usage of package units C renews Data'],
    [[], ''],
  ])('shows the data of at most two packages (%#)', (packages, text) => {
    const hub = open();
    // One call is enough for both the usage card and the packages card.
    answer('prepaidFreeunits', packagesAnswer(...packages));

    expect(hub.text(USAGE)).toBe(text);
  });

  it('counts all packages, and leads to the usage and to the packages', () => {
    const hub = open();
    // A has only calls, so it shows no bar, but it still counts towards the two packages and the
    // plural tracking label.
    answer('prepaidFreeunits', packagesAnswer(aPackage('A', calls), aPackage('B', data())));
    hub.press(`${USAGE} a`);
    hub.press('You have 2 additional packets');

    expect(hub.text(`${OPTIONS} .body-section`)).toBe('2 A, B');
    // Both addresses end in the id of the first line.
    expect(hub.opened).toEqual([expect.stringMatching(/current-usage\/B1$/), expect.stringMatching(/packages\/B1$/)]);
    expect(hub.events()).toEqual([
      'view tile-active-packages prepaid-hub show-active-packages',
      'link tile-consumption-package-units prepaid-hub go-to-current-usage',
      'link tile-active-packages prepaid-hub active-packages',
    ]);
  });

  it('opens the invitation only once it has an address, and fails without one', () => {
    const hub = open();
    answer('prepaidFreeunits', packagesAnswer());
    // Pressed before the address has arrived, so it must open nothing. The list below therefore
    // holds one entry and not two.
    hub.press('Add additional packet');
    answer('other-packages/encrypt?msisdn=41790000001', '/add');
    hub.press('Add additional packet');
    expect(hub.opened).toEqual(['/add']);

    // Another line starts the loading anew. This time the address is refused, so the card must
    // show an error and no link.
    hub.setInputs({ mobileItem: prepaidLine(2) });
    answer('B2/prepaidFreeunits', packagesAnswer());
    answer('other-packages', 403);
    expect([hub.stateOf(OPTIONS), hub.find(`${OPTIONS} a`)]).toEqual(['INITIAL_ERROR', null]);
  });

  // On a phone a failed usage card has no state to read, hence undefined. The other two cards show
  // the error in both views.
  it.each([
    [false, 'INITIAL_ERROR'],
    [true, undefined],
  ])('shows failures until the stores have loaded again (phone: %s)', (isPhone, usageState) => {
    const hub = open({ isPhone });
    const states = () => [USAGE, OPTIONS, 'care-balance-widget'].map(hub.stateOf);
    answer('prepaidFreeunits', 500);
    answer('prepaidBalance', 500);
    expect(states()).toEqual([usageState, 'INITIAL_ERROR', 'INITIAL_ERROR']);

    // Makes the stores load again. Without it there would be no open requests for the answers
    // below.
    TestBed.inject(Store).dispatch(refreshed());
    answer('prepaidFreeunits', packagesAnswer(aPackage('A', data())));
    answer('prepaidBalance', { amount: '5' });
    expect(states()).toEqual(['DEFAULT', 'DEFAULT', 'DEFAULT']);
  });

  // Only an empty list hides the quick action; a failed request leaves it visible.
  it.each([
    [[], true],
    [500, false],
  ])('has no card for a line without quick actions (answer: %j)', (quickActions, hidden) => {
    const hub = open();
    answer('quick-actions', quickActions);
    expect(hub.find('care-quick-action')?.hidden).toBe(hidden);
  });

  it('shows no late answer of the line before', () => {
    const hub = open();
    // The line changes while the requests of the first one are still open, so the answers below
    // arrive for a line that is no longer shown.
    hub.setInputs({ mobileItem: prepaidLine(2) });
    answer('B1/prepaidFreeunits', packagesAnswer(aPackage('A', data())));
    answer('B1/prepaidBalance', { amount: '5' });

    const states = [USAGE, OPTIONS, 'care-balance-widget'].map(hub.stateOf);
    // The second line has no answers yet: two cards must still be loading, and the usage card has
    // no state.
    expect(states).toEqual([undefined, 'INITIAL_LOADING', 'INITIAL_LOADING']);
  });
});

describe('the credit', () => {
  function open(surroundings = {}) {
    const opened = setUpPrepaid(surroundings);
    return { ...openCard(BalanceWidgetComponent, { bundleIntegrationId: 'B1', vcn: '100' }), opened };
  }

  // The amount 0 appears twice because its wording depends on the state. The last row has a state
  // without a colour, so its class must be empty.
  it.each([
    ['25', 'SUFFICIENT', 'sufficient', /^25\.— Your current credit amount is CHF 25\.$/],
    ['3.5', 'LOW', 'low', /^3\.50 Your .* CHF 3\.50\.$/],
    ['0', 'EXCEEDED', 'insufficient', /^0\.— Please note: You have used up .* CHF 0\.$/],
    ['0', 'LOW', 'low', /^0\.— Your .* CHF 0\. Please note: You have used up/],
    ['-4.2', 'EXCEEDED', 'insufficient', /^-4\.20 Please note: .* minus CHF 4\.20$/],
    ['7', 'OTHER', '', /^7\.— Your/],
  ])('of %s, %s', (amount, state, color, text) => {
    const card = open();
    answer('prepaidBalance', { amount, state });

    expect([card.find('qox-card')?.className, card.text('.amount')]).toEqual([color, expect.stringMatching(text)]);
  });

  // The balance fails but the top-up must still work. The first press comes before the address, so
  // only the second one opens it.
  it('can be topped up when it cannot be shown, as soon as the address is there', () => {
    const card = open();
    answer('prepaidBalance', 500);
    card.press('Top up credit');
    answer('top-up-balance', '/top-up');
    card.press('Top up credit');

    expect(card.text()).toContain('cannot be displayed');
    // Only the last event is compared, so whatever the first press records has no influence.
    expect([card.opened, card.events().at(-1)]).toEqual([
      ['/top-up'],
      'button tile-balance prepaid-hub top-up-balance',
    ]);
  });

  // There are two separate reasons for no top-up: the address fails, or an agent is looking at the
  // card. Only the failure brings the notice.
  it.each([
    [{}, 500],
    [{ isPhone: true }, 500],
    [{ isAgent: true }, '/top-up'],
    [{ isAgent: true, isPhone: true }, '/top-up'],
  ])('offers no top-up with %o and the link %s', (surroundings, link) => {
    const card = open(surroundings);
    answer('prepaidBalance', { amount: '5' });
    answer('top-up-balance', link);

    // A disabled button may remain; what must be missing is a link or a button that can be
    // pressed.
    expect(card.find('a, button:not([disabled])')).toBeNull();
    expect(card.text().includes('You cannot top up')).toBe(link === 500);
  });
});
