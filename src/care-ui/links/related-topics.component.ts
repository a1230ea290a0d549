import { Component, input } from '@angular/core';
import { LinkModel } from '@care-core';
import { AriaCardLocation, CardComponent, CardTitleComponent } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { LinkComponent } from './link.component';

/** The last card of a subpage: the ways on. */
@Component({
  selector: 'care-related-topics',
  imports: [CardComponent, CardTitleComponent, LinkComponent, TranslatePipe],
  template: `
    <qox-card>
      <qox-card-title card-title [title]="'RELATED_TOPICS' | translate" [cardLocation]="cardLocation()" />
      <div card-content class="topics">
        @for (entry of linkList(); track $index) {
          <care-link
            [link]="entry.url"
            [linkTitle]="entry.labelKey | translate"
            [agentIconType]="entry.agentIconType"
            [trackingLocation]="entry.trackingLocation"
            [trackingProductCategory]="entry.trackingProductCategory"
            [trackingLabel]="entry.trackingLabel"
          />
        }
      </div>
    </qox-card>
  `,
  styles: `
    :host {
      display: grid;
    }

    .topics {
      --link-white-space: normal;

      margin: calc(-1 * var(--space-4)) calc(-1 * var(--inset)) calc(-1 * var(--space-3));
    }
  `,
})
export class RelatedTopicsComponent {
  readonly linkList = input<readonly LinkModel[] | null>();
  readonly cardLocation = input<AriaCardLocation | null>();
}
