/*
 * Shows one instalment contract: name and price on top, below them the termination part and the
 * card with the contract's terms. The view is tracked once, when the component starts.
 */
import { Component, inject, input, OnInit } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerStoreService, getFormattedPrice, showOwner } from '@care-core';
import { HubComponent } from '@care-ui';
import { injectTracker, LibSimplePayTerminationComponent } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { take } from 'rxjs';
import { InstallmentContractInfoWidgetComponent } from './installment-contract-info-widget.component';
import { InstallmentProduct } from './installment.service';
import { injectTexts } from './texts/texts';

@Component({
  selector: 'care-installment-hub',
  imports: [HubComponent, InstallmentContractInfoWidgetComponent, LibSimplePayTerminationComponent, TranslatePipe],
  template: `
    <care-hub adobeTargetLabel="installment-hub">
      <div hub-content>
        <div class="hub-header">
          <h2 class="figure">{{ product().deviceName || ('PRODUCTLISTING.SIMPLEPAY.TILE' | translate) }}</h2>
          <p>{{ priceLine(product()) }}</p>
        </div>
        <div class="hub-widgets">
          <div><lib-simple-pay-termination [vcn]="vcn()" [assetIntegrationId]="product().assetIntegrationId" /></div>
          <care-installment-contract-info-widget [product]="product()" />
        </div>
      </div>
    </care-hub>
  `,
})
export class InstallmentHubComponent implements OnInit {
  readonly product = input.required<InstallmentProduct>();

  private readonly tracker = injectTracker('installment-hub', 'installment');

  protected readonly t = injectTexts('INSTALLMENT_HUB');
  /**
   * Keeps the first value that the store gives; undefined until then.
   */
  protected readonly vcn = toSignal(inject(CustomerStoreService).selectCustomerVcn().pipe(take(1)));

  constructor() {
    // Given as a function, since a required input cannot be read yet while the constructor runs.
    showOwner(() => this.product().deviceName);
  }

  ngOnInit(): void {
    // An empty name is tracked as it is, while the heading falls back to a general text.
    this.tracker.track('view', this.product().deviceName);
  }

  protected priceLine({ devicePrice }: InstallmentProduct): string {
    // 1499 % 1 is 0, so the price goes into the text as it came; 899.9 leaves a remainder and is
    // formatted as 899.90. `Number` treats a price in string form the same way, and text that is
    // no number gives NaN, which counts as without cents.
    const hasCents = !!(Number(devicePrice) % 1);
    return hasCents
      ? this.t('DEVICE_PRICE_WITH_CENTS', { devicePrice: getFormattedPrice(devicePrice) })
      : this.t('DEVICE_PRICE', { devicePrice });
  }
}
