/*
 * Finds the internet item that the address names and hands it, with its bundle, to the internet
 * hub inside the common frame.
 */
import { Component } from '@angular/core';
import { ProductType } from '@care-core';
import { InternetHubComponent } from '@care-internet';
import { HubPageComponent } from '../hub-page/hub-page.component';
import { hubBundleProduct } from '../hub-page/hub-product';

@Component({
  selector: 'kiv-internet-hub-page',
  imports: [HubPageComponent, InternetHubComponent],
  template: `
    <kiv-hub-page [product]="product()">
      @if (product(); as product) {
        <care-internet-hub
          [accountNumber]="product.item.assetNumber"
          [bundle]="product.bundle"
          [internetItem]="product.item"
          [internetBundleParams]="product.bundle.bundleAdditionalParameters"
        />
      }
    </kiv-hub-page>
  `,
})
export class InternetHubPageComponent {
  /**
   * The template checks this again inside the frame, because Angular creates projected content
   * even while the frame does not render it; without the check `product.item` would be read from
   * null or undefined.
   */
  protected readonly product = hubBundleProduct(ProductType.INTERNET);
}
