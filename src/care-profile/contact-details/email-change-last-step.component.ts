import { Component, input, output } from '@angular/core';
import { CardButtonComponent, TrackingDirective } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { CodeStepComponent } from './code-step.component';

@Component({
  selector: 'care-contact-details-email-change-last-step',
  imports: [CardButtonComponent, CodeStepComponent, TrackingDirective],
  template: `
    <care-code-step
      closeLabel="close-email-verification"
      saveLabel="update-email"
      [hasTokenValidationError]="hasTokenValidationError()"
      [isButtonEnabled]="isButtonEnabled()"
      (closed)="onCloseConfiguration.emit()"
      (saved)="onSaveButtonPressed.emit($event)"
    >
      <span step-description class="verbatim">{{ t('EMAIL_SENT', { emailAddress: newEmail() }) }}</span>
      <qox-card-button
        isLink
        qoxTracking
        trackingAction="link"
        trackingLabel="edit-email-address"
        [buttonText]="t('NO_CODE_RECEIVED')"
        (onButtonClick)="onChangeEmail.emit()"
      />
    </care-code-step>
  `,
})
export class ContactDetailsEmailChangeLastStepComponent {
  readonly newEmail = input.required<string>();
  readonly hasTokenValidationError = input(false);
  readonly isButtonEnabled = input(true);
  readonly onCloseConfiguration = output<void>();
  readonly onSaveButtonPressed = output<string>();
  /** Back to the entry of the address. */
  readonly onChangeEmail = output<void>();

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS.USE_CASE');
}
