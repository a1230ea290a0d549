import { Component, inject, input, ViewEncapsulation } from '@angular/core';
import { FormControl } from '@angular/forms';
import { TrackerDirective } from '@front-end-library';
import { validateIban } from '../../profile-validators';
import { ProfileFieldComponent } from '../../steps/profile-field.component';
import { injectTexts } from '../../texts/texts';
import { getIbanFormatted } from '../iban-formatter.pipe';

export const createIbanControl = () => new FormControl('', { nonNullable: true, validators: validateIban() });

export const withoutBlanks = (iban: string) => iban.replace(/\s/g, '');

/** Shows what is typed or pasted in capitals and groups of four. What it shows is what its control checks. */
@Component({
  selector: 'care-iban-field',
  imports: [ProfileFieldComponent],
  template: `
    <care-profile-field
      autocomplete="off"
      [control]="control()"
      [label]="label()"
      [errorMessage]="t('VALIDATION')"
      (input)="format($event)"
      (compositionend)="format($event)"
      (left)="trackInvalidIban()"
    />
  `,
  // On the narrowest phones too, all of it is in sight.
  styles: `
    @media (width < 360px) {
      care-iban-field .input-field input {
        padding-inline: var(--space-2);
        font-size: 1rem;
      }
    }
  `,
  encapsulation: ViewEncapsulation.None,
})
export class IbanFieldComponent {
  readonly control = input.required<FormControl<string>>();
  readonly label = input.required<string>();

  private readonly tracker = inject(TrackerDirective).qoxTracker;
  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD.IBAN');

  /** The caret stays behind the character that it stood behind. */
  protected format(event: Event): void {
    const field = event.target as HTMLInputElement;
    const formatted = getIbanFormatted(field.value);
    if (formatted === field.value) return;

    const caret = getIbanFormatted(field.value.slice(0, field.selectionStart ?? undefined)).length;
    // A deleted blank comes back, and the next press shall get past it.
    const skipsBlank = (event as InputEvent).inputType === 'deleteContentForward' && formatted[caret] === ' ';
    this.control().setValue(formatted);
    field.selectionStart = field.selectionEnd = skipsBlank ? caret + 1 : caret;
  }

  protected trackInvalidIban(): void {
    if (this.control().invalid) this.tracker().track('view', 'error-step-enters-customer-details,message:invalid-iban');
  }
}
