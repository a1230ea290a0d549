import { Component, computed, inject, input, OnInit, output } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { createPhoneNumberModel, hasErrors, PhoneNumberModel, phoneNumberValidator } from '@care-core';
import { CommonPhoneNumberInputComponent } from '@care-ui';
import { cardWalk } from '@front-end-library';
import { ProfileStepComponent } from '../steps/profile-step.component';
import { injectTexts } from '../texts/texts';
import { ContactUsesComponent } from './contact-uses.component';
import { CustomerContactChangeService } from './customer-contact-change.service';

/** Takes the new number and has a code sent to it. */
@Component({
  selector: 'care-contact-details-phone-number-change',
  imports: [CommonPhoneNumberInputComponent, ContactUsesComponent, ProfileStepComponent, ReactiveFormsModule],
  template: `
    <care-profile-step
      closeLabel="close-mobile-phone-number-input"
      buttonLabel="confirm-mobile-phone-number-input"
      [buttonText]="t('BUTTON.CONFIRM')"
      [isBusy]="walk.isBusy()"
      (closed)="onCloseConfiguration.emit()"
      (continued)="sendTokenToPhoneNumber()"
    >
      <ng-container step-description>{{ t('INITIAL_DESCRIPTION_PHONENUMBER') }}</ng-container>
      <care-contact-uses />
      <care-common-phone-number-input
        id="contactNumberInput"
        [formControl]="control"
        [labelText]="t('PHONENUMBER')"
        [defaultCountryCode]="phoneNumberModel()?.countryCode"
        [errorMessageKeys]="phoneNumberInputErrorMessages"
        [ngClassForInput]="{ invalid: hasErrors(control) }"
      />
    </care-profile-step>
  `,
  styles: ':host { --unmarked-messages: none; }',
})
export class ContactDetailsPhoneNumberChangeComponent implements OnInit {
  /** The number on record. */
  readonly phoneNumber = input<string>();
  readonly onCloseConfiguration = output<void>();
  /** The number to which the code went, in E.164 form. */
  readonly onChangePhoneNumber = output<string>();
  readonly onPostError = output<void>();

  private readonly contactChangeService = inject(CustomerContactChangeService);

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS.USE_CASE');
  protected readonly hasErrors = hasErrors;
  protected readonly walk = cardWalk({ subject: () => 'code-by-sms' });
  protected readonly control = new FormControl<PhoneNumberModel | null>(null, phoneNumberValidator());
  protected readonly phoneNumberModel = computed(() =>
    this.phoneNumber() ? createPhoneNumberModel(this.phoneNumber()) : null,
  );
  protected readonly phoneNumberInputErrorMessages = new Map([
    ['phoneNumberValidationError', 'PROFILE.CONTACT_DETAILS.VALIDATION.PHONENUMBER'],
    ['phoneNumberHasSameValue', 'PROFILE.CONTACT_DETAILS.VALIDATION.PHONENUMBER_NOT_CHANGED'],
  ]);

  ngOnInit(): void {
    this.control.setValue(this.phoneNumberModel());
  }

  protected sendTokenToPhoneNumber(): void {
    const msisdn = this.control.value?.e164Format;
    if (msisdn && msisdn === this.phoneNumber()) this.control.setErrors({ phoneNumberHasSameValue: true });
    this.control.markAsTouched();
    if (!msisdn || this.control.invalid) return;

    this.walk.ask({
      send: () => this.contactChangeService.postCustomerPhoneNumberVerificationToken(msisdn),
      done: () => {
        if (this.control.value?.e164Format === msisdn) this.onChangePhoneNumber.emit(msisdn);
      },
      failed: () => this.onPostError.emit(),
    });
  }
}
