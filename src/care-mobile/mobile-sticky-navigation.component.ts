import { Component, input } from '@angular/core';
import { StickyNavigationComponent } from '@care-ui';

/** The way back from a line's subpage. Draws nothing in this app, whose header has it. No page places it. */
@Component({
  selector: 'care-mobile-sticky-navigation',
  imports: [StickyNavigationComponent],
  template: `
    <care-sticky-navigation
      [titleKey]="titleKey()"
      [backToNavigationKey]="backToNavigationKey()"
      [trackingLocation]="trackingLocation()"
      [trackingProductCategory]="trackingProductCategory()"
      [navigateToDashboardOnBack]="false"
    />
  `,
})
export class MobileStickyNavigationComponent {
  readonly titleKey = input<string>();
  readonly backToNavigationKey = input<string>();
  readonly trackingLocation = input<string>();
  readonly trackingProductCategory = input<string>();
}
