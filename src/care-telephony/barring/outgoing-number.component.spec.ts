import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { inputBinding, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import {
  buildEmptyItemModel,
  ItemModel,
  ProductStoreService,
  UserStoreService,
  ViewStateStoreService,
} from '@care-core';
import { SessionContext, TrackingEvent, TrackingService, WindowRef } from '@front-end-library';
import { provideTranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import { OutgoingNumberComponent } from './outgoing-number.component';

const first: ItemModel = { ...buildEmptyItemModel(), id: 'V1-_-N1', description: '+41 44 000 00 11' };
const second: ItemModel = { ...buildEmptyItemModel(), id: 'V2-_-N2', description: '044 000 00 12' };

const statusAddress = '/qox/rir/telephony/outgoingnumber/anonymousstatus/v1';
const texts = 'TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.OUTGOING_NUMBER.';

describe('care-outgoing-number', () => {
  let http: HttpTestingController;
  let voipItems: ItemModel[];
  const trackEvent = vi.fn();
  const secureOpen = vi.fn();

  beforeEach(() => {
    voipItems = [first, second];
    vi.clearAllMocks();
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideTranslateService(),
        { provide: ProductStoreService, useFactory: () => ({ selectVoipItems: () => of(voipItems) }) },
        { provide: UserStoreService, useValue: { selectLegacySessionContext: () => of(SessionContext.ONLINE) } },
        { provide: ViewStateStoreService, useValue: { showFullscreenLoader: vi.fn() } },
        { provide: TrackingService, useValue: { trackEvent } },
        { provide: WindowRef, useValue: { secureOpen } },
      ],
    });
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => http.verify());

  async function open(item: ItemModel) {
    const shownItem = signal(item);
    const fixture = TestBed.createComponent(OutgoingNumberComponent, { bindings: [inputBinding('item', shownItem)] });
    const element: HTMLElement = fixture.nativeElement;
    const press = async (selector: string) => {
      element.querySelector<HTMLElement>(selector)?.click();
      await fixture.whenStable();
    };
    await fixture.whenStable();

    return {
      /** Of the switch; there is none while the setting isn't known. */
      isOn: () => element.querySelector<HTMLInputElement>('[role="switch"]')?.checked,
      text: () => element.querySelector('.body-section')?.textContent.replaceAll(texts, '').replace(/\s+/g, ' ').trim(),
      pressSwitch: () => press('[role="switch"]'),
      closeError: () => press('care-card-error button'),
      openSettings: () => press('qox-card-button button'),
      moveTo: async (next: ItemModel) => {
        shownItem.set(next);
        await fixture.whenStable();
      },
      leave: () => fixture.destroy(),
      /** Once the answers given so far have arrived. */
      settled: () => fixture.whenStable(),
    };
  }

  const loads = (number: string) => ({
    status: http.expectOne(`${statusAddress}?phoneNumber=${number}`),
    displayed: http.expectOne(`/qox/rir/telephony/outgoingnumber/numberdisplayed/v1?phoneNumber=${number}`),
  });

  function answerLoad(number: string, active: boolean, displayedOutgoingNumber = number): void {
    const { status, displayed } = loads(number);
    status.flush({ active });
    displayed.flush({ displayedOutgoingNumber });
  }

  const order = () => http.expectOne({ method: 'PUT', url: statusAddress });

  it.each([
    [true, '41440000011', 'ANONYMOUS.ACTIVE_DESCRIPTION'],
    [false, '41440000011', 'ANONYMOUS.INACTIVE_DESCRIPTION DISPLAYED_NUMBER_LABEL 044 000 00 11'],
    [false, '', 'ANONYMOUS.INACTIVE_DESCRIPTION'],
  ])('shows for a withheld number (%s) displayed as "%s": %s', async (active, displayedNumber, text) => {
    voipItems = [first];
    const card = await open(first);
    expect(card.isOn()).toBeUndefined();

    answerLoad('41440000011', active, displayedNumber);
    await card.settled();

    expect(card.isOn()).toBe(active);
    expect(card.text()).toBe(text);
  });

  async function openLoaded(item = first) {
    const card = await open(item);
    answerLoad('41440000011', false);
    await card.settled();
    return card;
  }

  it('orders the other state once, however often the switch is pressed', async () => {
    const card = await openLoaded();

    void card.pressSwitch();
    await card.pressSwitch();
    await card.moveTo({ ...first, name: 'The products were loaded again' });
    await card.pressSwitch();

    expect(trackEvent).toHaveBeenCalledWith(
      new TrackingEvent('toggle-on', 'tile-outgoing-number', 'telephony-barring', 'anonymous-status'),
    );
    expect(card.isOn()).toBe(false);
    const running = order();
    expect(running.request.body).toEqual({ assetId: 'V1', phoneNumber: '41440000011', active: true });
    running.flush({});
    await card.settled();
    expect(card.isOn()).toBe(true);
    expect(card.text()).toContain('ANONYMOUS.ACTIVE_DESCRIPTION');
  });

  it.each([
    ['status', 403, 'SHARED_FRONTEND.CARD.NOT_AUTHORIZED.DESCRIPTION'],
    ['displayed', 500, 'SHARED_FRONTEND.CARD.INITIAL_ERROR'],
    ['order', 403, 'SHARED_FRONTEND.CARD.NOT_AUTHORIZED.DESCRIPTION'],
    ['order', 500, 'SHARED_FRONTEND.CARD.PROCESS_ERROR'],
  ] as const)(
    'shows no setting after a failure (%s, %i) and loads again when that is closed',
    async (what, status, text) => {
      const card = what === 'order' ? await openLoaded() : await open(first);
      if (what === 'order') await card.pressSwitch();
      const request = what === 'order' ? order() : loads('41440000011')[what];
      request.flush(null, { status, statusText: 'Failed' });
      await card.settled();
      expect(card.text()).toBe(text);
      expect(card.isOn()).toBeUndefined();

      await card.closeError();
      answerLoad('41440000011', true);
      await card.settled();
      expect(card.isOn()).toBe(true);
    },
  );

  it('keeps the answers of two numbers apart', async () => {
    const card = await open(first);
    const { status } = loads('41440000011');
    await card.moveTo(second);
    expect(status.cancelled).toBe(true);
    answerLoad('41440000012', false);
    await card.settled();

    await card.pressSwitch();
    const orderForSecond = order();
    await card.moveTo(first);
    answerLoad('41440000011', false);
    await card.settled();
    orderForSecond.flush(null, { status: 500, statusText: 'Failed' });
    await card.settled();

    expect(card.isOn()).toBe(false);
    await card.pressSwitch();
    expect(order().request.body).toMatchObject({ phoneNumber: '41440000011', active: true });
  });

  it('lets an order run on when the customer leaves, and shows its outcome to who comes back', async () => {
    const card = await openLoaded();
    await card.pressSwitch();
    card.leave();
    const running = order();
    expect(running.cancelled).toBe(false);

    const next = await open(first);
    http.expectNone(({ method }) => method === 'GET');
    running.flush({});
    answerLoad('41440000011', true);
    await next.settled();

    expect(next.isOn()).toBe(true);
  });

  it('leads customers with several numbers to the settings in the portal', async () => {
    const card = await openLoaded();

    await card.openSettings();

    expect(secureOpen).toHaveBeenCalledExactlyOnceWith(
      expect.stringMatching(/accordion=callerId.*phoneNumber=%2B41%2044%20000%2000%2011/),
      '_self',
    );
  });
});
