import { Hono } from 'hono';
import { refuse } from '../answers.ts';
import { lineOf } from '../customers.ts';
import { day } from '../day.ts';
import { callFilterOf } from '../mobile/devices.ts';

/** The filter against advertising calls of a mobile line. */
export const callFilter = new Hono().basePath('/qox/rir/revirevidi/v1');

callFilter.get('/:number/blockedcallers', (c) => {
  const { key } = lineOf(c.req.param('number'));
  if (key === '200-2') refuse();
  return c.json(key === '101-16' ? [1, 2, 3, 4, 5, 6, 7].map(blockedCaller) : []);
});

callFilter.put('/:number', async (c) => {
  const filter = callFilterOf(lineOf(c.req.param('number')).key);
  filter.active = (await c.req.json<{ active: boolean }>()).active;
  return c.json(filter);
});

const blockedCaller = (daysAgo: number) => ({
  phoneNumber: daysAgo === 2 ? '' : `4144111220${daysAgo}`,
  anonymous: daysAgo === 2,
  timestamp: `${day(-daysAgo)}T1${daysAgo}:15:00Z`,
});
