import { Component, computed, inject, input } from '@angular/core';
import { BundleModel, WirelineBundleDetails, WirelineBundleTitleService } from '@care-core';
import { WirelineBadgeContainerComponent } from '../badges/wireline-badge-container.component';
import { HubTitleBundleInformationComponent } from './hub-title-bundle-information.component';

/** Ends the header of a fixed-line hub: the bundle, and once its details are there, price and promotions. */
@Component({
  selector: 'care-hub-bundle',
  imports: [HubTitleBundleInformationComponent, WirelineBadgeContainerComponent],
  template: `
    <care-hub-title-bundle-information
      [bundleName]="bundleName()"
      [bundlePrice]="details()?.price"
      [bundleProductNames]="bundleProductNames()"
    />
    @if (details()?.promotions?.length) {
      <care-wireline-badge-container data-animate="fadeBadge" [promotions]="details()?.promotions" />
    }
  `,
  styles: `
    /* With price and badges, which come with the details */
    :host {
      display: block;
      min-height: 5.375rem;
    }
  `,
})
export class HubBundleComponent {
  readonly bundle = input.required<BundleModel>();
  readonly details = input<WirelineBundleDetails>();

  private readonly titleService = inject(WirelineBundleTitleService);

  protected readonly bundleName = computed(() => this.titleService.getBundleName(this.bundle()));
  protected readonly bundleProductNames = computed(() => this.titleService.getBundleProductNames(this.bundle()));
}
