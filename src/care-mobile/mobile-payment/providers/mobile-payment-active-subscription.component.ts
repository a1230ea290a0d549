/*
 * Fills the shared provider card with the texts and tracking labels for cancelling a subscription.
 * The card gets the entry and the number and reports the end of the subscription, which is passed
 * on to the page without a value.
 */
import { Component, computed, input, output } from '@angular/core';
import { escapeMarkup } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { TilloAuthorization } from '../tillo.service';
import { ProviderCardComponent, ProviderCardEvents } from './provider-card.component';

/** A subscription that renews itself until it is cancelled. */
@Component({
  selector: 'care-mobile-payment-active-subscription',
  imports: [ProviderCardComponent],
  template: `
    <care-provider-card
      [entry]="activeSubscription()"
      [msisdn]="msisdn()"
      [buttonText]="t('CANCEL_SUBSCRIPTION')"
      [orderTitle]="t('CANCELLATION_ORDER', activeSubscription())"
      [orderText]="t('CANCELLATION_MESSAGE', activeSubscription())"
      [events]="events"
      (cancelled)="cancelled.emit()"
    >
      <p [innerHTML]="description()"></p>
    </care-provider-card>
  `,
})
export class MobilePaymentActiveSubscriptionComponent {
  readonly activeSubscription = input.required<TilloAuthorization>();
  readonly msisdn = input.required<string>();
  readonly cancelled = output();

  protected readonly t = injectTexts('MOBILE_PAYMENT.SUBSCRIBED_SERVICE');
  /**
   * Labels for the steps of an order: the first press, its confirmation and the success that
   * follows.
   */
  protected readonly events: ProviderCardEvents = {
    location: 'tile-subscribed-services-active',
    start: 'cancel-subscription',
    confirm: 'confirm-cancel-subscription',
    success: 'confirmation,subscription:cancelled',
  };

  /**
   * Bound as innerHTML, so the values from the entry are escaped first: a provider called
   * '<b>A</b>' has to appear with its brackets, not in bold. A missing amount or date becomes an
   * empty text, as escapeMarkup is given strings.
   */
  protected readonly description = computed(() => {
    const { provider, amount, endDate } = this.activeSubscription();
    return this.t('ACTIVE_DESCRIPTION', {
      provider: escapeMarkup(provider),
      amount: escapeMarkup(amount ?? ''),
      endDate: escapeMarkup(endDate ?? ''),
    });
  });
}
