import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideStoreAndBackEnd } from '@care-core/testing';
import { failure } from '@front-end-library/testing';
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
    request().flush(...failure());
    expect(items[2]).toMatchObject({ messagingService: null, error: { status: 500 } });
  });
});
