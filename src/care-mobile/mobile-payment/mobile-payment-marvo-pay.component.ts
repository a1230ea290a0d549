import { Component, inject } from '@angular/core';
import { AriaCardLocation, CARD_KIT, injectTracker, WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

const portalMobilePaymentUrl = '/pay';

/** Leads to the web site's page on paying by phone bill. */
@Component({
  selector: 'care-mobile-payment-marvo-pay',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <div card-content class="teaser">
        <img src="assets/care-mobile/images/MobilePayment.svg" alt="" width="90" height="100" />
        <p>{{ t('DESCRIPTION') }}</p>
      </div>
      <qox-card-button
        button-section
        qoxTracking
        trackingAction="button"
        trackingLabel="discover-mobile-payment"
        [buttonText]="t('BUTTON')"
        (onButtonClick)="onShoppingButtonClick()"
      />
    </qox-card>
  `,
  styles: `
    .teaser {
      display: grid;
      grid-template-columns: 40% minmax(0, 1fr);
      place-items: center;
      gap: 10px;
    }
  `,
})
export class MobilePaymentMarvoPayComponent {
  private readonly windowRef = inject(WindowRef);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('MOBILE_PAYMENT.MARVO_PAY');
  protected readonly tracker = injectTracker('tile-make-purchases-with-your-mobile-phone', 'mobile-payment');

  protected onShoppingButtonClick(): void {
    this.windowRef.secureOpen(portalMobilePaymentUrl);
  }
}
