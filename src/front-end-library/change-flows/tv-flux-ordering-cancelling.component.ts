import { booleanAttribute, Component, input } from '@angular/core';
import { ChangeFlowComponent } from './change-flow.component';
import { Choice } from './change-flow.service';

/** Orders TV Flux for a line, or cancels it. */
@Component({
  selector: 'lib-tv-flux-ordering-cancelling',
  imports: [ChangeFlowComponent],
  template: `
    <qox-change-flow
      kind="tv-flux"
      [vcn]="vcn()"
      [assetIntegrationId]="assetIntegrationId()"
      [whenOrdered]="whenOrdered()"
    />
  `,
  styles: ':host { display: block; }',
})
export class LibTvFluxOrderingCancellingComponent {
  readonly vcn = input<string | null>();
  readonly assetIntegrationId = input<string | null>();
  readonly whenOrdered = input<(order: Choice) => void>();
  /** Told by the card that places it; the back end's answer is newer. */
  readonly hasTvFlux = input(false, { transform: booleanAttribute });
}
