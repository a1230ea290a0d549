import { Component, computed, effect, ElementRef, inject } from '@angular/core';
import { ProductStoreService } from '@care-core';
import { MobilePanelComponent } from '@care-mobile';
import { map } from 'rxjs';
import { HubPageComponent } from '../hub-page/hub-page.component';
import { hubProduct } from '../hub-page/hub-product';

/** "hub" names a tile, be it a line or a group; "stackedHub" names a line whether it has a tile or not, and wins. */
@Component({
  selector: 'kiv-mobile-hub-page',
  imports: [HubPageComponent, MobilePanelComponent],
  template: `
    <kiv-hub-page [product]="mobile()">
      @if (mobile(); as mobile) {
        <care-mobile-panel [mobileItem]="mobile" />
      }
    </kiv-hub-page>
  `,
})
export class MobileHubPageComponent {
  private readonly productStoreService = inject(ProductStoreService);

  protected readonly mobile = hubProduct(({ hub, stackedHub }) => {
    const id = stackedHub || hub;
    const items = stackedHub
      ? this.productStoreService.selectUnwrappedMobileSubscriptions()
      : this.productStoreService.selectMobileSubscriptions();
    return items.pipe(map((items) => (id ? items?.find((item) => item.id === id) : undefined)));
  });

  constructor() {
    // From the list of a group to one of its lines the page stays the same.
    const page = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const id = computed(() => this.mobile()?.id);
    effect(() => id() && page.scrollTo({ top: 0 }));
  }
}
