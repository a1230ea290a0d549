/*
 * Drives the whole contact card through its buttons and fields, with a fake back end that answers
 * each request by hand. The helper `open` sets up the customer and the visitor, then returns the
 * card with shortcuts that walk to a code request or save a code. The tests cover both channels,
 * refusals at each exchange, and answers that arrive after the customer has moved on. Since every
 * test ends with a check for open requests, a request that a test does not expect makes it fail.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { CustomerModel, CustomerStoreService } from '@care-core';
import { now } from '@care-core/testing';
import { CardState } from '@front-end-library';
import { failure } from '@front-end-library/testing';
import { anna, answerCustomer, openCardWithSteps, setUpProfile, Visitor } from '../testing';
import { ContactDetailsComponent } from './contact-details.component';

const askSms = '/qox/dax/v1/qox_dax_common/deviceverification';
const askEmail = '/qox/dax/v1/qox_dax_common/customers/email-verification';
/**
 * `%2F` is an encoded slash: an id that contains one has to stay a single segment of the path.
 */
const contact = '/qox/rir/customerprofiles/v1/100/contacts/CI%2F100';
const numberField = '#phoneNumber-contactNumberInput';
const closeIcon = 'care-close-icon button';
const notice = 'care-unconfirmed-email-notice button';
const wrongCode = 'Confirmation code incorrect';
const overview = 'Mobile phone number 079 000 00 01 E-mail address anna@mail.example Manage contact details';

describe('care-contact-details', () => {
  let http: HttpTestingController;

  async function open(customer: Partial<CustomerModel> = {}, visitor: Visitor = {}, isTopUseCase = false) {
    // Has to come first, because the HTTP controller below is taken from the test bed that this
    // configures.
    setUpProfile({ ...visitor, customer });
    http = TestBed.inject(HttpTestingController);
    const card = await openCardWithSteps(ContactDetailsComponent, { isTopUseCase });
    const pressAll = (...names: string[]) => names.forEach((name) => card.press(name));
    const choose = (channel: string) => pressAll('Manage contact details', channel, 'Next');
    return {
      ...card,
      choose,
      // Cuts out what the card's events have in common: `button tile-change-main-contact my-data
      // update-mobile-phone-number` becomes `button update-mobile-phone-number`.
      labels: () => card.events().map((event) => event.replace(' tile-change-main-contact my-data', '')),
      // Undefined when no e-mail field is on show, so it also tells whether the e-mail entry is
      // open.
      email: () => card.find<HTMLInputElement>('input[type="email"]')?.value,
      askCodeFor(email: string) {
        choose('E-mail address');
        card.type('E-mail address', email);
        card.press('Confirm');
        // Fails unless exactly one such request is waiting. The caller decides when and how it is
        // answered.
        return http.expectOne(askEmail);
      },
      askCodeBySms() {
        choose('Mobile phone number');
        card.type(numberField, '79 123 45 67');
        card.press('Confirm');
        return http.expectOne(askSms);
      },
      save(code: string) {
        card.type('Confirmation code', code);
        card.press('Save');
      },
    };
  }

  afterEach(() => {
    // Only one test fakes the clock, but it would stay faked for the following ones if that test
    // failed half-way.
    vi.useRealTimers();
    // This is what proves "sends no code" in the tests below: an unexpected request would still be
    // open here.
    http.verify();
  });

  it('says what is not on record', async () => {
    const card = await open({ phoneNumber: undefined, email: undefined });
    expect(card.text('dl')).toBe('Mobile phone number Not specified E-mail address Not specified');
  });

  it('goes on only with a channel', async () => {
    const card = await open();
    card.press('Manage contact details');
    card.press('Next');
    expect(card.text()).toContain('Please select a contact channel.');

    card.press('E-mail address');
    expect(card.text()).not.toContain('Please select a contact channel.');
  });

  it('changes the number with the right code, and succeeds when the back end shows it', async () => {
    const card = await open();
    card.choose('Mobile phone number');
    card.type('#countryCode-contactNumberInput', '+49');
    card.type(numberField, '151 23456789');
    card.press('Confirm');
    // The second press must not send a second code; `expectOne` would find two requests.
    card.press('Confirm');
    const question = http.expectOne(askSms);
    expect(question.request.body).toEqual({ msisdn: '+4915123456789' });
    question.flush(null);

    // The verdict has to be exactly `OK`. Lower case and an empty answer both count as a wrong
    // code, and the second refusal must show just like the first.
    for (const verdict of [{ tokenIs: 'ok' }, null]) {
      card.save('111111');
      http.expectOne(`${contact}/mobile-number`).flush(verdict);
      expect(card.text()).toContain(wrongCode);
    }

    card.save('123456');
    card.press('Save');
    const order = http.expectOne({ method: 'PUT', url: `${contact}/mobile-number` });
    expect(order.request.body).toEqual({ newMobileNumber: '+4915123456789', verificationToken: '123456' });
    order.flush({ tokenIs: 'OK' });
    // An accepted code is not yet a success: the card waits until the customer's data show the new
    // number.
    expect(card.state()).toBe(CardState.SPINNER);

    answerCustomer({ mobile: '+4915123456789' });
    expect(card.text()).toBe('Contact details updated successfully. Mobile phone number +4915123456789');
    // The set drops the repeats from buttons pressed more than once and keeps the order of first
    // appearance.
    expect([...new Set(card.labels())]).toEqual([
      'button start-main-contact-change',
      'button select-mobile-phone-number',
      'button confirm-selected-contact-medium',
      'button confirm-mobile-phone-number-input',
      'button update-mobile-phone-number',
      'view success',
    ]);
  });

  it.each([
    ['+41790000001', undefined, 'Your mobile number has not changed'],
    ['+41790000001', '79 12', 'Please enter a valid number.'],
    [undefined, undefined, 'Please enter a valid number.'],
  ])('with %s on record sends no code for %s', async (phoneNumber, typed, message) => {
    const card = await open({ phoneNumber });
    card.choose('Mobile phone number');
    // With nothing typed, the field keeps what it was opened with: the number on record, or
    // nothing in the last case.
    if (typed) card.type(numberField, typed);
    card.press('Confirm');

    expect(card.text()).toContain(message);
    expect(card.find(`${numberField}.invalid`)).not.toBeNull();
  });

  it('shows a typed address as text, and warns when the back end never shows it', async () => {
    // As markup the tags would vanish from the text, so finding them literally shows that the
    // address was escaped.
    const email = '"<b>a</b>"@mail.example';
    const card = await open();
    card.askCodeFor(email).flush(null);
    expect(card.text()).toContain(`An e-mail has been sent to ${email}.`);

    // Five digits are refused in the browser. Had they been sent, `expectOne` below would find two
    // requests.
    card.save('12345');
    expect(card.text()).toContain(wrongCode);
    card.save('123456');
    const order = http.expectOne(`${contact}/email`);
    expect(order.request.body).toEqual({ newEmail: email, verificationToken: '123456' });
    // Faked only now, after the asynchronous opening and before the answer that starts the
    // waiting, so that its timers belong to the fake clock.
    vi.useFakeTimers();
    order.flush({ tokenIs: 'OK' });
    // Each round answers with the old address and moves the clock just past a second to reach the
    // next attempt. After the third the card gives up and warns.
    for (let attempt = 1; attempt <= 3; attempt++) {
      answerCustomer(anna);
      await vi.advanceTimersByTimeAsync(1001);
    }

    expect(card.state()).toBe(CardState.PROCESS_WARNING);
    card.press('Close note');
    // The overview shows the new address although the back end kept answering with the old one,
    // because the store was told of the accepted change.
    expect(card.text()).toBe(overview.replace('anna@mail.example', email));
  });

  it.each([
    [400, CardState.DEFAULT, 'Please enter a valid email.'],
    [500, CardState.PROCESS_ERROR, 'Your order could not be executed.'],
  ])('answers status %i of the code request', async (status, state, message) => {
    const card = await open();
    // Status 400 blames the address and leaves the customer at the field; status 500 ends the
    // attempt with the card's error state.
    card.askCodeFor('new@mail.example').flush(...failure(status));
    expect([card.state(), card.text()]).toEqual([state, expect.stringContaining(message)]);
  });

  it('says that no code can be sent by SMS', async () => {
    const card = await open();
    card.askCodeBySms().flush(...failure());
    expect(card.state()).toBe(CardState.PROCESS_ERROR);
  });

  it('starts afresh with the address on record when no code came', async () => {
    const card = await open();
    card.askCodeFor('new@mail.example').flush(null);
    card.save('111111');
    // A verdict without `tokenIs` is a refusal, too.
    http.expectOne(`${contact}/email`).flush({});

    card.press('Incorrect e-mail address or no code received?');
    expect(card.email()).toBe('anna@mail.example');
    // The address on record may be confirmed unchanged, unlike the phone number. The new code
    // request also clears the earlier refusal.
    card.press('Confirm');
    http.expectOne(askEmail).flush(null);
    expect(card.text()).not.toContain(wrongCode);
  });

  it.each([
    [200, 'An e-mail has been sent to anna@mail.example.'],
    [400, 'Please enter a valid email.'],
    [500, 'Your order could not be executed.'],
  ])('asks for a code for the unconfirmed address, and goes on after status %i', async (status, text) => {
    const card = await open({ emailStatus: 'Provisional' });
    expect(card.text(notice)).toContain('Your e-mail address anna@mail.example has not been confirmed yet.');

    card.press(notice);
    const question = http.expectOne(askEmail);
    expect(question.request.body).toEqual({ email: 'anna@mail.example' });
    // With status 200 this is an ordinary good answer, despite the helper's name.
    question.flush(...failure(status));
    expect(card.text()).toContain(text);
  });

  it('asks why a step was closed, and waits for no code any more', async () => {
    const card = await open();
    const question = card.askCodeBySms();
    card.press(closeIcon);
    // A request for a code is dropped when its step closes, whereas the saving of a change goes
    // on, as the next test shows.
    expect(question.cancelled).toBe(true);
    expect(card.text('.feedback .title-section')).toBe('Customer Survey');

    card.press(closeIcon);
    expect(card.text()).toBe(overview);
    // The survey names the step that was closed, not its own.
    expect(card.labels().slice(-3)).toEqual([
      'button close-mobile-phone-number-input',
      'view view-survey',
      'close-survey close,step:contact_details_mobile_number_change',
    ]);
  });

  it('tells of a wrong code also when its step was closed meanwhile', async () => {
    const card = await open();
    card.askCodeFor('new@mail.example').flush(null);
    card.save('111111');
    // The first press leaves the code step for the survey, the second leaves the survey for the
    // overview.
    card.press(closeIcon);
    card.press(closeIcon);
    http.expectOne(`${contact}/email`).flush({});
    expect([card.state(), card.text()]).toEqual([CardState.PROCESS_ERROR, wrongCode]);
  });

  it('shows everywhere a change that is accepted after the customer has left', async () => {
    const card = await open();
    card.askCodeFor('new@mail.example').flush(null);
    card.save('123456');
    card.leave();
    // The saving outlives the card: its answer still reaches the store.
    http.expectOne(`${contact}/email`).flush({ tokenIs: 'OK' });

    // The back end still answers with the old address here, and the accepted one must win over it.
    answerCustomer(anna);
    expect(now(TestBed.inject(CustomerStoreService).selectCustomer())?.email).toBe('new@mail.example');
  });

  it.each([
    ['a checked identity', { vcn: undefined }, 'Before you can change your contact details'],
    ['a contact record', { integrationId: undefined }, 'Your order could not be executed.'],
  ])('asks for no code without %s, whichever way the change begins', async (_, missing, text) => {
    const card = await open({ ...missing, emailStatus: 'Provisional' }, { query: { contactType: 'mail' } });
    // `undefined` stands for the deep link, which has opened the card's entry without any press.
    for (const way of [undefined, 'Manage contact details', notice]) {
      if (way) card.press(way);
      expect(card.text()).toContain(text);
      // Dismisses the message, so that the next way starts from the overview.
      card.press('.body-section button');
    }
    expect(card.text()).toContain('Manage contact details');
  });

  it('goes on only with the address that the code went to', async () => {
    const card = await open();
    const first = card.askCodeFor('old@mail.example');
    expect(card.find('care-loader')).not.toBeNull();
    card.type('E-mail address', 'new@mail.example');
    // The answer belongs to the old address, so the card must neither move on nor keep the loader.
    first.flush(null);
    expect([card.email(), card.find('care-loader')]).toEqual(['new@mail.example', null]);

    card.press('Confirm');
    http.expectOne(askEmail).flush(null);
    expect(card.text()).toContain('An e-mail has been sent to new@mail.example.');
  });

  it('leaves a change alone that was begun while a code for the unconfirmed address was on its way', async () => {
    const card = await open({ emailStatus: 'Provisional' });
    card.press(notice);
    card.choose('Mobile phone number');
    // Beginning another change cancels the pending question, so its answer cannot pull the
    // customer over to the code step.
    expect(http.expectOne(askEmail).cancelled).toBe(true);
    expect(card.find(numberField)).not.toBeNull();
  });

  it.each([
    ['Mail', false, 'anna@mail.example'],
    ['mail', true, undefined],
    ['phone', false, undefined],
  ])('for contactType=%s (top use case: %s) opens the entry of %s', async (contactType, isTopUseCase, email) => {
    // Upper and lower case do not matter in the parameter. The card marked as top use case ignores
    // it, and `phone` opens nothing.
    const card = await open({}, { query: { contactType } }, isTopUseCase);
    expect(card.email()).toBe(email);
  });

  it.each([true, false])(
    'lets an agent change nothing, and informs one on the whitelist (%s)',
    async (isWhitelisted) => {
      const card = await open({ emailStatus: 'Provisional' }, { isAgent: true, isWhitelisted });
      // Both presses must leave an agent at the overview, and no request may go out.
      card.press(notice);
      card.press('Manage contact details');

      expect(card.find('care-contact-details-overview')).not.toBeNull();
      expect(card.text().includes('For security reasons')).toBe(isWhitelisted);
    },
  );
});
