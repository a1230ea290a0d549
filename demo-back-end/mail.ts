/*
 * Keeps the mailboxes of each customer and lets them be added, deleted and restored. `servicesOf`
 * creates a service from `services` on first use; later requests change its two lists in place, so
 * they must get the same object back. Deleting and restoring are one `move` in opposite
 * directions, while lookup and creation share `isTaken`, which searches the services of all
 * customers.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { notFound } from './answers.ts';
import { customerOfAccount } from './customers.ts';
import { remember } from './state.ts';

export const mail = new Hono();

mail.get('/qox/rir/mail/v1/messaging-services/:bavn', (c) =>
  c.json(servicesOf(customerOfAccount(c.req.param('bavn')).number)),
);

mail.get('/qox/rir/mail/v1/mailboxes-lookup', (c) => c.json({ available: !isTaken(c.req.query('mailboxId')) }));

// A full service is reported before the body is read, and a taken address only after the body
// proves complete. The password must be present but is not kept.
mail.post('/qox/rir/mail/v1/messaging-services/:id/mailboxes', async (c) => {
  const service = serviceWithRoom(c.req.param('id'));
  const { mailboxId, password } = await c.req.json<Mailbox & { password?: string }>();
  if (!mailboxId || !password) throw new HTTPException(400, { message: 'A mailbox needs address and password' });
  if (isTaken(mailboxId)) throw new HTTPException(409, { message: `"${mailboxId}" is taken` });
  service.mailboxes.push({ mailboxId });
  return c.json({}, 201);
});

// The mailbox goes to the deleted list, so its address stays taken and can be restored.
mail.delete('/qox/rir/mail/v1/messaging-services/:id/mailboxes/:address', (c) => {
  const { mailboxes, deletedMailboxes } = findService(c.req.param('id'));
  move(c.req.param('address'), mailboxes, deletedMailboxes);
  return c.json({});
});

// Restoring needs room as creating does; deleting does not, so it uses plain `findService`.
mail.put('/qox/rir/mail/v1/messaging-services/:id/mailboxes/:address', (c) => {
  const { mailboxes, deletedMailboxes } = serviceWithRoom(c.req.param('id'));
  move(c.req.param('address'), deletedMailboxes, mailboxes);
  return c.json({});
});

/** Only Anna has an address through which she can reset her password. */
mail.get('/qox/rir/v1/identity/features/accountRecovery/getRecoveryChannels', (c) =>
  c.json(customerOfAccount(c.req.query('bvn') ?? '').number === '100' ? { email: 'familie@mail.example' } : {}),
);

interface Mailbox {
  mailboxId: string;
}

/**
 * Goes through the keys of `services`, so customers whose mail nobody has asked for yet count too.
 */
const allServices = () => Object.keys(services).flatMap(servicesOf);

/** An address is taken while it is in use, and while its owner can restore it. */
const isTaken = (address = '') =>
  allServices()
    .flatMap((service) => [...service.mailboxes, ...service.deletedMailboxes])
    .some(({ mailboxId }) => mailboxId.toLowerCase() === address.toLowerCase());

/**
 * Relies on `notFound` not returning, as do the callers that read the lists straight away.
 */
function findService(id: string) {
  return allServices().find(({ msgCfsId }) => msgCfsId === id) ?? notFound(`Nobody has "${id}"`);
}

/**
 * Deleted mailboxes take no room. Customer 111 has a light service with 1 of 1 in use, so "frick"
 * can come back only after "felix.frick" is deleted.
 */
function serviceWithRoom(id: string) {
  const service = findService(id);
  if (service.mailboxes.length >= service.maxMailboxes) throw new HTTPException(409, { message: `"${id}" is full` });
  return service;
}

/**
 * Compares the address exactly, while `isTaken` ignores case. The `notFound` call has to end the
 * request: with index -1, `splice` would move the last mailbox instead.
 */
function move(address: string, from: Mailbox[], to: Mailbox[]): void {
  const index = from.findIndex(({ mailboxId }) => mailboxId === address);
  if (index < 0) notFound(`There is no "${address}"`);
  to.push(...from.splice(index, 1));
}

/** One service, or none. */
const servicesOf = remember((customer) => (services[customer] ? [createService(customer, services[customer])] : []));

/**
 * What sets a customer apart from a migrated classic service with nothing deleted.
 */
interface ServiceDifference {
  names: string[];
  deletedNames?: string[];
  migrated?: boolean;
  isLight?: boolean;
}

function createService(customer: string, { names, deletedNames = [], migrated = true, isLight }: ServiceDifference) {
  const toMailbox = (name: string) => ({ mailboxId: `${name}@mail.example` });
  return {
    msgCfsId: `MSG${customer}`,
    migrated,
    servicePackage: isLight ? 'LIGHT' : 'CLASSIC',
    price: isLight ? 0 : 5,
    maxMailboxes: isLight ? 1 : 5,
    mailboxes: names.map(toMailbox),
    deletedMailboxes: deletedNames.map(toMailbox),
  };
}

/** Customers who have mail. */
const services: Record<string, ServiceDifference> = {
  '100': { names: ['anna.muster', 'familie'], deletedNames: ['alt+1'] },
  '101': { names: ['beat.beispiel', 'beat', 'beispiel', 'verein', 'werkstatt'], migrated: false },
  '102': { names: ['carla.caduff'], migrated: false, isLight: true },
  '104': { names: [], deletedNames: ['eva.egger'] },
  '111': { names: ['felix.frick'], deletedNames: ['frick'], isLight: true },
  '150': { names: ['gina.gasser'] },
};
