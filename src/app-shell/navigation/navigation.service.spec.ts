/*
 * Drives the navigation service through Angular's router with a small route table, while the
 * bridge and the error service are stubs. The tests move by the service's methods, through the
 * browser history or by a tapped tab, then compare the address, the titles and the calls that
 * reached the stubs. Set-up runs anew before each test, so history and error watch start empty.
 */
import { Location } from '@angular/common';
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import {
  GuardsCheckEnd,
  NavigationEnd,
  provideRouter,
  Router,
  withDisabledInitialNavigation,
  withRouterConfig,
} from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import { filter, firstValueFrom, of, Subject, throwError } from 'rxjs';
import { AppErrorService } from '../error/app-error.service';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { PageId } from '../native/page-id';
import { NavigationService } from './navigation.service';
import { PageHistoryService } from './page-history.service';

@Component({ template: '' })
class PageComponent {}

const page = (path: string, data?: Record<string, unknown>) => ({ path, data, component: PageComponent });

describe('NavigationService', () => {
  const call = vi.fn();
  const syncLiveUpdate = vi.fn();
  const retry = vi.fn();
  let errors: Subject<unknown>;
  let navigation: NavigationService;
  let router: Router;

  beforeEach(async () => {
    // The default answer names no page, which `getPageId` turns into the home page.
    call.mockReset().mockReturnValue(of(null));
    syncLiveUpdate.mockReset();
    errors = new Subject();
    // Reloading the same address must be switched on, because `rebuildPage` navigates to the
    // address that already shows, which the router ignores by default.
    TestBed.configureTestingModule({
      providers: [
        provideRouter(
          [
            page('products', { title: 'PRODUCTS' }),
            page('products/preview', { title: 'PRODUCTS' }),
            page('preworld', { title: 'HOME' }),
            page('onboarding', { title: 'ONBOARDING' }),
            page('app-settings', { title: 'SETTINGS' }),
            page('app-settings/language', { title: 'LANGUAGE' }),
            page('data', { title: 'PROFILE.PERSONAL_DATA.TITLE', keepKey: true }),
            page('error', { routeId: 'ERROR' }),
            page('help'),
            page('help/all-subjects'),
            page('products/mail'),
            page('dashboard/mail/help'),
            page('untitled'),
            {
              path: 'parent',
              data: { title: 'PARENT.TITLE', keepKey: true },
              children: [page('plain'), page('titled', { title: 'CHILD' }), page('named', { routeId: 'ID' })],
            },
            { ...page('closing'), canActivate: [() => !router.url.includes('closing')] },
            { ...page('closed'), canActivate: [() => false] },
            { ...page('moved'), canActivate: [() => TestBed.inject(Router).parseUrl('/untitled')] },
          ],
          withDisabledInitialNavigation(),
          withRouterConfig({ onSameUrlNavigation: 'reload' }),
        ),
        { provide: AppErrorService, useValue: { catchError: () => errors, retry } },
        { provide: NativeBridgeService, useValue: { call, syncLiveUpdate } },
      ],
    });
    navigation = TestBed.inject(NavigationService);
    router = TestBed.inject(Router);
    // Must come before the first navigation, or the history and the tracking would miss it.
    navigation.init();
    // Supplies the outlet but opens no page, so `router.navigated` is still false and a test can
    // set the address that `startNavigation` reads.
    await RouterTestingHarness.create();
  });

  // Puts position and key into one text, so "2 TITLES.SETTINGS" checks both.
  const titles = () => navigation.titles().map(({ key, state }) => `${state} ${key}`);
  const goThroughHistory = async (steps: number) => {
    // Listens before the history moves, so that the event can't be missed. A navigation that is
    // refused would never end this wait.
    const nextPage = firstValueFrom(router.events.pipe(filter((event) => event instanceof NavigationEnd)));
    TestBed.inject(Location).historyGo(steps);
    await nextPage;
  };
  const goBack = () => goThroughHistory(-1);
  const tapTab = (pageId: string) =>
    document.dispatchEvent(new CustomEvent('onTabButtonTapped', { detail: { pageId } }));

  it('keeps the titles of the pages behind, whatever happened in between', async () => {
    await navigation.startNavigation(PageId.PRODUCTS);
    await navigation.goTo('app-settings');
    // Neither the refused page nor the unknown address may take a position. `untitled` does take
    // the third, but adds no title.
    await navigation.goTo('closed');
    await navigation.goToUrl('/no/such/page').catch(() => null);
    await navigation.goTo('untitled');
    expect(titles()).toEqual(['2 TITLES.SETTINGS', '1 TITLES.PRODUCTS']);

    // Back from position 3 to 2, so the next page becomes 3 again. The same path without
    // `navTitle` is another address and becomes 4 with its own title.
    await goBack();
    await navigation.goToUrlAndSetNavTitle('data', 'Anna');
    await navigation.goTo('data');
    expect(titles()).toEqual(['4 PROFILE.PERSONAL_DATA.TITLE', '3 Anna', '2 TITLES.SETTINGS', '1 TITLES.PRODUCTS']);

    await goThroughHistory(-3);
    expect(titles()).toEqual(['1 TITLES.PRODUCTS']);
    // Going forward from 1 to 3 must bring back "Anna", a title that was given at run time.
    await goThroughHistory(2);
    expect(titles()).toEqual(['3 Anna', '2 TITLES.SETTINGS', '1 TITLES.PRODUCTS']);
  });

  // A child without a title takes over the parent's, key unchanged. Its own title or `routeId`
  // wins and gets the prefix in spite of the parent's `keepKey`. Of two `navTitle` values the
  // first counts.
  it.each([
    ['/parent/plain', 'PARENT.TITLE'],
    ['/parent/titled', 'TITLES.CHILD'],
    ['/parent/named', 'TITLES.ID'],
    ['/parent/titled?navTitle=One&navTitle=Two', 'One'],
  ])('gives %s the title %s', async (url, key) => {
    await navigation.goToUrl(url);
    expect(titles()).toEqual([`1 ${key}`]);
  });

  it('makes a page anew in its place, and leaves one that has been closed meanwhile', async () => {
    await navigation.startNavigation(PageId.PRE_WORLD);
    await navigation.goToUrl('/products?a=b#c');
    // The router places the page's element right after its outlet; another element there proves
    // that the page was made anew.
    const before = document.querySelector('router-outlet + *');
    call.mockClear();
    await navigation.rebuildPage();
    expect(document.querySelector('router-outlet + *')).not.toBe(before);
    expect([router.url, ...titles()]).toEqual(['/products?a=b#c', '2 TITLES.PRODUCTS', '1 TITLES.HOME']);
    // A rebuild is no visit: `trackPage` skips it.
    expect(call).not.toHaveBeenCalled();

    // The guard lets this page open, but refuses once the address already contains "closing". The
    // rebuild therefore fails and the home page opens.
    await navigation.goTo('closing');
    await navigation.rebuildPage();
    expect(router.url).toBe('/preworld');
  });

  it('knows where the next page comes from', async () => {
    const history = TestBed.inject(PageHistoryService);
    await navigation.startNavigation(PageId.PRODUCTS);
    const directions: number[] = [];
    router.events.subscribe((event) => {
      if (event instanceof GuardsCheckEnd) directions.push(history.getDirection());
    });
    await navigation.goTo('app-settings');
    await navigation.goTo('moved');
    await navigation.goTo('data', { replaceUrl: true });
    await goBack();
    await navigation.goTo('app-settings/language');
    await navigation.goToPage(PageId.PRE_WORLD);
    // Each number is the new position less the old one. The positions run 1, 2, 3, 3, 2, 3, 1, so
    // the last step gives -2. The redirect from `moved` counts once.
    expect(directions).toEqual([1, 1, 0, -1, 1, -2]);
  });

  it.each([
    ['/products?x=1', true],
    ['/products/preview', true],
    ['/app-settings/language', false],
    ['/error', false],
  ])('counts %s as a root page: %s', async (url, expected) => {
    await navigation.goToUrl(url);
    expect(navigation.isRoot()).toBe(expected);
  });

  it('opens a tapped tab anew, unless a root page shows', async () => {
    await navigation.startNavigation(PageId.PRE_WORLD);
    const scrollTo = vi.fn();
    Object.assign(document.querySelector('router-outlet + *') ?? {}, { scrollTo });
    tapTab('products');
    expect(scrollTo).toHaveBeenCalledExactlyOnceWith({ top: 0, behavior: 'smooth' });
    // On a root page the tap only scrolls, even when it names another tab.
    expect(router.currentNavigation()).toBeNull();

    await navigation.goTo('app-settings');
    tapTab('Products');
    // `openTab` doesn't hand out its promise, so the test has to wait for the result. Position 1
    // shows that nothing lies behind the tab's page.
    await vi.waitFor(() => expect(titles()).toEqual(['1 TITLES.PRODUCTS']));
  });

  it.each([
    ['/products/mail?x=1', '/products'],
    ['/dashboard/mail/help', '/products'],
    ['/help/all-subjects', '/help'],
    ['/app-settings/language', '/preworld'],
    ['/error', '/products'],
  ])('leads back from %s, when it is the first page, to %s', async (address, rootPage) => {
    // Only the error page asks the phone where to go; the other rows find their root page from the
    // path.
    call.mockReturnValue(of(PageId.PRODUCTS));
    TestBed.inject(Location).replaceState(address);
    await navigation.startNavigation(PageId.PRE_WORLD);
    await navigation.goTo('untitled');
    navigation.goBack();
    await vi.waitFor(() => expect(router.url).toBe(address));

    navigation.goBack();
    await vi.waitFor(() => expect(router.url).toBe(rootPage));
    // The root page has replaced the first entry. Had it been pushed, the entry ahead would be
    // gone and this step would lead nowhere.
    await goThroughHistory(1);
    expect(router.url).toBe('/untitled');
  });

  it('leaves the customer where he has gone from the error page before the phone has named a page', async () => {
    // Holds the answer back until the customer has moved on; by then `isError` is false and the
    // answer is dropped.
    const pageId = new Subject<string>();
    call.mockReturnValue(pageId);
    await navigation.goTo('error');
    navigation.goBack();
    await navigation.goTo('help');
    pageId.next('products');
    expect(router.currentNavigation()).toBeNull();
  });

  it('closes the app when the phone leads back from a root page', async () => {
    await navigation.startNavigation(PageId.PRODUCTS);
    await navigation.goTo('app-settings');
    await goBack();
    // The page being left decides, not the one being reached: `isRoot` changes only when the
    // navigation has ended, so it still speaks for `app-settings` here.
    expect(call).not.toHaveBeenCalledWith(NativeAction.CLOSE_APP);

    await navigation.goTo('preworld');
    await goBack();
    expect(call).toHaveBeenCalledWith(NativeAction.CLOSE_APP);
  });

  // Empty addresses and `index.html` name no page, while a refused or unknown one gives way to the
  // phone's page. Updates are fetched only when the home page opens as the start page: the third
  // row names it too, but its address wins.
  it.each([
    ['', PageId.PRE_WORLD, '/preworld', 1],
    ['/index.html', PageId.PRODUCTS, '/products', 0],
    ['/vavavezir/app-settings?x=a%20b', PageId.PRE_WORLD, '/app-settings?x=a%20b', 0],
    ['/closed', PageId.PRODUCTS, '/products', 0],
    ['/no/such/page', PageId.PRODUCTS, '/products', 0],
  ])('starts at "%s"', async (address, pageId, expected, updates) => {
    TestBed.inject(Location).replaceState(address);
    await navigation.startNavigation(pageId);
    expect(router.url).toBe(expected);
    expect(syncLiveUpdate).toHaveBeenCalledTimes(updates);
  });

  it('takes the home page when the phone fails to name one', async () => {
    call.mockReturnValue(throwError(() => 'failed'));
    expect(await firstValueFrom(navigation.getPageId())).toBe(PageId.PRE_WORLD);
  });

  it('shows load errors from the first page on, but not during the onboarding', async () => {
    await navigation.startNavigation(PageId.ONBOARDING);
    expect(router.url).toBe('/onboarding?nav=hide&changeBackground=true');
    // The onboarding opens before `watchErrors` is reached.
    expect(errors.observed).toBe(false);

    await navigation.startNavigation(PageId.PRODUCTS);
    await navigation.startNavigation(PageId.PRODUCTS);
    // Starting twice must not watch twice, or one error would open the error page two times.
    expect(errors.observers).toHaveLength(1);
    await navigation.goTo('help/all-subjects');
    expect(errors.observed).toBe(false);
    expect(retry).not.toHaveBeenCalled();
    // Leaving a page that works without a customer for one that needs one triggers the retry.
    await navigation.goTo('products/mail');
    expect(retry).toHaveBeenCalledOnce();
    errors.next(new Error());
    await vi.waitFor(() => expect(router.url).toBe('/error'));

    // The error page replaced `products/mail`, and this page replaces the error page. One step
    // back therefore skips both.
    await navigation.goToPage(PageId.PRODUCTS);
    await goBack();
    expect(router.url).toBe('/help/all-subjects');
  });
});
