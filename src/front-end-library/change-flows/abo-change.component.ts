import { Component, input } from '@angular/core';
import { ChangeFlowComponent } from './change-flow.component';
import { Choice } from './change-flow.service';

/** Changes a line to another subscription. */
@Component({
  selector: 'lib-abo-change',
  imports: [ChangeFlowComponent],
  template: `
    <qox-change-flow
      kind="abo-change"
      [vcn]="vcn()"
      [assetIntegrationId]="assetIntegrationId()"
      [phoneNumber]="msisdn()"
      [isPossible]="isPossible"
      [target]="targetAboSkuCode()"
      [whenOrdered]="whenOrdered()"
    />
  `,
  styles: ':host { display: block; }',
})
export class LibAboChangeComponent {
  readonly vcn = input<string | null>();
  readonly assetIntegrationId = input<string | null>();
  readonly currentAboSkuCode = input<string | null>();
  readonly targetAboSkuCode = input<string | null>();
  /** Formatted: it is shown. */
  readonly msisdn = input<string | null>();
  readonly whenOrdered = input<(order: Choice) => void>();

  protected readonly isPossible = ({ active, code }: Choice) => !active && code !== this.currentAboSkuCode();
}
