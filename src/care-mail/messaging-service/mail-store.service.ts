import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { mailSlice } from './mail.store';
import { MailStateItem, MessagingServiceModel } from './messaging-service.model';

/** The e-mail service of each account: loaded once, until a screen reloads it. */
@Injectable({ providedIn: 'root' })
export class MailStoreService {
  private readonly slice = mailSlice.connect();

  /** Emits whenever a load has ended, also a failed one. */
  getMessagingService(accountNumber: string): Observable<MailStateItem> {
    return this.slice.entry({ accountNumber });
  }

  /** For a card's walk: fails when a load fails. */
  followMessagingService(accountNumber: string, again = false): Observable<MessagingServiceModel> {
    return this.slice.data({ accountNumber }, again);
  }

  reloadMessagingService(accountNumber: string): void {
    this.slice.reload({ accountNumber });
  }

  dispatchRequestMessagingService(accountNumber: string): void {
    this.slice.request({ accountNumber });
  }
}
