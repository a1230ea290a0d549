/*
 * Drives the restore card through its buttons and its select, with entries fed in as its page
 * would do. It checks the text for a full service and how a new entry affects a choice, a running
 * order and a finished one.
 */
import { CardState } from '@front-end-library';
import { openCard } from '@front-end-library/testing';
import { anEntry, mailboxes, report, setUpMail } from '../testing';
import { RestoreMailboxComponent } from './restore-mailbox.component';

/**
 * Returns the card already past its start button, together with the HTTP and store doubles.
 */
function open(messagingServiceItem = anEntry()) {
  const surroundings = setUpMail();
  const inputs = { accountNumber: '91', cardLocation: 'HUB', trackingCategory: 'hub' };
  const card = openCard(RestoreMailboxComponent, { messagingServiceItem, ...inputs });
  card.press('Restore address');
  return { ...card, ...surroundings };
}

describe('care-restore-mailbox', () => {
  // Without a known package there is no explanation, only the list of addresses.
  it.each([
    ['LIGHT', /maximum of one .* Purchase the Classic service package old\+1@mail.example Cancel$/],
    ['CLASSIC', /maximum of 5 .* address\. old\+1@mail.example Cancel$/],
    [undefined, /^old\+1@mail.example Cancel$/],
  ] as const)('only explains the limit of a full service with the package %s', (servicePackage, text) => {
    expect(open(anEntry({ servicePackage, maxMailboxesReached: true })).text()).toMatch(text);
  });

  it('drops a choice that is gone from a new entry, but never a running order', () => {
    const card = open();
    report(card, 'vyn-select', ['old+1@mail.example']);
    // The chosen address is still on the new list, so the customer stays at the choice.
    card.setInputs({ messagingServiceItem: anEntry({ deletedMailboxes: mailboxes('old+1', 'older') }) });
    expect(card.state()).toBe(CardState.PROCESS_CHOOSE);
    // Here it is missing, and the card goes back to its start.
    card.setInputs({ messagingServiceItem: anEntry({ deletedMailboxes: mailboxes('older') }) });
    expect(card.state()).toBe(CardState.PROCESS_START);
    card.setInputs({ messagingServiceItem: anEntry() });
    card.press('Restore address');
    card.press('Next');
    // The earlier choice did not survive the way back, so Next asks for one again.
    expect(card.find('vyn-select')).toHaveProperty('validationMessage', expect.stringContaining('Please select'));

    report(card, 'vyn-select', ['old+1@mail.example']);
    card.press('Next');
    // The address vanishes while the order is running. The order must still finish and report its
    // success.
    card.setInputs({ messagingServiceItem: anEntry({ deletedMailboxes: [] }) });
    card.http.expectOne({ method: 'PUT' }).flush('');

    expect(card.text()).toContain('old+1@mail.example has been recovered');
    expect(card.store.moveMailbox).toHaveBeenCalledExactlyOnceWith('91', 'old+1@mail.example', 'mailboxes');
    expect(card.events().filter((event) => event.endsWith('success'))).toHaveLength(1);
    // The address is on the deleted list again, so the success message no longer holds and the
    // card withdraws it.
    card.setInputs({ messagingServiceItem: anEntry() });
    expect(card.state(), 'once another card has deleted it').toBe(CardState.PROCESS_START);
  });
});
