import { Hono } from 'hono';
import { bills } from './dashboard/bills.ts';
import { cloudStorage } from './dashboard/cloud-storage.ts';
import { instalments } from './dashboard/instalments.ts';
import { notifications } from './dashboard/notifications.ts';

/** Bills, notifications, cloud storage and instalments. */
export const dashboard = new Hono()
  .route('/', bills)
  .route('/', notifications)
  .route('/', cloudStorage)
  .route('/', instalments);
