import { DatePipe } from '@angular/common';
import { Component, computed, input } from '@angular/core';
import { ItemModel } from '@care-core';
import { AriaCardLocation, CARD_KIT } from '@front-end-library';
import { toReadableDate } from '../../readable-date';
import { injectTexts } from '../../texts/texts';

/** When the contract was closed, and how long it binds. */
@Component({
  selector: 'care-subscription-detail',
  imports: [CARD_KIT, DatePipe],
  template: `
    <qox-card>
      <qox-card-title card-title [title]="t('DETAILS.NAME')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <dl card-content>
        <dt>{{ t('CLOSING_DATE') }}:</dt>
        <dd>{{ startDate() | date: 'dd.MM.yyyy' }}</dd>
        <dt>{{ t('MINIMUM.TERM') }}</dt>
        <dd>
          {{ endDate() | date: 'dd.MM.yyyy' }}
          @if (mobileProducts().contractDuration; as months) {
            ({{ months }} {{ t('DETAILS.DURATION.MONTHS') }})
          }
        </dd>
      </dl>
    </qox-card>
  `,
})
export class SubscriptionDetailComponent {
  readonly mobileProducts = input.required<ItemModel>();

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('CONTRACT');
  protected readonly startDate = computed(() => toReadableDate(this.mobileProducts().startDate));
  protected readonly endDate = computed(() => toReadableDate(this.mobileProducts().endDate));
}
