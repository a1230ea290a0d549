import { Hono } from 'hono';
import { contract } from './internet/contract.ts';
import { devices } from './internet/devices.ts';
import { network } from './internet/network.ts';

/** Fixed-line internet. What is special about each home stands in internet/connections.ts. */
export const internet = new Hono().route('/', devices).route('/', network).route('/', contract);
