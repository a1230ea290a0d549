/*
 * Turns mail operations into HTTP requests, which go out on subscription. The two reading calls
 * check the answer and let the stream fail if it is unusable, so callers get either complete data
 * or an error. The three changing calls leave the body unread, and their success is the HTTP
 * status alone.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';
import { MessagingServiceModel, withLimit } from './messaging-service.model';

/** The mail back end. A mailbox goes by its full e-mail address. */
@Injectable({ providedIn: 'root' })
export class MailService {
  private readonly http = inject(HttpClient);

  getMessagingService(accountNumber: string): Observable<MessagingServiceModel> {
    return this.http
      .get<MessagingServiceAnswer[] | null>(backEndAddress`/qox/rir/mail/v1/messaging-services/${accountNumber}`)
      .pipe(map(readMessagingService));
  }

  checkMailAvailability(mailboxId: string): Observable<{ available: boolean }> {
    return this.http
      .get<{ available?: boolean } | null>(backEndAddress`/qox/rir/mail/v1/mailboxes-lookup?mailboxId=${mailboxId}`)
      .pipe(
        map((answer) => {
          // A null body or a missing flag must not pass for a taken address, so it becomes an
          // error. A plain false goes through as an answer.
          if (typeof answer?.available !== 'boolean') throw new Error('The answer does not say if the address is free');
          return { available: answer.available };
        }),
      );
  }

  createMailbox(msgCfsId: string, mailboxId: string, password: string): Observable<unknown> {
    const address = backEndAddress`/qox/rir/mail/v1/messaging-services/${msgCfsId}/mailboxes`;
    return this.http.post(address, { mailboxId, password }, bodyUnread);
  }

  deleteMailbox(msgCfsId: string, mailboxId: string): Observable<unknown> {
    return this.http.delete(mailboxAddress(msgCfsId, mailboxId), bodyUnread);
  }

  restoreMailbox(msgCfsId: string, mailboxId: string): Observable<unknown> {
    return this.http.put(mailboxAddress(msgCfsId, mailboxId), {}, bodyUnread);
  }
}

/**
 * The back end's answer has no maxMailboxesReached; withLimit works it out from the list and the
 * maximum.
 */
type MessagingServiceAnswer = Omit<MessagingServiceModel, 'maxMailboxesReached'>;

/** As text any body will do, even one that is no JSON. */
const bodyUnread = { responseType: 'text' } as const;

/**
 * The tag encodes each inserted value, so 'MSG/1' becomes 'MSG%2F1' and stays one segment of the
 * path.
 */
const mailboxAddress = (msgCfsId: string, mailboxId: string) =>
  backEndAddress`/qox/rir/mail/v1/messaging-services/${msgCfsId}/mailboxes/${mailboxId}`;

/**
 * Runs inside map, where a thrown error becomes an error of the stream. Two mailboxes with a
 * maximum of 2 come out with maxMailboxesReached true.
 */
function readMessagingService(services: MessagingServiceAnswer[] | null): MessagingServiceModel {
  if (services?.length !== 1) throw new Error('no messaging service');
  return withLimit(services[0]);
}
