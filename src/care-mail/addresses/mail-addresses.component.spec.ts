import { CardState } from '@front-end-library';
import { openCard } from '@front-end-library/testing';
import { anEntry, mailboxes, setUpMail } from '../testing';
import { MailAddressesComponent } from './mail-addresses.component';

function open(mailStateItem = anEntry()) {
  const surroundings = setUpMail();
  const card = openCard(MailAddressesComponent, {
    mailStateItem,
    accountNumber: '91',
    cardLocation: 'HUB',
    trackingCategory: 'hub',
    mailAdressesTitle: 'Addresses',
  });
  const lookUp = async () => {
    card.press('Add address');
    await card.fixture.whenStable(); // the password step is fetched
    card.type('#new-mail-address', 'A+b%c ');
    card.press('Next');
    return surroundings.http.expectOne('/qox/rir/mail/v1/mailboxes-lookup?mailboxId=A%2Bb%25c%40mail.example');
  };
  const goToConfirmation = async () => {
    (await lookUp()).flush({ available: true });
    card.type('#new-password', 'kqzm-4711');
    card.type('#new-password-repeat', 'kqzm-4711');
    card.press('Next');
  };
  return { ...card, ...surroundings, lookUp, goToConfirmation };
}

describe('care-mail-addresses', () => {
  it('orders once, keeps its success through a new entry, and tracks no password', async () => {
    const card = open();
    await card.goToConfirmation();
    ['Confirm order', 'Confirm order', 'Back'].forEach(card.press);

    const order = card.http.expectOne({ method: 'POST' });
    expect(order.request.body).toEqual({ mailboxId: 'A+b%c@mail.example', password: 'kqzm-4711' });
    expect(card.text()).toContain('The following order');
    order.flush('');
    card.setInputs({ mailStateItem: anEntry({ mailboxes: mailboxes('anna', 'family', 'A+b%c') }) });

    expect(card.text()).toContain('address A+b%c@mail.example has been setup.');
    expect(card.events().map((event) => event.replace(' tile-e-email-addresses hub', ''))).toEqual([
      'link add-e-mail',
      ...['next', 'next-to-confirm', 'confirm', 'confirm', 'cancel'].map((label) => `button ${label}`),
      'view success',
    ]);
    card.press('Close confirmation');
    expect(card.text('ul')).toBe('anna@mail.example family@mail.example A+b%c@mail.example Available Available');
  });

  it('tells the store of its mailbox even when the customer has left', async () => {
    const card = open();
    await card.goToConfirmation();
    card.press('Confirm order');
    card.leave();

    card.http.expectOne({ method: 'POST' }).flush('');

    expect(card.store.moveMailbox).toHaveBeenCalledExactlyOnceWith('91', 'A+b%c@mail.example', 'mailboxes');
  });

  it('drops the answer about an address that was corrected meanwhile', async () => {
    const card = open();
    const lookUp = await card.lookUp();
    card.type('#new-mail-address', 'other');
    expect([lookUp.cancelled, card.find('care-loader')]).toEqual([true, null]);
  });

  it('does not call an address taken when the answer says nothing', async () => {
    const card = open();
    (await card.lookUp()).flush({});
    expect(card.text()).toContain('address could not be setup.');
  });

  it.each([
    ['', /^Please enter a password$/],
    ['kqzmwpxv', /^The password does not meet all requirements\.$/],
    ['x A+b%c', /^Invalid character\. .* must not be part of the password$/],
    ['kqzm-4711', /^$/],
  ])('says what is wrong with the password "%s"', async (password, message) => {
    const card = open();
    (await card.lookUp()).flush({ available: true });
    card.type('#new-password', password);
    expect(card.text('#new-password-errors')).toMatch(message);
  });

  it('does not call a failed load a full service', () => {
    const card = open(anEntry({ maxMailboxesReached: true }));
    card.setInputs({ mailStateItem: { ...anEntry(), messagingService: null, error: new Error('Failed') } });

    expect(card.text()).toContain('unavailable at the moment');
  });

  it('shows no free row and starts nothing when there are too many mailboxes', () => {
    const card = open(anEntry({ maxMailboxes: 1, maxMailboxesReached: true }));
    expect(card.text()).toBe('anna@mail.example family@mail.example Add address');

    card.press('Add address');

    expect(card.text()).toContain('You have reached the maximum');
    expect(card.events()).toContain('view tile-e-email-addresses hub no-more-mailbox-available');
    card.setInputs({ mailStateItem: anEntry() });
    expect(card.state()).toBe(CardState.DEFAULT);
  });
});
