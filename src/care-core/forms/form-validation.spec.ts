import { FormControl, Validators } from '@angular/forms';
import { getValidationClass } from './form-validation';

describe('getValidationClass', () => {
  it.each([
    { value: '', isChanged: false, emptyIsNeutral: false, style: undefined },
    { value: '', isChanged: true, emptyIsNeutral: false, style: 'valid' },
    { value: '', isChanged: true, emptyIsNeutral: true, style: undefined },
    { value: '12', isChanged: true, emptyIsNeutral: true, style: 'valid' },
    { value: 'x', isChanged: false, emptyIsNeutral: false, style: undefined },
    { value: 'x', isChanged: true, emptyIsNeutral: true, style: 'invalid' },
  ])('is $style for "$value", changed: $isChanged, neutral: $emptyIsNeutral', (example) => {
    const control = new FormControl(example.value, Validators.pattern(/\d+/));
    if (example.isChanged) control.markAsDirty();
    expect(getValidationClass(control, example.emptyIsNeutral)).toBe(example.style);
  });
});
