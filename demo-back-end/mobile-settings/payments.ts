import { Hono } from 'hono';
import { lineOf } from '../customers.ts';
import { shownDay } from '../day.ts';
import { remember } from '../state.ts';

/** What other companies bill to a line. */
export const payments = new Hono().basePath('/qox/rir/tillo');

const PAYING_LINE = '101-20';

payments.get('/paymentAmounts/v1', (c) =>
  c.json({ totalMsisdnAmount: lineOf(c.req.query('msisdn')).key === PAYING_LINE ? 17.8 : 0 }),
);

payments.get('/authorizations/v1', (c) => {
  const entries = entriesOf(lineOf(c.req.query('msisdn')).key);
  const list = (type: string, ended: boolean) =>
    entries.filter((entry) => entry.authorizationType === type && !!entry.ended === ended);

  return c.json({
    activeSubscriptions: list('SUBSCRIPTION', false),
    paymentAuthorizations: list('AUTHORIZATION', false),
    cancelledSubscriptions: list('SUBSCRIPTION', true),
  });
});

payments.delete('/authorizations/v1/:id', (c) => {
  const { msisdn, type, provider } = c.req.query();
  const entry = entriesOf(lineOf(msisdn).key).find(({ authorizationId }) => authorizationId === c.req.param('id'));
  if (!entry || entry.authorizationType !== type || entry.provider !== provider) return c.json({}, 404);

  entry.ended = true;
  return c.body(null, 204);
});

interface Entry {
  authorizationId: string;
  authorizationType: string;
  provider: string;
  amount?: string;
  endDate?: string;
  ended?: boolean;
}

const entriesOf = remember((key): Entry[] =>
  key === PAYING_LINE
    ? [
        subscription('a1', 'Game World', 'CHF 4.90', 12),
        subscription('a2', 'News & Sport+', 'CHF 12.90', 20),
        { ...subscription('a3', 'Music', 'CHF 9.90', 5), ended: true },
        { authorizationId: 'p1', authorizationType: 'AUTHORIZATION', provider: 'App Shop' },
      ]
    : [],
);

const subscription = (authorizationId: string, provider: string, amount: string, daysLeft: number): Entry => ({
  authorizationId,
  authorizationType: 'SUBSCRIPTION',
  provider,
  amount,
  endDate: shownDay(daysLeft),
});
