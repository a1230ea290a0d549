import { Component, inject } from '@angular/core';
import { ProductStoreService } from '@care-core';
import { MobileListingComponent } from '@care-mobile';
import { HubPageComponent } from '../hub-page/hub-page.component';
import { hubProduct } from '../hub-page/hub-product';

@Component({
  selector: 'kiv-stacked-mobile-voice-page',
  imports: [HubPageComponent, MobileListingComponent],
  template: `
    <kiv-hub-page [product]="group()">
      @if (group(); as group) {
        <care-mobile-listing showReference [stackedProductType]="group.productType" [stackedHub]="group.id" />
      }
    </kiv-hub-page>
  `,
})
export class StackedMobileVoicePageComponent {
  private readonly productStoreService = inject(ProductStoreService);

  protected readonly group = hubProduct(() => this.productStoreService.selectStackedMobileVoice());
}
