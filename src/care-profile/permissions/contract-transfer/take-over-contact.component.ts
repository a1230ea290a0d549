/*
 * Collects salutation, name, e-mail address and birthday of the person who takes the contract
 * over. The controls feed one computed state that holds their values together with the messages
 * for the template. The button either marks the whole form as touched or emits the person and then
 * the finished step. The birthday stays as typed; it is turned into an ISO date here only to check
 * that the day exists.
 */
import { Component, computed, inject, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ValidatorFn, Validators } from '@angular/forms';
import { hasErrors } from '@care-core';
import { DropdownMenuComponent, DropdownOptionModel, FieldHintComponent } from '@care-ui';
import { isExists } from 'date-fns/isExists';
import { merge } from 'rxjs';
import { DATE_VALIDATOR_FORMAT, EMAIL_VALIDATOR_REGEX, validateTakeOverBirthday } from '../../profile-validators';
import { ProfileFieldComponent } from '../../steps/profile-field.component';
import { ProfileStepComponent } from '../../steps/profile-step.component';
import { injectTexts } from '../../texts/texts';
import { ContractTransferStep } from './contract-transfer-step';
import { CamelCaseStringFormatterPipe, DatePointFormatterPipe, ShownTextDirective } from './entry-formatters';
import { ContractTakeOverContactModel, toIsoDate } from './take-over.model';

/** Asks who takes the contract over. */
@Component({
  selector: 'care-contract-transfer-take-over-contact',
  imports: [
    CamelCaseStringFormatterPipe,
    DatePointFormatterPipe,
    DropdownMenuComponent,
    FieldHintComponent,
    ProfileFieldComponent,
    ProfileStepComponent,
    ShownTextDirective,
  ],
  templateUrl: './take-over-contact.component.html',
})
export class ContractTransferTakeOverContactComponent {
  readonly onCancel = output<void>();
  readonly onContinueButton = output<ContractTakeOverContactModel>();
  readonly onContinueStep = output<ContractTransferStep>();

  protected readonly t = injectTexts('PROFILE.PERMISSIONS.CONTRACT_TRANSFER.SUBSCRIPTION_TAKE_OVER_CONTRACT');
  /** The order takes the salutation as it is shown, so the options keep their language. */
  protected readonly salutationsOptions = [this.t('DROPDOWN.SALUTATION.MR'), this.t('DROPDOWN.SALUTATION.MRS')].map(
    (text): DropdownOptionModel => ({ value: text, label: text }),
  );
  /**
   * All validators of a control run and their errors are merged, so a birthday can fail several
   * checks at once. The checks for pattern and existing day share one error key.
   */
  protected readonly formGroup = inject(NonNullableFormBuilder).group({
    salutation: ['', Validators.required],
    name: ['', Validators.required],
    surname: ['', Validators.required],
    email: ['', [Validators.required, Validators.pattern(EMAIL_VALIDATOR_REGEX)]],
    birthdate: [
      '',
      [Validators.required, Validators.pattern(DATE_VALIDATOR_FORMAT), validateDayExists, validateTakeOverBirthday()],
    ],
  });

  /**
   * Merges the events of all controls into one signal. Its value is of no interest; it serves only
   * to trigger the computed state.
   */
  private readonly lastControlEvent = toSignal(
    merge(...Object.values(this.formGroup.controls).map(({ events }) => events)),
  );

  /** The values, and what there is to say about them. */
  protected readonly formState = computed(() => {
    // The form is not made of signals, so this read is what makes the values and messages follow
    // the controls.
    this.lastControlEvent();
    const { salutation, email, birthdate } = this.formGroup.controls;
    const askForDate = this.t('BIRTHDATE.ERROR_EMPTY');
    // True for a wrong format and also for a day such as "31.02.1990", because validateDayExists
    // reports under the same key. An empty field passes both checks, which is why the message
    // below tests for it separately.
    const isMalformed = birthdate.hasError('pattern');
    return {
      ...this.formGroup.getRawValue(),
      isSalutationMissing: hasErrors(salutation),
      emailMessage: email.valid ? '' : this.t(email.value ? 'EMAIL.ERROR_VALIDATION' : 'EMAIL.ERROR_EMPTY'),
      birthdateHint: isMalformed ? askForDate : '',
      birthdateMessage: isMalformed || !birthdate.value ? askForDate : this.t('BIRTHDATE.ERROR_VALIDATION'),
    };
  });

  protected selectSalutation(choice: string | string[] | null): void {
    // A cleared choice arrives as null and becomes an empty string, which the required validator
    // rejects.
    this.formGroup.controls.salutation.setValue(String(choice ?? ''));
  }

  protected continueButton(): void {
    if (this.formGroup.invalid) {
      // Touches the controls the customer never visited as well, so that their errors count as
      // seen.
      this.formGroup.markAllAsTouched();
      return;
    }
    // The control is called birthdate, the model calls it birthday. The text is passed on as
    // typed, without conversion.
    const { birthdate, ...person } = this.formGroup.getRawValue();
    this.onContinueButton.emit({ ...person, birthday: birthdate });
    // Follows the person, so a listener already has the data when the step is reported.
    this.onContinueStep.emit('CONTRACT_TRANSFER_TAKE_OVER_CONTACT');
  }
}

/** The pattern lets every month have 31 days. */
const validateDayExists: ValidatorFn = ({ value }) => {
  // "31.02.1990" becomes 1990, 2 and 31. As isExists counts months from 0, it is asked for month 1
  // and day 31, and refuses. Text that does not match the format yields NaN and is refused too,
  // while an empty value is left to the required validator.
  const [year, month, day] = toIsoDate(value).split('-').map(Number);
  return !value || isExists(year, month - 1, day) ? null : { pattern: true };
};
