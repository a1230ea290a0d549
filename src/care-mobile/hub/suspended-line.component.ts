import { Component, input } from '@angular/core';
import { CarePhoneNumberFormattedPipe, ItemModel } from '@care-core';
import { LibTemporaryDisconnectionComponent } from '@front-end-library';

/** All that the hub of a suspended line has: the way to resume it. Few lines need its code. */
@Component({
  selector: 'care-suspended-line',
  imports: [CarePhoneNumberFormattedPipe, LibTemporaryDisconnectionComponent],
  template: `
    <lib-temporary-disconnection
      class="column"
      subscriptionStatus="SUSPENDED"
      [vcn]="vcn()"
      [assetIntegrationId]="mobileItem().bundleIntegrationId"
      [customerSegment]="isSme() ? 'SME' : 'RES'"
      [msisdn]="mobileItem().name | carePhoneNumberFormatted"
      [barringStatus]="mobileItem().barringStatus"
    />
  `,
})
export class SuspendedLineComponent {
  readonly mobileItem = input.required<ItemModel>();
  readonly vcn = input<string>();
  readonly isSme = input(false);
}
