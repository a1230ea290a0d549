/*
 * Checks the requests that the mailbox service sends and what it makes of the answers, against a
 * fake back end. The helper answer() joins the two sides: it subscribes, answers the pending
 * request and gives the result. Some tests let the request end unanswered, because only its shape
 * counts there. After each test, a request that nobody asked for is a failure.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Written } from '@front-end-library';
import { failure } from '@front-end-library/testing';
import { firstValueFrom, Observable } from 'rxjs';
import { VoxiloMessageState } from './messages/message.model';
import { setUpVoiceMailbox } from './testing';
import { VoxiloService } from './voxilo.service';

const number = '41790000001';
const { NEW, READ } = VoxiloMessageState;

describe('VoxiloService', () => {
  let service: VoxiloService;
  let request: ReturnType<typeof setUpVoiceMailbox>['request'];

  beforeEach(() => {
    ({ request } = setUpVoiceMailbox());
    service = TestBed.inject(VoxiloService);
  });
  // This also proves that nothing was sent: the test without a message id relies on it.
  afterEach(() => TestBed.inject(HttpTestingController).verify());

  // The order matters: HttpClient sends on subscription, and firstValueFrom subscribes at once, so
  // the request is there to be answered in the next line. Asked the other way round, request()
  // would find nothing.
  function answer<T>(asked: Observable<T>, path: string, body: object | null): Promise<T> {
    const result = firstValueFrom(asked);
    request(path).flush(body);
    return result;
  }

  // The third row has an id that would change the address if it went in raw: "../x?" has to arrive
  // as "..%2Fx%3F".
  it.each<[string, string, object | null, () => Observable<unknown>]>([
    ['PUT', 'message/m1/archive', {}, () => service.markVoxiloMessageAsRead(number, 'm1')],
    ['PUT', 'message/m1/archive/unlimited', {}, () => service.archiveVoxiloMessage(number, 'm1')],
    ['DELETE', 'message/..%2Fx%3F/delete', null, () => service.deleteVoxiloMessage(number, '../x?')],
    ['DELETE', 'message/delete?status=new,read', null, () => service.deleteMessagesBulk(number, [NEW, READ])],
    ['PUT', 'settings/pin?vcn=100', { newVoxiloPin: '1234' }, () => service.setNewVoxiloPin(number, '1234', '100')],
    [
      'PUT',
      'settings/emailforwarding/toggle/off?vcn=100',
      {},
      () => service.toggleVoxiloEmailForwardingSettings(number, '100', { emailForwardingEnabled: false }),
    ],
  ])('sends %s %s and takes any text for a success', (method, path, body, send) => {
    send().subscribe();
    // The text response type is what lets an empty or non-JSON answer pass as a success; as JSON,
    // HttpClient would turn unreadable text into an error.
    expect(request(path).request).toMatchObject({ method, body, responseType: 'text' });
  });

  it('gives a setting as it was saved, however late the back end is, and keeps no PIN', async () => {
    const saved = { emailForwardingEnabled: true, emailForwardingAddresses: ['a@mail.example'] };
    // Two writes in a row: the whole record with one address, then only the switch to off. The
    // read below has to show both.
    service.saveVoxiloEmailForwardingSettings(number, '100', saved).subscribe();
    request('settings/emailforwarding?vcn=100').flush('');
    service.toggleVoxiloEmailForwardingSettings(number, '100', { emailForwardingEnabled: false }).subscribe();
    request('settings/emailforwarding/toggle/off?vcn=100').flush('');
    // Spied on only now, so that the two settings saved above don't count, just the PIN.
    const add = vi.spyOn(TestBed.inject(Written), 'add');
    service.setNewVoxiloPin(number, '1234', '100').subscribe();
    request('settings/pin?vcn=100').flush('');
    expect(add).not.toHaveBeenCalled();

    // The back end still lacks the saved address, so that one must come from what was written. The
    // deletion after 24 hours was never saved here, so it must come from the answer.
    const late = { emailForwardingEnabled: false, emailForwardingAddresses: [], deleteMessagesAfter24hours: true };
    expect(await answer(service.getVoxiloEmailForwardingSettings(number), 'settings/emailforwarding', late)).toEqual({
      emailForwardingEnabled: false,
      emailForwardingAddresses: ['a@mail.example'],
      deleteMessagesAfter24hours: true,
    });
  });

  it('sends the changes of greetings in turn, also after one that fails', () => {
    const primary = { greetingType: 'PRIMARY', active: true, allowVoxiloMessage: true } as const;
    // The error handler is needed: the request fails below, and RxJS would report an error without
    // a handler as uncaught.
    service.updatePersonalGreeting(number, primary).subscribe({ error: () => undefined });
    service.updateDefaultGreeting(number, { active: true, withPhoneNumber: true }).subscribe();
    // Both changes are subscribed to, yet only the first may have been sent. The second must wait
    // until the first has ended.
    const [first, ...others] = TestBed.inject(HttpTestingController).match({ method: 'PUT' });
    expect([first.request.body.type, others]).toEqual(['PRIMARY', []]);

    first.flush(...failure());
    expect(request('greeting/default').request.body).toEqual({ active: true, withPhoneNumber: true });
  });

  // The missing id must show up as an error of the observable, not as an exception at the call.
  it('sends nothing for a message without an id', async () => {
    await expect(firstValueFrom(service.deleteVoxiloMessage(number, ''))).rejects.toThrow('no message id');
  });

  it('gives each message the state of its list, and drops gaps', async () => {
    const lists = { newMessages: [{ id: 'b' }, null, { id: 'a' }], readMessages: [], archivedMessages: [{ id: 'c' }] };

    expect(await answer(service.getVoxiloMessages(number), 'messages', lists)).toEqual({
      newMessages: [
        { id: 'b', state: 'new' },
        { id: 'a', state: 'new' },
      ],
      readMessages: [],
      archivedMessages: [{ id: 'c', state: 'archived' }],
    });
  });

  it('knows the languages by their exact names, and no greeting that the answer lacks', async () => {
    // "de" is not one of the exact names, so the language becomes undefined while the greeting
    // itself stays.
    const greetings = { defaultGreeting: { language: 'de', active: true }, secondaryGreeting: { active: true } };
    const settings = await answer(service.getVoxiloGreetingSettings(number), 'greetings', greetings);

    expect(settings).toEqual({
      defaultGreeting: { language: undefined, active: true },
      primaryGreeting: null,
      secondaryGreeting: { active: true, greetingType: 'SECONDARY' },
      internationalGreeting: null,
    });
    expect(settings.getActiveGreetingType()).toBe('DEFAULT');
  });

  // Each answer lacks something that the page needs: any greeting at all, the archived list, the
  // stated switch, or the whole record.
  it.each<[string, object | null, () => Observable<unknown>]>([
    ['greetings', { primaryGreeting: null }, () => service.getVoxiloGreetingSettings(number)],
    ['messages', { newMessages: [], readMessages: [] }, () => service.getVoxiloMessages(number)],
    ['settings/directaccess', { directAccessNumbers: [] }, () => service.getVoxiloDirectAccessSettings(number)],
    ['settings/menu', null, () => service.getVoxiloMenuSettings(number)],
  ])('fails when %s answers %j', async (path, body, ask) => {
    await expect(answer(ask(), path, body)).rejects.toThrow(/^no /);
  });
});
