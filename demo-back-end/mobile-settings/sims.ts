import { Hono } from 'hono';
import { lineOf } from '../customers.ts';
import { orderSimStatus, simOf } from '../mobile/devices.ts';

/** Blocking, unblocking and activating a SIM. */
export const sims = new Hono().basePath('/qox/rir/deviceinformation/v1');

interface SimOrder {
  msisdn: string;
  iccid: string;
}

sims.get('/simstatus', (c) => {
  const line = lineOf(c.req.query('msisdn'));
  simOf(line, c.req.query('iccid'));
  return c.json({ openorders: line.key === '101-11' });
});

sims.put('/simstatus', async (c) => {
  const { msisdn, iccid, blocked } = await c.req.json<SimOrder & { blocked: boolean }>();
  const line = lineOf(msisdn);
  const sim = simOf(line, iccid);
  if (line.key !== '101-24') orderSimStatus(sim, blocked ? 'blocked' : 'active');
  return c.json({ openorders: false });
});

/** The new SIM takes the place of the main one. */
sims.put('/sim/activate', async (c) => {
  const { msisdn, iccid, connectivityCfsId } = await c.req.json<SimOrder & { connectivityCfsId: string }>();
  const line = lineOf(msisdn);
  const sim = simOf(line, iccid);
  if (sim.status !== 'pending' || sim.connectivityCfsId !== connectivityCfsId) return c.json({}, 409);

  line.sims = line.sims.filter(({ main }) => !main);
  Object.assign(sim, { status: 'active', main: true });
  return c.json({});
});
