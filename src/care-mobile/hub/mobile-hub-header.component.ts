import { Component, computed, inject, input } from '@angular/core';
import {
  CarePhoneNumberFormattedPipe,
  CarePricePerUnitPipe,
  CarePricePipe,
  injectWithVcn,
  ItemModel,
  sideAnswer,
} from '@care-core';
import { BadgeContainerComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { WirelessContractStoreService } from '../contract/wireless-contract-store.service';
import { injectTexts } from '../texts/texts';

/** Titles by which the back end marks a benefit. */
enum MobileBenefit {
  NSIMONLY = 'N_SIM Only',
}

/** Number and plan of a postpaid line, and once its contract is there, price and benefits. */
@Component({
  selector: 'care-mobile-hub-header',
  imports: [BadgeContainerComponent, CarePhoneNumberFormattedPipe, CarePricePerUnitPipe, CarePricePipe, TranslatePipe],
  template: `
    <h2 class="figure">{{ mobileItem().name | carePhoneNumberFormatted }}</h2>
    <p>{{ mobileItem().description }}{{ hasSimOnlyBenefit() ? ', ' + t('BENEFIT.NSIMONLY.MESSAGE') : '' }}</p>
    <p class="price text-quiet">
      @if (contract()?.price; as listedPrice) {
        {{ contract()?.hasSpecialPrice ? t('HAS_SPECIAL_PRICE') : '' }}
        {{ listedPrice | carePrice }}{{ listedPrice | carePricePerUnit | translate }}
      }
    </p>
    @if (hasBenefitsOrPromotions()) {
      <care-badge-container
        data-animate="fadeBadge"
        [benefits]="contract()?.benefits"
        [promotions]="contract()?.promotions"
      />
    }
  `,
  styles: `
    :host {
      display: block;
    }

    /* Its place is there before it comes */
    .price {
      min-height: 1lh;
    }

    .price:last-child {
      margin-bottom: var(--space-6);
    }
  `,
  host: { class: 'hub-header fade-in' },
})
export class MobileHubHeaderComponent {
  readonly mobileItem = input.required<ItemModel>();

  private readonly withVcn = injectWithVcn();
  private readonly contracts = inject(WirelessContractStoreService);

  protected readonly t = injectTexts('PRICEANDBENEFIT');
  protected readonly contract = sideAnswer(
    () => this.mobileItem().integrationId,
    (integrationId) => this.withVcn((vcn) => this.contracts.checkAndLoadWirelessContract(integrationId, vcn)),
  );
  protected readonly hasSimOnlyBenefit = computed(() =>
    this.contract()?.benefits?.some(({ title }) => title === MobileBenefit.NSIMONLY),
  );
  protected readonly hasBenefitsOrPromotions = computed(
    () => !!this.contract()?.benefits?.length || !!this.contract()?.promotions?.length,
  );
}
