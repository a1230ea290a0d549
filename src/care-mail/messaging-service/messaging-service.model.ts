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
