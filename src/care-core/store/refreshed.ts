import { inject, Provider } from '@angular/core';
import { CUSTOMER_BACK, ORDER_WATCH } from '@front-end-library';
import { Actions, ofType } from '@ngrx/effects';
import { createAction, Store } from '@ngrx/store';
import { observeOn, queueScheduler } from 'rxjs';
import { DocumentTitle } from '../layout/document-title';
import { ViewStateStoreService } from '../view-state/view-state-store.service';
import { viewStateFeature } from '../view-state/view-state.store';

/** The same customer is back, after a while or from elsewhere: whatever was loaded may be old by now. */
export const refreshed = createAction('[Session] Refreshed');

/** Something was ordered, well or badly. What only a change flow changes has to load before it shows again. */
export const ordered = createAction('[Session] Ordered', ({ isChangeFlow = false } = {}) => ({ isChangeFlow }));

/** What was loaded within this time is not asked for again by the next visit. In milliseconds. */
export const FRESH_TIME = 10_000;

const MESSAGE_TIME_MS = 10_000;

export const provideFreshness = (): Provider[] => [
  {
    provide: CUSTOMER_BACK,
    // The stores hear of it first, and what they do about it comes next: cards then find no failure of before.
    useFactory: () => inject(Actions).pipe(ofType(refreshed), observeOn(queueScheduler), observeOn(queueScheduler)),
  },
  {
    provide: ORDER_WATCH,
    useFactory: () => {
      const [store, viewState, { owner }] = [inject(Store), inject(ViewStateStoreService), inject(DocumentTitle)];
      return {
        ended: (order: { isChangeFlow: boolean }) => store.dispatch(ordered(order)),
        // Many lines have the same cards.
        nameOrder: (title?: string) => title && (owner() ? `${title} (${owner()})` : title),
        // Several may fail at once, as in a tunnel: the newest message names them all, each once.
        failedUnseen: (name?: string) => {
          const shown = store.selectSignal(viewStateFeature.selectNotificationHeader)();
          const namedBefore = (shown?.messageParameters?.['orders'] ?? []) as string[];
          const orders = [...new Set([...namedBefore, name])].filter(Boolean);
          viewState.showNotificationHeader({
            notificationType: 'ERROR',
            messageKey: `SHARED_FRONTEND.CARD.${orders.length ? 'FAILED_ORDERS' : 'PROCESS_ERROR'}`,
            messageParameters: { orders },
            millisToShow: MESSAGE_TIME_MS,
          });
        },
      };
    },
  },
];
