/*
 * Follows one forwarding card from loading through choosing a target to the order, and out to the
 * portal where the app cannot help. Three requests matter: the load, a permission probe that
 * changes nothing, and the order itself. open() answers the load at once but leaves a probe to the
 * test, and verify() after each test reveals any request nobody expected.
 */
import { HubNavigationService } from '@care-core';
import { CardState } from '@front-end-library';
import { backEnd, failure, openCard } from '@front-end-library/testing';
import { setUpTelephony, voipItem } from '../testing';
import { CallForwardingConfigCardComponent } from './call-forwarding-config-card.component';

const address = '/qox/rir/telephony/callforwardings/v1';
const mobile = '41790000001';

const load = () => backEnd().expectOne(({ url }) => url.startsWith(`${address}?bavn=91`));
/**
 * The probe goes to the address of the order and differs by its query. A plain string has to match
 * the whole address with its parameters, so probe and order are not mistaken for each other.
 */
const probe = () => backEnd().expectOne(`${address}/ownnumber?checkPermissionOnly=true`);

function order(expected: object) {
  const order = backEnd().expectOne(`${address}/ownnumber`);
  // Compares just the fields that are named, so a test can leave out the ones it doesn't care
  // about.
  expect(order.request.body).toMatchObject(expected);
  return order;
}

/**
 * An empty object means a forwarding that is listed but inactive and without a target, while null
 * means that the back end lists none at all.
 */
function open(type: string, forwarding: object | null, item = voipItem) {
  const opened: string[] = [];
  setUpTelephony(
    { landlines: [item.phoneNumber, '41440000012'], mobiles: [mobile] },
    { provide: HubNavigationService, useValue: { navigateByUrl: (url: string) => opened.push(url) } },
  );
  const card = openCard(CallForwardingConfigCardComponent, { item, type });
  load().flush(forwarding ? [{ type, active: false, ...forwarding }] : []);

  const all = (selector: string) => [...(card.find('qox-card')?.querySelectorAll<HTMLElement>(selector) ?? [])];
  const textsOf = (selector: string) => all(selector).map(({ textContent }) => textContent.trim());
  return {
    ...card,
    opened,
    offered: () => textsOf('[role="option"]'),
    chosen: () => textsOf('.select__placeholder'),
    // An unknown label gives index -1 and so no element, and the click then throws. A misspelt
    // option fails the test instead of passing silently.
    choose: (label: string) => all('[role="option"]')[textsOf('[role="option"]').indexOf(label)].click(),
  };
}

describe('care-call-forwarding-config-card', () => {
  afterEach(() => backEnd().verify());

  it('offers the mailbox and the other numbers of the customer, and forwards to the mailbox unless told otherwise', () => {
    // Without a target there is no probe to answer.
    const card = open('BUSY', {});
    expect(card.text()).toContain('no forwarding');
    expect(card.find('[role="switch"]')).toBeNull();

    card.press('Configure forwarding');
    // The order is fixed: mailbox, mobiles, other landlines, then the entry for any other number.
    // The number of the card itself is missing, because it can't forward to itself.
    expect(card.offered()).toEqual([
      'VOXILO',
      '+41 79 000 00 01',
      '+41 44 000 00 12',
      'Enter another telephone number',
    ]);
    card.press('Save & activate');
    expect(card.state()).toBe(CardState.SPINNER);

    // The default of 3 rings is sent for BUSY as well.
    order({ callForwardingType: 'BUSY', active: true, forwardToPhoneNumber: '41860440000011', numberOfRings: 3 }).flush(
      {},
    );
    expect(card.text()).toContain('calls are forwarded to: VOXILO');
  });

  it('switches off with the rings that were saved last', () => {
    const card = open('NO_ANSWER', { targetPhoneNumber: '+41860440000011', numberOfRings: 5 });
    // The forwarding was loaded as inactive, so the probe asks about the opposite, active: true.
    expect(probe().request.body).toMatchObject({ active: true, numberOfRings: 5 });
    card.press('Configure forwarding');
    // 5 saved rings at 4 seconds each are offered as 20 seconds, and the 40 seconds chosen next
    // are sent as 10 rings.
    expect(card.chosen()).toEqual(['20 seconds', 'VOXILO']);
    card.choose('40 seconds');
    card.choose('+41 79 000 00 01');
    card.press('Save & activate');
    order({ active: true, forwardToPhoneNumber: mobile, numberOfRings: 10 }).flush({});
    card.press('Close confirmation');
    // No second load is answered here, so the new target comes from the order itself.
    expect(card.text('li')).toBe('079 000 00 01');

    card.press('If no answer');

    // Switching off sends the 10 rings of the last order and not the 5 that were loaded at the
    // start.
    order({ active: false, forwardToPhoneNumber: mobile, numberOfRings: 10 }).flush({});
    expect(card.text()).toContain('Your calls will not be forwarded.');
    expect(card.events()).toContain(
      'toggle-off tile-NO_ANSWER-call-forwarding telephony-callforwarding forward-calls-if-NO_ANSWER',
    );
  });

  it('forgets a choice that was not saved', () => {
    const card = open('NO_ANSWER', {});
    card.press('Configure forwarding');
    card.choose('8 seconds');
    card.choose('+41 79 000 00 01');
    card.press('Save & activate');
    order({ numberOfRings: 2 }).flush(...failure(403));
    card.press('Close error message');
    // The reload after the error lists neither target nor rings, so the next configuration starts
    // from the defaults: the mailbox and 3 rings, shown as 12 seconds.
    load().flush([{ type: 'NO_ANSWER', active: false }]);
    expect(card.text('li')).toBe('no forwarding');

    card.press('Configure forwarding');
    expect(card.chosen()).toEqual(['12 seconds', 'VOXILO']);
    card.press('Save & activate');

    order({ forwardToPhoneNumber: '41860440000011', numberOfRings: 3 });
  });

  it('sends nothing without a target, and keeps one that is tapped twice', () => {
    // No mailbox number can be derived from 044, so the list lacks the mailbox and nothing is
    // preselected.
    const card = open('BUSY', {}, { ...voipItem, phoneNumber: '044' });
    card.press('Configure forwarding');
    expect(card.offered()).not.toContain('VOXILO');
    card.press('Save & activate');
    // Verified in the middle of the test, to show that saving without a target has sent nothing.
    backEnd().verify();

    card.choose('+41 79 000 00 01');
    // Tapping the chosen entry again must not clear the choice.
    card.choose('+41 79 000 00 01');
    expect(card.chosen()).toEqual(['+41 79 000 00 01']);
    card.press('Save & activate');

    order({ forwardToPhoneNumber: mobile });
  });

  it('leaves any other number to the portal', () => {
    const card = open('BUSY', {});
    card.press('Configure forwarding');
    card.choose('Enter another telephone number');
    expect(card.text()).toContain('to any number in the advanced settings');

    card.press('To the advanced settings');

    expect(card.opened).toEqual([
      expect.stringMatching(/SchedulingService.*bundle=91.*selectedNumber=%2B41%2044%20000%2000%2011$/),
    ]);
    expect(card.events().at(-1)).toMatch(/ extended_settings_custom_number$/);
  });

  it.each([
    ['may not be changed', { active: true, targetPhoneNumber: mobile }],
    ['the back end does not list', null],
  ])('leaves a forwarding that %s to the portal', (_, forwarding) => {
    const card = open('UNAVAILABLE', forwarding);
    // A forwarding that isn't listed is not probed, so there is a request to refuse in the first
    // row alone.
    if (forwarding) probe().flush(...failure(403));

    card.press('Adjust settings');

    expect(card.state()).toBe(CardState.PROCESS_START);
    expect(card.find('[role="switch"]')).toBeNull();
    // This address carries the customer's account, 90, while the scheduler address in the test
    // above carries 91, the account of the number.
    expect(card.opened).toEqual([expect.stringMatching(/VoipRemainAvailable.*bundle=90/)]);
    expect(card.events().at(-1)).toMatch(/ extended_settings_custom_number_remain_available$/);
  });
});
