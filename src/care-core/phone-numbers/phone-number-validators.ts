import { ValidatorFn } from '@angular/forms';
import { CountryCode } from './country-code';
import { PhoneNumberModel } from './phone-number';

export function phoneNumberValidator(): ValidatorFn {
  return validator('phoneNumberValidationError', (phoneNumber) => !!phoneNumber?.isValid);
}

export function swissPhoneNumberValidator(): ValidatorFn {
  return validator(
    'swissPhoneNumberValidationError',
    (phoneNumber) => !!phoneNumber && (phoneNumber.isSwissNumber || phoneNumber.isValidEmpty),
  );
}

export function swissMobilePhoneNumberValidator(): ValidatorFn {
  return validator(
    'swissMobilePhoneNumberValidationError',
    (phoneNumber) =>
      !!phoneNumber && ((phoneNumber.isSwissNumber && phoneNumber.isMobileNumber) || phoneNumber.isValidEmpty),
  );
}

export function liechtensteinMobilePhoneNumberValidator(): ValidatorFn {
  return validator(
    'liechtensteinMobilePhoneNumberValidationError',
    (phoneNumber) =>
      !!phoneNumber &&
      ((phoneNumber.countryCode === CountryCode.LI && phoneNumber.isMobileNumber) || phoneNumber.isValidEmpty),
  );
}

/** Leaves it to the other validators to object to a number that is none. */
export function notSamePhoneNumberValidator(apiFormat: string): ValidatorFn {
  return validator('samePhoneNumberError', (phoneNumber) => phoneNumber?.apiFormat !== apiFormat);
}

function validator(
  errorKey: string,
  accepts: (phoneNumber: PhoneNumberModel | null | undefined) => boolean,
): ValidatorFn {
  return ({ value }) => (accepts(value) ? null : { [errorKey]: { valid: false } });
}
