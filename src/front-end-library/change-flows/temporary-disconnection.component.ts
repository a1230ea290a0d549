import { Component, input } from '@angular/core';
import { ChangeFlowComponent } from './change-flow.component';
import { Choice } from './change-flow.service';

/** Disconnects a line for a while, or connects it again. A blocked line stays as it is. */
@Component({
  selector: 'lib-temporary-disconnection',
  imports: [ChangeFlowComponent],
  template: `
    <qox-change-flow
      kind="temporary-disconnection"
      [vcn]="vcn()"
      [assetIntegrationId]="assetIntegrationId()"
      [phoneNumber]="msisdn()"
      [isPossible]="isPossible"
      [whenOrdered]="whenOrdered()"
    />
  `,
  styles: ':host { display: block; }',
})
export class LibTemporaryDisconnectionComponent {
  readonly vcn = input<string | null>();
  readonly assetIntegrationId = input<string | null>();
  readonly subscriptionStatus = input<string | null>();
  readonly barringStatus = input<string | null>();
  /** Told by the cards that place it; the back end doesn't need it. */
  readonly customerSegment = input<string | null>();
  /** Formatted: it is shown. */
  readonly msisdn = input<string | null>();
  readonly whenOrdered = input<(order: Choice) => void>();

  protected readonly isPossible = () =>
    this.barringStatus() !== 'Barring_blocked' &&
    ['ACTIVE', 'SUSPENDED'].includes(this.subscriptionStatus()?.trim() ?? '');
}
