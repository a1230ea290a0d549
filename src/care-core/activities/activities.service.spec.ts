/*
 * Pins down the addresses that the activities service calls and the choice of the hint it offers.
 * The back end is faked and the date stands still, so date ranges and expiry can be compared
 * exactly. The hint tests run through the real local storage service and the browser's storage.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { logIn, now, provideCustomerAndBackEnd } from '../testing';
import { ActivitiesBrowserLocalStorageService } from './activities-browser-local-storage.service';
import { ActivitiesService } from './activities.service';
import { ActivityStatus } from './activity';

const { OPEN, INPROGRESS, COMPLETED, EMPTY } = ActivityStatus;
const base = '/qox/rir/interactions/v1';
/**
 * The range ends at the frozen moment and begins ten years earlier to the millisecond.
 */
const tenYears = 'fromdate=2015-03-10T12:00:00.000Z&todate=2025-03-10T12:00:00.000Z';

describe('ActivitiesService', () => {
  let service: ActivitiesService;
  let http: HttpTestingController;

  beforeEach(() => {
    // Only the date is faked; timers stay real, so nothing that waits on them is held up.
    vi.useFakeTimers({ toFake: ['Date'], now: new Date('2025-03-10T12:00:00Z') });
    // Hidden hints would otherwise outlast a test and hide those of the next.
    localStorage.clear();
    TestBed.configureTestingModule({ providers: [provideCustomerAndBackEnd()] });
    service = TestBed.inject(ActivitiesService);
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => {
    vi.useRealTimers();
    // Fails a test that sent a request it did not expect, which also proves that the rejected
    // document call sent none.
    http.verify();
  });

  // The first two rows differ only in the order of the statuses, yet the limit falls from 1000 to
  // 20. The third has no customer number, so the account number goes into the path, and its cursor
  // keeps '=' raw while '&' becomes %26.
  it.each([
    [
      '100',
      [OPEN, INPROGRESS],
      undefined,
      `?vcn=100&status=Open,In Progress&${tenYears}&limit=1000&displayfilter=Online`,
    ],
    [
      '100',
      [INPROGRESS, OPEN],
      undefined,
      `?vcn=100&status=In Progress,Open&${tenYears}&limit=20&displayfilter=Online`,
    ],
    [
      undefined,
      [EMPTY, COMPLETED],
      'a=&b',
      `/bavn/91?status=Empty,Completed&${tenYears}&limit=20&displayfilter=Online&cursor=a=%26b`,
    ],
  ])('asks for the activities of customer %s in %j', (vcn, status, cursor, address) => {
    logIn({ vcn, bavn: '91' });
    service.getUserActivities(status, cursor).subscribe();
    const { headers } = http.expectOne(`${base}/activities${address}`).request;
    expect([headers.get('version'), headers.get('requestId')?.length]).toEqual(['v1', 36]);
  });

  // The type is put in capitals before it is encoded: 'invoice&x=1' turns into 'INVOICE%26X%3D1',
  // and the percent signs are not encoded again. The failing answer at the end shows that the
  // confirmation swallows errors.
  it('keeps a document type and an exchange id from changing the request', () => {
    logIn({ vcn: '100' });
    service.getDocumentActivities('invoice&x=1').subscribe();
    service.confirmEmailWithSkivCustomerDataExchangeId('a/b');
    http.expectOne(`${base}/document-activities?vcn=100&documentType=INVOICE%26X%3D1`);
    http.expectOne(`${base}/update/email/confirmed/a%2Fb`).error(new ProgressEvent('error'));
  });

  it('fails at once to list documents without a customer number', async () => {
    logIn({ bavn: '91' });
    await expect(firstValueFrom(service.getDocumentActivities('invoice'))).rejects.toThrow();
  });

  describe('hints', () => {
    // The number is the hash of the account number 'abc': 97, then 31 × 97 + 98 = 3105, then 31 ×
    // 3105 + 99 = 96354.
    const key = 'hiddenProactiveHints96354';
    const roaming = { proactiveHintType: 'ROAMING', id: '1' };
    const tv = { proactiveHintType: 'TV', id: '2' };
    // Expires twelve hours after the frozen moment, so by default an entry still counts.
    const hidden = (hint: object, expirationDate = '2025-03-11T00:00:00.000Z') => ({ ...hint, expirationDate });

    // The request goes out when the promise is made, hence it can be answered before anyone awaits
    // it. The extra rank must not turn up in the result.
    function askForHint() {
      const hint = firstValueFrom(service.getProactiveHint('100'));
      http
        .expectOne('/qox/rir/interactions/v2/notifications/proactive-hints?vcn=100')
        .flush([{ ...roaming, rank: 1 }, tv]);
      return hint;
    }

    // In turn: a null id hides the whole type, another id hides nothing, two matching entries
    // leave no hint, and unreadable storage counts as empty.
    it.each([
      [JSON.stringify([hidden({ ...roaming, id: null })]), tv],
      [JSON.stringify([hidden({ ...roaming, id: '2' })]), roaming],
      [JSON.stringify([hidden(roaming), hidden(tv)]), undefined],
      ['{garbled', roaming],
    ])('gives the first that %s does not hide', async (stored, hint) => {
      logIn({ vcn: '100', bavn: 'abc' });
      localStorage.setItem(key, stored);
      expect(await askForHint()).toEqual(hint);
    });

    it('gives a hint to a customer without an account number', async () => {
      logIn({ vcn: '100' });
      expect(await askForHint()).toEqual(roaming);
    });

    // Hidden on 10 March, the first entry runs out on 9 April: it is there on 8 April and gone on
    // 10 April. The second, stored on 8 April, stays.
    it('hides a hint for 30 days, then forgets the entry', () => {
      const storage = TestBed.inject(ActivitiesBrowserLocalStorageService);
      logIn({ vcn: '100', bavn: 'abc' });
      storage.storeProactiveHintToHide(roaming);
      vi.setSystemTime('2025-04-08T12:00:00Z');
      storage.storeProactiveHintToHide(tv);
      expect(now(storage.getHiddenProactiveHints())).toMatchObject([roaming, tv]);

      vi.setSystemTime('2025-04-10T12:00:00Z');
      expect(now(storage.getHiddenProactiveHints())).toMatchObject([tv]);
      // Reads the storage itself, since the expired entry must be removed there and not merely
      // filtered from the answer.
      expect(JSON.parse(localStorage.getItem(key) ?? '')).toMatchObject([tv]);
    });
  });
});
