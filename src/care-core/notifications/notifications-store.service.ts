import { inject, Injectable } from '@angular/core';
import { createSelector, Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { NotificationsResponse } from './notification';
import { loadNotifications, notificationsFeature } from './notifications.store';

@Injectable({ providedIn: 'root' })
export class NotificationsStoreService {
  private readonly store = inject(Store);

  /** Asks nothing before the customer is known; the customer's arrival loads them by itself. */
  loadNotifications(): void {
    this.store.dispatch(loadNotifications());
  }

  isLoading(): Observable<boolean> {
    return this.store.select(notificationsFeature.selectIsLoading);
  }

  getNotifications(): Observable<NotificationsResponse | null> {
    return this.store.select(notificationsFeature.selectResponse);
  }

  /** Null until there is an answer. */
  hasNotifications(): Observable<boolean | null> {
    return this.store.select(selectHasNotifications);
  }
}

const selectHasNotifications = createSelector(
  notificationsFeature.selectResponse,
  (response) => response && !!response.notifications?.length,
);
