import { inject, Provider } from '@angular/core';
import { CUSTOMER_BACK, ORDER_WATCH } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { observeOn, queueScheduler } from 'rxjs';
import { OWNER } from '../layout/owner';
import { orderBegun, orderFailed } from '../view-state/view-state.store';
import { ordered, refreshed } from './refreshed';

/** Lets the cards know of the customer's returns, and the stores of the cards' orders. */
export const provideFreshness = (): Provider[] => [
  {
    provide: CUSTOMER_BACK,
    // The stores hear of it first, and what they do about it comes next: cards then find no failure of before.
    useFactory: () => inject(Actions).pipe(ofType(refreshed), observeOn(queueScheduler), observeOn(queueScheduler)),
  },
  { provide: ORDER_WATCH, useFactory: watchOrders },
];

function watchOrders() {
  const [store, owner] = [inject(Store), inject(OWNER)];
  return {
    ended: (order: { isChangeFlow: boolean }) => store.dispatch(ordered(order)),
    // Many lines have the same cards.
    nameOrder: (title: string) => (owner() ? `${title} (${owner()})` : title),
    begun: (name: string) => store.dispatch(orderBegun({ name })),
    failedUnseen: (name: string) => store.dispatch(orderFailed({ name })),
  };
}
