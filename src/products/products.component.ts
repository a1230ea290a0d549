import { Component, computed, effect, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { RouterLink } from '@angular/router';
import { DashboardSkeletonStateComponent } from '@app-shell';
import { CustomerStoreService, ProductStoreService, UserStoreService } from '@care-core';
import { MailStoreService } from '@care-mail';
import { MobileProductsComponent } from '@care-mobile';
import { ProductsLoadErrorComponent, StepUpBoxComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest } from 'rxjs';
import { BundleProductsComponent } from './bundles/bundle-products.component';
import { BusinessProductComponent } from './business/business-product.component';
import { OtherProductsComponent } from './others/other-products.component';
import { ProductsEmptyStateComponent } from './products-empty-state.component';

/** Everything that the customer has. */
@Component({
  selector: 'kiv-products',
  imports: [
    BundleProductsComponent,
    BusinessProductComponent,
    DashboardSkeletonStateComponent,
    MobileProductsComponent,
    OtherProductsComponent,
    ProductsEmptyStateComponent,
    ProductsLoadErrorComponent,
    RouterLink,
    StepUpBoxComponent,
    TranslatePipe,
  ],
  templateUrl: './products.component.html',
  styleUrl: './products.component.scss',
})
export class ProductsComponent {
  private readonly productStoreService = inject(ProductStoreService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);

  /** Unset until all is known that decides what the page shows. */
  private readonly data = toSignal(
    combineLatest({
      isLoading: this.productStoreService.isLoading(),
      others: this.productStoreService.selectOtherSubscriptions(),
      bundles: this.productStoreService.selectBundleSubscriptions(),
      mobiles: this.productStoreService.selectMobileSubscriptions(),
      lacksVoxiloes: this.productStoreService.areVoxiloesUnknown(),
      hasBusinessProducts: this.userStoreService.hasBusinessProductObject(),
      isRegLevelAbove24: this.userStoreService.selectIsRegLevelAbove24(),
    }),
  );

  protected readonly isLoading = computed(() => this.data()?.isLoading ?? true);
  protected readonly isRegLevelAbove24 = computed(() => this.data()?.isRegLevelAbove24 ?? true);
  /** A failed load brings no lists; what an earlier one brought stays. */
  protected readonly hasFailed = computed(() => !this.isLoading() && !this.data()?.mobiles);
  protected readonly hasBusinessProducts = computed(() => !!this.data()?.hasBusinessProducts);
  protected readonly lacksVoxiloes = computed(() => !!this.data()?.lacksVoxiloes);
  protected readonly showEmptyState = computed(() => {
    const { others, bundles, mobiles } = this.data() ?? {};
    if (this.isLoading() || !this.isRegLevelAbove24()) return false;

    const hasNothing = [others, bundles, mobiles].every((products) => products?.length === 0);
    return hasNothing && !this.lacksVoxiloes() && !this.hasBusinessProducts();
  });

  /**
   * What lies below the mobile lines is drawn a frame later, so that they show sooner. On the way back the page comes
   * as a whole, so that the customer finds the old place in it.
   */
  protected readonly showsAll = signal(!this.isLoading());

  constructor() {
    effect(() => {
      if (!this.isLoading()) requestAnimationFrame(() => this.showsAll.set(true));
    });

    const mailStoreService = inject(MailStoreService);
    // Asked at once, the e-mail is there together with the other products.
    this.customerStoreService
      .selectCustomerBavn()
      .pipe(takeUntilDestroyed())
      .subscribe((bavn) => mailStoreService.dispatchRequestMessagingService(bavn));
  }
}
