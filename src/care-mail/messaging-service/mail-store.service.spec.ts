import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { loggedOut } from '@care-core';
import { provideStoreAndBackEnd } from '@care-core/testing';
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

  afterEach(() => http.verify());

  const request = (account = '1') => http.expectOne(`/qox/rir/mail/v1/messaging-services/${account}`);

  /** Fills up with what the stream says. */
  function follow(account = '1'): MailStateItem[] {
    const items: MailStateItem[] = [];
    mailStoreService.getMessagingService(account).subscribe((item) => items.push(item));
    return items;
  }

  it('loads once, however many ask', () => {
    const [first, second] = [follow(), follow()];
    request().flush([service]);
    const item = { loading: false, error: null, messagingService: { ...service, maxMailboxesReached: false } };
    expect(first).toMatchObject([item]);
    expect(second).toEqual(first);
    expect(follow()).toEqual(first);
  });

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

  it.each([[[]], [[service, service]], [null]])('fails with the answer %j until a screen reloads', (answer) => {
    const items = follow();
    request().flush(answer);
    expect(items).toMatchObject([{ messagingService: null, error: { message: 'no messaging service' } }]);
    expect(follow()).toEqual(items);

    mailStoreService.reloadMessagingService('1');
    expect(items).toHaveLength(1);
    request().flush([service]);
    expect(items[1]).toMatchObject({ messagingService: service, error: null });

    mailStoreService.reloadMessagingService('1');
    request().flush(null, { status: 500, statusText: 'Server error' });
    expect(items[2]).toMatchObject({ messagingService: null, error: { status: 500 } });
  });

  it("lets the newest load of an account win, and other accounts' run on", () => {
    const [items, others] = [follow(), follow('2')];
    const outdated = request();
    mailStoreService.reloadMessagingService('1');
    expect(outdated.cancelled).toBe(true);

    request().flush([service]);
    request('2').flush([{ ...service, msgCfsId: 'MSG2' }]);
    expect(items).toMatchObject([{ messagingService: { msgCfsId: 'MSG1' } }]);
    expect(others).toMatchObject([{ messagingService: { msgCfsId: 'MSG2' } }]);
  });

  it('starts anew after the log-out', () => {
    follow();
    const underWay = request();
    TestBed.inject(Store).dispatch(loggedOut());
    expect(underWay.cancelled).toBe(true);

    const items = follow();
    request().flush([service]);
    expect(items).toHaveLength(1);
  });
});
