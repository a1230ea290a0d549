import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CarePhoneNumberFormattedPipe, CustomerStoreService, injectVcn, ItemModel } from '@care-core';
import { LibTemporaryDisconnectionComponent } from '@front-end-library';

/** Pauses the line, or resumes it. */
@Component({
  selector: 'care-temporary-disconnection',
  imports: [CarePhoneNumberFormattedPipe, LibTemporaryDisconnectionComponent],
  template: `
    @let line = mobileProduct();
    <lib-temporary-disconnection
      [vcn]="vcn()"
      [assetIntegrationId]="line.bundleIntegrationId"
      [subscriptionStatus]="line.status.toUpperCase()"
      [customerSegment]="customerSegment()"
      [msisdn]="line.name | carePhoneNumberFormatted"
      [barringStatus]="line.barringStatus"
    />
  `,
})
export class TemporaryDisconnectionComponent {
  readonly mobileProduct = input.required<ItemModel>();

  private readonly customerStoreService = inject(CustomerStoreService);

  protected readonly vcn = injectVcn();
  protected readonly customerSegment = toSignal(this.customerStoreService.selectCustomerSegment());
}
