/*
 * Lists promotions as badges in the order given, each with a translated note and its date in
 * brackets where careDate yields one. Without promotions the empty container still stands.
 */
import { Component, input } from '@angular/core';
import { CareDatePipe } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';

interface Promotion {
  title?: string | null;
  /**
   * For null or a text such as 'soon' the title stands without the bracket.
   */
  validUntil?: Date | string | null;
}

/** The promotions of a fixed-line bundle, each with its last day. */
@Component({
  selector: 'care-wireline-badge-container',
  imports: [CareDatePipe, TranslatePipe],
  template: `
    <div class="badge-container">
      <div class="badge badge--message">
        @for (promotion of promotions(); track $index) {
          <span class="badge__content badge__content--promotion">
            <span class="badge__text">
              {{ promotion.title }}
              @if (promotion.validUntil | careDate; as lastDay) {
                ({{ 'PROMOTIONS.VALID_UNTIL' | translate }} {{ lastDay }})
              }
            </span>
          </span>
        }
      </div>
    </div>
  `,
})
export class WirelineBadgeContainerComponent {
  /**
   * Tracked by index in the template, so two promotions may share a title.
   */
  readonly promotions = input<readonly Promotion[] | null>();
}
