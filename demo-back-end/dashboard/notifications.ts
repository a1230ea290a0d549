import { Hono } from 'hono';
import { pair } from '../answers.ts';
import { customerOf, customerOfAccount } from '../customers.ts';
import { shownDay } from '../day.ts';

export const notifications = new Hono()
  .basePath('/qox/rir/interactions')
  .get('/v1/notifications/prioritize', (c) => c.json(notificationsOf(customerOf(c.req.query('vcn')).number)))
  .get('/v1/notifications/prioritize/bavn/:bavn', (c) =>
    c.json(notificationsOf(customerOfAccount(c.req.param('bavn')).number)),
  )
  .get('/v2/notifications/proactive-hints', (c) => c.json(hints[customerOf(c.req.query('vcn')).number] ?? []));

/** A notification that leads to the activities tells of one that is listed there. */
function notificationsOf(customer: string) {
  const all: Partial<Record<string, object[]>> = {
    '100': [
      notification('ORDER', 'Festnetz', 'OPEN_REVISABLE', { days: 9 }),
      notification('INCIDENT', 'Internet', 'IN_PROGRESS', { days: 1, text: 'Wir arbeiten daran' }),
    ],
    '101': [
      notification('ORDER', 'On its way', 'IN_PROGRESS', { days: 2 }),
      notification('INVOICE_AND_PAYMENT', 'Two bills', 'NEEDS_ATTENTION', { link: '/vavavezir/preworld/bills' }),
      notification('SPECIAL_OFFER', 'Opens in the browser', 'WAITING', { link: 'https://portal.example/offer' }),
      notification('NOTE', 'The fourth is not shown', 'CLOSED', {}),
    ],
  };
  return { notifications: all[customer] ?? [] };
}

interface Details {
  /** Days from today until it is done. */
  days?: number;
  /** In place of the words for the status. */
  text?: string;
  link?: string;
}

function notification(title: string, subject: string, status: string, { days, text, link }: Details) {
  return {
    title,
    status,
    subTitle: pair(title, subject),
    descriptionOne: pair('STATUS', text ?? status),
    descriptionTwo: days ? pair('EXPECTED_COMPLETION_DATE', shownDay(days)) : undefined,
    detailsLink: link ?? '/vavavezir/activities',
  };
}

const hints: Partial<Record<string, object[]>> = {
  '102': [
    {
      proactiveHintType: 'WLAN',
      id: 'H102-1',
      title: '{name}, is your WLAN slow?',
      text: '<p>Your router <b>can do more</b>.</p>',
      endpointUrl: pair('Show tips', '/de/privatkunden/hilfe.html'),
    },
    {
      proactiveHintType: 'EMAIL',
      id: 'H102-2',
      title: 'How can we reach you?',
      text: '<p>We have no e-mail address of yours.</p>',
      endpointUrl: pair('Add an address', 'https://portal.example/contact'),
    },
  ],
  '150': [
    {
      proactiveHintType: 'ADDRESS',
      id: 'H150-1',
      title: '{name}, is your address up to date?',
      text: '<p>Then your bills are sure to arrive.</p>',
      endpointUrl: pair('Check the address', 'https://portal.example/address?RAL=3'),
    },
  ],
};
