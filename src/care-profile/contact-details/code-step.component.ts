/*
 * Wraps one code field in a profile step and emits the code once it passes the validators. The
 * parent sends it and reports a refusal back through an input, which marks the field as wrong and
 * focuses it. For a second refusal to show, the parent has to set that input to false in between,
 * because the effect behind it runs only on a change.
 */
import { Component, input, output, viewChild } from '@angular/core';
import { ProfileFieldComponent } from '../steps/profile-field.component';
import { ProfileStepComponent } from '../steps/profile-step.component';
import { injectTexts } from '../texts/texts';
import { createCodeControl } from './code-control';

/** Takes the code that came by SMS or e-mail. What is projected stands above the button. */
@Component({
  selector: 'care-code-step',
  imports: [ProfileFieldComponent, ProfileStepComponent],
  template: `
    <care-profile-step
      [closeLabel]="closeLabel()"
      [buttonText]="t('BUTTON.SAVE')"
      [buttonLabel]="saveLabel()"
      [isButtonDisabled]="!isButtonEnabled()"
      (closed)="closed.emit()"
      (continued)="confirmCode()"
    >
      <ng-container step-description><ng-content select="[step-description]" /></ng-container>
      <care-profile-field
        inputMode="numeric"
        autocomplete="one-time-code"
        [control]="code"
        [label]="t('VERIFICATION_CODE')"
        [errorMessage]="t('WRONG_VERIFICATION_CODE')"
      />
      <p class="text-small text-quiet">{{ t('HINT') }}</p>
      <ng-content />
    </care-profile-step>
  `,
})
export class CodeStepComponent {
  /** The back end has refused the last code. */
  readonly hasTokenValidationError = input.required<boolean>();
  readonly isButtonEnabled = input.required<boolean>();
  /** Of the events of the close icon and of the button. */
  readonly closeLabel = input.required<string>();
  readonly saveLabel = input.required<string>();
  readonly closed = output<void>();
  readonly saved = output<string>();

  private readonly field = viewChild.required(ProfileFieldComponent);

  protected readonly t = injectTexts('PROFILE.CONTACT_DETAILS.USE_CASE');
  /**
   * Has to stand below `field`, which it takes as an argument, and in an initializer, because the
   * effect it registers needs an injection context.
   */
  protected readonly code = createCodeControl(this.hasTokenValidationError, this.field);

  protected confirmCode(): void {
    this.code.markAsTouched();
    // A refused code keeps its error until the next edit, so pressing the button again emits
    // nothing. The validators see the value untrimmed.
    if (this.code.valid) this.saved.emit(this.code.value.trim());
  }
}
