/*
 * Drives the payment card through its page as a customer would: the tests press, type and choose,
 * then compare texts, tracking events and the HTTP requests that result. The helper open() loads
 * one billing profile and adds shortcuts for steps that recur. Expected bodies are built with
 * aProfile() plus the intended changes, so a field that changes by accident fails the test.
 * Requests stay open until a test flushes them, which makes the order of mandate, code check and
 * save visible.
 */
import { TestBed } from '@angular/core/testing';
import { HttpTestingController } from '@angular/common/http/testing';
import { CardState } from '@front-end-library';
import { failure } from '@front-end-library/testing';
import { TranslateService } from '@ngx-translate/core';
import { aProfile, IBAN, openPaymentPage } from '../testing';

const onward = 'Continue to delivery type';
const emailBox = '#email-checkbox-0';
const postBox = '#post-checkbox-0';
const noCode = 'Incorrect e-mail or no code received?';
const newAddress = 'new@mail.example';
/**
 * Deliberately untidy: lower case, a hyphen and uneven blanks, which the display has to turn into
 * groups of four.
 */
const bankDetails = { ibanNumber: 'ch93-0076 2011623852957', accountHolderName: 'A. Muster' };
/**
 * Post is already on in aProfile(), so adding e-mail switches both on. Tests that want e-mail
 * alone also turn post off.
 */
const both = { billSentByEmailActivated: true };

/**
 * Resolves once the profile has been loaded. The surroundings describe the page around it, such as
 * the customer or an agent's session.
 */
async function open(profile = aProfile(), surroundings?: Parameters<typeof openPaymentPage>[0]) {
  const card = openPaymentPage(surroundings);
  await card.load(profile);
  return {
    ...card,
    // Cuts out the part that the events of this card share, which leaves short labels to compare.
    labels: () => card.events().map((event) => event.replace(' tile-payment-delivery change-payment', '')),
    // E-mail first, then post. A box that is not on the page gives undefined, as opposed to false
    // for one that is not ticked.
    boxes: () => [emailBox, postBox].map((box) => card.find<HTMLInputElement>(box)?.checked),
    // Ends on the step after the choice of method: choose() also continues, as the tracking labels
    // of the postal debit show.
    start(method: string) {
      card.press('Manage settings');
      card.choose(method);
    },
    /** From a delivery step with e-mail on. */
    askCode(address = newAddress) {
      // One press of Next is enough to request a code, as the test after "no code received" shows.
      // The second acts as a double click and must not leave another request open.
      card.press('Change e-mail');
      card.type('Email', address);
      card.pressAll('Next', 'Next');
      return card.request('email-verification');
    },
    // Here too the second press is surplus. The slash of the id BP/1 has to arrive encoded, as
    // BP%2F1.
    checkCode(code = '123456') {
      card.type('Verification code', code);
      card.pressAll('Next', 'Next');
      return card.request('validateTokenForBillingEmail?billingProfileIntegrationId=BP%2F1');
    },
    // Returns the save unanswered, so that a test can inspect its body, flush it or leave it at
    // that.
    confirm() {
      card.press('Confirm');
      return card.expectSave();
    },
  };
}

describe('care-customer-payment', () => {
  // Fails a test that has caused a request it did not expect, which is how "nothing was sent" gets
  // checked.
  afterEach(() => TestBed.inject(HttpTestingController).verify());

  // In the second case post is on, yet the details omit the address, because an e-bill hides the
  // postal row. In the third the method is unknown and no channel is on, so the method has no name
  // and the details are empty.
  it.each([
    [
      aProfile({ billingMethod: 'LSVPost', bankDetails }, both),
      'Direct Debit (Swiss Post) Delivery method Post & E-Mail',
      'IBAN CH93 0076 2011 6238 5295 7 E-mail address bills@mail.example Post office Weg 1 3000 Bern',
    ],
    [
      aProfile({ billingMethod: 'EBill', bankDetails }),
      'eBill (Bank or Swiss Post) Delivery method Post',
      'Account owner A. Muster',
    ],
    [
      aProfile({ billingMethod: 'Cash', bankDetails }, { billSentByPostActivated: false }),
      'Delivery method None on file',
      '',
    ],
  ])('shows how an account is paid and delivered (%#)', async (profile, overview, details) => {
    const card = await open(profile);
    card.press('care-collapsible button');
    expect([card.text('dl'), card.text('care-bill-destinations')]).toEqual([`Payment method ${overview}`, details]);
  });

  // Typing into the select sets a value without continuing. The new language changes the texts of
  // the options, and the choice has to survive that.
  it('shows the chosen method even when the language changes', async () => {
    const card = await open();
    card.press('Manage settings');
    card.type('select', 'EBill');
    TestBed.inject(TranslateService).use('de');
    expect(card.find<HTMLSelectElement>('select')?.value).toBe('EBill');
  });

  // The blank name makes the card fall back to the id BP/1. The anchored pattern also proves that
  // nothing, such as a button, follows the phone number.
  it('only names the call centre for a method that it cannot manage', async () => {
    const card = await open(aProfile({ billingMethod: 'NotSupportedByOnlineChannels', billingProfileName: '' }));
    expect(card.text('qox-card')).toMatch(/^Payment & Delivery Billing account: BP\/1 You can not .* 0800 321 321$/);
  });

  // The first IBAN differs from the valid one only in its last digit, so its checksum fails and
  // the card stays on the step.
  it('saves a postal debit with a valid IBAN, and changes nothing else', async () => {
    const card = await open();
    card.start('LSVPost');
    card.type('IBAN', 'CH93 0076 2011 6238 5295 8');
    card.press(onward);
    expect(card.text()).toContain('Please enter a valid Swiss or Liechtenstein IBAN');

    // Lower case is accepted, and the saved record below holds the normalised IBAN.
    card.type('IBAN', IBAN.toLowerCase());
    card.press(onward);
    // The stored delivery by post is not carried over to the new method: both boxes start empty.
    expect(card.boxes()).toEqual([false, false]);
    card.pressAll(emailBox, 'Next');
    const write = card.confirm();
    // Post goes from on to off, hence changedFromPaperToNoPaper=true. The account was no e-bill
    // before, so the last flag is false.
    expect(write.request.urlWithParams.split('?')[1]).toBe(
      'billingProfileIntegrationId=BP%2F1&changedFromNoPaperToPaper=false&changedFromPaperToNoPaper=true&changedFromEBillToLSVBank=false',
    );
    const changes = { billingMethod: 'LSVPost', bankDetails: { ...aProfile().bankDetails, ibanNumber: IBAN } };
    // The back end takes whole records, so the body is a list with the complete profile, not just
    // the changed fields.
    expect(write.request.body).toEqual([aProfile(changes, { ...both, billSentByPostActivated: false })]);

    write.flush({});
    expect(card.state()).toBe(CardState.PROCESS_SUCCESS);
    // The complete list is compared, so a missing, repeated or reordered event fails as well.
    expect(card.labels()).toEqual([
      'button manage-settings',
      'button continue-selects-payment-method,payment-method:LSVPost',
      'view error-step-enters-customer-details,message:invalid-iban',
      'button continue-step-enters-customer-details',
      'button continue-step-enters-customer-details',
      'button continue-step-selects-delivery-method,invoice-delivery-method:e-mail,status:unchanged',
      'button continue-step-enters-customer-details',
      'button to-confirm-step-summary',
      'view confirmation,payment-method:LSVPost,invoice-delivery-method:e-mail',
      'view success',
    ]);
  });

  describe('direct debit from a bank', () => {
    /** Up to the summary and back. */
    async function enterBankDebit() {
      // Starts from an e-bill without a billing address for e-mail. The contact address of the
      // customer takes its place, as the summary shows later.
      const card = await open(aProfile({ billingMethod: 'EBill' }, { billingEmailAddress: '' }));
      card.start('LSVBank');
      // Pressing on with empty fields has to report the IBAN and the account owner together.
      card.press(onward);
      expect(card.text()).toMatch(/valid Swiss.*Please enter the account owner/);
      card.type('IBAN number', IBAN);
      card.type('Account owner', 'Anna Muster');
      card.type('Street', 'Gasse 7');
      // Postcode and town share one field. The mandate expects them apart, as 9000 and St. Gallen.
      card.type('Town/City', '9000 St. Gallen');
      card.pressAll(onward, 'Next', 'Back');
      return card;
    }
    // Switches to e-bill and back without typing again. Had the entries been lost, validation
    // would stop the way to the summary.
    async function confirmBankDebit() {
      const card = await enterBankDebit();
      card.choose('EBill');
      card.pressAll(onward, 'Next', 'Back');
      card.choose('LSVBank');
      card.pressAll(onward, 'Next');
      expect(card.text()).toContain('Account owner Anna Muster Gasse 7 St. Gallen E-mail address anna@mail.example');
      card.press('Confirm and load the PDF');
      return { card, mandate: card.request('document-generation/dda') };
    }

    it('gets the mandate first, and keeps the entries through a look at another method', async () => {
      const { card, mandate } = await confirmBankDebit();
      expect(mandate.request.body).toEqual({
        vcn: '100',
        billProfileId: 'BP/1',
        accountOwner: {
          fullName: 'Anna Muster',
          address: { streetNameAndHouseNumber: 'Gasse 7', zipCode: '9000', city: 'St. Gallen' },
          email: 'anna@mail.example',
          mobile: '+41790000001',
        },
        accountDetails: {
          bankName: '',
          bankOfficeAddress: { streetNameAndHouseNumber: '', zipCode: '', city: '' },
          iban: IBAN,
        },
      });
      // While the mandate is unanswered no save may be open. A save sent too early would fail
      // here.
      card.http.verify();

      // The content does not matter, only that it is not empty.
      mandate.flush(new ArrayBuffer(8));
      const write = card.expectSave();
      // Both flags hold: post was on and is now off, and the method went from e-bill to a bank
      // debit.
      expect(write.request.urlWithParams).toContain('PaperToNoPaper=true&changedFromEBillToLSVBank=true');
      // The street field already contains the house number, so the separate number is emptied.
      expect(write.request.body[0].deliveryChannel.billingPostalAddress).toMatchObject({
        streetNumber: '',
        land: 'CH',
      });
      write.flush({});
      // The order is saved but not finished for the customer, who still has to complete the form.
      // Hence a warning instead of a success.
      expect([card.state(), card.text('qox-card-button')]).toEqual([CardState.PROCESS_WARNING, 'Fill in PDF']);
    });

    // Each row holds the new method, the presses up to the summary, and the changes expected in
    // bank details and delivery. Only the postal debit keeps the typed IBAN, as it needs one
    // itself; the slip has no step for details, so its boxes come at once.
    it.each([
      ['EBill', [onward, 'Next'], {}, {}],
      ['LSVPost', [onward, 'Next'], { ibanNumber: IBAN }, {}],
      ['PaymentSlip', [postBox, 'Next'], {}, { billSentByPostActivated: true }],
    ])(
      'leaves no trace in an order for %s but what its summary lists',
      async (billingMethod, steps, bank, delivery) => {
        const card = await enterBankDebit();
        card.choose(billingMethod);
        expect(card.text()).not.toContain('Gasse 7');
        card.pressAll(...steps);
        expect(card.text()).not.toContain('Gasse 7');
        const changes = { billingMethod, bankDetails: { ...aProfile().bankDetails, ...bank } };
        // E-mail remains on from the abandoned bank debit, with the contact address. The row for
        // the slip adds post to it.
        const byEmail = { ...both, billSentByPostActivated: false, billingEmailAddress: 'anna@mail.example' };
        expect(card.confirm().request.body).toEqual([aProfile(changes, { ...byEmail, ...delivery })]);
      },
    );

    // The second case succeeds with zero bytes, which the document service turns into an error.
    // Both must end the same way, without a save.
    it.each([failure(500), [new ArrayBuffer(0), {}] as const])(
      'is not saved without a mandate',
      async (body, options) => {
        const { card, mandate } = await confirmBankDebit();
        mandate.flush(body, options);
        expect(card.text()).toContain('has not been updated');
        expect(card.labels()).toContain('view confirmation-error');

        // After the failure the card starts afresh from the reloaded profile, so the IBAN typed
        // before must be gone.
        card.press('Close error message');
        await card.load(aProfile());
        card.start('LSVBank');
        expect(card.find<HTMLInputElement>('input')?.value).toBe('');
      },
    );
  });

  // The stored profile has post alone, but an e-bill presets e-mail and does not offer post at
  // all, hence undefined for the second box.
  it('starts a new e-bill with e-mail alone, and ends with the way to the e-banking', async () => {
    const card = await open();
    card.start('EBill');
    expect(card.find('a')?.getAttribute('href')).toBe('https://ebill.example/en/home.html');
    expect(card.find('a')?.parentElement?.textContent).toContain('Click here for more information.');
    card.press(onward);
    expect(card.boxes()).toEqual([true, undefined]);
    card.press('Next');
    const write = card.confirm();
    expect(write.request.body).toEqual([
      aProfile({ billingMethod: 'EBill' }, { ...both, billSentByPostActivated: false }),
    ]);
    write.flush({});
    expect(card.text()).toContain('Please activate the e-bill payment method');
  });

  // Neither the profile nor the customer has an e-mail address here, so nothing can fill the
  // field.
  it('wants a delivery for the slip, and an address only for e-mail', async () => {
    const nothing = { billSentByPostActivated: false, billingEmailAddress: undefined };
    const card = await open(aProfile({}, nothing), { customer: { email: undefined } });
    card.start('PaymentSlip');
    card.press('Next');
    expect(card.text()).toContain('You must select a delivery method.');
    expect(card.labels()).toContain('view error-step-select-delivery-method,message:choose-delivery-option');

    card.pressAll(emailBox, 'Next');
    expect(card.text()).toContain('Please enter a valid email.');
    // The second press on the e-mail box unticks it, which also lifts the demand for an address.
    card.pressAll(emailBox, postBox, 'Next');
    expect(card.text()).toContain('Each paper invoice costs CHF 2.90.');
    const { request } = card.confirm();
    // The stored profile had post off, so this order counts as a change to paper.
    expect(request.urlWithParams).toContain('changedFromNoPaperToPaper=true');
    expect(request.body).toEqual([aProfile({}, { billingEmailAddress: undefined })]);
  });

  // The press has no effect for an agent: no input for an address appears.
  it('does not let an agent open the address', async () => {
    const card = await open(aProfile({}, both), { isAgent: true });
    card.start('PaymentSlip');
    card.press('Change e-mail');
    expect(card.find('[type="email"]')).toBeNull();
  });

  describe('a new address for bills', () => {
    // Ends with the code requested and the request answered, so the card waits for the customer to
    // enter it.
    async function atCodeStep() {
      const card = await open(aProfile({}, both));
      card.start('PaymentSlip');
      card.askCode().flush({});
      return card;
    }

    // Five digits are rejected without a request. A wrong code and a server error then show
    // different messages, and the later one replaces the earlier.
    it('is saved with the right code, which is not asked again', async () => {
      const card = await atCodeStep();
      card.type('Verification code', '12345');
      card.press('Next');
      card.checkCode('000000').flush({ tokenIs: 'WRONG' });
      expect(card.text()).toContain('Confirmation code not correct');
      card.checkCode('123456 ').flush(...failure(500));
      expect(card.text('[role="alert"]')).toContain('Please try again later.');
      expect(card.text()).not.toContain('Confirmation code not correct');

      // Retries with the code still in the field. Its trailing blank is trimmed before it is sent.
      card.press('Next');
      const check = card.request('validateTokenForBillingEmail');
      expect(check.request.body).toEqual({ emailId: newAddress, verificationToken: '123456' });
      check.flush({ tokenIs: 'OK' });
      // Going back to the choice of method keeps the confirmation: the next summary can be saved
      // without another code.
      card.press('Back');
      card.choose('PaymentSlip');
      card.press('Next');
      expect(card.confirm().request.body).toEqual([aProfile({}, { ...both, billingEmailAddress: newAddress })]);
    });

    // Leaving the code step returns to the boxes. With e-mail off, the saved record has post alone
    // and still holds its old address, not the unconfirmed one.
    it('is given up by switching e-mail off', async () => {
      const card = await atCodeStep();
      card.pressAll(noCode, emailBox, 'Next', 'Back');
      card.choose('PaymentSlip');
      expect(card.text()).not.toContain(newAddress);
      card.press('Next');
      expect(card.confirm().request.body).toEqual([aProfile()]);
    });

    // The check for the first address is still running when the customer goes back. It has to be
    // cancelled, or its answer could confirm the second address.
    it('is not confirmed by the late answer for another one', async () => {
      const card = await atCodeStep();
      const check = card.checkCode();
      card.press(noCode);
      card.type('Email', 'other@mail.example');
      card.press('Next');
      card.request('email-verification').flush({});
      expect(check.cancelled).toBe(true);
      expect(card.text()).toContain('An email was sent to other@mail.example.');
    });

    it('gets a new code after "no code received", with the boxes as they were', async () => {
      // The stored IBAN fills the field, so the details step can be passed without typing.
      const card = await open(aProfile({ bankDetails: { ibanNumber: IBAN } }));
      card.start('LSVPost');
      card.pressAll(onward, emailBox);
      card.askCode().flush({});
      card.press(noCode);
      // Post started empty with the change of method and e-mail was ticked by hand, so [true,
      // false] shows that the way back resets neither. The new address is kept too, as the next
      // request proves.
      expect(card.boxes()).toEqual([true, false]);
      card.press('Next');
      expect(card.request('email-verification').request.body).toEqual({ email: newAddress });
    });

    // The verification request still goes out, but its answer leads straight to the summary
    // instead of the code step.
    it('needs no code when it is the contact address', async () => {
      const card = await open(aProfile({}, both));
      card.start('PaymentSlip');
      card.askCode('anna@mail.example').flush({});
      expect(card.confirm().request.body[0].deliveryChannel.billingEmailAddress).toBe('anna@mail.example');
    });

    // A 400 is blamed on the address, a 500 on the service. Either way the message appears as an
    // alert.
    it.each([
      [400, 'Please enter a valid email.'],
      [500, 'Please try again later.'],
    ])('says so when no code can be sent (%i)', async (status, message) => {
      const card = await open(aProfile({}, both));
      card.start('PaymentSlip');
      card.askCode().flush(...failure(status));
      expect(card.text('[role="alert"]')).toContain(message);
    });
  });
});
