/*
 * Fills the shared provider card with what is needed to withdraw a shop's authorization. The
 * description is plain interpolated text, which Angular escapes by itself, so the entry goes into
 * the translation as it is.
 */
import { Component, input, output } from '@angular/core';
import { injectTexts } from '../../texts/texts';
import { TilloAuthorization } from '../tillo.service';
import { ProviderCardComponent, ProviderCardEvents } from './provider-card.component';

/** A shop that may put purchases on the bill until that is withdrawn. */
@Component({
  selector: 'care-mobile-payment-authorization',
  imports: [ProviderCardComponent],
  template: `
    <care-provider-card
      [entry]="paymentAuthorization()"
      [msisdn]="msisdn()"
      [buttonText]="t('WITHDRAW_AUTHORIZATION')"
      [orderTitle]="t('WITHDRAWAL_ORDER', paymentAuthorization())"
      [orderText]="t('WITHDRAWAL_MESSAGE', paymentAuthorization())"
      [events]="events"
      (cancelled)="cancelled.emit()"
    >
      <p>{{ t('PAYMENT_AUTHORIZATIONS_DESCRIPTION', paymentAuthorization()) }}</p>
    </care-provider-card>
  `,
})
export class MobilePaymentAuthorizationComponent {
  readonly paymentAuthorization = input.required<TilloAuthorization>();
  readonly msisdn = input.required<string>();
  /**
   * Carries no value: whoever listens has bound the entry and knows which one has ended.
   */
  readonly cancelled = output();

  /**
   * The same group of texts as for active subscriptions, with keys of its own for the withdrawal.
   */
  protected readonly t = injectTexts('MOBILE_PAYMENT.SUBSCRIBED_SERVICE');
  /**
   * These names keep withdrawals apart from cancelled subscriptions in the tracking.
   */
  protected readonly events: ProviderCardEvents = {
    location: 'tile-payment-authorization',
    start: 'cancel-payment-authorization',
    confirm: 'confirm-payment-authorization-cancellation',
    success: 'confirmation,payment-authorization:cancelled',
  };
}
