import { inject, Provider } from '@angular/core';
import { CUSTOMER_BACK, isSame, ORDER_ENDED } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import { createAction, Store } from '@ngrx/store';

/** The same customer is back, after a while or from elsewhere: whatever was loaded may be old by now. */
export const refreshed = createAction('[Session] Refreshed');

/** Something was ordered, well or badly: no stored answer counts as fresh any more. */
export const ordered = createAction('[Session] Ordered');

/** What was loaded within this time is not asked for again by the next visit. In milliseconds. */
export const FRESH_TIME = 10_000;

/** For reducers: an answer that says the same changes nothing, so that nothing is drawn anew. */
export const keepSame = <T>(stored: T, answer: T): T => (isSame(stored, answer) ? stored : answer);

export const provideFreshness = (): Provider[] => [
  { provide: CUSTOMER_BACK, useFactory: () => inject(Actions).pipe(ofType(refreshed)) },
  {
    provide: ORDER_ENDED,
    useFactory: () => {
      const store = inject(Store);
      return () => store.dispatch(ordered());
    },
  },
];
