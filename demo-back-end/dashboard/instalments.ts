/*
 * Describes one instalment contract, provided that the inventory of the customer named in its id
 * lists it.
 */
import { Hono } from 'hono';
import { customerOf } from '../customers.ts';
import { day } from '../day.ts';
import { inventory } from '../inventory.ts';

export const instalments = new Hono();

instalments.get('/qox/rir/contracts/v1/installment-subscriptions', (c) => {
  const id = c.req.query('assetIntegrationId') ?? '';
  // INS100-1 yields 100. An id of another form falls back to customer 100, and the exact
  // comparison below decides whether it exists.
  const customer = customerOf(/^INS(\d+)-/.exec(id)?.[1]);
  const entry = inventory(customer).find((one) => one.uiCategory === 'Installment' && one.integrationId === id);
  if (!entry) return c.json({ message: 'No such instalment contract' }, 404);

  // The days count from today, so the contract stays about halfway through its 24 months. That
  // agrees with the rest of 450 in change-flows.ts, half the price.
  return c.json({
    externalReferenceNumber: id,
    deviceName: entry.name,
    devicePrice: 900,
    startDate: day(-365),
    durationMonths: 24,
    endDate: day(364),
  });
});
