import { Hono } from 'hono';
import { contract } from './mobile/contract.ts';
import { devices } from './mobile/devices.ts';
import { quickActions } from './mobile/forwarding.ts';
import { prepaid } from './mobile/prepaid.ts';
import { usage } from './mobile/usage.ts';

/** Mobile lines: contract, usage, devices and prepaid. */
export const mobile = new Hono()
  .route('/', contract)
  .route('/', devices)
  .route('/', prepaid)
  .route('/', quickActions)
  .route('/', usage);
