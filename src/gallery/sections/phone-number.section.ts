import { Component } from '@angular/core';
import { FormControl, ReactiveFormsModule, ValidatorFn } from '@angular/forms';
import { createPhoneNumberModel, hasErrors, phoneNumberValidator, swissMobilePhoneNumberValidator } from '@care-core';
import { CommonPhoneNumberInputComponent } from '@care-ui';

@Component({
  selector: 'care-phone-number-section',
  imports: [CommonPhoneNumberInputComponent, ReactiveFormsModule],
  template: `
    <div class="examples">
      <care-common-phone-number-input
        id="contact"
        labelText="Kontaktnummer"
        phoneNumberPlaceHolder="79 999 99 99"
        [formControl]="contact"
        [errorMessageKeys]="messages"
        [ngClassForInput]="{ invalid: hasErrors(contact) }"
      />
      <p data-testid="contact-number">Value: {{ contact.value?.e164Format }}</p>
      <care-common-phone-number-input
        id="optional"
        labelText="Weitere Mobilnummer"
        phoneNumberPlaceHolder="Nummer eingeben"
        allowEmptyPhoneNumber
        countryCodeNotEditable
        [formControl]="optional"
        [errorMessageKeys]="messages"
        [ngClassForInput]="{ invalid: optional.invalid }"
      />
      <care-common-phone-number-input
        id="own"
        labelText="Eigene Nummer"
        countryCodeNotEditable
        phoneNumberNotEditable
        [formControl]="own"
      />
    </div>
  `,
})
export default class PhoneNumberSection {
  protected readonly hasErrors = hasErrors;
  protected readonly contact = control(null, phoneNumberValidator());
  protected readonly optional = control('+41440000011', swissMobilePhoneNumberValidator());
  protected readonly own = control('+4237900001');
  protected readonly messages = new Map([
    ['phoneNumberValidationError', 'PHONENUMBER.VALIDATION_HINT'],
    ['swissMobilePhoneNumberValidationError', 'PHONENUMBER.VALIDATION_HINT'],
  ]);
}

const control = (number: string | null, validator?: ValidatorFn) =>
  new FormControl(number ? createPhoneNumberModel(number) : null, validator);
