import { Component, input } from '@angular/core';
import { ChangeFlowComponent } from './change-flow.component';
import { Choice } from './change-flow.service';

/** Ends a payment in instalments by paying the rest. */
@Component({
  selector: 'lib-simple-pay-termination',
  imports: [ChangeFlowComponent],
  template: `
    <qox-change-flow
      kind="simple-pay-termination"
      [vcn]="vcn()"
      [assetIntegrationId]="assetIntegrationId()"
      [isPossible]="isPossible"
      [whenOrdered]="whenOrdered()"
    />
  `,
  styles: ':host { display: block; }',
})
export class LibSimplePayTerminationComponent {
  readonly vcn = input<string | null>();
  readonly assetIntegrationId = input<string | null>();
  readonly whenOrdered = input<(order: Choice) => void>();

  protected readonly isPossible = ({ active }: Choice) => active;
}
