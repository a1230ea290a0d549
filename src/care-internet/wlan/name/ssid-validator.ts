import { AbstractControl, ValidationErrors } from '@angular/forms';

const MAX_LENGTH = 32;
const NOWHERE = /[+\]/"\t]/;
const NOT_FIRST = /^[!#;]/;
const NOT_LAST = /[!#; ]$/;

/** The names that the router takes for a WLAN. */
export function ssidValidator({ value }: AbstractControl<unknown>): ValidationErrors | null {
  const isValid =
    typeof value === 'string' &&
    value.length > 0 &&
    value.length <= MAX_LENGTH &&
    ![NOWHERE, NOT_FIRST, NOT_LAST].some((forbidden) => forbidden.test(value));
  return isValid ? null : { invalid_ssid: true };
}
