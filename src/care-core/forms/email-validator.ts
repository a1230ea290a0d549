import { ValidatorFn, Validators } from '@angular/forms';

const INVALID_CHARS_LOCAL_PART_EMAIL_ADDRESS = String.raw`<>()/[\]\\.,;:@"\s`;
const LOCAL_PART_RUN = `[^${INVALID_CHARS_LOCAL_PART_EMAIL_ADDRESS}]+`;
const VALID_CHARS_DOMAIN_PART = String.raw`([\w-]+\.)+`;
const VALID_CHARS_TLD_PART = '[a-zA-Z]{2,}';

const EMAIL_VALIDATION_REGEX_PATTERN = String.raw`^${LOCAL_PART_RUN}(\.${LOCAL_PART_RUN})*@${VALID_CHARS_DOMAIN_PART}${VALID_CHARS_TLD_PART}$`;
const ASCII_CHARS_PATTERN = String.raw`^[\x00-\x7F]*$`;

/** An empty field passes; a wrong address has the error `pattern`. */
export function getEmailValidator(): ValidatorFn[] {
  return [Validators.pattern(ASCII_CHARS_PATTERN), Validators.pattern(EMAIL_VALIDATION_REGEX_PATTERN)];
}
