import { Component, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { ReactiveFormsModule } from '@angular/forms';
import { FieldHintComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { map, startWith, switchMap } from 'rxjs';
import { PhoneNumberGroup, readPhoneNumber, toEntry } from './call-forwarding-config-form';

/** The two fields of a typed target. */
@Component({
  selector: 'care-phone-number-input',
  imports: [FieldHintComponent, ReactiveFormsModule, TranslatePipe],
  templateUrl: './phone-number-input.component.html',
  styleUrl: '../../../care-ui/phone-number-input/common-phone-number-input.component.scss',
  host: { '[attr.id]': 'null' },
})
export class PhoneNumberInputComponent {
  readonly formGroup = input.required<PhoneNumberGroup>();
  readonly id = input.required<string>();
  readonly labelText = input.required<string>();

  /** Unset until the customer has left a wrong number. */
  protected readonly error = toSignal(
    toObservable(this.formGroup).pipe(
      switchMap((group) =>
        group.events.pipe(
          startWith(undefined),
          map(() => {
            if (group.valid || !group.touched) return undefined;
            return group.hasError('samePhoneNumberError') ? 'OWN_NUMBER' : 'NO_NUMBER';
          }),
        ),
      ),
    ),
  );

  /** A valid number is put into its usual groups; anything else stays as typed. */
  protected onInputBlur(): void {
    const phoneNumber = readPhoneNumber(this.formGroup().getRawValue());
    if (phoneNumber.isValid) this.formGroup().setValue(toEntry(phoneNumber));
  }
}
