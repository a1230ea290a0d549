/*
 * Asks for the code that was sent to the new address and hands it to the parent, which has it
 * checked. The code control is built from the parent's refusal flag and the field in the view, so
 * a refusal that arrives later can reach the field. A valid code leaves through one output, while
 * the link for a wrong address leaves through another and skips validation.
 */
import { Component, input, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { createCodeControl } from '../../contact-details/code-control';
import { ProfileFieldComponent } from '../../steps/profile-field.component';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { ContractTransferStep } from './contract-transfer-step';

/** Takes the code that went to the donor's address. */
@Component({
  selector: 'care-contract-transfer-donor-email-validation',
  imports: [ProfileFieldComponent, ProfileStepComponent, TranslatePipe],
  template: `
    <care-profile-step
      [buttonText]="'PROFILE.PERMISSIONS.CONTRACT_TRANSFER.SUBSCRIPTION_TAKE_OVER_CONTRACT.BUTTON' | translate"
      [isButtonDisabled]="!isButtonEnabled()"
      [isBusy]="!isButtonEnabled()"
      (closed)="onCancel.emit()"
      (continued)="confirmCode()"
    >
      <span step-description class="verbatim">{{ t('DESCRIPTION', { email: newEmail() }) }}</span>
      <button type="button" class="text-link" (click)="onBackLink()">{{ t('WRONG_EMAIL_LINK') }}</button>
      <care-profile-field
        autocomplete="one-time-code"
        [control]="code"
        [label]="'PROFILE.CONTACT_DETAILS.USE_CASE.VERIFICATION_CODE' | translate"
        [errorMessage]="'PROFILE.CONTACT_DETAILS.USE_CASE.WRONG_VERIFICATION_CODE' | translate"
      />
      <p class="text-small text-quiet">{{ t('HINT') }}</p>
    </care-profile-step>
  `,
  styles: `
    .text-link {
      margin-block: calc(-1 * var(--space-2));
      text-align: start;
    }
  `,
})
export class ContractTransferDonorEmailValidationComponent {
  readonly newEmail = input.required<string>();
  /** The back end has refused the last code. */
  readonly hasTokenValidationError = input(false);
  /**
   * One flag with two effects: false disables the button and also marks the step as busy.
   */
  readonly isButtonEnabled = input(true);
  readonly onCancel = output<void>();
  readonly onFalseEmail = output<ContractTransferStep>();
  readonly onValidation = output<string>();

  /**
   * A required view query throws if it is read before the view exists, so it is passed on as a
   * signal and not read here.
   */
  private readonly field = viewChild.required(ProfileFieldComponent);

  protected readonly t = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER.CONTRACT_TRANSFER_DONOR_EMAIL_VALIDATION');
  /**
   * Takes the signals themselves rather than their present values. Both must be declared above
   * this line, because initialisers run in order.
   */
  protected readonly code = createCodeControl(this.hasTokenValidationError, this.field);

  protected confirmCode(): void {
    // Touched first, so that a code that was never entered also counts as visited. Spaces around a
    // valid code are cut off before it is emitted.
    this.code.markAsTouched();
    if (this.code.valid) this.onValidation.emit(this.code.value.trim());
  }

  /** Leads to the donor's address, the step after the named one. */
  protected onBackLink(): void {
    this.onFalseEmail.emit('CONTRACT_TRANSFER_TAKE_OVER_DATE');
  }
}
