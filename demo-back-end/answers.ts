import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';

export const pair = (label: string, value: string | string[]) => ({ label, value });

/** The app only asks whether the customer may do this: nothing may change. */
export const isPermissionCheck = (c: Context) => c.req.query('checkPermissionOnly') === 'true';

/** Ends the request with status 404: `find(id) ?? notFound(…)`. */
export function notFound(message: string): never {
  throw new HTTPException(404, { message });
}

/** Ends the request with status 403. */
export function refuse(message = 'Not allowed'): never {
  throw new HTTPException(403, { message });
}
