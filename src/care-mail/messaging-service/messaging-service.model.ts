import { LoadError } from '@care-core';

/** The customer's e-mail service. A missing list of mailboxes is an empty one. */
export interface MessagingServiceModel {
  msgCfsId?: string;
  /** The account runs on the new webmail platform. */
  migrated?: boolean;
  mailboxes?: MailboxModel[];
  /** These can still be restored. */
  deletedMailboxes?: MailboxModel[];
  maxMailboxes?: number;
  maxMailboxesReached: boolean;
  servicePackage?: ServicePackage;
  /** CHF a month. */
  price?: number | string;
}

export interface MailboxModel {
  /** The full e-mail address. */
  mailboxId: string;
}

export type ServicePackage = 'CLASSIC' | 'LIGHT';

/** What is known of an account's e-mail service. */
export interface MailStateItem {
  accountNumber: string;
  /** Null before the first load has ended and after a failed one. */
  messagingService: MessagingServiceModel | null;
  loading: boolean;
  error: LoadError | null;
}

/** The places of an address: it is in only one of them. */
export type MailboxPlace = 'mailboxes' | 'deletedMailboxes';

export function withLimit(service: Omit<MessagingServiceModel, 'maxMailboxesReached'>): MessagingServiceModel {
  const { mailboxes, maxMailboxes } = service;
  return {
    ...service,
    maxMailboxesReached: !!mailboxes && maxMailboxes !== undefined && mailboxes.length >= maxMailboxes,
  };
}

/** An address that is there already, in whatever case, stays as it is. */
export function withMailboxIn(
  place: MailboxPlace,
  address: string,
  service: MessagingServiceModel,
): MessagingServiceModel {
  const isIt = ({ mailboxId }: MailboxModel) => mailboxId.toLowerCase() === address.toLowerCase();
  const otherPlace = place === 'mailboxes' ? 'deletedMailboxes' : 'mailboxes';
  const there = service[place] ?? [];
  return withLimit({
    ...service,
    [otherPlace]: service[otherPlace]?.filter((mailbox) => !isIt(mailbox)),
    [place]: there.some(isIt) ? there : [...there, { mailboxId: address }],
  });
}
