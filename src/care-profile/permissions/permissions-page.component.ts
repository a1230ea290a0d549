import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerStoreService, injectSessionContext } from '@care-core';
import { PermissionsComponent } from './permissions.component';

/** Follows the customer, whose e-mail address may change in the course of a transfer. */
@Component({
  selector: 'care-permissions-page',
  imports: [PermissionsComponent],
  template: `<care-permissions [customer]="customer()" [sessionContext]="sessionContext()" />`,
  host: { class: 'card-grid' },
})
export class PermissionsPageComponent {
  protected readonly customer = toSignal(inject(CustomerStoreService).selectCustomer());
  protected readonly sessionContext = injectSessionContext();
}
