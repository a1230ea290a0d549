import { InjectionToken } from '@angular/core';
import { NEVER, Observable } from 'rxjs';

/** The app tells through it of each log-out. What the library does or keeps for the customer ends there. */
export const SESSION_END = new InjectionToken<Observable<unknown>>('session end', { factory: () => NEVER });
