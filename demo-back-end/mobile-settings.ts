import { Hono } from 'hono';
import { callFilter } from './mobile-settings/call-filter.ts';
import { sims } from './mobile-settings/sims.ts';

/** What customers change on a mobile line: SIM, barrings, options, subscription and payments. */
export const mobileSettings = new Hono().route('/', callFilter).route('/', sims);
