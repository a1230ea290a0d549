import { InjectionToken } from '@angular/core';
import { NEVER, Observable } from 'rxjs';

/** The app tells through it that the customer is back: what stands on the screen may be old by now. */
export const CUSTOMER_BACK = new InjectionToken<Observable<unknown>>('customer back', { factory: () => NEVER });

/** The library calls it when an order has ended, well or badly: whatever the app keeps may be old by now. */
export const ORDER_ENDED = new InjectionToken<() => void>('order ended', { factory: () => () => undefined });
