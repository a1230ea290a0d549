import { Location } from '@angular/common';
import { computed, DestroyRef, inject, Injectable } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, NavigationExtras, ResolveEnd, Router } from '@angular/router';
import { convertURLQueryParamsToObject, getPageElement } from '@care-core';
import { catchError, EMPTY, filter, fromEvent, map, Observable, of, Subscription, switchMap } from 'rxjs';
import { AppErrorService } from '../error/app-error.service';
import { HrefInterceptorService } from '../links/href-interceptor.service';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { NativeTrackingService } from '../native/native-tracking.service';
import { PageId, PageIdParser } from '../native/page-id';
import { PlatformService } from '../native/platform.service';
import { asFirstPage, PageHistoryService } from './page-history.service';
import { getPathFromUrl, getRootPage, isRootPage, needsCustomer } from './page-path';
import { getRouteKeyTitle } from './route-title';
import { trackedPages } from './tracked-pages';

/** The query of a page that fills the screen. */
export const withoutHeader = { nav: 'hide', changeBackground: 'true' };
/** Marks a navigation that the customer didn't make. */
const asRebuild = Symbol('as rebuild');

/** Moves between the pages. */
@Injectable({ providedIn: 'root' })
export class NavigationService {
  private readonly router = inject(Router);
  private readonly location = inject(Location);
  private readonly destroyRef = inject(DestroyRef);
  private readonly nativeBridge = inject(NativeBridgeService);
  private readonly platform = inject(PlatformService);
  private readonly tracking = inject(NativeTrackingService);
  private readonly hrefInterceptor = inject(HrefInterceptorService);
  private readonly appErrors = inject(AppErrorService);
  private readonly history = inject(PageHistoryService);
  private errorWatch?: Subscription;

  private readonly pageOpened = this.router.events.pipe(filter((event) => event instanceof NavigationEnd));
  private readonly shownParameters = toSignal(this.pageOpened.pipe(map(() => this.getQueryParametersFromWindow())), {
    initialValue: this.getQueryParametersFromWindow(),
  });

  readonly currentRoute = toSignal(this.pageOpened.pipe(map(() => this.router.url)), { initialValue: this.router.url });
  private readonly path = computed(() => getPathFromUrl(this.currentRoute()));
  readonly isRoot = computed(() => isRootPage(this.path()));
  readonly isPreWorld = computed(() => this.path() === PageId.PRE_WORLD);
  readonly isTermsAndConditions = computed(() => this.path() === PageId.TERMS_AND_CONDITIONS);
  readonly isError = computed(() => this.path() === 'error');
  /** Only another start leads on. Without any page, the native app shows one of its own. */
  readonly isDeadEnd = computed(() => ['error', PageId.NOT_SUPPORTED_CUSTOMER_TYPE, ''].includes(this.path()));

  /** Whether the header shows. */
  readonly showNav = computed(() => this.shownParameters()['nav'] !== 'hide');
  readonly getMainClass = computed(() =>
    this.shownParameters()['changeBackground'] === 'true' ? 'main--onboarding' : '',
  );
  /** The titles of the present page and of those behind it, newest first. */
  readonly titles = this.history.titles;

  readonly isAndroid = this.platform.isAndroid;
  readonly isIOS = this.platform.isIOS;
  /** Has no reader. */
  readonly currentPlatform = this.platform.currentPlatform;

  init(): void {
    this.history.init();
    this.pageOpened.subscribe(() => this.trackPage());
    // From a root page the phone's back button leads out of the app.
    this.location.subscribe(() => {
      if (this.isRoot()) this.closeApp();
    });
    fromEvent<CustomEvent<{ pageId?: string }>>(document, 'onTabButtonTapped')
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(({ detail }) => this.openTab(PageIdParser.fromString(detail.pageId)));
  }

  /** The page that the native app wants to be shown; the home page when it fails to say. */
  getPageId(): Observable<PageId> {
    return this.nativeBridge.call(NativeAction.GET_PAGE_ID).pipe(
      map(PageIdParser.fromString),
      catchError(() => of(PageId.PRE_WORLD)),
    );
  }

  /** If the app was opened at the address of a page, that page comes first, else the one that the native app wants. */
  async startNavigation(pageId: PageId): Promise<boolean> {
    const address = this.router.navigated ? undefined : this.getAddressOfPage();
    if (!address) return this.openStartPage(pageId);

    this.watchErrors();
    const isOpen = await this.router.navigateByUrl(address, { replaceUrl: true, info: asFirstPage }).catch(() => false);
    return isOpen || !!this.router.currentNavigation() || this.openStartPage(pageId);
  }

  /** The app serves residential customers only; the page for all others may be the native app's own. */
  async dispatchUser(isSupported: boolean, pageId: PageId): Promise<boolean> {
    const isPageForAllOthers = pageId === PageId.NOT_SUPPORTED_CUSTOMER_TYPE;
    // The native app may still name the page that the last customer has left by logging out.
    if (isSupported) return this.startNavigation(isPageForAllOthers ? PageId.PRE_WORLD : pageId);
    if (isPageForAllOthers) {
      return this.goTo(pageId, { queryParams: withoutHeader, replaceUrl: true, info: asFirstPage });
    }
    this.nativeBridge.call(NativeAction.OPEN_NOT_SUPPORTED_CUSTOMER_PAGE);
    return false;
  }

  /** In a list, each entry after the first is one segment, whatever it holds. */
  goTo(path: string | string[], extras?: NavigationExtras): Promise<boolean> {
    return this.router.navigate([path].flat(), extras);
  }

  goToUrl(url: string): Promise<boolean> {
    return this.router.navigateByUrl(url);
  }

  /** Opens a root page; from there no way leads back. The error page makes way for it, as another try may fail, too. */
  goToPage(pageId: PageId): Promise<boolean> {
    return this.router.navigateByUrl(`/${pageId}`, { info: asFirstPage, replaceUrl: this.isError() });
  }

  /** Leads on from the error page: each tab has a web view of its own, and only the native app knows which this is. */
  goToNamedPage(): void {
    this.getPageId()
      .pipe(filter(() => this.isError()))
      .subscribe((pageId) => void this.goToPage(pageId));
  }

  goToUrlAndSetNavTitle(path: string | string[], title: string): Promise<boolean> {
    return this.goTo(path, { queryParams: { navTitle: title } });
  }

  /** Where no page lies behind, the root page takes the place of this one. Without a header, buttons alone lead on. */
  goBack(): void {
    if (this.history.depth() > 1) this.location.back();
    else if (this.isError()) this.goToNamedPage();
    else if (this.showNav()) void this.goTo(getRootPage(this.path()), { replaceUrl: true });
  }

  /** The web site knows the pages of this app below "/vavavezir", and some more. */
  openUrl(url: string): void {
    if (url.startsWith('/vavavezir')) {
      this.goToUrl(url.replace('/vavavezir', '')).catch(() => this.openUrlInNativeBrowser(url));
    } else {
      this.openUrlInNativeBrowser(url);
    }
  }

  openUrlInNativeBrowser(url: string, external = false): void {
    this.hrefInterceptor.requestNativeOpenExternalUrl(url, external);
  }

  /** Opens another app: on iOS by its address and its store id, on Android by its package id twice. */
  openApp(address: string, storeId: string): void {
    this.nativeBridge.call(NativeAction.OPEN_APP, [address, storeId]);
  }

  closeApp(): void {
    this.nativeBridge.call(NativeAction.CLOSE_APP);
  }

  /** The page passes its guards and is made anew, so it loads its data again. It keeps its place in the history. */
  async rebuildPage(address = this.router.url): Promise<void> {
    if (!this.router.navigated) return;

    this.forgetPage();
    const isOpen = await this.router.navigateByUrl(address, { replaceUrl: true, info: asRebuild });
    if (!isOpen && !this.router.currentNavigation()) await this.goToPage(PageId.PRE_WORLD);
  }

  /** The next navigation makes its page anew, even if it is the one that shows. */
  forgetPage(): void {
    // The router keeps no component of a route table that it has been given anew. It also forgets that it has started.
    const { config, navigated } = this.router;
    this.router.resetConfig(config);
    this.router.navigated = navigated;
  }

  /** Has the native app load the page anew. Has no caller. */
  refreshApp(): void {
    this.nativeBridge.call(NativeAction.RESET_BROWSER);
  }

  getQueryParametersFromWindow(): Record<string, string> {
    return convertURLQueryParamsToObject(window.location.search);
  }

  private getAddressOfPage(): string | undefined {
    const address = this.location.path().replace('/vavavezir', '');
    return /^\/?(index\.html)?(\?|$)/.test(address) ? undefined : address;
  }

  private openStartPage(pageId: PageId): Promise<boolean> {
    const extras = { replaceUrl: true, info: asFirstPage };
    if (pageId === PageId.ONBOARDING) return this.goTo(pageId, { ...extras, queryParams: withoutHeader });

    if (pageId === PageId.PRE_WORLD) this.nativeBridge.syncLiveUpdate();
    this.watchErrors();
    return this.goTo(pageId, extras);
  }

  /**
   * Without user or customer most pages have nothing to show, so the error page takes their place: back on one of them,
   * it would only open again. Each page checks anew: its own opening may have called off that of the error page.
   */
  private watchErrors(): void {
    if (this.errorWatch) return;

    this.errorWatch = this.pageOpened
      .pipe(switchMap(() => (needsCustomer(this.path()) ? this.appErrors.catchError() : EMPTY)))
      .subscribe(() => void this.goTo('error', { replaceUrl: true }));
    // What has failed behind a page for anybody may work by now: the next page is made when it is asked for again.
    this.router.events.subscribe((event) => {
      if (!(event instanceof ResolveEnd) || needsCustomer(this.path())) return;
      if (needsCustomer(getPathFromUrl(event.urlAfterRedirects))) this.appErrors.retry();
    });
  }

  private openTab(pageId: PageId): void {
    if (this.isRoot()) {
      getPageElement()?.scrollTo({ top: 0, behavior: 'smooth' });
    } else {
      void this.goToPage(pageId);
    }
  }

  private trackPage(): void {
    if (this.router.currentNavigation()?.extras.info === asRebuild) return;

    const page = trackedPages[getRouteKeyTitle(this.router.routerState.snapshot) ?? ''];
    if (page?.path) this.tracking.page({ page: { path: page.path, cfu: 'res', module: page.module } });
  }
}
