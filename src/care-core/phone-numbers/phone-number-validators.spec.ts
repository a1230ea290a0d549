/*
 * Runs each validator against the same set of values and compares the result with a list of those
 * it has to accept. A value that is not on the list must yield the validator's own error key, so
 * every row tests the refusals as well.
 */
import { FormControl, ValidatorFn } from '@angular/forms';
import { createPhoneNumberModel, createPhoneNumberModelValidEmpty } from './phone-number';
import {
  liechtensteinMobilePhoneNumberValidator,
  notSamePhoneNumberValidator,
  phoneNumberValidator,
  swissMobilePhoneNumberValidator,
  swissPhoneNumberValidator,
} from './phone-number-validators';

/**
 * The keys serve as names in the `accepted` lists. `missing` is a control without a model, `empty`
 * an optional field left blank, and `invalid` a text that is no number.
 */
const values = {
  missing: null,
  empty: createPhoneNumberModelValidEmpty(),
  invalid: createPhoneNumberModel('123'),
  swissMobile: createPhoneNumberModel('+41790000001'),
  swissFixed: createPhoneNumberModel('+41443334455'),
  liechtensteinMobile: createPhoneNumberModel('+4237900001'),
};

describe('phone number validators', () => {
  // `empty` passes where a field may be optional, but not in `phoneNumberValidator`.
  it.each<[string, ValidatorFn, (keyof typeof values)[]]>([
    ['phoneNumberValidationError', phoneNumberValidator(), ['swissMobile', 'swissFixed', 'liechtensteinMobile']],
    ['swissPhoneNumberValidationError', swissPhoneNumberValidator(), ['empty', 'swissMobile', 'swissFixed']],
    ['swissMobilePhoneNumberValidationError', swissMobilePhoneNumberValidator(), ['empty', 'swissMobile']],
    [
      'liechtensteinMobilePhoneNumberValidationError',
      liechtensteinMobilePhoneNumberValidator(),
      ['empty', 'liechtensteinMobile'],
    ],
    [
      'samePhoneNumberError',
      notSamePhoneNumberValidator('41790000001'),
      ['missing', 'empty', 'invalid', 'swissFixed', 'liechtensteinMobile'],
    ],
  ])('%s', (errorKey, validator, accepted) => {
    for (const [name, value] of Object.entries(values)) {
      const errors = validator(new FormControl(value));
      const expected = accepted.includes(name as keyof typeof values) ? null : { [errorKey]: { valid: false } };
      // The name as second argument tells which value failed inside the loop.
      expect(errors, name).toEqual(expected);
    }
  });
});
