/*
 * Lays out the inventory page for one TV product. The product's account number goes down to the
 * box accordion, and the device accordion is drawn only while that one doesn't report loading.
 */
import { Component } from '@angular/core';
import { SubpageComponent } from '@care-ui';
import { subpageTvProduct, trackTvPage } from '../tv-product';
import { BoxAccordionItemComponent } from './box-accordion-item.component';
import { DeviceAccordionItemComponent } from './device-accordion-item.component';

const TITLE_KEY = 'TV_SUBPAGES.BOX_INVENTORY.TITLE';

/** The TV boxes of a home, and the other devices that may watch. */
@Component({
  selector: 'care-box-inventory-subpage',
  imports: [BoxAccordionItemComponent, DeviceAccordionItemComponent, SubpageComponent],
  template: `
    <care-subpage [item]="product()">
      @if (product(); as product) {
        <div class="sections">
          <care-box-accordion-item #boxes [bavn]="product.accountNumber" />
          @if (!boxes.isLoading()) {
            <care-device-accordion-item />
          }
        </div>
      }
    </care-subpage>
  `,
})
export class BoxInventorySubpageComponent {
  protected readonly product = subpageTvProduct(TITLE_KEY);

  /**
   * The id is passed as a function because the product may still be undefined at construction; a
   * plain value would stay that way.
   */
  constructor() {
    trackTvPage('box-inventory', () => this.product()?.id);
  }
}
