/*
 * Shows the payment method and bill delivery of one account, with further details in a collapsible
 * part. The profile comes in through the input, and the injected labels turn its method and
 * delivery channel into text. Nothing is changed here: a press on the button only emits
 * onChangeType, and the parent decides what follows.
 */
import { Component, input, output } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { CardButtonComponent, TrackingDirective } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { injectPaymentLabels } from '../payment-labels';
import { CustomerPaymentCollapsibleContentComponent } from './collapsible-content.component';

@Component({
  selector: 'care-customer-payment-overview',
  imports: [CardButtonComponent, CustomerPaymentCollapsibleContentComponent, TrackingDirective],
  template: `
    @let profile = customerBillingProfileDetail();
    <dl>
      <dt>{{ t('PAYMENT_AND_DELIVERY.PAYMENT_METHOD') }}</dt>
      <dd>{{ labels.paymentMethodLabel(profile.billingMethod) }}</dd>
      <dt>{{ t('DELIVERY_METHODS.TITLE') }}</dt>
      <dd>{{ labels.paymentDeliveryLabel(profile.deliveryChannel) }}</dd>
    </dl>
    <care-customer-payment-collapsible-content [customerBillingProfileDetail]="profile" />
    <qox-card-button
      qoxTracking
      trackingLabel="manage-settings"
      [buttonText]="t('PAYMENT_AND_DELIVERY.MANAGE_SETTINGS')"
      (onButtonClick)="onChangeType.emit()"
    />
  `,
  host: { class: 'stack' },
})
export class CustomerPaymentOverviewComponent {
  /**
   * Required and read in the template without a check, so the parent may render this component
   * only when it has an account.
   */
  readonly customerBillingProfileDetail = input.required<CustomerBillingProfileDetail>();
  readonly onChangeType = output<void>();

  protected readonly t = injectTexts('PROFILE.PAYMENT');
  protected readonly labels = injectPaymentLabels();
}
