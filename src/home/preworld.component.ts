import { Component, computed, inject, linkedSignal, signal, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { DashboardSkeletonStateComponent, LanguageService } from '@app-shell';
import { CustomerStoreService, isInTime, NotificationsStoreService, ProactiveHintStoreService } from '@care-core';
import { WelcomeMessageComponent } from '@care-ui';
import { CUSTOMER_BACK } from '@front-end-library';
import { catchError, combineLatest, EMPTY, filter, map, merge, of, startWith, switchMap, take } from 'rxjs';
import { ProgressiveImageComponent } from './progressive-image.component';
import { BillsWidgetComponent } from './bills-widget/bills-widget.component';
import { HintConsentService } from './hint/hint-consent.service';
import { ProactiveHintComponent } from './hint/proactive-hint.component';
import { followMainNumber } from './main-number/follow-main-number';
import { MobileMiniHubComponent } from './main-number/mobile-mini-hub.component';
import { SelectPhonenumberComponent } from './main-number/select-phonenumber.component';
import { NotificationsComponent } from './notifications/notifications.component';
import { FeedbackComponent } from './shop/feedback.component';
import { ShopBannerComponent } from './shop/shop-banner.component';
import { ShopBannerService } from './shop/shop-banner.service';
import { ShopfinderComponent } from './shop/shopfinder.component';
import { SkeletonStateComponent } from './skeleton-state.component';

/** The home page. Its picture holds notifications, else a hint, else the greeting. */
@Component({
  selector: 'kiv-preworld',
  imports: [
    BillsWidgetComponent,
    DashboardSkeletonStateComponent,
    FeedbackComponent,
    MobileMiniHubComponent,
    NotificationsComponent,
    ProactiveHintComponent,
    ProgressiveImageComponent,
    SelectPhonenumberComponent,
    ShopBannerComponent,
    ShopfinderComponent,
    SkeletonStateComponent,
    WelcomeMessageComponent,
  ],
  templateUrl: './preworld.component.html',
  styleUrl: './preworld.component.scss',
  host: { '(pointerdown)': 'isTouched.set(true)', '(keydown)': 'isTouched.set(true)' },
})
export class PreworldComponent {
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly proactiveHintStoreService = inject(ProactiveHintStoreService);
  private readonly hintConsent = inject(HintConsentService);
  private readonly shopBannerService = inject(ShopBannerService);
  private readonly languageChanges = inject(LanguageService).onLanguageChange();

  /** Null when the customer could not be read. */
  protected readonly customer = toSignal(this.fetchCustomerData());
  protected readonly isCustomerDataLoading = computed(() => this.customer() === undefined);
  protected readonly mainNumber = followMainNumber(merge(this.languageChanges, inject(CUSTOMER_BACK)));
  protected readonly isMainNumberInTime = isInTime(computed(() => this.mainNumber().usage));
  protected readonly showNotifications = toSignal(inject(NotificationsStoreService).hasNotifications());
  protected readonly proactiveHint = toSignal(this.fetchProactiveHints());
  /** Undefined until the phone has said whether there is one. */
  protected readonly shopBanner = toSignal(this.fetchShopBanner());
  private readonly proactiveHintHasBeenDismissed = signal(false);
  protected readonly isTouched = signal(false);

  protected readonly shouldShowProactiveHint = computed(
    () => !!this.proactiveHint() && !this.proactiveHintHasBeenDismissed() && !this.showNotifications(),
  );
  /** A hint that comes late makes do with the place of the greeting: what stands below may be under a finger. */
  protected readonly pictureHeight = computed(() =>
    this.shouldShowProactiveHint() && !untracked(this.isTouched) ? '315px' : '240px',
  );
  protected readonly shouldShowWelcomeMessage = computed(
    () => !!this.customer() && !this.showNotifications() && !this.shouldShowProactiveHint(),
  );
  /** What takes the greeting's place lets it be read first. On a later visit there is none, and nothing to wait for. */
  protected readonly followsGreeting = linkedSignal<boolean, boolean>({
    source: this.shouldShowWelcomeMessage,
    computation: (_isShown, previous) => !!previous?.source,
  });

  protected onProactiveHintClosed(): void {
    this.proactiveHintHasBeenDismissed.set(true);
  }

  private fetchCustomerData() {
    return combineLatest([
      this.customerStoreService.selectCustomer(),
      this.customerStoreService.selectCustomerSegment(),
    ]).pipe(
      take(1),
      map(([customer]) => customer),
      catchError(() => of(null)),
    );
  }

  /** None on a device where a hint was ever dismissed, or where that can't be told. */
  private fetchProactiveHints() {
    return this.hintConsent.hasConsent().pipe(
      filter(Boolean),
      switchMap(() => this.proactiveHintStoreService.selectProactiveHint()),
      catchError(() => EMPTY),
    );
  }

  private fetchShopBanner() {
    return this.languageChanges.pipe(
      startWith(null),
      switchMap(() => this.shopBannerService.getShopBanner()),
    );
  }
}
