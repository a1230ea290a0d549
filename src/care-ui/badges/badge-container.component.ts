/*
 * Joins benefits and promotions into one list of badges, each with its title and, if it has one,
 * its monthly price. The computed list turns a missing price into an empty text, which
 * buildBenefitLabel takes as the sign to show the title alone.
 */
import { Component, computed, input } from '@angular/core';
import { CarePricePerUnitPipe, getFormattedPrice } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';

interface Benefit {
  title?: string | null;
  /** For each month, often with a minus. */
  price?: string | null;
}

/** The benefits and promotions of a mobile subscription. */
@Component({
  selector: 'care-badge-container',
  imports: [CarePricePerUnitPipe, TranslatePipe],
  template: `
    @if (badges().length) {
      <div class="badge-container">
        <div class="badge badge--message">
          <span class="sr-only">{{ 'SCREEN_READER.BENEFITS' | translate }}:</span>
          @for (badge of badges(); track $index) {
            <span class="badge__content">
              <span class="badge__text">
                {{ buildBenefitLabel(badge.title, badge.price, badge.price | carePricePerUnit | translate) }}
              </span>
            </span>
          }
        </div>
      </div>
    }
  `,
})
export class BadgeContainerComponent {
  readonly benefits = input<readonly Benefit[] | null>();
  readonly promotions = input<readonly Benefit[] | null>();

  /**
   * Benefits come first. A price of '0' becomes empty and every minus goes, so '--10' ends as
   * '10'.
   */
  protected readonly badges = computed(() =>
    [...(this.benefits() ?? []), ...(this.promotions() ?? [])].map(({ title, price }) => ({
      title: title ?? '',
      price: price === '0' ? '' : String(price ?? '').replaceAll('-', ''),
    })),
  );

  /**
   * The suffix arrives already translated: A with '5.5' and '/month' gives 'A: 5.50/month'.
   */
  protected buildBenefitLabel(title: string, price: string, perMonth: string): string {
    return price ? `${title}: ${getFormattedPrice(price)}${perMonth}` : title;
  }
}
