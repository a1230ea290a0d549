import { Component, input, output } from '@angular/core';
import { injectTexts } from '../texts/texts';
import { CodeStepComponent } from './code-step.component';

@Component({
  selector: 'care-contact-details-phone-number-change-last-step',
  imports: [CodeStepComponent],
  template: `
    <care-code-step
      closeLabel="close-mobile-phone-number-verification"
      saveLabel="update-mobile-phone-number"
      [hasTokenValidationError]="hasTokenValidationError()"
      [isButtonEnabled]="isButtonEnabled()"
      (closed)="onCloseConfiguration.emit()"
      (saved)="onSaveButtonPressed.emit($event)"
    >
      <span step-description [innerHTML]="t('SMS_SENT', { phoneNumber: newPhoneNumber() })"></span>
    </care-code-step>
  `,
})
export class ContactDetailsPhoneNumberChangeLastStepComponent {
  /** In E.164 form. */
  readonly newPhoneNumber = input.required<string>();
  readonly hasTokenValidationError = input(false);
  readonly isButtonEnabled = input(true);
  readonly onCloseConfiguration = output<void>();
  readonly onSaveButtonPressed = output<string>();

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS.USE_CASE');
}
