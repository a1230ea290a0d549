/*
 * Serves the activities of the demo customers from entries kept in memory. A list request finds
 * its customer by number or by account; a request for a single entry carries just an id, from
 * which ownerOf reads the customer before entryOf searches that customer's entries. Routes change
 * the remembered arrays, objects and sets in place, so later answers show the change. The
 * remembered values are declared below the routes, which works because handlers run only after the
 * module has loaded.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { notFound, refuse } from '../answers.ts';
import { customerOf, customerOfAccount, plainNumber } from '../customers.ts';
import { pdfOf } from '../pdf.ts';
import { remember } from '../state.ts';
import { v1 } from './wording.ts';
import { createEntries, type Entry } from './entries.ts';

/** Orders, incidents, repairs and documents. */
export const activities = new Hono();

activities.get(`${v1}/activities`, (c) => c.json(listOf(customerOf(c.req.query('vcn')).number, c.req.query())));

activities.get(`${v1}/activities/bavn/:bavn`, (c) =>
  c.json(listOf(customerOfAccount(c.req.param('bavn')).number, c.req.query())),
);

// Looks through open and completed entries alike and does not page. For customer 100, INVOICE
// gives three entries and the count "3".
activities.get(`${v1}/document-activities`, (c) => {
  const { vcn, documentType } = c.req.query();
  const documents = entriesOf(customerOf(vcn).number).filter((entry) => entry.documentType === documentType);
  return c.json({ activities: documents.map(toActivity), activityCount: String(documents.length) });
});

activities.get(`${v1}/demo-details/:id`, (c) => {
  const { id, detail } = entryOf(c.req.param('id'));
  if (!detail) refuse('The details are not for the customer');

  // A set keeps the order of insertion, so this is the number registered first. Without one,
  // nothing is added to the answer.
  const [value] = numbersOf(id);
  return c.json({ ...detail, ...(value && { notificationRegistration: { channel: 'sms', value } }) });
});

activities.post(`${v1}/demo-leads/:id/delete`, (c) => {
  const lead = entryOf(c.req.param('id'));
  const entries = entriesOf(ownerOf(lead.id));
  // Works only while entriesOf gives the same array and objects on each call: for an object it
  // does not hold, indexOf gives -1 and splice would remove the last entry.
  entries.splice(entries.indexOf(lead), 1);
  return c.json({});
});

// Hono applies post and delete without a path to the path given last, so all three share this one.
// The post merges the body into the remembered object and answers with the result.
activities
  .get(`${v1}/demo-notification/:id`, (c) => c.json(notificationOf(c.req.param('id'))))
  .post(async (c) => c.json(Object.assign(notificationOf(c.req.param('id')), await c.req.json())))
  .delete((c) => {
    Object.assign(notificationOf(c.req.param('id')), noNotification);
    return c.json({});
  });

activities
  .post(`${v1}/incidents/:id/number-registration`, (c) => {
    // Going through entryOf makes an unknown incident fail before any number is stored.
    const numbers = numbersOf(entryOf(c.req.param('id')).id);
    const number = plainNumber(c.req.query('value') ?? '');
    if (numbers.has(number)) throw new HTTPException(409, { message: 'The number is registered already' });

    numbers.add(number);
    return c.json({});
  })
  .delete((c) => {
    // Removing a number that is not registered changes nothing and still succeeds. It passes
    // through plainNumber as in the post, so both compare the same form.
    numbersOf(c.req.param('id')).delete(plainNumber(c.req.query('value') ?? ''));
    return c.json({});
  });

activities.post(`${v1}/update/email/confirmed/:id`, (c) => c.json({}));

activities.get('/qox/rir/documents/v1/:vcn/:id/sms', (c) =>
  c.json({ content: 'Guten Tag. Ihr Auftrag ist bei uns eingegangen, wir halten Sie auf dem Laufenden. Ihr Tarvelo' }),
);

// Answers for any id, which also covers attachments such as DOC100-2-1 that have no entry of their
// own.
activities.get('/qox/rir/documents/v1/demo/:id', (c) =>
  c.body(pdfOf(['Tarvelo', `Dokument ${c.req.param('id')}`]), 200, { 'Content-Type': 'application/pdf' }),
);

activities.get('/qox/dax/call-me-back/v1/contact-available', (c) =>
  c.json({ contactAvailable: c.req.query('topic') === 'order' }),
);

activities.post('/qox/dax/call-me-back/v1/call-me-back', (c) => c.json({}));

const noNotification = { pushNotification: false, notificationType: 'sms', phoneNumber: null, emailAddress: null };

const entriesOf = remember(createEntries);
/** By order. */
const notificationOf = remember(() => ({ ...noNotification }));
/** By incident: who gets an SMS when there is news. */
const numbersOf = remember(() => new Set<string>());

/** The cursor is the place at which a page begins. */
function listOf(customer: string, { status = '', limit = '20', cursor = '0' }: Partial<Record<string, string>>) {
  // Several statuses come separated by commas, as in "Open,Completed". Without a status the list
  // is empty, since no entry has an empty one.
  const statuses = status.split(',');
  if (customer === '104' && statuses.includes('Completed')) refuse('The registration level is too low');
  const entries = entriesOf(customer).filter((entry) => statuses.includes(entry.status));
  // Customer 100 has 25 completed entries: with the limit of 20 the first page ends at 20 and
  // gives the cursor "20"; the second would end at 40, so it gives "-1".
  const end = Number(cursor) + Number(limit);
  return {
    activities: entries.slice(Number(cursor), end).map(toActivity),
    activityCount: String(entries.length),
    nextCursor: end < entries.length ? String(end) : '-1',
  };
}

function toActivity({ id, title, details, type, template, created, updated, documents = 0, messages = 0 }: Entry) {
  return {
    integrationId: id,
    interactionId: `INT-${id}`,
    title,
    details,
    type,
    creationDate: created,
    lastUpdatedDate: updated,
    numberOfDocuments: documents,
    numberOfMessages: messages,
    activityDetails: `${v1}/demo-details/${id}`,
    activityDetailsTemplate: template,
  };
}

function entryOf(id: string): Entry {
  return entriesOf(ownerOf(id)).find((candidate) => candidate.id === id) ?? notFound(`Nobody has ${id}`);
}

/**
 * Takes the first run of digits, so LEAD100-1 belongs to 100. An id without digits gives an empty
 * customer, who has no entries, and so ends in notFound.
 */
const ownerOf = (id: string) => /\d+/.exec(id)?.[0] ?? '';
