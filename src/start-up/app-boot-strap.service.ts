import { createEnvironmentInjector, EnvironmentInjector, inject, Injectable } from '@angular/core';
import {
  AuthService,
  HrefInterceptorService,
  LanguageService,
  mainNumberSetting,
  NativeTokenResponse,
  NavigationService,
  PageId,
  RefreshService,
  SettingsService,
} from '@app-shell';
import {
  CustomerStoreService,
  loggedOut,
  PreSelectCustomerService,
  UserStoreService,
  ViewStateStoreService,
} from '@care-core';
import { Store } from '@ngrx/store';
import { combineLatest, finalize, from, map, Observable, switchMap, take, takeUntil, tap } from 'rxjs';

/** Brings the first page and the customer's data. */
@Injectable({ providedIn: 'root' })
export class AppBootStrapService {
  private readonly injector = inject(EnvironmentInjector);
  private readonly store = inject(Store);
  private readonly authService = inject(AuthService);
  private readonly navigationService = inject(NavigationService);
  private readonly languageService = inject(LanguageService);
  private readonly hrefInterceptorService = inject(HrefInterceptorService);
  private readonly refreshService = inject(RefreshService);
  private readonly settingsService = inject(SettingsService);
  private readonly viewStateStoreService = inject(ViewStateStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly preSelectCustomerService = inject(PreSelectCustomerService);

  /** Once for each load of the page. Ends when the first language is there, and with it something to show. */
  init(): Promise<void> {
    this.navigationService.init();
    this.hrefInterceptorService.init();
    this.refreshService.init();
    this.authService.onLogOut.subscribe(() => this.forgetCustomer());
    const firstLanguage = this.languageService.init();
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
        switchMap(([tokens, pageId]) => this.openFirstPage(tokens, pageId)),
        finalize(() => this.viewStateStoreService.hideFullscreenLoader()),
      )
      .subscribe({ error: (error: unknown) => console.error(error) });
  }

  private loadCustomer({ isValid, isCustomerTypeSupported }: NativeTokenResponse): void {
    if (!isValid || !isCustomerTypeSupported) return;

    this.userStoreService.loadUser();
    // The products follow the customer. Their heavy code comes while the back end is asked for the user.
    from(import('./product-store'))
      .pipe(
        tap(({ provideProductStore }) => createEnvironmentInjector([provideProductStore()], this.injector)),
        switchMap(() => this.selectCustomer()),
        takeUntil(this.authService.onLogOut),
      )
      .subscribe((vcn) => this.settingsService.setItem('vcn', vcn));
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

  private openFirstPage({ isValid, isCustomerTypeSupported }: NativeTokenResponse, pageId: PageId): Promise<boolean> {
    return isValid && !isCustomerTypeSupported
      ? this.navigationService.showNotSupportedCustomer(pageId)
      : this.navigationService.startNavigation(pageId);
  }

  private forgetCustomer(): void {
    this.settingsService.removeItem('vcn');
    this.settingsService.removeItem(mainNumberSetting);
    this.store.dispatch(loggedOut());
  }
}
