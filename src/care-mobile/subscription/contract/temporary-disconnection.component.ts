import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  CarePhoneNumberFormattedPipe,
  CustomerStoreService,
  injectVcn,
  ItemModel,
  ProductStoreService,
  withPause,
} from '@care-core';
import { LibTemporaryDisconnectionComponent } from '@front-end-library';

/** Pauses the line, or resumes it. The hub of a paused line has nothing else. */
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
      [whenOrdered]="whenOrdered()"
    />
  `,
  styles: ':host { display: block; }',
})
export class TemporaryDisconnectionComponent {
  readonly mobileProduct = input.required<ItemModel>();

  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly products = inject(ProductStoreService);

  protected readonly vcn = injectVcn();
  protected readonly customerSegment = toSignal(this.customerStoreService.selectCustomerSegment());
  protected readonly whenOrdered = computed(() => {
    const { bundleIntegrationId } = this.mobileProduct();
    return ({ active }: { active: boolean }) => this.products.write(withPause(bundleIntegrationId, active));
  });
}
