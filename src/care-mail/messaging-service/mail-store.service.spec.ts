/*
 * Checks the mail store together with the real slice and MailService, with only the HTTP back end
 * replaced. Each test follows the stream of account 1 into an array, answers the requests by hand
 * and compares what was emitted. The last test is the strictest: it shows how moved mailboxes
 * outlive an answer that does not know of them yet.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { refreshed } from '@care-core';
import { provideStoreAndBackEnd } from '@care-core/testing';
import { failure } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { MailStoreService } from './mail-store.service';
import { provideMailStore } from './mail.store';
import { MailStateItem } from './messaging-service.model';

const mailboxes = [{ mailboxId: 'anna@mail.example' }, { mailboxId: 'familie@mail.example' }];
const service = { msgCfsId: 'MSG1', migrated: true, mailboxes, maxMailboxes: 5 };

describe('MailStoreService', () => {
  let mailStoreService: MailStoreService;
  let http: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideStoreAndBackEnd(), provideMailStore()],
    });
    mailStoreService = TestBed.inject(MailStoreService);
    http = TestBed.inject(HttpTestingController);
  });

  // Fails a test that leaves a request unanswered, so an unexpected extra load cannot go
  // unnoticed.
  afterEach(() => http.verify());

  // Besides finding the request, expectOne fails if there are two, which is what proves the single
  // load below.
  const request = () => http.expectOne('/qox/rir/mail/v1/messaging-services/1');

  /** Fills up with what the stream says. */
  function follow(): MailStateItem[] {
    const items: MailStateItem[] = [];
    mailStoreService.getMessagingService('1').subscribe((item) => items.push(item));
    return items;
  }

  it('loads once, however many ask', () => {
    const [first, second] = [follow(), follow()];
    request().flush([service]);
    const item = { loading: false, error: null, messagingService: { ...service, maxMailboxesReached: false } };
    expect(first).toMatchObject([item]);
    expect(second).toEqual(first);
    // Someone who comes after the load gets the kept item at once, without a new request.
    expect(follow()).toEqual(first);
  });

  // The limit counts as reached from equality on: 2 of 2 is full, 2 of 3 is not, and an empty list
  // with a maximum of 0 is full. If the list or the maximum is missing, the answer is false.
  it.each([
    [mailboxes, 2, true],
    [mailboxes, 3, false],
    [[], 0, true],
    [undefined, 0, false],
    [mailboxes, undefined, false],
  ])('knows whether there is room for another mailbox (%#)', (mailboxes, maxMailboxes, maxMailboxesReached) => {
    const items = follow();
    request().flush([{ mailboxes, maxMailboxes }]);
    expect(items[0].messagingService).toMatchObject({ maxMailboxesReached });
  });

  // No service, two services and a null body are all errors, because exactly one service is
  // expected.
  it.each([[[]], [[service, service]], [null]])('fails with the answer %j until a screen reloads', (answer) => {
    const items = follow();
    request().flush(answer);
    expect(items).toMatchObject([{ messagingService: null, error: { message: 'no messaging service' } }]);
    // A kept failure is handed to new subscribers too and does not start another load by itself.
    expect(follow()).toEqual(items);

    mailStoreService.reloadMessagingService('1');
    // The reload has been sent but not answered, and the stream stays silent until it ends.
    expect(items).toHaveLength(1);
    request().flush([service]);
    expect(items[1]).toMatchObject({ messagingService: service, error: null });

    mailStoreService.reloadMessagingService('1');
    request().flush(...failure());
    expect(items[2]).toMatchObject({ messagingService: null, error: { status: 500 } });
  });

  it('keeps each address where the last order has put it, until a late back end has it there too', () => {
    // Shortens each list to the first letters of its addresses, so 'fNo' means familie, New and
    // old, in that order. The last element tells if the limit is reached.
    const places = () => {
      const { mailboxes, deletedMailboxes, maxMailboxesReached } = items[items.length - 1].messagingService ?? {};
      const names = [mailboxes, deletedMailboxes].map((list) => list?.map(({ mailboxId }) => mailboxId[0]).join(''));
      return [...names, maxMailboxesReached];
    };
    const renewWith = (answer: object) => {
      TestBed.inject(Store).dispatch(refreshed());
      request().flush([answer]);
    };
    const old = { ...service, deletedMailboxes: [{ mailboxId: 'old@mail.example' }], maxMailboxes: 3 };
    const items = follow();
    request().flush([old]);

    mailStoreService.moveMailbox('1', 'anna@mail.example', 'deletedMailboxes');
    // Anna has left the mailboxes and stands behind old in the deleted list. One mailbox of three
    // is in use.
    expect(places()).toEqual(['f', 'oa', false]);
    mailStoreService.moveMailbox('1', 'New@mail.example', 'mailboxes');
    mailStoreService.moveMailbox('1', 'old@mail.example', 'mailboxes');
    // Two more mailboxes make three of three, so the limit is worked out anew with each move.
    expect(places()).toEqual(['fNo', 'a', true]);
    renewWith(old);
    // The answer is still the one from before the moves, yet the addresses stay where they were
    // put.
    expect(places()).toEqual(['fNo', 'a', true]);

    const [anna, family] = mailboxes;
    const inUse = [family, { mailboxId: 'old@mail.example' }, { mailboxId: 'new@mail.example' }];
    // Now the back end agrees with all three moves. It writes new in lower case, which must count
    // as the same address as New.
    renewWith({ ...old, mailboxes: inUse, deletedMailboxes: [anna] });
    expect(places()).toEqual(['fon', 'a', true]);
    renewWith(old);
    // Once confirmed, the moves are no longer held on to, so the same old answer that was
    // overruled before now decides.
    expect(places()).toEqual(['af', 'o', false]);
  });
});
