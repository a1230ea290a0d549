import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerStoreService, getInfoBoxTypes, injectVcn, ProductType } from '@care-core';
import { TvHubComponent } from '@care-tv';
import { HubPageComponent } from '../hub-page/hub-page.component';
import { hubBundleProduct } from '../hub-page/hub-product';

@Component({
  selector: 'kiv-tv-hub-page',
  imports: [HubPageComponent, TvHubComponent],
  template: `
    <kiv-hub-page [product]="product()">
      @if (product(); as product) {
        <care-tv-hub
          [bundle]="product.bundle"
          [tvItem]="product.item"
          [selectedVcn]="selectedVcn()"
          [isCompany]="isCompany()"
          [infoBoxTypes]="infoBoxTypes()"
        />
      }
    </kiv-hub-page>
  `,
})
export class TvHubPageComponent {
  private readonly customerStoreService = inject(CustomerStoreService);

  protected readonly product = hubBundleProduct(ProductType.TV);
  protected readonly selectedVcn = injectVcn();
  protected readonly isCompany = toSignal(this.customerStoreService.isCompany(), { initialValue: false });
  protected readonly infoBoxTypes = computed(() => getInfoBoxTypes(this.product()?.item));
}
