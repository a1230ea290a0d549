import { Hono } from 'hono';
import { isPermissionCheck, notFound, refuse } from '../answers.ts';
import { lineOf, type Line, type Sim } from '../customers.ts';
import { day } from '../day.ts';
import { remember } from '../state.ts';

/** The SIMs of a line, and the devices that they sit in. */
export const devices = new Hono();

devices.get('/qox/rir/serviceconfiguration/v1/:number', (c) => {
  const line = lineOf(c.req.param('number'));
  line.sims.forEach(advanceOrder);
  return c.json({ spamFilterActive: callFilterOf(line.key).active, connectivities: line.sims.map(toConnectivity) });
});

devices.get('/qox/rir/serviceconfiguration/v1/:number/imei/:iccid', (c) =>
  c.json({ imeisv: simOf(lineOf(c.req.param('number')), c.req.param('iccid')).imei }),
);

devices.get('/qox/rir/deviceinformation/v1/warrantydates', (c) => {
  const deviceIdentifier = c.req.query('imeisv');
  const { key } = lineOf(deviceIdentifier);
  if (key === '101-23') refuse();
  if (key === '101-2') return c.json([]);

  const hasExpired = key === '101-3';
  return c.json([{ deviceIdentifier, warrantyDate: day(hasExpired ? -400 : 365), assurance: !hasExpired }]);
});

devices.get('/qox/rir/deviceinformation/v1/puks', (c) => {
  const line = lineOf(c.req.query('msisdn'));
  const { iccid } = simOf(line, c.req.query('iccid'));
  if (line.key === '101-23') refuse();
  return c.json(isPermissionCheck(c) ? {} : { simPUK1: iccid.slice(-8) });
});

/** By the key of the line. */
export const callFilterOf = remember((key) => ({ active: key === '101-16' }));

export function simOf({ key, sims }: Line, iccid = ''): Sim {
  return sims.find((one) => one.iccid === iccid) ?? notFound(`Line ${key} has no SIM "${iccid}"`);
}

/** The network takes its time: the second read of the line's configuration shows the new status. */
export function orderSimStatus({ iccid }: Sim, status: Sim['status']): void {
  Object.assign(orderOf(iccid), { status, readsToGo: 2 });
}

const orderOf = remember((): { status?: Sim['status']; readsToGo: number } => ({ readsToGo: 0 }));

function advanceOrder(sim: Sim): void {
  const order = orderOf(sim.iccid);
  if (order.status && --order.readsToGo === 0) sim.status = order.status;
}

const toConnectivity = (sim: Sim) => ({
  connectivityStatus: sim.status,
  connectivityCfsId: sim.connectivityCfsId,
  main: sim.main,
  serviceFlavour: sim.flavour,
  simCard: { serialNumber: sim.iccid, simCardType: sim.type },
  device: sim.device,
});
