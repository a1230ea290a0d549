import { booleanAttribute, Component, input } from '@angular/core';
import { ChangeFlowComponent } from './change-flow.component';

/** Orders TV Flux for a line, or cancels it. */
@Component({
  selector: 'lib-tv-flux-ordering-cancelling',
  imports: [ChangeFlowComponent],
  template: `
    <qox-change-flow
      kind="tv-flux"
      [vcn]="vcn()"
      [assetIntegrationId]="assetIntegrationId()"
      [wantedState]="wantedState"
    />
  `,
  styles: ':host { display: block; }',
})
export class LibTvFluxOrderingCancellingComponent {
  readonly vcn = input<string | null>();
  readonly assetIntegrationId = input<string | null>();
  readonly hasTvFlux = input(false, { transform: booleanAttribute });

  protected readonly wantedState = () => !this.hasTvFlux();
}
