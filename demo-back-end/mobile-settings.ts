import { Hono } from 'hono';

/** What customers change on a mobile line: SIM, barrings, options, subscription and payments. */
export const mobileSettings = new Hono();
