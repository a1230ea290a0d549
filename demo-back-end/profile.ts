import { Hono } from 'hono';

/** Personal data, contact details, permissions and the transfer of contracts. */
export const profile = new Hono();
