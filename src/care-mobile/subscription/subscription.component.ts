import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { CareTrackingService, CustomerStoreService } from '@care-core';
import { SubpageComponent } from '@care-ui';
import { subpageLine } from '../lines/subpage-line';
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
  private readonly router = inject(Router);

  protected readonly isSmeCustomer = toSignal(inject(CustomerStoreService).isSmeCustomer());
  protected readonly mobileProduct = subpageLine(
    'SUBSCRIPTION.MOBILE_ABO',
    () => void this.router.navigateByUrl('/', { replaceUrl: true }),
  );

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/subscription');
  }
}
