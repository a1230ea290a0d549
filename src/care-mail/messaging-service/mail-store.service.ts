import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { mailSlice } from './mail.store';
import { MailStateItem } from './messaging-service.model';

/** The e-mail service of each account. */
@Injectable({ providedIn: 'root' })
export class MailStoreService {
  private readonly slice = mailSlice.connect();

  /** Emits whenever a load has ended, even a failed one. */
  getMessagingService(accountNumber: string, again = false): Observable<MailStateItem> {
    return this.slice.entry({ accountNumber }, again);
  }

  reloadMessagingService(accountNumber: string): void {
    this.slice.reload({ accountNumber });
  }

  dispatchRequestMessagingService(accountNumber: string): void {
    this.slice.request({ accountNumber });
  }
}
