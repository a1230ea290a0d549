import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import {
  CareTrackingService,
  ComponentStatus,
  DeepLinkQueryParameter,
  injectIsSme,
  injectVcn,
  injectWithVcn,
  sideAnswer,
} from '@care-core';
import { SubpageComponent, subpageMobileLine } from '@care-ui';
import { CardState, cardWalk } from '@front-end-library';
import { EMPTY } from 'rxjs';
import { WirelessContractModel } from '../contract/wireless-contract';
import { WirelessContractStoreService } from '../contract/wireless-contract-store.service';
import { ProductLookupService } from './packages/product-lookup.service';
import { LineOptions } from './sections/line-options';
import { ResidentialCustomerOptionsComponent } from './sections/residential-customer-options.component';
import { SmeCustomerOptionsComponent } from './sections/sme-customer-options.component';

/** What a line has booked, and what it could book. */
@Component({
  selector: 'care-options',
  imports: [ResidentialCustomerOptionsComponent, SmeCustomerOptionsComponent, SubpageComponent],
  template: `
    <care-subpage [item]="mobile() ?? isUnknownLine()">
      @if (mobile() || isUnknownLine()) {
        @if (isSmeCustomer()) {
          <care-sme-customer-options [vcn]="vcn()" [mobile]="mobile()" [lineOptions]="lineOptions()" />
        } @else {
          <care-residential-customer-options [vcn]="vcn()" [mobile]="mobile()" [lineOptions]="lineOptions()" />
        }
      }
    </care-subpage>
  `,
})
export class OptionsComponent {
  private readonly withVcn = injectWithVcn();
  private readonly contracts = inject(WirelessContractStoreService);
  private readonly productLookupService = inject(ProductLookupService);
  private readonly path = toSignal(inject(ActivatedRoute).paramMap, { requireSync: true });

  protected readonly vcn = injectVcn();
  protected readonly isSmeCustomer = injectIsSme();
  protected readonly isUnknownLine = signal(false);
  protected readonly mobile = subpageMobileLine('MOBILE.OPTIONS.NAVIGATION.TITLE', () => this.isUnknownLine.set(true));

  /** It doesn't wait for the products: the id goes into the request as one encoded segment. */
  private readonly contract = cardWalk({
    subject: () => this.path().get(DeepLinkQueryParameter.BUNDLE_INTEGRATION_ID) ?? undefined,
    load: (id) => this.withVcn((vcn) => this.contracts.checkAndLoadWirelessContract(id, vcn)),
  });

  /** Null when the lookup has failed. */
  private readonly options = sideAnswer(
    this.contract.content,
    (contract) => (contract ? this.productLookupService.getProductLookup(getElasticPathIds(contract)) : EMPTY),
    { ifFailed: () => null },
  );

  protected readonly lineOptions = computed((): LineOptions => ({
    options: this.options() ?? [],
    subscriptionsStatus: this.getSubscriptionStatus(),
    otherOptions: this.contract.content()?.otherOptions,
    contractStatus: this.getContractStatus(),
  }));

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/options');
  }

  private getSubscriptionStatus(): ComponentStatus {
    const options = this.options();
    if (options === null || this.getContractStatus() === ComponentStatus.ERROR) return ComponentStatus.ERROR;
    if (!options) return ComponentStatus.LOADING;
    return options.length ? ComponentStatus.SUCCESS : ComponentStatus.EMPTY;
  }

  private getContractStatus(): ComponentStatus {
    if (this.contract.content()) return ComponentStatus.SUCCESS;
    return this.contract.state() === CardState.INITIAL_ERROR ? ComponentStatus.ERROR : ComponentStatus.LOADING;
  }
}

const getElasticPathIds = ({ options }: WirelessContractModel) =>
  (options ?? []).map(({ elasticPathId }) => elasticPathId);
