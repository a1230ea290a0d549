import { Component } from '@angular/core';
import { SubpageComponent } from '@care-ui';
import { subpageTvProduct, trackTvPage } from '../tv-product';

const TITLE_KEY = 'TV_SUBPAGES.YOUTH_PURCHASE_PROTECTION.TITLE';

/** It has no content yet: spending limit and purchase PIN are set in the portal. */
@Component({
  selector: 'care-youth-purchase-protection-subpage',
  imports: [SubpageComponent],
  template: `<care-subpage [item]="product()" />`,
})
export class YouthPurchaseProtectionSubpageComponent {
  protected readonly product = subpageTvProduct(TITLE_KEY);

  constructor() {
    trackTvPage('youth-purchase-protection', () => this.product()?.id);
  }
}
