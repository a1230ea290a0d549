import { ValidationErrors, ValidatorFn, Validators } from '@angular/forms';

/** As they stand in a character class; the blank is one of them. */
const SPECIAL_CHARACTERS = String.raw` @=+\-*/\\()[\]{}#%&?!.:,;_$`;

/** The passwords that the router takes for a WLAN. */
export const WlanPasswordValidators: ValidatorFn[] = [
  Validators.required,
  Validators.minLength(10),
  Validators.maxLength(63),
  patternValidator(/[0-9]/, { noNumber: true }),
  patternValidator(/[A-Z]/, { noUpperCase: true }),
  patternValidator(/[a-z]/, { noLowerCase: true }),
  patternValidator(new RegExp(`[${SPECIAL_CHARACTERS}]`), { noSpecialChar: true }),
  patternValidator(new RegExp(`^[A-Za-z0-9${SPECIAL_CHARACTERS}]*$`), { invalidChar: true }),
];

/** Only for a list of validators: a control takes an empty record for an error, a list doesn't. */
function patternValidator(pattern: RegExp, error: ValidationErrors): ValidatorFn {
  return ({ value }) => (pattern.test(value) ? {} : error);
}
