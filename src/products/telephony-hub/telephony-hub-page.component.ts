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

/**
 * The number that was tapped, or else the first at the place that "bundleId" names. A home without an address has a
 * name there that changes with the language; lines without a number share an empty id.
 */
function pickNumber(lines: BundleProduct[], { bundleId, productType, hub }: HubParameters) {
  if (!bundleId || productType !== ProductType.VOIP) return undefined;

  const place = decodeURI(bundleId);
  const isThere = ({ bundle }: BundleProduct) => bundle.city + bundle.location === place;
  const tapped = lines.filter(({ item }) => item.id === hub);
  const numbers = lines.filter(({ item }) => item.description);
  return tapped.find(isThere) ?? tapped.at(0) ?? numbers.find(isThere);
}
