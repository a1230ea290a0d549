import { ValidatorFn } from '@angular/forms';

/** The code that comes by SMS or e-mail. Phones add a blank to what they propose, which is not sent. */
export const TOKEN_VALIDATOR_REGEX = String.raw`\s*[\d_]\d{5}\s*`;

const ATOM = String.raw`[^<>()[\]\\.,;:@"\s]+`;
const LOCAL_PART = String.raw`${ATOM}(\.${ATOM})*|".+"`;
const DOMAIN = String.raw`\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;
export const EMAIL_VALIDATOR_REGEX = new RegExp(`^(${LOCAL_PART})@(${DOMAIN})$`);

/** Day, month and year, with any character between them. */
export const DATE_VALIDATOR_FORMAT = String.raw`(0[1-9]|[12]\d|3[01]).(0[1-9]|1[0-2]).(19|20)\d{2}`;

const MINIMUM_TAKE_OVER_AGE = 11;
const DAY = 86_400_000;

/** White space may stand anywhere; the control keeps it. */
export function validateIban(): ValidatorFn {
  return ({ value }) => (value && isValidSwissIban(value.replace(/\s/g, '')) ? null : { invalid: true });
}

export function validateTakeOverBirthday(): ValidatorFn {
  return ({ value }) => (value && isBirthdayValid(value) ? null : { invalid_date: true });
}

/** Liechtenstein counts too. */
function isValidSwissIban(text: string): boolean {
  return /^(CH|LI).{19}$/.test(text) && isValidIban(text);
}

/** The check digits of ISO 13616: letters count as 10 to 35, and the whole leaves 1 when divided by 97. */
function isValidIban(text: string): boolean {
  if (!/^[a-z\d]+$/i.test(text)) return false;

  const digits = [...(text.slice(4) + text.slice(0, 4))].map((character) => parseInt(character, 36));
  return BigInt(digits.join('')) % 97n === 1n;
}

/** Whether somebody born on that day may take over a contract. What is no date is left to the pattern. */
export function isBirthdayValid(text: string): boolean {
  const [, day, month, year] = /(\d{2}).(\d{2}).(\d{4})/.exec(text)?.map(Number) ?? [];
  if (year === undefined) return true;

  const days = Math.ceil((Date.now() - new Date(year, month - 1, day).getTime()) / DAY);
  return days / 365.25 >= MINIMUM_TAKE_OVER_AGE;
}
