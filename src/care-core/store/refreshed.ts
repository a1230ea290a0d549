import { inject, Provider } from '@angular/core';
import { CUSTOMER_BACK, ORDER_ENDED } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import { createAction, Store } from '@ngrx/store';

/** The same customer is back, after a while or from elsewhere: whatever was loaded may be old by now. */
export const refreshed = createAction('[Session] Refreshed');

/** Something was ordered, well or badly: no stored answer counts as fresh any more. */
export const ordered = createAction('[Session] Ordered');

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
