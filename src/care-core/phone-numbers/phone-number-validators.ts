/*
 * Builds Angular form validators for controls that hold a `PhoneNumberModel`. Each one hands an
 * error key and a condition on the model to the shared `validator`, which turns the answer into
 * null or an error object.
 */
import { ValidatorFn } from '@angular/forms';
import { CountryCode } from './country-code';
import { PhoneNumberModel } from './phone-number';

/**
 * Refuses the valid empty model as well, so it suits required fields.
 */
export function phoneNumberValidator(): ValidatorFn {
  return validator('phoneNumberValidationError', ({ isValid }) => isValid);
}

export function swissPhoneNumberValidator(): ValidatorFn {
  return validator(
    'swissPhoneNumberValidationError',
    ({ isValidEmpty, isSwissNumber }) => isValidEmpty || isSwissNumber,
  );
}

/**
 * A fixed line such as +41443334455 is Swiss but not mobile, and is refused.
 */
export function swissMobilePhoneNumberValidator(): ValidatorFn {
  return validator(
    'swissMobilePhoneNumberValidationError',
    ({ isValidEmpty, isSwissNumber, isMobileNumber }) => isValidEmpty || (isSwissNumber && isMobileNumber),
  );
}

export function liechtensteinMobilePhoneNumberValidator(): ValidatorFn {
  return validator(
    'liechtensteinMobilePhoneNumberValidationError',
    ({ isValidEmpty, countryCode, isMobileNumber }) =>
      isValidEmpty || (countryCode === CountryCode.LI && isMobileNumber),
  );
}

/** Leaves it to the other validators to object to a number that is none. */
export function notSamePhoneNumberValidator(apiFormat: string): ValidatorFn {
  return validator('samePhoneNumberError', (phoneNumber) => phoneNumber.apiFormat !== apiFormat);
}

/**
 * A null value is read as an empty object: its flags are undefined and count as a refusal, while
 * its undefined `apiFormat` differs from any number.
 */
function validator(
  errorKey: string,
  accepts: (phoneNumber: Partial<PhoneNumberModel>) => boolean | undefined,
): ValidatorFn {
  return ({ value }) => (accepts(value ?? {}) ? null : { [errorKey]: { valid: false } });
}
