import { Component, computed } from '@angular/core';
import { getInfoBoxTypes, injectVcn, ProductType } from '@care-core';
import { TelephonyHubComponent } from '@care-telephony';
import { HubPageComponent } from '../hub-page/hub-page.component';
import { BundleProduct, hubBundleProduct, HubParameters } from '../hub-page/hub-product';

@Component({
  selector: 'kiv-telephony-hub-page',
  imports: [HubPageComponent, TelephonyHubComponent],
  template: `
    <kiv-hub-page [product]="product()" instead="/">
      @if (product(); as product) {
        <care-telephony-hub
          [bundle]="product.bundle"
          [telephonyItem]="product.item"
          [selectedVcn]="selectedVcn()"
          [infoBoxTypes]="infoBoxTypes()"
        />
      }
    </kiv-hub-page>
  `,
})
export class TelephonyHubPageComponent {
  protected readonly product = hubBundleProduct(ProductType.VOIP, pickNumber);
  protected readonly selectedVcn = injectVcn();
  protected readonly infoBoxTypes = computed(() => getInfoBoxTypes(this.product()?.item));
}

/** Of the numbers at the place that "bundleId" names, the one that was tapped, or else the first. */
function pickNumber(numbers: BundleProduct[], { bundleId, productType, hub }: HubParameters) {
  if (!bundleId || productType !== ProductType.VOIP) return undefined;

  const place = decodeURI(bundleId);
  const atPlace = numbers.filter(({ bundle, item }) => item.description && bundle.city + bundle.location === place);
  return atPlace.find(({ item }) => item.id === hub) ?? atPlace.at(0);
}
