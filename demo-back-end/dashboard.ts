import { Hono } from 'hono';

/** Bills, notifications, cloud storage and instalments. */
export const dashboard = new Hono();
