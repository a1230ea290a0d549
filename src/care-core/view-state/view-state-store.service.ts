import { inject, Injectable } from '@angular/core';
import { isSame } from '@front-end-library';
import { Store } from '@ngrx/store';
import { distinctUntilChanged, Observable } from 'rxjs';
import {
  loaderToggled,
  NotificationHeaderMessage,
  notificationRead,
  notificationRemoved,
  notificationShown,
  viewStateFeature,
} from './view-state.store';

/** What covers the pages: the full-screen loader and the message at the top. */
@Injectable({ providedIn: 'root' })
export class ViewStateStoreService {
  private readonly store = inject(Store);

  /** Only the start of the app forces the loader; any other call hides it, since pages have loaders of their own. */
  showFullscreenLoader(force = false): void {
    this.store.dispatch(loaderToggled({ isShown: force }));
  }

  hideFullscreenLoader(): void {
    this.store.dispatch(loaderToggled({ isShown: false }));
  }

  selectIsFullscreenLoaderShown(): Observable<boolean> {
    return this.store.select(viewStateFeature.selectIsLoaderShown);
  }

  showNotificationHeader(message: NotificationHeaderMessage): void {
    this.store.dispatch(notificationShown({ message }));
  }

  /** Takes back what `showNotificationHeader` has shown. Orders that have failed are still told. */
  removeNotificationHeader(): void {
    this.store.dispatch(notificationRemoved());
  }

  /** The customer has read what the bar shows, or could have. */
  closeNotificationHeader(): void {
    this.store.dispatch(notificationRead());
  }

  /** What is taken back while a message covers it gives that one no new time. */
  selectNotificationHeader(): Observable<NotificationHeaderMessage | undefined> {
    return this.store
      .select(viewStateFeature.selectNotificationHeader)
      .pipe(distinctUntilChanged((one, other) => isSame(one, other)));
  }
}
