/*
 * Adds two cards to the shared device cards for a residential customer: accessories for a main
 * phone, and related topics for a line that is neither prepaid nor mobile data. The conditions
 * come from the shared component through #cards, so they are derived in one place.
 */
import { Component, input } from '@angular/core';
import { ItemModel } from '@care-core';
import { DeepLinkUseCase } from '@front-end-library';
import { BuyAccessoriesComponent } from '../links/buy-accessories.component';
import { DeviceRelatedTopicsComponent } from '../links/device-related-topics.component';
import { MobileDevice } from '../sims/device-config';
import { DeviceCardsComponent } from './device-cards.component';

@Component({
  selector: 'care-residential-customer-device',
  imports: [BuyAccessoriesComponent, DeviceCardsComponent, DeviceRelatedTopicsComponent],
  template: `
    <care-device-cards #cards [line]="line()" [selectedDevice]="selectedDevice()" [useCases]="DeepLinkUseCase">
      @if (cards.isMainPhoneShowing()) {
        <care-buy-accessories accessories />
      }
      @if (!cards.isPrepaidMobile() && !cards.isMobileDataAsset()) {
        <care-device-related-topics [bundleIntegrationId]="line().bundleIntegrationId" />
      }
    </care-device-cards>
  `,
})
export class ResidentialCustomerDeviceComponent {
  readonly line = input.required<ItemModel>();
  readonly selectedDevice = input.required<MobileDevice>();

  /**
   * A template sees only the members of its class, so the import needs a field to be bound.
   */
  protected readonly DeepLinkUseCase = DeepLinkUseCase;
}
