import { Component, input } from '@angular/core';
import { CareDatePipe, ItemModel } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { injectTexts } from '../../texts/texts';

/** When the contract was closed, and how long it binds. */
@Component({
  selector: 'care-subscription-detail',
  imports: [CARD_KIT, CareDatePipe],
  template: `
    <qox-card>
      <qox-card-title card-title [title]="t('DETAILS.NAME')" cardLocation="SUBPAGE" />
      <dl card-content>
        <dt>{{ t('CLOSING_DATE') }}:</dt>
        <dd>{{ mobileProducts().startDate | careDate }}</dd>
        <dt>{{ t('MINIMUM.TERM') }}</dt>
        <dd>
          {{ mobileProducts().endDate | careDate }}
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

  protected readonly t = injectTexts('CONTRACT');
}
