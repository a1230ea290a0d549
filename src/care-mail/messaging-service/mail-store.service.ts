import { Injectable } from '@angular/core';
import { onLogOut } from '@care-core';
import { Observable } from 'rxjs';
import { mailSlice } from './mail.store';
import { MailStateItem } from './messaging-service.model';

/** The e-mail service of each account: loaded once, until a screen reloads it. */
@Injectable({ providedIn: 'root' })
export class MailStoreService {
  private readonly slice = mailSlice.connect();
  private readonly changedAccounts = new Set<string>();

  constructor() {
    onLogOut(() => this.changedAccounts.clear());
  }

  /** Emits whenever a load has ended, also a failed one. */
  getMessagingService(accountNumber: string): Observable<MailStateItem> {
    return this.slice.entry({ accountNumber }, this.changedAccounts.delete(accountNumber));
  }

  /** What is stored stays on screen; whoever asks next gets a new load. */
  noteChange(accountNumber: string): void {
    this.changedAccounts.add(accountNumber);
  }

  reloadMessagingService(accountNumber: string): void {
    this.changedAccounts.delete(accountNumber);
    this.slice.reload({ accountNumber });
  }

  dispatchRequestMessagingService(accountNumber: string): void {
    this.slice.request({ accountNumber });
  }
}
