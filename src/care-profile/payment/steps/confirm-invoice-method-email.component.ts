import { Component, input, model, OnInit, output, viewChild } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { VynTextTruncate } from '@design-system';
import { ProfileFieldComponent } from '../../steps/profile-field.component';
import { injectTexts } from '../../texts/texts';
import { withDelivery } from '../billing-profile';
import { BillEmail } from './bill-email';
import { PaymentDeliveryStepComponent } from './delivery-step.component';

/** With a direct debit from a bank the bills go by e-mail only. */
@Component({
  selector: 'care-customer-payment-confirm-invoice-method-email',
  imports: [PaymentDeliveryStepComponent, ProfileFieldComponent, VynTextTruncate],
  template: `
    <care-payment-delivery-step
      [email]="email"
      [isEmailEditable]="isEmailEditable()"
      (closed)="onCloseConfiguration.emit()"
      (continued)="onNextButtonPressed()"
    >
      <ng-container step-description>{{ t('CONFIRM_INVOICE_EMAIL') }}</ng-container>
      @if (isEmailEditable()) {
        <care-profile-field
          type="email"
          autocomplete="email"
          [control]="email.control"
          [label]="t('CHANGE_EMAIL.LABEL')"
        />
      } @else {
        <div>
          <vyn-text-truncate
            ><strong>{{ email.control.value }}</strong></vyn-text-truncate
          >
          <button type="button" class="text-link" (click)="editEmail()">
            {{ t('QUICK_ACTIONS.CHANGE_EMAIL') }}
          </button>
        </div>
      }
    </care-payment-delivery-step>
  `,
})
export class CustomerPaymentConfirmInvoiceMethodEmailComponent implements OnInit {
  readonly customerBillingProfileDetailToSend = input.required<CustomerBillingProfileDetail>();
  readonly isEmailEditable = model(false);
  readonly needsCode = input.required<(address: string) => boolean>();
  readonly onCloseConfiguration = output<void>();
  readonly onChangeType = output<CustomerBillingProfileDetail>();

  private readonly field = viewChild(ProfileFieldComponent);

  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD');
  protected readonly email = new BillEmail();

  ngOnInit(): void {
    this.email.start(this.customerBillingProfileDetailToSend());
  }

  protected editEmail(): void {
    this.isEmailEditable.set(true);
    this.email.focusField(this.field);
  }

  protected onNextButtonPressed(): void {
    const profile = withDelivery(this.customerBillingProfileDetailToSend(), {
      billSentByPostActivated: false,
      billSentByEmailActivated: true,
      billingEmailAddress: this.email.control.value,
    });
    this.email.submit(this.needsCode(), () => this.onChangeType.emit(profile));
  }
}
