/*
 * Takes the IBAN for a direct debit and emits a copy of the given record that differs in this one
 * value. The field starts with the IBAN already in the record, and the parent decides what happens
 * with the copy.
 */
import { Component, input, OnInit, output } from '@angular/core';
import { CustomerBillingProfileDetail } from '@care-core';
import { injectTexts } from '../../texts/texts';
import { getIbanFormatted } from '../iban-formatter.pipe';
import { PaymentDetailsStepComponent } from './details-step.component';
import { createIbanControl, IbanFieldComponent, withoutBlanks } from './iban-field.component';

/** The postal account for a direct debit. */
@Component({
  selector: 'care-customer-payment-change-iban',
  imports: [IbanFieldComponent, PaymentDetailsStepComponent],
  template: `
    <care-payment-details-step (closed)="onCloseConfiguration.emit()" (continued)="onNextButtonPressed()">
      <ng-container step-description>{{ t('CHANGE_METHOD.IBAN.DESCRIPTION') }}</ng-container>
      <care-iban-field [control]="iban" [label]="t('IBAN')" />
    </care-payment-details-step>
  `,
})
export class CustomerPaymentChangeIbanComponent implements OnInit {
  readonly customerBillingProfileDetailToSend = input.required<CustomerBillingProfileDetail>();
  readonly onCloseConfiguration = output<void>();
  readonly onChangeType = output<CustomerBillingProfileDetail>();

  protected readonly t = injectTexts('PROFILE.PAYMENT');
  protected readonly iban = createIbanControl();

  /**
   * Inputs are available from here on, not yet in the field initialisers. Without bank details the
   * formatter gets undefined.
   */
  ngOnInit(): void {
    this.iban.setValue(getIbanFormatted(this.customerBillingProfileDetailToSend().bankDetails?.ibanNumber));
  }

  protected onNextButtonPressed(): void {
    // Makes the error visible even if the field was never left.
    this.iban.markAsTouched();
    if (this.iban.invalid) return;

    const profile = this.customerBillingProfileDetailToSend();
    const ibanNumber = withoutBlanks(this.iban.value);
    // Both levels are copied, so the record that came in stays unchanged and the other bank
    // details are kept.
    this.onChangeType.emit({ ...profile, bankDetails: { ...profile.bankDetails, ibanNumber } });
  }
}
