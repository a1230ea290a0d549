import { Hono } from 'hono';

/** Billing accounts: how bills come and how they are paid. */
export const payment = new Hono();
