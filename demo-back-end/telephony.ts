import { Hono } from 'hono';
import { homeOf, plainNumber } from './customers.ts';
import { remember } from './state.ts';

/** Fixed-line telephony. */
export const telephony = new Hono();

telephony.get('/qox/rir/telephony/outgoingnumber/anonymousstatus/v1', (c) =>
  c.json(settingsOf(c.req.query('phoneNumber')).anonymousStatus),
);

telephony.put('/qox/rir/telephony/outgoingnumber/anonymousstatus/v1', async (c) => {
  const order = await c.req.json<{ phoneNumber: string; active: boolean }>();
  settingsOf(order.phoneNumber).anonymousStatus.active = order.active;
  return c.json({});
});

telephony.get('/qox/rir/telephony/outgoingnumber/numberdisplayed/v1', (c) =>
  c.json({ displayedOutgoingNumber: settingsOf(c.req.query('phoneNumber')).number }),
);

telephony.get('/qox/rir/contracts/v1/wireline-subscriptions/:id/voip-details', (c) =>
  c.json({ adjustOptionsLink: `https://portal.example/telephony/options/${homeOf(c.req.param('id')).key}` }),
);

const settings = remember((number) => ({ number, anonymousStatus: { active: false } }));

function settingsOf(phoneNumber = '') {
  const number = plainNumber(phoneNumber);
  homeOf(number);
  return settings(number);
}
