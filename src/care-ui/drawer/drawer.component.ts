import { afterNextRender, booleanAttribute, Component, inject, input, ViewEncapsulation } from '@angular/core';
import { InfoBoxType } from '@care-core';
import { VynIcon } from '@design-system';
import { AdobeTargetService, SessionContext } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { InfoboxContainerComponent } from '../info-box/infobox-container.component';

/** Opens below the tile of a product whose details fit into one box. */
@Component({
  selector: 'care-drawer',
  imports: [InfoboxContainerComponent, TranslatePipe, VynIcon],
  templateUrl: './drawer.component.html',
  styleUrl: './drawer.component.scss',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'hub' },
})
export class DrawerComponent {
  readonly adobeTargetLabel = input<string | null>();
  readonly hasPartialContentLoadingError = input(false, { transform: booleanAttribute });
  readonly hasContentLoadingError = input(false, { transform: booleanAttribute });
  readonly infoBoxTypes = input<readonly InfoBoxType[] | null>();
  readonly sessionContext = input<SessionContext | null>();

  constructor() {
    const adobeTargetService = inject(AdobeTargetService);
    afterNextRender(() => adobeTargetService.triggerViewChange(this.adobeTargetLabel()));
  }
}
