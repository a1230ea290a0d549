/*
 * Shows the main address and the way to the further ones side by side, as soon as the customer is
 * known.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerStoreService } from '@care-core';
import { AddressOverviewComponent } from './address-overview.component';
import { AddressesWidgetComponent } from './addresses-widget.component';

@Component({
  selector: 'care-addresses-page',
  imports: [AddressesWidgetComponent, AddressOverviewComponent],
  template: `
    @if (customer(); as customer) {
      <care-addresses-widget [customer]="customer" />
      <care-address-overview />
    }
  `,
  host: { class: 'card-grid' },
})
export class AddressesPageComponent {
  /**
   * Undefined until the store emits, which keeps the page empty; later changes of the customer
   * reach the widget through this signal.
   */
  protected readonly customer = toSignal(inject(CustomerStoreService).selectCustomer());
}
