import { AbstractControl, ValidationErrors, ValidatorFn, Validators } from '@angular/forms';
import { PASSWORD_BLACKLIST } from './password-blacklist';

const characterSets = [/[A-Za-z]/, /\d/, /[@=+\-*/\\()[\]{}#%&?!.:,;_$]/];

/** The rules for the password of the new address `mail`. */
export const validators = (mail: string): ValidatorFn[] => [
  Validators.required,
  lengthValidator({ invalid_length: true }),
  characterSetValidator({ insufficient_character_sets: true }),
  validCharacterValidator({ invalid_characters: true }),
  mailNotInPasswordValidator(mail, { mail_in_password: true }),
  passwordNotBlacklistedValidator({ password_blacklisted: true }),
];

export function passwordConfirmationValidator(
  form: AbstractControl,
  passwordField: string,
  passwordConfirmationField: string,
): ValidationErrors {
  return form.get(passwordField)?.value === form.get(passwordConfirmationField)?.value ? {} : { mismatch: true };
}

const lengthValidator = (error: ValidationErrors) => rule(error, ({ length }) => length >= 8 && length <= 32);

const characterSetValidator = (error: ValidationErrors) =>
  rule(error, (password) => characterSets.filter((set) => set.test(password)).length >= 2);

const validCharacterValidator = (error: ValidationErrors) =>
  rule(error, (password) => [...password].every((character) => characterSets.some((set) => set.test(character))));

const mailNotInPasswordValidator = (mail: string, error: ValidationErrors) =>
  rule(error, (password) => !password.includes(mail.split('@')[0]));

const passwordNotBlacklistedValidator = (error: ValidationErrors) =>
  rule(error, (password) => !PASSWORD_BLACKLIST.includes(password.toLowerCase()));

function rule(error: ValidationErrors, holds: (password: string) => boolean): ValidatorFn {
  return ({ value }) => (holds(value) ? null : error);
}
