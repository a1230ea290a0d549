import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  createPhoneNumberModel,
  CustomerStoreService,
  DashboardUrlFactoryService,
  ItemModel,
  ProductStoreService,
  ProductType,
  sideAnswer,
} from '@care-core';
import { devicesOf } from '../../devices/sims/devices-of';
import { isSwitzerlandInclusiveUnitsProduct } from '../../usage/inclusive-units-products';
import { HubLinkRowsComponent } from './hub-link-rows.component';
import { MobileHubLinksModel } from './hub-rows';

/** The subpages of a postpaid line, as far as its plan and the customer's rights go. */
@Component({
  selector: 'care-hub-links',
  imports: [HubLinkRowsComponent],
  template: `
    @if (line(); as line) {
      <care-hub-link-rows
        trackingProductCategory="mobile-hub"
        [phoneNumber]="line.name"
        [bundleIntegrationId]="line.bundleIntegrationId"
        [links]="getMobileHubLinks(line)"
        [deviceConfig]="deviceConfig()"
        [hasPendingDevices]="hasPendingDevices()"
        [isMobileDataWidget]="isMobileDataWidget()"
      />
    }
  `,
})
export class HubLinksComponent {
  /** Of the line itself, not of its contract. */
  readonly mobileIntegrationId = input.required<string>();
  /** Counts only for business customers. */
  readonly hasSubscriptionPermission = input(false, { transform: booleanAttribute });
  readonly hasPendingDevices = input(false, { transform: booleanAttribute });

  private readonly productStoreService = inject(ProductStoreService);
  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly isSme = toSignal(inject(CustomerStoreService).isSmeCustomer(), { initialValue: false });
  private readonly item = sideAnswer(this.mobileIntegrationId, (id) =>
    this.productStoreService.selectMobileProductById(id),
  );

  protected readonly line = computed(() =>
    createPhoneNumberModel(this.item()?.name).isValid ? this.item() : undefined,
  );
  protected readonly isMobileDataWidget = computed(() => this.line()?.productType === ProductType.MOBILE_DATA);
  protected readonly deviceConfig = devicesOf(() => this.line()?.name);

  protected getMobileHubLinks({ bundleIntegrationId: id, description }: ItemModel): MobileHubLinksModel {
    const maySubscribe = !this.isSme() || this.hasSubscriptionPermission();
    const hasSwitzerlandInclusiveUnit = isSwitzerlandInclusiveUnitsProduct(description);
    return {
      ...(maySubscribe && { subscriptionSubpage: this.urls.getSubscriptionMobileSubpageUrl(id) }),
      optionsSubpage: this.urls.getOptionsMobileSubpageUrl(id),
      ...(hasSwitzerlandInclusiveUnit && { currentUsageSubpage: this.urls.getCurrentUsageMobileSubpageUrl(id) }),
      ...(!this.isSme() && { mobilePaymentLink: this.urls.getMobilePaymentSubpageUrl(id) }),
      ...(!this.isMobileDataWidget() && { voxiloSubpage: this.urls.getVoxiloMobileSubpageUrl(id) }),
      barringSubpage: this.urls.getBarringMobileSubpageUrl(id),
    };
  }
}
