import { booleanAttribute, Component, input } from '@angular/core';
import { ChangeFlowComponent } from './change-flow.component';

/** Orders TV Flux for a line, or cancels it. */
@Component({
  selector: 'lib-tv-flux-ordering-cancelling',
  imports: [ChangeFlowComponent],
  template: ` <qox-change-flow kind="tv-flux" [vcn]="vcn()" [assetIntegrationId]="assetIntegrationId()" /> `,
  styles: ':host { display: block; }',
})
export class LibTvFluxOrderingCancellingComponent {
  readonly vcn = input<string | null>();
  readonly assetIntegrationId = input<string | null>();
  /** Told by the card that places it; the back end's answer is newer. */
  readonly hasTvFlux = input(false, { transform: booleanAttribute });
}
