import { afterNextRender, Component, ElementRef, inject, input, output, viewChild } from '@angular/core';
import { AbstractControl, FormControl, FormGroup, ReactiveFormsModule, ValidationErrors } from '@angular/forms';
import { EXTERNAL_SITES, getValidationClass, hasErrors } from '@care-core';
import { CollapsibleComponent, FieldHintComponent } from '@care-ui';
import { TrackerDirective, TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';
import { NewAccountLinkComponent } from './new-account-link.component';

/** Asks for what stands before the "@". */
@Component({
  selector: 'care-new-mail',
  imports: [
    CollapsibleComponent,
    FieldHintComponent,
    NewAccountLinkComponent,
    ReactiveFormsModule,
    TrackingDirective,
    TranslatePipe,
  ],
  templateUrl: './new-mail.component.html',
  styles: `
    .address {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      gap: var(--space-2);

      > input {
        flex: 1 1 8rem;
        min-width: 0;
      }

      > span {
        flex: none;
      }
    }
  `,
})
export class NewMailComponent {
  readonly showMailUnavailableError = input(false);
  readonly onNext = output<string>();

  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');

  protected readonly t = injectTexts('MAIL.ADD_MAIL.NEW_MAIL');
  protected readonly tracker = inject(TrackerDirective).qoxTracker;
  protected readonly mailDomain = inject(EXTERNAL_SITES).mail.mailDomain;
  protected readonly mailControl = new FormControl('', { nonNullable: true, validators: newMailValidator });
  protected readonly form = new FormGroup({ mail: this.mailControl });
  protected readonly getValidationClass = getValidationClass;
  protected readonly hasErrors = hasErrors;

  constructor() {
    afterNextRender(() => this.field().nativeElement.focus());
  }

  protected next(): void {
    if (this.mailControl.valid) return this.onNext.emit(this.mailControl.value.trim());
    this.mailControl.markAsTouched();
    this.field().nativeElement.focus();
  }
}

/** Phones add a blank to what they propose, which is not sent. */
export function newMailValidator({ value }: AbstractControl<string>): ValidationErrors | null {
  return /^[a-z\d][\w.%+-]{0,63}$/i.test(value.trim()) ? null : { invalid_mail: true };
}
