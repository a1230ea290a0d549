/*
 * Collects the IBAN, owner, street and place in one form and emits a copy of the given record with
 * them filled in. It saves nothing itself; the parent gets the copy through onChangeType. The IBAN
 * and name go into the bank details, but street and place go into the postal address of the
 * delivery channel, so this step changes that address too.
 */
import { Component, inject, input, OnInit, output } from '@angular/core';
import { NonNullableFormBuilder, Validators } from '@angular/forms';
import { CustomerBillingProfileDetail } from '@care-core';
import { ProfileFieldComponent } from '../../steps/profile-field.component';
import { injectTexts } from '../../texts/texts';
import { placeLineOf, streetLineOf, withDelivery } from '../billing-profile';
import { getIbanFormatted } from '../iban-formatter.pipe';
import { PaymentDetailsStepComponent } from './details-step.component';
import { createIbanControl, IbanFieldComponent, withoutBlanks } from './iban-field.component';

/** The bank account for a direct debit, with its owner: all that the mandate needs. */
@Component({
  selector: 'care-customer-payment-change-bank-account',
  imports: [IbanFieldComponent, PaymentDetailsStepComponent, ProfileFieldComponent],
  template: `
    <care-payment-details-step (closed)="onCloseConfiguration.emit()" (continued)="onNextButtonPressed()">
      <ng-container step-description>{{ t('DESCRIPTION') }}</ng-container>
      <care-iban-field [control]="form.controls.iban" [label]="t('IBAN')" />
      <care-profile-field
        autocomplete="name"
        [control]="form.controls.name"
        [label]="t('ACCOUNT_OWNER.LABEL')"
        [errorMessage]="t('ACCOUNT_OWNER.ERROR_MESSAGE')"
      />
      <care-profile-field
        autocomplete="address-line1"
        [control]="form.controls.street"
        [label]="t('STREET.LABEL')"
        [errorMessage]="t('STREET.ERROR_MESSAGE')"
      />
      <care-profile-field
        [control]="form.controls.place"
        [label]="t('PLACE.LABEL')"
        [errorMessage]="t('PLACE.ERROR_MESSAGE')"
      />
    </care-payment-details-step>
  `,
})
export class CustomerPaymentChangeBankAccountComponent implements OnInit {
  readonly customerBillingProfileDetailToSend = input.required<CustomerBillingProfileDetail>();
  readonly onCloseConfiguration = output<void>();
  readonly onChangeType = output<CustomerBillingProfileDetail>();

  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD.CHANGE_TO_BANK.REQUIRED_INFORMATION');
  protected readonly form = inject(NonNullableFormBuilder).group({
    iban: createIbanControl(),
    name: ['', Validators.required],
    street: ['', Validators.required],
    place: ['', Validators.required],
  });

  /**
   * A required input can't be read before initialisation, so the form is filled here. A record
   * that arrives later does not overwrite what was typed.
   */
  ngOnInit(): void {
    const { bankDetails, deliveryChannel } = this.customerBillingProfileDetailToSend();
    // setValue throws unless it gets a value for every control, so a field added to the form needs
    // one here as well.
    this.form.setValue({
      iban: getIbanFormatted(bankDetails?.ibanNumber),
      name: bankDetails?.accountHolderName ?? '',
      street: streetLineOf(deliveryChannel.billingPostalAddress),
      place: placeLineOf(deliveryChannel.billingPostalAddress),
    });
  }

  protected onNextButtonPressed(): void {
    // Fields that were never visited must show their errors too, or the press would seem to do
    // nothing.
    this.form.markAllAsTouched();
    if (this.form.invalid) return;

    const profile = this.customerBillingProfileDetailToSend();
    const { iban, name, street, place } = this.form.getRawValue();
    // The street line includes the house number, so the separate number is emptied; a stored 7
    // would otherwise remain beside "Gasse 7". For the place "8001 Zürich" the first run of digits
    // gives the zip code 8001, and the text without digits, trimmed, gives the city Zürich.
    // Without digits the zip code is empty.
    const billingPostalAddress = {
      ...profile.deliveryChannel.billingPostalAddress,
      streetName: street,
      streetNumber: '',
      zipCode: /\d+/.exec(place)?.[0] ?? '',
      cityName: place.replace(/\d/g, '').trim(),
    };
    // The field shows the IBAN formatted, so the blanks come out before it is handed on. Other
    // bank details stay as they were.
    this.onChangeType.emit({
      ...withDelivery(profile, { billingPostalAddress }),
      bankDetails: { ...profile.bankDetails, ibanNumber: withoutBlanks(iban), accountHolderName: name },
    });
  }
}
