import { Hono } from 'hono';

/** Orders, incidents, repairs and documents. */
export const activities = new Hono();
