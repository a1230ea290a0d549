import { Component, input } from '@angular/core';
import { CarePricePerUnitPipe, CarePricePipe } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';

/** In the header of a hub: the bundle that the product belongs to, and what all of it costs. */
@Component({
  selector: 'care-hub-title-bundle-information',
  imports: [CarePricePerUnitPipe, CarePricePipe, TranslatePipe],
  template: `
    <p>{{ bundleName() }}</p>
    <p class="price text-quiet">
      @if (bundlePrice() | carePrice; as price) {
        <span class="sr-only">CHF </span>
        <span>{{ price }}</span>
        <span aria-hidden="true">{{ bundlePrice() | carePricePerUnit | translate }}</span>
        <span class="sr-only"> {{ 'PRICEANDBENEFIT.ARIA.PER_MONTH' | translate }}</span>
        ({{ bundleProductNames() }})
      }
    </p>
  `,
  styles: `
    :host {
      display: block;
    }

    /* Its place is there before it comes */
    .price {
      min-height: 1lh;
    }
  `,
  host: { class: 'center-mobile' },
})
export class HubTitleBundleInformationComponent {
  readonly bundleName = input<string | null>();
  readonly bundlePrice = input<number | string | null>();
  readonly bundleProductNames = input<string | null>();
}
