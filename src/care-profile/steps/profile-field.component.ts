import { _IdGenerator } from '@angular/cdk/a11y';
import { Component, ElementRef, inject, input, output, viewChild } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { hasErrors } from '@care-core';
import { FieldHintComponent } from '@care-ui';
import { map, startWith, switchMap } from 'rxjs';

/** A text field with its label. While its control is touched and invalid it is marked and shows the message. */
@Component({
  selector: 'care-profile-field',
  imports: [FieldHintComponent, ReactiveFormsModule],
  template: `
    <label class="input-field__label" [for]="id">{{ label() }}</label>
    <input
      #field
      spellcheck="false"
      [id]="id"
      [type]="type()"
      [formControl]="control()"
      [attr.placeholder]="placeholder()"
      [attr.inputmode]="inputMode()"
      [attr.autocomplete]="autocomplete()"
      [attr.aria-invalid]="isMarked()"
      [attr.aria-describedby]="id + '-message'"
      (blur)="left.emit()"
    />
    <div aria-live="polite" [id]="id + '-message'">
      @if ((isMarked() && errorMessage()) || hint(); as message) {
        <care-field-hint><span [innerHTML]="message"></span></care-field-hint>
      }
    </div>
  `,
  host: { class: 'input-field', '[class.invalid]': 'isMarked()' },
})
export class ProfileFieldComponent {
  /** What the field asks for before it is marked; markup, like the message. */
  readonly hint = input<string>();
  readonly placeholder = input<string>();
  readonly control = input.required<FormControl<string>>();
  readonly label = input.required<string>();
  /** Markup, which the framework cleans. */
  readonly errorMessage = input<string>();
  readonly type = input<'text' | 'email'>('text');
  readonly inputMode = input<string>();
  readonly autocomplete = input<string>();
  readonly left = output<void>();

  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');

  protected readonly id = inject(_IdGenerator).getId('profile-field-');
  protected readonly isMarked = toSignal(
    toObservable(this.control).pipe(
      switchMap((control) =>
        control.events.pipe(
          startWith(null),
          map(() => hasErrors(control)),
        ),
      ),
    ),
  );

  focus(): void {
    this.field().nativeElement.focus();
  }
}
