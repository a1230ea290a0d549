import { Component, inject, input, output } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { AriaSetFocusOnInitDirective, CardProcessCheckComponent, TrackerDirective } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { BillDestinationsComponent } from '../bill-destinations.component';
import { IbanFormatterPipe } from '../iban-formatter.pipe';
import { injectPaymentLabels } from '../payment-labels';
import { PaperFeeComponent } from './paper-fee.component';

/** Shows what will be saved. */
@Component({
  selector: 'care-customer-payment-confirm-change-method',
  imports: [
    AriaSetFocusOnInitDirective,
    BillDestinationsComponent,
    CardProcessCheckComponent,
    IbanFormatterPipe,
    PaperFeeComponent,
  ],
  templateUrl: './confirm-change-method.component.html',
  styles: `
    dl {
      margin-top: 0;
      padding-bottom: var(--space-3);
      border-bottom: 1px solid var(--line);
    }
  `,
})
export class CustomerPaymentConfirmChangeMethodComponent {
  readonly customerBillingProfileDetailToSend = input.required<CustomerBillingProfileDetail>();
  readonly onBackToConfiguration = output<void>();
  readonly onChangeType = output<CustomerBillingProfileDetail>();

  private readonly tracker = inject(TrackerDirective).qoxTracker;

  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD.CONFIRM_CHANGE_METHOD');
  protected readonly paymentTexts = injectTexts('PROFILE.PAYMENT');
  protected readonly labels = injectPaymentLabels();

  protected onConfirmButtonPressed(): void {
    this.tracker().track('button', 'to-confirm-step-summary');
    this.onChangeType.emit(this.customerBillingProfileDetailToSend());
  }

  protected backToConfiguration(): void {
    this.tracker().track('button', 'abort-step-summary');
    this.onBackToConfiguration.emit();
  }
}
