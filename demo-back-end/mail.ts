import { Hono } from 'hono';
import { customerOfAccount } from './customers.ts';
import { remember } from './state.ts';

export const mail = new Hono();

mail.get('/qox/rir/mail/v1/messaging-services/:bavn', (c) =>
  c.json(servicesOf(customerOfAccount(c.req.param('bavn')).number)),
);

/** An address is taken while it is in use, and while its owner can restore it. */
mail.get('/qox/rir/mail/v1/mailboxes-lookup', (c) => {
  const taken = Object.keys(services)
    .flatMap(servicesOf)
    .flatMap((service) => [...service.mailboxes, ...service.deletedMailboxes]);
  return c.json({ available: !taken.some((mailbox) => mailbox.mailboxId === c.req.query('mailboxId')) });
});

/** One service, or none. */
const servicesOf = remember((customer) => (services[customer] ? [createService(customer, services[customer])] : []));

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
