import { Component, ElementRef, input, OnInit, output, signal, viewChild } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { getValidationClass, hasErrors } from '@care-core';
import { FieldHintComponent } from '@care-ui';
import { VynIcon } from '@design-system';
import { AriaSetFocusOnInitDirective, TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { MailInOrderComponent } from '../mail-in-order.component';
import { injectTexts } from '../texts/texts';
import { passwordConfirmationValidator, validators } from './mail-password-validators';
import { PasswordHintComponent } from './password-hint.component';

/** The rules that no criterion stands for. */
const errorTexts = [
  ['required', 'ERROR.REQUIRED'],
  ['invalid_characters', 'ERROR.INVALID_CHARACTER'],
  ['mail_in_password', 'ERROR.MAIL_IN_PASSWORD'],
  ['password_blacklisted', 'ERROR.IN_BLACKLIST'],
] as const;

/** Asks for the password twice. A field is judged when the customer leaves it. */
@Component({
  selector: 'care-new-password',
  imports: [
    AriaSetFocusOnInitDirective,
    FieldHintComponent,
    MailInOrderComponent,
    PasswordHintComponent,
    ReactiveFormsModule,
    TrackingDirective,
    TranslatePipe,
    VynIcon,
  ],
  templateUrl: './new-password.component.html',
})
export class NewPasswordComponent implements OnInit {
  readonly mail = input.required<string>();
  readonly onNext = output<string>();

  private readonly passwordField = viewChild.required<ElementRef<HTMLInputElement>>('passwordField');
  private readonly confirmationField = viewChild.required<ElementRef<HTMLInputElement>>('confirmationField');

  protected readonly t = injectTexts('MAIL.ADD_MAIL.PASSWORD');
  protected readonly getValidationClass = getValidationClass;
  protected readonly hasErrors = hasErrors;
  protected readonly revealPassword = signal(false);
  protected readonly mailPassword = new FormControl('', { nonNullable: true });
  protected readonly form = new FormGroup(
    { mailPassword: this.mailPassword, mailPasswordConfirmation: new FormControl('', { nonNullable: true }) },
    {
      updateOn: 'blur',
      validators: (form) => passwordConfirmationValidator(form, 'mailPassword', 'mailPasswordConfirmation'),
    },
  );

  ngOnInit(): void {
    this.mailPassword.setValidators(validators(this.mail()));
  }

  protected passwordErrors() {
    const texts = errorTexts.filter(([error]) => this.mailPassword.hasError(error)).map(([, text]) => text);
    return texts.length ? texts : (['ERROR.PATTERN'] as const);
  }

  protected getPasswordConfirmationValidationClass() {
    const confirmation = this.form.controls.mailPasswordConfirmation;
    return confirmation.dirty && this.form.hasError('mismatch') ? 'invalid' : getValidationClass(confirmation);
  }

  protected toggleRevealPassword(): void {
    this.revealPassword.update((isRevealed) => !isRevealed);
    if (this.revealPassword()) this.passwordField().nativeElement.focus();
  }

  protected next(): void {
    const [password, confirmation] = [this.passwordField().nativeElement, this.confirmationField().nativeElement];
    // Enter leaves the focus in its field, which would then be judged by what it held before.
    password.blur();
    confirmation.blur();

    if (this.form.valid) this.onNext.emit(this.mailPassword.value);
    else (this.mailPassword.valid ? confirmation : password).focus();
  }
}
