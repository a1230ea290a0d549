import { afterNextRender, Component, inject, input, ViewEncapsulation } from '@angular/core';
import { AdobeTargetService } from '@front-end-library';

/**
 * The panel of one product: notices from edge to edge, below them the content in the container of the page.
 * The content is a `.hub-header`, then `.hub-columns` with `.hub-widgets` and `.hub-links`.
 */
@Component({
  selector: 'care-hub',
  template: `
    <ng-content select="[hub-notifications]" />
    <div class="container"><ng-content select="[hub-content]" /></div>
  `,
  styleUrl: './hub.component.scss',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'hub' },
})
export class HubComponent {
  readonly adobeTargetLabel = input<string | null>();

  constructor() {
    const adobeTargetService = inject(AdobeTargetService);
    afterNextRender(() => adobeTargetService.triggerViewChange(this.adobeTargetLabel()));
  }
}
