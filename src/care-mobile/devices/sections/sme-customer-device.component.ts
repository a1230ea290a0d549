/*
 * Adds an accessories card to the shared device cards for a business customer. It needs both a
 * main phone and the permission, which is asked for with the vcn of the shared component. The
 * container carries the accessories attribute because projection looks at the outermost element,
 * not at the card nested in the conditions.
 */
import { Component, input } from '@angular/core';
import { ItemModel } from '@care-core';
import { IsPermittedDirective } from '@front-end-library';
import { BuyAccessoriesComponent } from '../links/buy-accessories.component';
import { MobileDevice } from '../sims/device-config';
import { DeviceCardsComponent } from './device-cards.component';

/** Not everybody in a business may buy accessories. */
@Component({
  selector: 'care-sme-customer-device',
  imports: [BuyAccessoriesComponent, DeviceCardsComponent, IsPermittedDirective],
  template: `
    <care-device-cards #cards [line]="line()" [selectedDevice]="selectedDevice()">
      <ng-container accessories>
        @if (cards.isMainPhoneShowing()) {
          <ng-template qoxIsPermitted [vcn]="cards.vcn()" widgetType="BUY_ACCESSORIES">
            <care-buy-accessories [isSmeCustomer]="true" />
          </ng-template>
        }
      </ng-container>
    </care-device-cards>
  `,
})
export class SmeCustomerDeviceComponent {
  readonly line = input.required<ItemModel>();
  readonly selectedDevice = input.required<MobileDevice>();
}
