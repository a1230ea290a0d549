import { Component } from '@angular/core';
import { CareCardErrorComponent } from '@care-ui';
import { AriaCardLocation, CARD_KIT, CardState } from '@front-end-library';
import { injectTexts } from '../../texts/texts';

/** Stands in for the providers' cards when they cannot be loaded. */
@Component({
  selector: 'care-mobile-payment-authorizations-error',
  imports: [CARD_KIT, CareCardErrorComponent],
  template: `
    <qox-card [currentState]="CardState.INITIAL_ERROR">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <care-card-error card-error />
    </qox-card>
  `,
})
export class MobilePaymentAuthorizationsErrorComponent {
  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly CardState = CardState;
  protected readonly t = injectTexts('MOBILE_PAYMENT.SUBSCRIBED_SERVICE');
}
