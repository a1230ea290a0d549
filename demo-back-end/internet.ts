import { Hono } from 'hono';

/** Internet: line, router, WLAN and security. */
export const internet = new Hono();
