/*
 * Shows a teaser whose title, button and tracking are handed to the shared button card. It loads
 * nothing and depends on no line; the card's buttonClicked output is what opens the page.
 */
import { Component, inject } from '@angular/core';
import { ButtonCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/**
 * A path without a host, which a browser resolves against the origin of the current page.
 */
const portalMobilePaymentUrl = '/pay';

/** Leads to the web site's page on paying by phone bill. */
@Component({
  selector: 'care-mobile-payment-marvo-pay',
  imports: [ButtonCardComponent],
  template: `
    <care-button-card
      trackingLocation="tile-make-purchases-with-your-mobile-phone"
      trackingCategory="mobile-payment"
      trackingLabel="discover-mobile-payment"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('BUTTON')"
      (buttonClicked)="onShoppingButtonClick()"
    >
      <div class="teaser">
        <img src="assets/care-mobile/images/MobilePayment.svg" alt="" width="90" height="100" />
        <p>{{ t('DESCRIPTION') }}</p>
      </div>
    </care-button-card>
  `,
  styles: `
    .teaser {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      justify-content: center;
      gap: 10px;
    }

    /* Below the picture where letters are large */
    p {
      flex: 1 1 8rem;
    }
  `,
})
export class MobilePaymentMarvoPayComponent {
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('MOBILE_PAYMENT.MARVO_PAY');

  /**
   * Opens the page through the injected WindowRef and not the global window, so that another one
   * can be provided in its place.
   */
  protected onShoppingButtonClick(): void {
    this.windowRef.secureOpen(portalMobilePaymentUrl);
  }
}
