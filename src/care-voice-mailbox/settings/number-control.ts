import { FormControl, ValidatorFn } from '@angular/forms';
import { createPhoneNumberModel, createPhoneNumberModelValidEmpty, PhoneNumberModel } from '@care-core';

export type NumberControl = FormControl<PhoneNumberModel>;

/** The control of a phone number that may be left out. */
export const createNumberControl = (saved: string | undefined, validators: ValidatorFn[]): NumberControl =>
  new FormControl(saved ? createPhoneNumberModel(saved) : createPhoneNumberModelValidEmpty(), {
    nonNullable: true,
    validators,
  });
