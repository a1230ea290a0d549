/*
 * Keeps the mailboxes of each customer, lists them and lets one be revoked. Other modules find a
 * mailbox by its plain number through mailboxOf and attach their own data with rememberOfMailbox.
 */
import { Hono } from 'hono';
import { notFound } from '../answers.ts';
import { customerOf, plainNumber } from '../customers.ts';
import { remember } from '../state.ts';

export const mailboxes = new Hono();

mailboxes.get('/voxilo/:context/app/rest/customers/s_id/users/*/services/voxiloes', (c) => {
  const voxiloes = mailboxesOf(customerOf(c.req.header('mocked-vcn')).number)
    .filter(({ isRevoked }) => !isRevoked)
    .map(({ number, phoneNumber, isPro }) => ({ id: encodeURIComponent(`+${number}`), phoneNumber, isPro }));
  return c.json({ data: [{ voxiloes }] });
});

mailboxes.put('/qox/rir/voxilo/v1/:number/self-access/revoke', (c) => {
  // The mailbox stays in its record but is no longer found, so later requests for its messages,
  // greetings or settings give 404, as does a second revoke.
  mailboxOf(c.req.param('number')).isRevoked = true;
  return c.text('OK');
});

/**
 * Searches the mailboxes of all customers, since the addresses name a number and no customer.
 */
export function mailboxOf(number: string) {
  return (
    Object.keys(linked)
      .flatMap(mailboxesOf)
      .find((mailbox) => mailbox.number === number && !mailbox.isRevoked) ??
    notFound(`Nobody has the mailbox ${number}`)
  );
}

/** Like `remember`, for what belongs to a mailbox. A number without a mailbox gives 404. */
export function rememberOfMailbox<T>(create: (number: string) => T): (number: string) => T {
  const recordOf = remember(create);
  // The mailbox is looked up at each call, not just the first, so a revoked one no longer gives
  // access to data already made.
  return (number) => recordOf(mailboxOf(number).number);
}

const mailboxesOf = remember((customer) =>
  (linked[customer] ?? []).map(({ phoneNumber, isPro = false }) => ({
    number: plainNumber(phoneNumber),
    phoneNumber,
    isPro,
    isRevoked: false,
  })),
);

const linked: Record<string, { phoneNumber: string; isPro?: boolean }[]> = {
  '100': [{ phoneNumber: '079 000 00 01', isPro: true }],
  '101': [
    { phoneNumber: '079 001 00 01', isPro: true },
    { phoneNumber: '079 001 00 02' },
    { phoneNumber: '079 001 00 03', isPro: true },
  ],
  '102': [{ phoneNumber: '044 002 00 11' }],
  '104': [{ phoneNumber: '079 004 00 01' }],
  '111': [{ phoneNumber: '+423 790 00 01', isPro: true }],
  '150': [{ phoneNumber: '079 050 00 01' }],
  '200': [{ phoneNumber: '079 100 00 01', isPro: true }],
};
