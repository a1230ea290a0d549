import { Hono } from 'hono';

/** Mobile lines: contract, usage, devices and prepaid. */
export const mobile = new Hono();
