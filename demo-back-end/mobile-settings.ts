import { Hono } from 'hono';
import { callFilter } from './mobile-settings/call-filter.ts';
import { options } from './mobile-settings/options.ts';
import { payments } from './mobile-settings/payments.ts';
import { retention } from './mobile-settings/retention.ts';
import { sims } from './mobile-settings/sims.ts';

/** What customers change on a mobile line: SIM, barrings, options, subscription and payments. */
export const mobileSettings = new Hono()
  .route('/', callFilter)
  .route('/', options)
  .route('/', payments)
  .route('/', retention)
  .route('/', sims);
