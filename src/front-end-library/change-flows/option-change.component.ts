import { booleanAttribute, Component, input } from '@angular/core';
import { ChangeFlowComponent } from './change-flow.component';
import { Choice } from './change-flow.service';
import { BundleOptionTileView } from './option-change';

/** Switches a line's additional packages on and off. */
@Component({
  selector: 'lib-option-change',
  imports: [ChangeFlowComponent],
  template: `
    <qox-change-flow
      kind="option-change"
      [vcn]="vcn()"
      [assetIntegrationId]="assetIntegrationId()"
      [whenOrdered]="whenOrdered()"
    />
  `,
  styles: ':host { display: block; }',
})
export class LibOptionChangeComponent {
  readonly vcn = input<string | null>();
  readonly assetIntegrationId = input<string | null>();
  readonly whenOrdered = input<(order: Choice) => void>();
  // Told by the cards that place it; the back end needs none of it.
  readonly bundleSkuCode = input<string | null>();
  readonly categoryCode = input<string | null>();
  readonly tileView = input<BundleOptionTileView | null>();
  readonly unboxed = input(false, { transform: booleanAttribute });
}
