import { createAction } from '@ngrx/store';

/** The native app asked for the page anew, and the same customer is still there. */
export const refreshed = createAction('[Session] Refreshed');
