import { createAction } from '@ngrx/store';

/** The same customer is back, after a while or from elsewhere: whatever was loaded may be old by now. */
export const refreshed = createAction('[Session] Refreshed');

/** Something was ordered, well or badly. What only a change flow changes has to load before it shows again. */
export const ordered = createAction('[Session] Ordered', ({ isChangeFlow = false } = {}) => ({ isChangeFlow }));

/** What was loaded within this time is not asked for again by the next visit. In milliseconds. */
export const FRESH_TIME = 10_000;
