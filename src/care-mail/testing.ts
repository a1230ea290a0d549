/*
 * Provides the test data and surroundings that the specs of the mail cards share. One part builds
 * entries as the store would hold them; the other sets up TestBed with a faked back end, a
 * logged-in user and mocks for what leaves the card. A spec calls setUpMail first, opens its card,
 * and uses report to act on form elements. The mocks are returned so that calls can be checked.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { EXTERNAL_SITES, MailUrlFactoryService } from '@care-core';
import { logIn, provideCustomerAndBackEnd } from '@care-core/testing';
import { WindowRef } from '@front-end-library';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { MailStoreService } from './messaging-service/mail-store.service';
import { MailStateItem, MessagingServiceModel } from './messaging-service/messaging-service.model';
import texts from './texts/en.json';

export const mailboxes = (...names: string[]) => names.map((name) => ({ mailboxId: `${name}@mail.example` }));

/**
 * The values passed in replace the defaults whole: { mailboxes: [] } leaves no mailbox, but still
 * one deleted mailbox. The limit does not follow from the list, so a spec sets maxMailboxesReached
 * itself.
 */
export const anEntry = (service: Partial<MessagingServiceModel> = {}): MailStateItem => ({
  accountNumber: '91',
  loading: false,
  error: null,
  messagingService: {
    msgCfsId: 'MSG',
    mailboxes: mailboxes('anna', 'family'),
    deletedMailboxes: mailboxes('old+1'),
    maxMailboxes: 5,
    maxMailboxesReached: false,
    ...service,
  },
});

/** The surroundings of a mail card. Anna's address is her user name. */
export function setUpMail(customer: { vcn?: string; email?: string } = { vcn: '100' }) {
  // A mock that changes no entry: a spec that needs the result of a move passes the new entry to
  // the card.
  const store = { moveMailbox: vi.fn() };
  const secureOpen = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      provideCustomerAndBackEnd(),
      provideCardSurroundings(texts, { COMMON: { NEXT: 'Next' }, SCREEN_READER: { CANCEL: 'Cancel' } }),
      provideRouter([]),
      { provide: EXTERNAL_SITES, useValue: { mail: { mailDomain: 'mail.example' } } },
      { provide: WindowRef, useValue: { secureOpen } },
      { provide: MailUrlFactoryService, useValue: { createServicePackageUrl: () => 'package page' } },
      { provide: MailStoreService, useValue: store },
    ],
  });
  // Comes after the providers, since TestBed cannot be configured any more once something has been
  // injected. The number is that of anEntry, and the capitals make sure that addresses are
  // compared without regard to case.
  logIn(customer, { bavn: '91', username: 'ANNA@mail.example' });
  // Replaces the real navigation, for which there are no routes here, and reports success.
  const navigate = vi.spyOn(TestBed.inject(Router), 'navigateByUrl').mockResolvedValue(true);
  return { http: TestBed.inject(HttpTestingController), store, secureOpen, navigate };
}

/**
 * The part of a form element that the tests need: the callback through which it reports a new
 * value.
 */
type Reporting = HTMLElement & { changeCallback: (value: unknown) => void };

/** Does what a select or a checkbox of the design system does when it is used. */
export function report(card: ReturnType<typeof openCard>, selector: string, value: unknown): void {
  // If the selector finds nothing, nothing happens here, and the test notices it by a later
  // expectation.
  card.find<Reporting>(selector)?.changeCallback(value);
}
