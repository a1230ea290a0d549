import { DatePipe } from '@angular/common';
import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

interface Promotion {
  title?: string | null;
  validUntil?: Date | string | null;
}

/** The promotions of a fixed-line bundle, each with its last day. */
@Component({
  selector: 'care-wireline-badge-container',
  imports: [DatePipe, TranslatePipe],
  template: `
    <div class="badge-container">
      <div class="badge badge--message">
        @for (promotion of promotions(); track $index) {
          <span class="badge__content badge__content--promotion">
            <span class="badge__text">
              {{ promotion.title }}
              @if (hasLastDay(promotion)) {
                ({{ 'PROMOTIONS.VALID_UNTIL' | translate }} {{ promotion.validUntil | date: 'dd.MM.yyyy' }})
              }
            </span>
          </span>
        }
      </div>
    </div>
  `,
})
export class WirelineBadgeContainerComponent {
  readonly promotions = input<readonly Promotion[] | null>();

  /** A date that can't be read would stop the whole hub from being drawn. */
  protected hasLastDay({ validUntil }: Promotion): boolean {
    return !!validUntil && !Number.isNaN(new Date(validUntil).getTime());
  }
}
