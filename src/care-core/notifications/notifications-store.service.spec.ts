import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Store } from '@ngrx/store';
import { loggedOut } from '../store/log-out';
import { logIn, now, provideCustomerAndBackEnd } from '../testing';
import { NotificationsStoreService } from './notifications-store.service';
import { provideNotificationsStore } from './notifications.store';
import { ProactiveHintStoreService } from './proactive-hint-store.service';
import { provideProactiveHintStore } from './proactive-hint.store';

const prioritize = '/qox/rir/interactions/v1/notifications/prioritize';
const hintsUrl = '/qox/rir/interactions/v2/notifications/proactive-hints?vcn=100';
const customer = { vcn: '100', bavn: '91' };

describe('notifications and the hint in their place', () => {
  let notifications: NotificationsStoreService;
  let hints: ProactiveHintStoreService;
  let http: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideCustomerAndBackEnd(), provideNotificationsStore(), provideProactiveHintStore()],
    });
    notifications = TestBed.inject(NotificationsStoreService);
    hints = TestBed.inject(ProactiveHintStoreService);
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => http.verify());

  it.each([
    [customer, '?vcn=100'],
    [{ bavn: '91' }, '/bavn/91'],
  ])('load with the customer %j, and not before', (who, address) => {
    notifications.loadNotifications();
    expect([now(notifications.isLoading()), now(notifications.hasNotifications())]).toEqual([true, null]);

    logIn(who);
    http.expectOne(prioritize + address).flush({ notifications: [{ title: 'ORDER' }] });
    expect(now(notifications.getNotifications())).toEqual({ notifications: [{ title: 'ORDER' }] });
    expect(now(notifications.hasNotifications())).toBe(true);
    expect([now(hints.isLoading()), now(hints.isProactiveHintVisible())]).toEqual([false, false]);
  });

  it.each([200, 500])('give way to a hint when there are none (%i), until it is closed', (status) => {
    logIn(customer);
    http.expectOne(`${prioritize}?vcn=100`).flush({ notifications: [] }, { status, statusText: '-' });
    http.expectOne(hintsUrl).flush([{ id: '1' }]);
    expect([now(notifications.isLoading()), now(hints.isProactiveHintVisible())]).toEqual([false, true]);

    hints.userCloseProactiveHint();
    hints.loadProactiveHint();
    http.expectOne(hintsUrl).flush([{ id: '2' }]);
    expect([now(hints.isProactiveHintVisible()), now(hints.selectProactiveHint())?.id]).toEqual([false, '2']);
  });

  it('drop an earlier request, and ask nothing for a customer who has logged out', () => {
    logIn(customer);
    notifications.loadNotifications();
    const [first, second] = http.match(`${prioritize}?vcn=100`);
    expect([first.cancelled, second.cancelled]).toEqual([true, false]);

    TestBed.inject(Store).dispatch(loggedOut());
    notifications.loadNotifications();
    hints.loadProactiveHint();
    expect(second.cancelled).toBe(true);
  });
});
