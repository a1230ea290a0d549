import { AbstractControl } from '@angular/forms';

/** Whether a field that the customer has left holds an error. */
export function hasErrors(control: AbstractControl | null | undefined): boolean {
  return !!control?.errors && control.touched;
}

/** The style class of a field; one that nobody has changed has none. */
export function getValidationClass(
  control: AbstractControl | null | undefined,
  emptyIsNeutral = false,
): 'valid' | 'invalid' | undefined {
  if (!control?.dirty) return undefined;
  if (control.errors) return 'invalid';
  return emptyIsNeutral && !control.value ? undefined : 'valid';
}
