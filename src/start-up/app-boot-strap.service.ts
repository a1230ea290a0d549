import { createEnvironmentInjector, DestroyRef, EnvironmentInjector, inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import {
  AppErrorService,
  AuthService,
  DevMenuService,
  hintSetting,
  HrefInterceptorService,
  LanguageService,
  mainNumberSetting,
  NativeTokenResponse,
  NavigationService,
  PageHistoryService,
  SettingsService,
} from '@app-shell';
import {
  CustomerStoreService,
  ErrorService,
  loggedOut,
  PreSelectCustomerService,
  refreshed,
  UserStoreService,
  ViewStateStoreService,
} from '@care-core';
import { SystemEnvironmentService } from '@front-end-library';
import { Store } from '@ngrx/store';
import {
  combineLatest,
  debounceTime,
  filter,
  finalize,
  from,
  fromEvent,
  map,
  merge,
  Observable,
  race,
  skip,
  Subject,
  Subscription,
  switchMap,
  take,
  tap,
  throttleTime,
  timer,
} from 'rxjs';

/** In milliseconds. The phone may tell in several ways that the customer is back. */
const ONE_RETURN = 1000;

/** In milliseconds. A phone that doesn't tell its language holds nothing up. */
const LONGEST_WAIT_FOR_LANGUAGE = 1000;

/** Brings the first page and the customer's data. */
@Injectable({ providedIn: 'root' })
export class AppBootStrapService {
  private readonly injector = inject(EnvironmentInjector);
  private readonly destroyRef = inject(DestroyRef);
  private readonly store = inject(Store);
  private readonly authService = inject(AuthService);
  private readonly navigationService = inject(NavigationService);
  private readonly pageHistoryService = inject(PageHistoryService);
  private readonly languageService = inject(LanguageService);
  private readonly hrefInterceptorService = inject(HrefInterceptorService);
  private readonly settingsService = inject(SettingsService);
  private readonly viewStateStoreService = inject(ViewStateStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly preSelectCustomerService = inject(PreSelectCustomerService);
  private readonly systemEnvironmentService = inject(SystemEnvironmentService);
  private readonly devMenuService = inject(DevMenuService);
  private readonly errorService = inject(ErrorService);
  private readonly appErrorService = inject(AppErrorService);
  /** The phone has asked for a refresh, and the same customer is still logged in. */
  private readonly sessionConfirmed = new Subject<void>();
  /** Set from the log-in to the log-out. */
  private customerWatch?: Subscription;
  private isCustomerKnown = false;
  private ownerVcn?: string;

  /** Once for each load of the page. Ends when the first language is there, and with it something to show. */
  init(): Promise<void> {
    this.navigationService.init();
    this.hrefInterceptorService.init();
    this.authService.onLogOut.subscribe(() => this.forgetCustomer());
    fromEvent(document, 'refresh')
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => this.refresh());
    this.watchReturns()
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => {
        // What has failed in a tunnel goes on by itself at its end.
        if (this.navigationService.isError()) this.refresh();
        else if (this.customerWatch) this.store.dispatch(refreshed());
      });
    const firstLanguage = this.languageService.init();
    if (!this.systemEnvironmentService.isProductionEnvironment()) this.devMenuService.init();
    this.start();
    return firstLanguage;
  }

  /** Everything is asked at once; nothing waits for an answer that it doesn't need. */
  start(): void {
    this.viewStateStoreService.showFullscreenLoader(true);
    combineLatest([
      this.authService.getAuthTokens().pipe(tap((tokens) => this.loadCustomer(tokens))),
      this.navigationService.getPageId(),
    ])
      .pipe(
        switchMap(([tokens, pageId]) => this.navigationService.dispatchUser(isServed(tokens), pageId)),
        finalize(() => this.viewStateStoreService.hideFullscreenLoader()),
      )
      .subscribe({
        error: (error: unknown) => {
          console.error(error);
          this.errorService.setErrorText('The app could not start');
        },
      });
  }

  /** The native app may have logged somebody in or out meanwhile, without loading the page anew. */
  private refresh(): void {
    this.authService.getAuthTokens().subscribe({
      next: (tokens) => {
        if (this.hasCustomerLeft(tokens)) this.forgetCustomer();
        if (this.navigationService.isDeadEnd() || (tokens.isLoggedIn && !this.customerWatch)) return this.start();
        this.sessionConfirmed.next();
        void this.navigationService.rebuildPage();
      },
      error: (error: unknown) => console.error(error),
    });
  }

  private hasCustomerLeft({ isLoggedIn, isValid, representsOwnerVcn }: NativeTokenResponse): boolean {
    const isSomebodyElse = isValid && !!this.ownerVcn && representsOwnerVcn !== this.ownerVcn;
    return !!this.customerWatch && (!isLoggedIn || isSomebodyElse);
  }

  /** With expired tokens this fails, and the error page offers another try. */
  private loadCustomer(tokens: NativeTokenResponse): void {
    if (!tokens.isLoggedIn || !isServed(tokens)) return;

    this.ownerVcn ||= tokens.representsOwnerVcn;
    this.userStoreService.loadUser();
    this.customerWatch ??= this.watchCustomer();
  }

  /** From now on, customer and products follow each user. The products' heavy code comes while the back end is asked. */
  private watchCustomer(): Subscription {
    return merge(
      this.selectCustomer().pipe(tap((vcn) => this.settingsService.setItem('vcn', vcn))),
      this.customerStoreService.selectCustomer().pipe(tap(() => (this.isCustomerKnown = true))),
      from(import('./product-store')).pipe(
        tap(({ provideProductStore }) => createEnvironmentInjector([provideProductStore()], this.injector)),
      ),
    )
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe();
  }

  /** The customer is back from another app, a portal or a tunnel, or speaks another language now. */
  private watchReturns(): Observable<unknown> {
    const returns = merge(
      this.sessionConfirmed,
      fromEvent(document, 'resume'),
      fromEvent(document, 'online'),
      // It belongs to the start, too.
      fromEvent(window, 'viewDidAppear').pipe(filter(() => !this.isStartUnderWay())),
    ).pipe(
      switchMap(() => race(this.languageService.followSetting(), timer(LONGEST_WAIT_FOR_LANGUAGE))),
      filter(() => navigator.onLine),
      throttleTime(ONE_RETURN),
    );
    return merge(returns, this.languageService.onLanguageChange().pipe(skip(1))).pipe(debounceTime(0));
  }

  private isStartUnderWay(): boolean {
    return !!this.customerWatch && !this.isCustomerKnown && !this.appErrorService.getError();
  }

  private selectCustomer(): Observable<string> {
    this.customerStoreService.dispatchLoadCustomer();
    return combineLatest([
      this.customerStoreService.selectCustomerVcn(),
      this.preSelectCustomerService.preSelectCustomer(),
    ]).pipe(
      take(1),
      map(([vcn]) => vcn),
    );
  }

  private forgetCustomer(): void {
    this.customerWatch?.unsubscribe();
    this.customerWatch = undefined;
    this.isCustomerKnown = false;
    this.ownerVcn = undefined;
    this.settingsService.removeItem('vcn');
    this.settingsService.removeItem(mainNumberSetting);
    this.settingsService.removeItem(hintSetting);
    this.navigationService.forgetPage();
    this.pageHistoryService.forgetPagesBehind();
    this.store.dispatch(loggedOut());
  }
}

/** Only valid tokens can tell that a customer is not served. */
const isServed = ({ isValid, isCustomerTypeSupported }: NativeTokenResponse) => !isValid || isCustomerTypeSupported;
