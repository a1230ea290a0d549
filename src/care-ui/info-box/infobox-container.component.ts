import { booleanAttribute, Component, input } from '@angular/core';
import { InfoBoxType } from '@care-core';
import { SessionContext } from '@front-end-library';
import { InfoBoxComponent } from './info-box.component';

/** One info box of each kind, under each other. */
@Component({
  selector: 'care-infobox-container',
  imports: [InfoBoxComponent],
  template: `
    @for (type of infoBoxTypes(); track $index + type) {
      <care-info-box
        [class.infobox-container--last]="$last"
        [infoType]="type"
        [isFixedWidth]="isFixedWidth()"
        [sessionContext]="sessionContext()"
      />
    }
  `,
  styles: `
    :host {
      display: block;
    }

    care-info-box:not(.infobox-container--last) {
      margin-bottom: 1px;
    }
  `,
})
export class InfoboxContainerComponent {
  readonly infoBoxTypes = input<readonly InfoBoxType[] | null>();
  readonly isFixedWidth = input(true, { transform: booleanAttribute });
  readonly sessionContext = input<SessionContext | null>();
}
