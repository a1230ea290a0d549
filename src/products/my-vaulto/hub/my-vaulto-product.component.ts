import { Component, computed, inject, input, OnInit } from '@angular/core';
import { injectIsPhoneView } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { MyVaultoUtilService } from '../my-vaulto-util.service';
import { MyVaultoProduct } from '../my-vaulto.service';
import { injectTexts } from '../texts/texts';
import { MyVaultoLinkageInfoComponent } from './my-vaulto-linkage-info.component';
import { MyVaultoStorageSpaceInfoComponent } from './my-vaulto-storage-space-info.component';
import { MyVaultoSubscriptionInfoComponent } from './my-vaulto-subscription-info.component';

@Component({
  selector: 'care-my-vaulto-product',
  imports: [MyVaultoLinkageInfoComponent, MyVaultoStorageSpaceInfoComponent, MyVaultoSubscriptionInfoComponent],
  template: `
    @let product = myVaultoProduct();
    <div class="hub-header" data-animate="fade-200">
      <h2 class="figure">{{ t('TITLE') }}</h2>
      @if (!isPro()) {
        <p>
          {{ isPaired() ? t('PRODUCT.FREE_WITH', { product: product.pairedSubscriptionName }) : t('PRODUCT.FREE') }}
        </p>
      }
    </div>
    <div [class]="isPhone() ? 'hub-widgets' : 'card-grid'">
      <care-my-vaulto-storage-space-info [myVaultoProduct]="product" />
      <care-my-vaulto-subscription-info [myVaultoProduct]="product" />
      <care-my-vaulto-linkage-info [myVaultoProduct]="product" />
    </div>
  `,
  styles: `
    @media (width >= 1280px) {
      .card-grid {
        grid-template-columns: repeat(3, minmax(0, 1fr));
      }
    }
  `,
})
export class MyVaultoProductComponent implements OnInit {
  readonly myVaultoProduct = input.required<MyVaultoProduct>();

  private readonly util = inject(MyVaultoUtilService);
  private readonly tracker = injectTracker('myvaulto-hub', 'myvaulto');

  protected readonly t = injectTexts('MY_VAULTO_HUB');
  protected readonly isPhone = injectIsPhoneView();
  protected readonly isPro = computed(() => this.util.isProSubscription(this.myVaultoProduct()));
  protected readonly isPaired = computed(() => !!this.myVaultoProduct().pairedSubscriptionName);

  ngOnInit(): void {
    this.tracker.track('view', `edition-${this.myVaultoProduct().editionName}`);
  }
}
