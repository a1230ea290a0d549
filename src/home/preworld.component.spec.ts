import { TestBed } from '@angular/core/testing';
import { By } from '@angular/platform-browser';
import { MainNumberService, NativeBridgeService } from '@app-shell';
import { phone } from '@app-shell/testing';
import {
  buildEmptyItemModel,
  ItemModel,
  ProactiveHintStoreService,
  provideNotificationsStore,
  provideProactiveHintStore,
  refreshed,
  removeCustomer,
} from '@care-core';
import { logIn, now } from '@care-core/testing';
import { provideUsageStore } from '@care-mobile';
import { answer, openCard } from '@front-end-library/testing';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { NEVER, of, throwError } from 'rxjs';
import { PieChartComponent } from './main-number/pie-chart.component';
import { NotificationBoxComponent } from './notifications/notification-box.component';
import { NotificationsService } from './notifications/notifications.service';
import { PreworldComponent } from './preworld.component';
import { ShopBannerComponent } from './shop/shop-banner.component';
import { ShopBannerService } from './shop/shop-banner.service';
import { setUpHome } from './testing';

let mainNumber: ItemModel | null;

beforeEach(() => {
  mainNumber = null;
  vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue(null);
  setUpHome(provideNotificationsStore(), provideProactiveHintStore(), provideUsageStore(), {
    provide: MainNumberService,
    useValue: { hasMobileNumber: () => of(true), getMainNumber: () => of(mainNumber) },
  });
  logIn({ vcn: '100', bavn: '9100', fullName: 'Ca$$h $& Co' });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe('the main number', () => {
  const unit = { name: 'Data', type: 'SUBSCRIPTION', initialQuantity: 3, remainingQuantity: 2 };
  const freeunits = [
    { ...unit, text: '<colorize>2 GB</colorize> left<img src="x" onerror="alert(1)">' },
    { ...unit, unlimited: true },
    { ...unit, type: 'DATA_PACKAGE' },
  ];
  const usage = { freeunitAreas: [{ type: 'SWITZERLAND', freeunitGroups: [{ freeunits }] }] };

  function comeBackWith(subscriptionId: string): void {
    mainNumber = { ...buildEmptyItemModel(), name: '41790000001', iconClass: 'icon-smartphone', subscriptionId };
    TestBed.inject(Store).dispatch(refreshed());
  }

  it('has a ring for each limited unit of its plan', () => {
    const page = openCard(PreworldComponent);
    expect(page.find('kiv-select-phonenumber')).not.toBeNull();
    comeBackWith('MS1');
    answer('/MS1/freeunits', usage);

    expect(page.find('kiv-select-phonenumber')).toBeNull();
    expect(page.text('kiv-mobile-mini-hub')).toBe(
      'Mobile devices 079 000 00 01 Data 2 GB left Data packages and options',
    );
    expect(page.text('kiv-mobile-mini-hub .row__second span')).toBe('2 GB');
    expect(page.icons('kiv-mobile-mini-hub vyn-icon')[0]).toBe('icon-smartphone');
    const ring = page.fixture.debugElement.query(By.directive(PieChartComponent))
      .componentInstance as PieChartComponent;
    expect(ring.percentage()).toBe(66);
    expect(page.find('[onerror]')).toBeNull();
  });

  it('has its rings at once for who comes home again', () => {
    openCard(PreworldComponent);
    comeBackWith('MS1');
    answer('/MS1/freeunits', usage);
    expect(openCard(PreworldComponent).text('kiv-mobile-mini-hub')).toContain('2 GB left');
  });

  it('keeps its rings while it is asked again, and never lends them to another', () => {
    vi.spyOn(console, 'error').mockReturnValue();
    const page = openCard(PreworldComponent);
    comeBackWith('MS1');
    answer('/MS1/freeunits', usage);
    comeBackWith('MS1');
    expect(page.find('kiv-mobile-mini-hub')).not.toBeNull();
    answer('/MS1/freeunits', 503);
    expect(page.find('kiv-mobile-mini-hub')).not.toBeNull();

    comeBackWith('MS2');
    expect(page.find('kiv-mobile-mini-hub')).toBeNull();
    expect(page.find('.line-to-come')).not.toBeNull();
    answer('/MS2/freeunits', 500);
    expect(page.find('kiv-mobile-mini-hub, kiv-select-phonenumber, .line-to-come')).toBeNull();
    comeBackWith('MS2');
    expect(page.find('.line-to-come')).toBeNull();
    answer('/MS2/freeunits', usage);
    expect(page.find('kiv-mobile-mini-hub')).not.toBeNull();
  });

  it('waits for no usage of a customer without a number', () => {
    logIn({ bavn: '9104' });
    TestBed.inject(Store).dispatch(removeCustomer());
    const page = openCard(PreworldComponent);
    comeBackWith('MS1');
    expect(page.find('kiv-bills-widget')).not.toBeNull();
    expect(page.find('.line-to-come')).toBeNull();
  });
});

it.each([
  ['', 'Ca$$h $& Co, {name}'],
  ['closed', ''],
])('with the setting "%s" the hint reads "%s", on a later visit before the phone answers', (setting, title) => {
  phone().settings.set('proactive_hint', setting);
  TestBed.inject(ProactiveHintStoreService).loadProactiveHint();
  answer('/proactive-hints', [{ id: '1', title: '{name}, {name}', text: '' }]);
  expect(openCard(PreworldComponent).text('kiv-proactive-hint h2')).toBe(title);

  vi.spyOn(TestBed.inject(NativeBridgeService), 'call').mockReturnValue(NEVER);
  expect(openCard(PreworldComponent).text('kiv-proactive-hint h2')).toBe(title);
});

it('makes room for a hint, unless something below may be under a finger: then on the next visit', () => {
  const [untouched, touched] = [openCard(PreworldComponent), openCard(PreworldComponent)];
  touched.find('kiv-bills-widget')?.dispatchEvent(new Event('pointerdown', { bubbles: true }));
  TestBed.inject(ProactiveHintStoreService).loadProactiveHint();
  answer('/proactive-hints', [{ id: '1', title: 'New', text: '' }]);

  const pages = [untouched, touched, openCard(PreworldComponent)];
  expect(pages.map(({ text }) => text('kiv-proactive-hint h2'))).toEqual(['New', 'New', 'New']);
  const heights = pages.map(({ find }) => find('kiv-progressive-image')?.style.height);
  expect(heights).toEqual(['315px', '240px', '315px']);
});

it('lets the greeting be read before notifications come, and shows them at once on the next visit', () => {
  const page = openCard(PreworldComponent);
  answer('/prioritize', { notifications: [{ status: 'NEEDS_ATTENTION' }] });
  expect(page.find('.follows-greeting')).not.toBeNull();
  expect(openCard(PreworldComponent).find('.follows-greeting')).toBeNull();
});

it('puts words in place of a notification’s codes', () => {
  const notification = {
    status: 'NEEDS_ATTENTION',
    subTitle: { label: '', value: 'ORDER' },
    descriptionOne: { label: 'NEW Date', value: 'Order 1' },
    descriptionTwo: { label: 'STATUS', value: 'NO_SUCH_CODE' },
  };
  answer('/prioritize', { notifications: [notification] });
  const notificationItem = now(TestBed.inject(NotificationsService).getTranslatedNotifications())?.[0];
  const box = openCard(NotificationBoxComponent, { notificationItem });

  expect([box.text('h2'), box.text('p')]).toEqual(['Order', 'New date: Order 1 Status: NO_SUCH_CODE']);
  expect(box.find('.card--message-important')).not.toBeNull();
});

it('speaks of notifications in the language that was chosen in another tab meanwhile', () => {
  const subjects: (string | undefined)[] = [];
  TestBed.inject(NotificationsService)
    .getTranslatedNotifications()
    .subscribe(([item]) => subjects.push(item?.subTitle?.value));
  answer('/prioritize', { notifications: [{ title: '', status: 'WAITING', subTitle: { label: '', value: 'ORDER' } }] });

  const translate = TestBed.inject(TranslateService);
  translate.setTranslation('fr', { NOTIFICATIONS: { ORDER: 'Commande' } });
  translate.use('fr');
  expect(subjects).toEqual([undefined, 'Order', 'Commande']);
});

it('dates a notification on the day on which the customer looks at it', () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 0, 31, 22) });
  const box = openCard(NotificationBoxComponent, { notificationItem: { title: '', status: 'WAITING' } });
  expect(box.text('time')).toBe('31.01.2026');
  vi.setSystemTime(new Date(2026, 1, 1, 7));
  TestBed.inject(Store).dispatch(refreshed());
  expect(box.text('time')).toBe('01.02.2026');
});

describe('the shop banner', () => {
  it('is asked for until there is one, which then serves every language', () => {
    const banners = TestBed.inject(ShopBannerService);
    const ask = () => now(banners.getShopBanner());
    vi.spyOn(TestBed.inject(NativeBridgeService), 'call')
      .mockReturnValueOnce(of(''))
      .mockReturnValueOnce(of('no JSON'))
      .mockReturnValueOnce(throwError(() => 'failed'))
      .mockReturnValueOnce(of(JSON.stringify({ en: { 'card-l': 'l.png' }, fr: { 'card-m': 'fr.png' } })));

    expect([ask(), ask(), ask(), ask()]).toEqual([null, null, null, null]);
    TestBed.inject(TranslateService).use('fr');
    expect(ask()?.mCard).toBe('fr.png');
  });

  it.each([
    ['l.png', 'm.png 750w, l.png 1080w, xl.png 1200w'],
    ['', 'm.png 750w'],
  ])('with the large picture "%s" offers %s, and counts views and taps', (lCard, srcset) => {
    const shopBanner = { mCard: 'm.png', lCard, xlCard: 'xl.png', link: '#offer', trackingId: 'offer' };
    const banner = openCard(ShopBannerComponent, { shopBanner });
    banner.press('a');

    expect(banner.find<HTMLImageElement>('img')?.srcset).toBe(srcset);
    expect(banner.events()).toEqual(['view home view offer', 'click home click offer']);
  });
});
