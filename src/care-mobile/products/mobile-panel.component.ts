import { Component, computed, inject, input } from '@angular/core';
import { injectIsSme, injectVcn, ItemModel, showOwner } from '@care-core';
import { devicesOf } from '../devices/sims/devices-of';
import { PostpaidMobileHubComponent } from '../hub/postpaid-mobile-hub.component';
import { MobilesComponentService } from '../lines/mobiles-component.service';
import { MobileListingComponent } from '../listing/mobile-listing.component';
import { PrepaidMobileHubComponent } from '../prepaid/hub/prepaid-mobile-hub.component';

/** What a mobile tile opens, on a page of its own or below its row: the hub of a line, or the list of a group. */
@Component({
  selector: 'care-mobile-panel',
  imports: [MobileListingComponent, PostpaidMobileHubComponent, PrepaidMobileHubComponent],
  template: `
    @let item = mobileItem();
    @if (isStacked()) {
      @defer (on immediate) {
        <care-mobile-listing
          [stackedProductType]="item.productType"
          [stackedHub]="item.id"
          [showReference]="mobilesComponentService.isVoiceStackedOrDataStacked(item)"
        />
      }
    } @else if (mobilesComponentService.isPrepaid(item)) {
      @defer (on immediate) {
        <care-prepaid-mobile-hub [mobileItem]="item" [vcn]="vcn()" [devices]="devices()" />
      }
    } @else {
      <care-postpaid-mobile-hub [mobileItem]="item" [vcn]="vcn()" [isSme]="isSme()" [devices]="devices()" />
    }
  `,
  styles: ':host { display: block; }',
})
export class MobilePanelComponent {
  readonly mobileItem = input.required<ItemModel>();

  protected readonly mobilesComponentService = inject(MobilesComponentService);

  protected readonly vcn = injectVcn();
  protected readonly isSme = injectIsSme();
  /**
   * Follows the input, so the panel switches between listing and hub when it is given another
   * item. The template and `devices` share this answer.
   */
  protected readonly isStacked = computed(() => this.mobilesComponentService.isStacked(this.mobileItem()));
  /** The name of a group is no phone number. */
  protected readonly devices = devicesOf(() => (this.isStacked() ? undefined : this.mobileItem().name));

  constructor() {
    // Passed as a function because the required input has no value yet in the constructor; reading
    // it here directly would throw.
    showOwner(() => this.mobileItem().name);
  }
}
