import { inject, Provider } from '@angular/core';
import { CUSTOMER_BACK, ORDER_WATCH } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { observeOn, queueScheduler } from 'rxjs';
import { OWNER } from '../layout/owner';
import { ViewStateStoreService } from '../view-state/view-state-store.service';
import { viewStateFeature } from '../view-state/view-state.store';
import { ordered, refreshed } from './refreshed';
import { storedNow } from './stored-now';

const MESSAGE_TIME_MS = 10_000;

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
  const [store, viewState, owner] = [inject(Store), inject(ViewStateStoreService), inject(OWNER)];
  const toldOrders = () =>
    (storedNow(store, viewStateFeature.selectNotificationHeader)?.messageParameters?.['orders'] ?? []) as string[];
  const tell = (orders: string[]) =>
    viewState.showNotificationHeader({
      notificationType: 'ERROR',
      messageKey: `SHARED_FRONTEND.CARD.${orders.length ? 'FAILED_ORDERS' : 'PROCESS_ERROR'}`,
      messageParameters: { orders },
      millisToShow: MESSAGE_TIME_MS,
    });

  return {
    ended: (order: { isChangeFlow: boolean }) => store.dispatch(ordered(order)),
    // Many lines have the same cards.
    nameOrder: (title?: string) => title && (owner() ? `${title} (${owner()})` : title),
    begun: (name?: string) => {
      const others = toldOrders().filter((told) => told !== name);
      if (others.length === toldOrders().length) return;
      if (others.length) tell(others);
      else viewState.removeNotificationHeader();
    },
    // Several may fail at once, as in a tunnel: the newest message names them all, each once.
    failedUnseen: (name?: string) => tell(name ? [...new Set([...toldOrders(), name])] : toldOrders()),
  };
}
