/*
 * Checks the method, path and body of the four mailbox calls. The ids contain a slash, a plus, a
 * percent sign and an at sign, which would change the meaning of the address if they were not
 * encoded.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { MailService } from './mail.service';

describe('MailService', () => {
  it.each([
    ['GET', 'mailboxes-lookup?mailboxId=a%2Bb%25c%40mail.example', null],
    ['POST', 'messaging-services/MSG%2F1/mailboxes', { mailboxId: 'a+b%c@mail.example', password: 'secret' }],
    ['DELETE', 'messaging-services/MSG%2F1/mailboxes/a%2Bb%25c%40mail.example', null],
    ['PUT', 'messaging-services/MSG%2F1/mailboxes/a%2Bb%25c%40mail.example', {}],
  ])('sends %s %s', (method, path, body) => {
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
    const mailService = TestBed.inject(MailService);
    const mailbox = ['MSG/1', 'a+b%c@mail.example'] as const;
    // Building all four does no harm, since HttpClient sends nothing before a subscription. Only
    // the one picked by the method name is subscribed to, so expectOne finds a single request.
    const requests = {
      GET: mailService.checkMailAvailability(mailbox[1]),
      POST: mailService.createMailbox(...mailbox, 'secret'),
      DELETE: mailService.deleteMailbox(...mailbox),
      PUT: mailService.restoreMailbox(...mailbox),
    };

    requests[method as keyof typeof requests].subscribe();
    const { request } = TestBed.inject(HttpTestingController).expectOne(`/qox/rir/mail/v1/${path}`);
    expect(request).toMatchObject({ method, body });
  });
});
