/*
 * Loads the total for a line through paymentsWalk and shows it in a card whose state follows that
 * walk. The amount and the button for the purchases are both derived from the loaded content, so
 * they change together. The button leads to the portal with the customer's vcn and the line's
 * billing profile.
 */
import { Component, computed, inject, input } from '@angular/core';
import { CarePricePipe, injectPortal, injectVcn, ItemModel, PriceDotdashPipe, RiloUrlFactoryService } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { paymentsWalk } from './payments-walk';
import { TilloService } from './tillo.service';

/** What the line has paid to others since its last bill. */
@Component({
  selector: 'care-mobile-payment-amount',
  imports: [CARD_KIT, CarePricePipe, PriceDotdashPipe],
  template: `
    <qox-card [qoxTracker]="tracker" [currentState]="walk.state()">
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <div card-content class="stack">
        <p>{{ t('DESCRIPTION') }}</p>
        <p class="card-centre">
          <span class="sr-only">CHF {{ amount() | carePrice }}</span>
          <span class="figure" aria-hidden="true">{{ amount() | priceDotdash }}</span>
        </p>
      </div>
      @if (hasPurchases()) {
        <qox-card-button
          button-section
          isLink
          qoxTracking
          trackingLabel="view-purchases"
          [buttonText]="t('SHOW_PURCHASES')"
          (onButtonClick)="navigateToRiloBillsAndCosts()"
        />
      }
      <care-card-error card-error />
    </qox-card>
  `,
})
export class MobilePaymentAmountComponent {
  readonly mobile = input.required<ItemModel>();

  private readonly tilloService = inject(TilloService);
  private readonly urls = inject(RiloUrlFactoryService);
  private readonly openPortal = injectPortal();
  private readonly vcn = injectVcn();

  protected readonly t = injectTexts('MOBILE_PAYMENT.PAYMENT_AMOUNT');
  protected readonly tracker = injectTracker('tile-mobile-payments-costs', 'mobile-payment');
  /**
   * Must stand below the input it is given, as fields are set up in order. The walk supplies the
   * vcn and the number in the form that the request needs.
   */
  protected readonly walk = paymentsWalk(this.mobile, (vcn, msisdn) =>
    this.tilloService.getPaymentAmounts(vcn, msisdn),
  );

  protected readonly amount = computed(() => this.walk.content()?.totalMsisdnAmount);
  /**
   * Number copes with figures and strings: '7.2' gives true, 0 gives false. Before anything is
   * loaded, undefined becomes NaN, which is not greater than 0.
   */
  protected readonly hasPurchases = computed(() => Number(this.amount()) > 0);

  protected navigateToRiloBillsAndCosts(): void {
    const vcn = this.vcn();
    // The address cannot be built without a vcn, so the press then does nothing.
    if (!vcn) return;
    this.openPortal((context) =>
      this.urls.createRelatedTopicsSinglePurchaseUrl(vcn, this.mobile().billingProfile, context),
    );
  }
}
