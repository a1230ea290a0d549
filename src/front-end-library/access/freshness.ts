import { InjectionToken } from '@angular/core';
import { NEVER, Observable } from 'rxjs';

/** The app tells through it that the customer is back: what stands on the screen may be old by now. */
export const CUSTOMER_BACK = new InjectionToken<Observable<unknown>>('customer back', { factory: () => NEVER });

/** The library calls it when an order has ended, well or badly: whatever the app keeps may be old by now. */
export const ORDER_ENDED = new InjectionToken<() => void>('order ended', { factory: () => () => undefined });

/** Whether two answers say the same, so that nothing need be drawn anew. For data as JSON has them. */
export const isSame = (one: unknown, other: unknown): boolean => JSON.stringify(one) === JSON.stringify(other);
