/*
 * Tests the settings page and its cards through what a customer sees and does: buttons pressed,
 * fields typed into, texts read. The back end is a mock, so a test has to answer each request
 * itself before the card can go on. One helper mounts a single card and answers its load; another
 * answers the changes sent so far and returns them, so that one comparison covers the answer, the
 * address and the body. Most cases are tables in which a row holds the saved state, the input, the
 * request expected from it and the text.
 */
import { TestRequest } from '@angular/common/http/testing';
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { PageHistoryService } from '@app-shell';
import { CustomerModel, ProductStoreService } from '@care-core';
import { CardState } from '@front-end-library';
import { answer, backEnd, failure, openCard } from '@front-end-library/testing';
import { VoxiloStoreService } from '../mailboxes/voxilo-store.service';
import { VoxiloModel } from '../mailboxes/voxilo.model';
import { basicVoxilo, proVoxilo, providePageOf, setUpVoiceMailbox } from '../testing';
import { VoxiloAdministrationComponent } from './administration.component';
import { VoxiloDirectAccessComponent } from './direct-access.component';
import { VoxiloEmailForwardingComponent } from './email-forwarding.component';
import { VoxiloMenuComponent } from './menu.component';
import { VoxiloNotificationComponent } from './notification.component';
import { VoxiloPinComponent } from './pin.component';
import { VoxiloSettingsComponent } from './settings.component';

const theSwitch = '[role="switch"]';
/**
 * The button that leaves the choose step. The child combinator keeps out buttons that lie deeper
 * in the step.
 */
const next = 'qox-card-process-choose > .button';

/**
 * Mounts one card for a Pro mailbox. The given inputs are spread last, so a test can replace the
 * number.
 */
function open(component: Type<unknown>, loaded?: object, inputs = {}, user = {}) {
  setUpVoiceMailbox({ ...user, providers: providePageOf(proVoxilo) });
  const card = openCard(component, { msisdn: '41790000001', ...inputs });
  // Fails if the card sends no load or more than one. Without a record the load stays open for the
  // test to answer, and the PIN card has none.
  if (loaded) backEnd().expectOne({ method: 'GET' }).flush(loaded);
  return {
    ...card,
    // Undefined if the card shows no switch, which is a different result from a switch that is
    // off.
    isOn: () => card.find<HTMLInputElement>(theSwitch)?.checked,
    /** Does what an element of the design system does when the customer changes it. */
    choose: (selector: string, value: unknown) =>
      card.find<HTMLElement & { changeCallback(value: unknown): void }>(selector)?.changeCallback(value),
  };
}

/** Answers the changes that were sent, and gives each as the end of its address and its body. */
function answerChanges(status?: number): [string, unknown][] {
  // Matching takes the requests off the mock's list, so a second call returns just the changes
  // sent since the first. An empty result proves that nothing was sent.
  return backEnd()
    .match({ method: 'PUT' })
    .map((change) => {
      const { url, body } = answer(change, status ?? '');
      // Cuts everything up to and including the mailbox number, so that an address ending in
      // 41790000001/settings/pin?vcn=100 becomes settings/pin?vcn=100.
      return [url.replace(/.*\/\d+\//, ''), body];
    });
}

describe('care-voxilo-settings', () => {
  // Differs from the Pro mailbox in its number alone, so a difference in the cards comes from the
  // country.
  const inLiechtenstein = { ...proVoxilo, msisdn: { phoneNumber: '4237900001', phoneNumberHash: 'c3' } };

  function visit(voxilo: VoxiloModel, customer?: Partial<CustomerModel>) {
    const { answerList } = setUpVoiceMailbox({ customer, providers: providePageOf(voxilo) });
    const page = openCard(VoxiloSettingsComponent);
    answerList([voxilo]);
    // Returns a function, because the cards have to be read after the whitelist has answered.
    // Before that there is no grid, and the list is empty.
    return () =>
      [...(page.find('.card-grid')?.children ?? [])].map(({ localName }) => localName.replace('care-voxilo-', ''));
  }

  // The second row loses direct access for its country, the third loses notification and
  // forwarding for its type. A positive whitelist answer alone leads to the administration card.
  it.each([
    [proVoxilo, { status: true }, 'pin menu notification direct-access email-forwarding administration'],
    [inLiechtenstein, { status: false }, 'pin menu notification email-forwarding generic-card'],
    [basicVoxilo, undefined, 'pin menu direct-access generic-card'],
  ])('places the cards that fit mailbox and whitelist (%#)', (voxilo, whitelist, expected) => {
    const cards = visit(voxilo);

    // A row without an answer stands for a failed request, which must have the same effect as a
    // negative one.
    answer('FIMB_VOXILO_VIA_PEXA?vcn=100', whitelist ?? 500);

    expect(cards().join(' ')).toBe(expected);
  });

  // No whitelist answer is given here, and still the cards have to appear; if the page went on
  // waiting, it would stay empty.
  it('does not wait for a customer number that will never come', () => {
    const cards = visit(basicVoxilo, { bavn: '91' });

    expect(cards()).toContain('generic-card');
  });
});

describe('care-voxilo-pin', () => {
  // Sets the values and fires the input event, which is what the form listens to; a value set
  // without the event would not reach the control.
  function enter(card: ReturnType<typeof open>, ...values: string[]): void {
    card.press('Reset PIN');
    // Neither field is left, as with the Enter key.
    ['#newPin', '#confirmNewPin'].forEach((id, index) =>
      Object.assign(card.find(id) ?? document.body, { value: values[index] }).dispatchEvent(new Event('input')),
    );
    card.press('Save');
  }

  // The rows break one rule after the other: empty, too short, not only digits, too long, not
  // confirmed. The last column is the id of the field that must get the focus.
  it.each([
    ['', '', 'newPin'],
    ['123', '123', 'newPin'],
    ['12a45', '12a45', 'newPin'],
    ['123456789', '123456789', 'newPin'],
    ['1234', '1235', 'confirmNewPin'],
  ])('does not send "%s" confirmed as "%s"', (pin, confirmation, focused) => {
    enter(open(VoxiloPinComponent), pin, confirmation);

    // Checks the focus along with the requests, since a refused save has to lead the customer to
    // the field at fault.
    expect([answerChanges(), document.activeElement?.id]).toEqual([[], focused]);
  });

  it('keeps what was typed after a failure, and forgets it after a success', () => {
    const card = open(VoxiloPinComponent);
    const field = () => card.find<HTMLInputElement>('#newPin');
    expect(card.text()).toContain('(086 079 000 00 01)');
    enter(card, '01234567', '01234567');
    card.press('care-voxilo-reveal-pin button');
    // The failure leaves the form group in place, so both the PIN and the reveal flag, seen here
    // as the type text, are still there when the form opens again.
    answerChanges(500);
    card.press('Close error message');
    card.press('Reset PIN');
    expect([field()?.value, field()?.type]).toEqual(['01234567', 'text']);

    // Pressed twice, while just one request is expected below.
    card.press('Save');
    card.press('Save');
    expect(answerChanges()).toEqual([['settings/pin?vcn=100', { newVoxiloPin: '01234567' }]]);
    card.press('Close confirmation');
    card.press('Reset PIN');
    // After the success the group is a new one: the field is empty and hidden again.
    expect([field()?.value, field()?.type]).toEqual(['', 'password']);
  });
});

describe('care-voxilo-menu', () => {
  // The last field is one the interface does not name. It has to come back unchanged in the
  // request.
  const menu = { voxiloLanguage: 'FR', playEnvelope: true, playMenuOptions: true, unknown: 7 };

  it.each([
    [true, 'Date and time, Menu announcement'],
    [false, 'Menu announcement'],
  ])('sends the whole record back (pro: %s)', (isVoxiloPro, played) => {
    const card = open(VoxiloMenuComponent, menu, { isVoxiloPro });
    card.press('Manage settings');
    expect(card.text().includes('Play back date and time')).toBe(isVoxiloPro);
    // The value is an array because that is what the card takes from the select.
    card.choose('vyn-select', ['IT']);
    card.press('Save');

    expect(answerChanges()).toEqual([['settings/menu?vcn=100', { ...menu, voxiloLanguage: 'IT' }]]);
    card.press('Close confirmation');
    expect(card.text()).toBe(`Menu language: Italian Play after message: ${played} Manage settings`);
  });

  // After the failure the form starts again from the loaded record, so the envelope change is gone
  // and the second save finds no difference. It must report success without a request.
  it('begins again from what is saved after a failure, and sends nothing when nothing changed', () => {
    const card = open(VoxiloMenuComponent, menu, { isVoxiloPro: true });
    card.press('Manage settings');
    card.choose('vyn-input-item', false);
    card.press('Save');
    answerChanges(500);
    expect(card.text()).toBe('The settings could not be saved.');

    ['Close error message', 'Manage settings', 'Save'].forEach(card.press);
    expect([answerChanges(), card.text()]).toEqual([[], 'The setting has been saved.']);
  });
});

describe('care-voxilo-notification', () => {
  // The landline number serves in two roles: as a saved number and as a mailbox that gets all
  // three fields.
  const [first, second, landline] = ['41790000002', '41790000003', '41440000011'];

  // Types by position, so fields beyond the given values keep what was saved in them.
  function save(msisdn: string, saved: string[], typed: string[]) {
    const settings = { smsNotificationsEnabled: true, smsNotificationNumbers: saved };
    const card = open(VoxiloNotificationComponent, settings, { msisdn });
    card.press('Manage notification');
    typed.forEach((number, index) => card.type(`#phoneNumber-voxiloNotificationNr${index + 1}`, number));
    card.press(next);
    return card;
  }

  // A landline number, the mailbox's own number and a malformed Liechtenstein number: one row for
  // each error text of the card.
  it.each([
    ['41790000001', '44 000 00 11', 'Invalid Swiss mobile phone number'],
    ['41790000001', '79 000 00 01', 'Please enter a different number.'],
    ['4237900001', '234 56 78', 'Invalid Liechtenstein mobile number'],
  ])('refuses for %s the number %s', (msisdn, typed, message) => {
    expect(save(msisdn, [], [typed]).text()).toContain(message);
    expect(answerChanges()).toEqual([]);
  });

  // In the first row one number typed in two notations is sent once. The second row has three
  // saved numbers but two fields: the first is cleared, and the third goes back although it was
  // not on show. In the fourth the numbers merely swap places, so nothing is sent, which undefined
  // stands for, but the click is still tracked as an update.
  it.each([
    ['41790000001', [first], ['790000003', '079 000 00 03'], [second], 'update', 'activated. 079 000 00 03'],
    ['41790000001', [first, second, landline], ['', '790000003'], [second, landline], 'remove', '044 000 00 11'],
    ['41790000001', [first], [''], [], 'remove', 'on 079 000 00 01 only'],
    ['41790000001', [first, second], ['790000003', '790000002'], undefined, 'update', 'saved and activated'],
    [landline, [first], ['790000002', '', '790000003'], [first, second], 'create-new', '079 000 00 03'],
    [landline, [first], [''], [], 'remove', 'You will not receive any SMS'],
  ])('for %s with %j and typed %j sends %j', (msisdn, saved, typed, sent, change, message) => {
    const card = save(msisdn, saved, typed);

    // An empty list has to switch the notifications off, any number switches them on.
    const body = { smsNotificationsEnabled: !!sent?.length, smsNotificationNumbers: sent };
    expect(answerChanges()).toEqual(sent ? [['settings/sms?vcn=100', body]] : []);
    expect(card.text()).toContain(message);
    // With no number left there is nothing to switch and the switch is gone; in the other cases it
    // must be on, even after a save that sent nothing.
    expect(card.isOn()).toBe(sent?.length === 0 ? undefined : true);
    expect(card.events()).toContain(`button tile-voxilo-sms-notification voxilo-settings ${change}-sms-notification`);
  });
});

describe('care-voxilo-direct-access', () => {
  // Stored in the opposite order to the one typed below, so the rows also show that the order does
  // not count.
  const directAccessNumbers = ['41440000011', '41790000002'];

  // The same numbers send nothing while direct access is on, but are sent while it is off, because
  // the save switches it on.
  it.each([
    [true, ['790000002', '440000011'], undefined],
    [false, ['790000002', '440000011'], ['41790000002', '41440000011']],
    [false, ['', ''], []],
  ])('switched on (%s), with %j typed sends %j', (directAccessEnabled, typed, sent) => {
    const card = open(VoxiloDirectAccessComponent, { directAccessEnabled, directAccessNumbers }, { isVoxiloPro: true });
    card.press('Manage direct access');
    // This is the mailbox's own number, which has to be refused before the real values are typed.
    card.type('#phoneNumber-voxiloDirectAccessNumber1', '790000001');
    card.press(next);
    expect(card.text()).toContain('has already been entered');

    typed.forEach((number, index) => card.type(`#phoneNumber-voxiloDirectAccessNumber${index + 1}`, number));
    card.press(next);

    // Stays true even for an empty list, unlike SMS and e-mail, where saving no entry switches the
    // setting off.
    const body = { directAccessEnabled: true, directAccessNumbers: sent };
    expect(answerChanges()).toEqual(sent ? [['settings/directaccess?vcn=100', body]] : []);
    expect([card.state(), card.isOn()]).toEqual([CardState.PROCESS_SUCCESS, true]);
  });

  // Closing the error of a failed load starts the load again; the second request is the one that
  // gets the record.
  it('states nothing after a failed load, and of a basic mailbox only the own number', () => {
    const card = open(VoxiloDirectAccessComponent, undefined, { isVoxiloPro: false });
    backEnd()
      .expectOne({ method: 'GET' })
      .flush(...failure());
    card.press('Close error message');
    expect([card.state(), card.isOn()]).toEqual([CardState.INITIAL_LOADING, undefined]);

    backEnd().expectOne({ method: 'GET' }).flush({ directAccessEnabled: true, directAccessNumbers });
    // The end of the pattern matters: the record holds two more numbers, and neither may follow
    // the own one on a basic mailbox.
    expect(card.text()).toMatch(/has been activated for: 079 000 00 01$/);
  });
});

describe('care-voxilo-email-forwarding', () => {
  // Derives the enabled flag from the addresses just as a save does, so one helper describes both
  // what is loaded and what is sent.
  const record = (emailForwardingAddresses: string[], deleteMessagesAfter24hours = false) => ({
    emailForwardingEnabled: emailForwardingAddresses.length > 0,
    deleteMessagesAfter24hours,
    emailForwardingAddresses,
  });
  const [a, b] = ['a@mail.example', 'b@mail.example'];

  // Covers a repeated address, which is sent once; a cleared field; a swapped order, which sends
  // nothing; forwarding that was off, which is switched on without typing; and a malformed
  // address, which is refused.
  it.each([
    [record([]), [a, b, a], record([a, b]), `saved and activated. ${a} ${b}`],
    [record([a]), [''], record([]), 'forwarding has been deactivated.'],
    [record([a, b]), [b, a], undefined, `saved and activated. ${a} ${b}`],
    [{ ...record([a]), emailForwardingEnabled: false }, [], record([a]), 'saved and activated.'],
    [record([a]), ['a@mail.e'], undefined, 'address has the wrong format'],
  ])('with %j saved and %j typed sends %j', (saved, typed, sent, message) => {
    const card = open(VoxiloEmailForwardingComponent, saved);
    card.press('Manage forwarding');
    typed.forEach((address, index) => card.type(`#emailForwardingNr${index + 1}`, address));
    card.press(next);

    expect(answerChanges()).toEqual(sent ? [['settings/emailforwarding?vcn=100', sent]] : []);
    expect(card.text()).toContain(message);
  });

  // Reopening the form resets the addresses but not the box, so the typed address is lost while
  // the tick is kept.
  it('shows in its box what it will send, even after the form was closed', () => {
    const card = open(VoxiloEmailForwardingComponent, record([]));
    card.press('Manage forwarding');
    card.choose('vyn-input-item', true);
    card.type('#emailForwardingNr1', a);
    ['qox-card-close button', 'Manage forwarding'].forEach(card.press);
    expect(card.find<HTMLInputElement>('vyn-input-item')?.checked).toBe(true);

    card.press('Save');
    // The address typed before the form was closed must not be in the request, but the ticked box
    // must.
    expect(answerChanges()).toEqual([['settings/emailforwarding?vcn=100', record([], true)]]);
    // No address before and none after: the text speaks of saved changes, not of forwarding that
    // has ended.
    expect(card.text()).toBe('The changes have been saved');
  });
});

describe('the switch of a setting', () => {
  // The three cards send the switch in different ways: SMS with the flag in the body, the others
  // with an empty body to an address of their own.
  it.each([
    {
      component: VoxiloNotificationComponent,
      loaded: { smsNotificationsEnabled: true, smsNotificationNumbers: ['41790000002'] },
      sent: ['settings/sms?vcn=100', { smsNotificationsEnabled: false }],
      name: 'sms-notification',
    },
    {
      component: VoxiloDirectAccessComponent,
      inputs: { isVoxiloPro: true },
      loaded: { directAccessEnabled: true },
      sent: ['settings/directaccess/toggle?vcn=100', {}],
      name: 'direct-access',
    },
    {
      component: VoxiloEmailForwardingComponent,
      loaded: { emailForwardingEnabled: true, emailForwardingAddresses: ['a@mail.example'] },
      sent: ['settings/emailforwarding/toggle/off?vcn=100', {}],
      name: 'e-mail-forwarding',
    },
  ])('of $name goes back after a failure, and works for agents too', ({ component, loaded, inputs, sent, name }) => {
    const card = open(component, loaded, inputs, { isAgent: true });
    // Answers the loads that are open, if there are some. Cancelled ones are sorted out first,
    // since the mock throws when one of them is answered.
    const answerReadings = (...reply: Parameters<TestRequest['flush']>) =>
      backEnd()
        .match({ method: 'GET' })
        .filter(({ cancelled }) => !cancelled)
        .forEach((reading) => reading.flush(...reply));
    card.press(theSwitch);
    answerReadings(...failure());
    answerChanges(500);
    // After the failed change the switch must stand where it stood before, not where the customer
    // put it.
    expect([card.isOn(), card.text()]).toEqual([true, 'Order could not be executed. Please try again later.']);

    // The switch is pressed twice in a row, and still a single change may reach the back end.
    ['Close error message', theSwitch, theSwitch].forEach(card.press);
    answerReadings(loaded);
    expect(answerChanges()).toEqual([sent]);
    expect(card.isOn()).toBe(false);
    expect(card.text()).toContain('deactivated for:');
    expect(card.events()).toContain(`toggle-off tile-voxilo-${name} voxilo-settings toggle-${name}`);
  });
});

describe('care-voxilo-administration', () => {
  // The list as it was before the removal, and again as the list that lags behind.
  const both = [proVoxilo, basicVoxilo];

  // The last column is the number of mailboxes expected to remain. If the new list fails or still
  // holds the removed mailbox, the result must be one all the same.
  it.each([
    ['has one left', [basicVoxilo], 1],
    ['is empty', [], 0],
    ['fails', null, 1],
    ['lags behind', both, 1],
  ])('reports the removal when the new list %s', (_, list, left) => {
    const { answerList } = setUpVoiceMailbox({ providers: providePageOf(proVoxilo) });
    const renewTile = vi.spyOn(TestBed.inject(ProductStoreService), 'updateVoxiloProducts');
    const reported = vi.fn();
    // The store must hold both mailboxes before the card is opened, so that there is one to take
    // away.
    TestBed.inject(VoxiloStoreService).loadVoxilo();
    answerList(both);
    const card = openCard(VoxiloAdministrationComponent, { msisdn: '41790000001' });
    // Subscribed before the buttons are pressed, because an output does not repeat earlier events
    // to a late listener.
    (card.fixture.componentInstance as VoxiloAdministrationComponent).updateStickyNavigation.subscribe(reported);

    ['Remove management', 'Remove management'].forEach(card.press);
    expect(answerChanges()).toEqual([['self-access/revoke?vcn=100', {}]]);
    // The accepted removal is not the end: the card waits with its spinner until the new list has
    // been answered.
    expect(card.state()).toBe(CardState.SPINNER);
    answerList(list);

    expect(card.text()).toContain('079 000 00 01 was removed');
    // Replaced by a stub, so that the link is checked without leaving the page.
    const returnTo = vi.spyOn(TestBed.inject(PageHistoryService), 'returnTo').mockReturnValue();
    card.press('a');
    // With no mailbox left the listing would be empty, so the way back leads to the products
    // instead.
    expect(returnTo).toHaveBeenCalledExactlyOnceWith(left ? '/products/voxilo-listing' : '/products');
    expect(reported).toHaveBeenCalledExactlyOnceWith(left);
    expect(renewTile).toHaveBeenCalledOnce();

    const listed = vi.fn();
    TestBed.inject(VoxiloStoreService).checkAndLoadVoxiloes().subscribe(listed);
    // Asks the store itself, since a correct text on the card would not show whether the removed
    // mailbox is still listed there.
    expect(listed.mock.lastCall?.[0]).toHaveLength(left);
  });
});
