import { Component, computed, input } from '@angular/core';
import { CareDatePipe, CarePricePerUnitPipe, CarePricePipe } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { WirelessBenefit, WirelessPromotion } from '../../contract/wireless-contract';
import { injectTexts } from '../../texts/texts';

/** What the subscription gets for less, and until when. */
@Component({
  selector: 'care-promotion',
  imports: [CARD_KIT, CareDatePipe, CarePricePerUnitPipe, CarePricePipe, TranslatePipe],
  template: `
    <qox-card>
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <ul card-content class="bullet-list">
        @for (entry of entries(); track $index) {
          <li>
            {{ entry.title }}
            @if (entry.price) {
              : {{ entry.price | carePrice }}{{ entry.price | carePricePerUnit | translate }}
            }
            @if (entry.validUntil | careDate; as lastDay) {
              - {{ t('UNTIL') }} {{ lastDay }}
            }
          </li>
        }
      </ul>
    </qox-card>
  `,
})
export class PromotionComponent {
  readonly benefits = input<WirelessBenefit[]>();
  readonly promotions = input<WirelessPromotion[]>();

  protected readonly t = injectTexts('SUBSCRIPTION.PROMOTION');
  protected readonly entries = computed((): WirelessPromotion[] => [
    ...(this.benefits() ?? []),
    ...(this.promotions() ?? []),
  ]);
}
