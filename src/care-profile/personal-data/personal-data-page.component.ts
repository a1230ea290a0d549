import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerStoreService, injectSessionContext } from '@care-core';
import { ContactDetailsComponent } from '../contact-details/contact-details.component';
import { CustomerIdComponent } from './customer-id.component';
import { CustomerInformationComponent } from './customer-information.component';

/** Follows the customer, so that a changed number or address shows at once. */
@Component({
  selector: 'care-personal-data-page',
  imports: [ContactDetailsComponent, CustomerIdComponent, CustomerInformationComponent],
  template: `
    @let customer = this.customer();
    @let sessionContext = this.sessionContext();
    @if (customer && sessionContext) {
      <care-contact-details [customer]="customer" />
      <care-customer-information [customer]="customer" />
      <care-customer-id [customer]="customer" [sessionContext]="sessionContext" />
    }
  `,
  host: { class: 'card-grid' },
})
export class PersonalDataPageComponent {
  protected readonly customer = toSignal(inject(CustomerStoreService).selectCustomer());
  protected readonly sessionContext = injectSessionContext();
}
