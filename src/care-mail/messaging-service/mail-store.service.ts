import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { mailSlice } from './mail.store';
import { MailboxPlace, MailStateItem, withMailboxIn } from './messaging-service.model';

/** The e-mail service of each account. */
@Injectable({ providedIn: 'root' })
export class MailStoreService {
  private readonly slice = mailSlice.connect();

  /** Emits whenever a load has ended, even a failed one. */
  getMessagingService(accountNumber: string): Observable<MailStateItem> {
    return this.slice.entry({ accountNumber });
  }

  /** Call it when the back end has created, restored or deleted a mailbox. */
  moveMailbox(accountNumber: string, address: string, place: MailboxPlace): void {
    this.slice.write({ accountNumber }, (service) => withMailboxIn(place, address, service));
  }

  reloadMessagingService(accountNumber: string): void {
    this.slice.reload({ accountNumber });
  }

  dispatchRequestMessagingService(accountNumber: string): void {
    this.slice.request({ accountNumber });
  }
}
