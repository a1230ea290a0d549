/*
 * Runs the deletion card from the first button to the end against a faked back end. The open()
 * helper brings it as far as the look-ups, which each test then answers in its own way. After that
 * the tests tick boxes, answer the DELETE request and pass in new entries by hand, because the
 * mail store is a mock and changes nothing itself.
 */
import { TestBed } from '@angular/core/testing';
import { BILLING_PROFILES, CustomerBillingProfileDetail } from '@care-core';
import { CardState, Written } from '@front-end-library';
import { openCard } from '@front-end-library/testing';
import { anEntry, mailboxes, report, setUpMail } from '../../testing';
import { DeleteMailboxComponent } from './delete-mailbox.component';

const anna = 'anna@mail.example';

/**
 * Stops right after the address is chosen, with the look-ups sent but not answered. Without a
 * customer argument the default of setUpMail applies, which has the number 100; an empty object
 * means no number.
 */
function open(customer?: Parameters<typeof setUpMail>[0], messagingServiceItem = anEntry()) {
  const { http, navigate, store } = setUpMail(customer);
  const card = openCard(DeleteMailboxComponent, { messagingServiceItem, trackingCategory: 'settings' });
  card.press('Choose address');
  report(card, 'vyn-select', [anna]);
  card.press('Next');

  return {
    ...card,
    http,
    navigate,
    store,
    lookUp: (piece: string) => http.expectOne(({ url }) => url.includes(piece)),
    confirm(boxes: number): void {
      // nth-of-type counts from 1, so the loop does too.
      for (let box = 1; box <= boxes; box++) report(card, `vyn-input-item:nth-of-type(${box})`, true);
      card.press('Confirm order');
    },
  };
}

describe('care-delete-mailbox', () => {
  // The user name is Anna's address in capitals, so 'no-reset-un' appears in each row. In the
  // third row the contact address starts with a space and does not count as the same address. The
  // boxes are listed in the order of the events, while the follow-up goes by rank: in the first
  // row billing (3) beats the user name (4).
  it.each([
    [{ billing: anna }, ['deleted', 'no-reset-un', 'no-e-mail-invoice'], 'Payment & Delivery'],
    [{ email: anna, recovery: anna }, ['deleted', 'no-reset-un', 'no-contact', 'no-reset-pw'], 'Login forgotten?'],
    [{ email: ` ${anna}` }, ['deleted', 'no-reset-un'], 'Change username'],
  ])('asks for each use of %j, and offers the most important', (uses: Record<string, string>, boxes, followUp) => {
    const card = open({ vcn: '100', email: uses['email'] });
    card.lookUp('vcn=100').flush([{}, { deliveryChannel: { billingEmailAddress: uses['billing'] } }]);
    card.lookUp('bvn=91').flush({ email: uses['recovery'] });
    // Events without 'checkbox-' split into one piece, which slice(1) drops, so just the suffixes
    // of the boxes remain.
    expect(card.events().flatMap((event) => event.split('checkbox-').slice(1))).toEqual(boxes);

    card.confirm(boxes.length - 1);
    expect(card.text()).toContain('You must agree to all');
    // Proves that no DELETE request went out while a box was still open.
    card.http.verify();
    card.confirm(boxes.length);
    // Plays the part of the store: the address has left the list, but another mailbox remains, so
    // the card may show its success.
    card.setInputs({ messagingServiceItem: anEntry({ mailboxes: mailboxes('family') }) });
    card.http.expectOne({ method: 'DELETE' }).flush('');

    expect(card.text()).toContain(`address ${anna} was deleted`);
    expect(card.text('.button')).toContain(followUp);
    card.setInputs({ messagingServiceItem: anEntry() });
    expect(card.state(), 'once another card has restored it').toBe(CardState.PROCESS_START);
  });

  it('knows the bills that have just been sent to the address, before the back end shows it', () => {
    const card = open();
    // Recorded after the request was sent and still effective, because the changes are applied
    // when the answer arrives.
    TestBed.inject(Written).add(BILLING_PROFILES, (profiles: CustomerBillingProfileDetail[]) =>
      profiles.map((profile) => ({ ...profile, deliveryChannel: { billingEmailAddress: anna } })),
    );
    card.lookUp('vcn=100').flush([{}]);
    card.lookUp('bvn=91').flush({});
    expect(card.events().join()).toContain('checkbox-no-e-mail-invoice');
  });

  it('goes on with its look-ups through a new entry that has the address', () => {
    const card = open();
    card.setInputs({ messagingServiceItem: anEntry() });
    expect(card.state()).toBe(CardState.SPINNER);
    // A look-up that was started afresh would have cancelled this one.
    expect(card.lookUp('bvn').cancelled).toBe(false);
  });

  it('leaves the page after the last mailbox, without a customer number too', () => {
    const card = open({}, anEntry({ mailboxes: mailboxes('anna') }));
    // Without a customer number the billing request is not sent at all, and an answer of null
    // means that there is no recovery address.
    card.lookUp('bvn').flush(null);
    // Two boxes: the deletion itself and the user name.
    card.confirm(2);
    card.http.expectOne({ method: 'DELETE' }).flush('');
    expect(card.store.moveMailbox).toHaveBeenCalledExactlyOnceWith('91', anna, 'deletedMailboxes');

    card.setInputs({ messagingServiceItem: anEntry({ mailboxes: [] }) });

    // The card keeps its spinner instead of showing success, since the page is being left.
    expect(card.state()).toBe(CardState.SPINNER);
    expect(card.navigate).toHaveBeenCalledOnce();
  });
});
