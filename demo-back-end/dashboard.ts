import { Hono } from 'hono';
import { bills } from './dashboard/bills.ts';
import { notifications } from './dashboard/notifications.ts';

/** Bills, notifications, cloud storage and instalments. */
export const dashboard = new Hono().route('/', bills).route('/', notifications);
