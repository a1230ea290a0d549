import { Component } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { injectTexts } from '../../texts/texts';

/** Stands in for the providers' cards when they cannot be loaded. */
@Component({
  selector: 'care-mobile-payment-authorizations-error',
  imports: [CARD_KIT],
  template: `
    <qox-card currentState="INITIAL_ERROR">
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <care-card-error card-error />
    </qox-card>
  `,
})
export class MobilePaymentAuthorizationsErrorComponent {
  protected readonly t = injectTexts('MOBILE_PAYMENT.SUBSCRIBED_SERVICE');
}
