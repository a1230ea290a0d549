import { inject, Injectable } from '@angular/core';
import { skipEmpty } from '@care-core';
import { Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { loadMessagingService, requestMessagingService, selectLoadedMailStateItem } from './mail.store';
import { MailStateItem } from './messaging-service.model';

/** The e-mail service of each account: loaded once, until a screen reloads it. */
@Injectable({ providedIn: 'root' })
export class MailStoreService {
  private readonly store = inject(Store);

  /** Emits whenever a load has ended, also a failed one. */
  getMessagingService(accountNumber: string): Observable<MailStateItem> {
    this.dispatchRequestMessagingService(accountNumber);
    return this.store.select(selectLoadedMailStateItem(accountNumber)).pipe(skipEmpty());
  }

  reloadMessagingService(accountNumber: string): void {
    this.store.dispatch(loadMessagingService({ accountNumber }));
  }

  dispatchRequestMessagingService(accountNumber: string): void {
    this.store.dispatch(requestMessagingService({ accountNumber }));
  }
}
