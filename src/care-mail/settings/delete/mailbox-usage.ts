/** What an address is needed for, the most important first. */
export enum MailboxUsage {
  /** Every address: it holds e-mails. */
  NONE,
  EMAIL_FOR_RECOVERY,
  EMAIL_AS_CONTACT,
  EMAIL_FOR_BILLING,
  EMAIL_AS_USERNAME,
}

/** A use for which the customer needs another address afterwards. */
export type FollowUpUsage = Exclude<MailboxUsage, MailboxUsage.NONE>;

/** The name in text keys, and the suffix in events. */
export const usages = {
  [MailboxUsage.NONE]: { name: 'NONE', suffix: 'deleted' },
  [MailboxUsage.EMAIL_FOR_RECOVERY]: { name: 'EMAIL_FOR_RECOVERY', suffix: 'no-reset-pw' },
  [MailboxUsage.EMAIL_AS_CONTACT]: { name: 'EMAIL_AS_CONTACT', suffix: 'no-contact' },
  [MailboxUsage.EMAIL_FOR_BILLING]: { name: 'EMAIL_FOR_BILLING', suffix: 'no-e-mail-invoice' },
  [MailboxUsage.EMAIL_AS_USERNAME]: { name: 'EMAIL_AS_USERNAME', suffix: 'no-reset-un' },
} as const;
