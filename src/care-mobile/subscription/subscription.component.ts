/*
 * Chooses between two sets of sections for the line, one for SME customers and one for everybody
 * else. Both get the same line as input. While mobileProduct() is empty the subpage frame is drawn
 * without a section, so the sections can rely on having a line.
 */
import { Component, inject } from '@angular/core';
import { CareTrackingService, injectIsSme } from '@care-core';
import { SubpageComponent, subpageMobileLineOrStart } from '@care-ui';
import { ResidentialCustomerSubscriptionComponent } from './sections/residential-customer-subscription.component';
import { SmeCustomerSubscriptionComponent } from './sections/sme-customer-subscription.component';

/** The subscription of a postpaid line: its terms, and the ways to change, pause and end it. */
@Component({
  selector: 'care-subscription',
  imports: [ResidentialCustomerSubscriptionComponent, SmeCustomerSubscriptionComponent, SubpageComponent],
  template: `
    <care-subpage [item]="mobileProduct()">
      @if (mobileProduct(); as line) {
        @if (isSmeCustomer()) {
          <care-sme-customer-subscription [mobileProducts]="line" />
        } @else {
          <care-residential-customer-subscription [mobileProducts]="line" />
        }
      }
    </care-subpage>
  `,
})
export class SubscriptionComponent {
  protected readonly isSmeCustomer = injectIsSme();
  protected readonly mobileProduct = subpageMobileLineOrStart('SUBSCRIPTION.MOBILE_ABO');

  constructor() {
    // Called from the constructor, so the page view is reported once per created component,
    // whether or not a line is there yet.
    inject(CareTrackingService).trackPage('dashboard', 'mobile/subscription');
  }
}
