import { Hono } from 'hono';

/** TV: boxes and channel line-ups. */
export const tv = new Hono();
