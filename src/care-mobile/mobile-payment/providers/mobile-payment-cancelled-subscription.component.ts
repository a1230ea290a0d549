import { Component, input } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { injectTexts } from '../../texts/texts';
import { TilloAuthorization } from '../tillo.service';

/** A subscription that runs out. */
@Component({
  selector: 'care-mobile-payment-cancelled-subscription',
  imports: [CARD_KIT],
  template: `
    @let provider = cancelledSubscription().provider;
    @let endDate = cancelledSubscription().endDate ?? '';

    <qox-card>
      <qox-card-title
        card-title
        [title]="t('TITLE')"
        [subtitle]="t('SUBTITLE_CANCELLED', { provider })"
        subtitleColor="DISABLED"
        cardLocation="SUBPAGE"
      />
      <p card-content>{{ t('CANCELLED_DESCRIPTION', { provider, endDate }) }}</p>
    </qox-card>
  `,
})
export class MobilePaymentCancelledSubscriptionComponent {
  readonly cancelledSubscription = input.required<TilloAuthorization>();

  protected readonly t = injectTexts('MOBILE_PAYMENT.SUBSCRIBED_SERVICE');
}
