import { afterRenderEffect, Signal, untracked } from '@angular/core';
import { FormControl, Validators } from '@angular/forms';
import { TOKEN_VALIDATOR_REGEX } from '../profile-validators';
import { ProfileFieldComponent } from '../steps/profile-field.component';

/** For a code that came by SMS or e-mail. A refused one is wrong until its next edit, and its field takes the focus. */
export function createCodeControl(isRefused: Signal<boolean>, field: Signal<ProfileFieldComponent>) {
  const code = new FormControl('', {
    nonNullable: true,
    validators: [Validators.required, Validators.pattern(TOKEN_VALIDATOR_REGEX)],
  });

  afterRenderEffect(() => {
    if (!isRefused()) return;
    untracked(() => {
      code.setErrors({ incorrect: true });
      field().focus();
    });
  });
  return code;
}
