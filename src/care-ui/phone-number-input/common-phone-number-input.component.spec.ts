import { Component, input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import {
  createPhoneNumberModel,
  createPhoneNumberModelValidEmpty,
  notSamePhoneNumberValidator,
  PhoneNumberModel,
  swissMobilePhoneNumberValidator,
} from '@care-core';
import { openCard, provideCardSurroundings } from '@front-end-library/testing';
import { CommonPhoneNumberInputComponent } from './common-phone-number-input.component';

@Component({
  imports: [CommonPhoneNumberInputComponent, ReactiveFormsModule],
  template: `
    <form [formGroup]="form()">
      <care-common-phone-number-input
        id="a"
        formControlName="number"
        focus
        [allowEmptyPhoneNumber]="allowEmpty()"
        [countryCodeNotEditable]="keepsCountry()"
        [defaultCountryCode]="countryCode()"
        [errorMessageKeys]="messages"
      />
    </form>
  `,
})
class FormComponent {
  readonly form = input.required<FormGroup>();
  readonly allowEmpty = input(false);
  readonly countryCode = input<string>();
  readonly keepsCountry = input(false);
  readonly messages = new Map([
    ['swissMobilePhoneNumberValidationError', 'WRONG'],
    ['samePhoneNumberError', 'SAME'],
  ]);
}

const CODE = '#countryCode-a';
const NUMBER = '#phoneNumber-a';

const createControl = (number?: string) =>
  new FormControl<PhoneNumberModel | null>(number ? createPhoneNumberModel(number) : null, [
    swissMobilePhoneNumberValidator(),
    notSamePhoneNumberValidator('41790000001'),
  ]);

function open(number?: string, inputs = {}, WRONG = 'Wrong') {
  TestBed.configureTestingModule({ providers: [provideCardSurroundings({ WRONG, SAME: 'Same' })] });
  const control = createControl(number);
  const card = openCard(FormComponent, { form: new FormGroup({ number: control }), ...inputs });
  return {
    ...card,
    control,
    shown: () => [CODE, NUMBER].map((field) => card.find<HTMLInputElement>(field)?.value).join('|'),
    message: () => card.text('[aria-live]'),
  };
}

describe('care-common-phone-number-input', () => {
  it.each([
    { typed: '0791234567', value: '+41791234567', shown: '+41|79 123 45 67', message: '' },
    { code: '423', typed: '7901234', value: '+4237901234', shown: '+423|790 12 34', message: 'Wrong' },
    { typed: '79 000 00 01', value: '+41790000001', shown: '+41|79 000 00 01', message: 'Same' },
    { typed: '7912 x', value: null, shown: '+41|7912 x', message: 'Wrong' },
    { typed: ' ', value: null, shown: '+41| ', message: 'Wrong' },
    { allowEmpty: true, code: '+9', typed: ' ', value: null, shown: '+9| ', message: '' },
  ])('makes $value of "$typed"', ({ allowEmpty = false, code = '+41', typed, ...expected }) => {
    const { control, type, shown, message } = open(undefined, { allowEmpty });

    type(CODE, code);
    type(NUMBER, typed);

    expect({ value: control.value?.e164Format, shown: shown(), message: message() }).toEqual(expected);
    expect(control.touched).toBe(true);
  });

  it('starts with the focus and a cleaned message; an optional field that is left becomes valid', () => {
    const { control, find, message } = open(undefined, { allowEmpty: true }, 'Wrong<br/><img src="x" onerror="f()">');
    expect(document.activeElement).toBe(find(CODE));
    expect(find('[aria-live] span')?.innerHTML).toBe('Wrong<br><img src="x">');

    find(CODE)?.blur();

    expect(control.value?.isValidEmpty).toBe(true);
    expect(message()).toBe('');
  });

  it('shows what the form writes, and reports nothing back', () => {
    const { control, shown, find } = open('+41791234567', { countryCode: '+423' });
    expect(shown()).toBe('+41|79 123 45 67');

    control.setValue(createPhoneNumberModelValidEmpty());
    control.disable();

    expect(shown()).toBe('+423|');
    expect(find('input:enabled')).toBeNull();
    expect(control.dirty).toBe(false);
  });

  it('takes a whole number apart; where the country stays, one of another country stays whole', () => {
    const { control, type, shown, message, setInputs } = open('+4915112345678');
    type(NUMBER, '0041 79 123 45 67');
    expect(shown()).toBe('+41|79 123 45 67');

    setInputs({ keepsCountry: true });
    type(NUMBER, '+49 151 12345678');
    expect([shown(), message()]).toEqual(['+41|+49 151 12345678', 'Wrong']);
    type(NUMBER, '079 123 45 67');
    expect([shown(), message()]).toEqual(['+41|79 123 45 67', '']);

    control.setValue(createPhoneNumberModel('+4915112345678'));
    expect(shown()).toBe('+41|+49 1511 2345678');
  });

  it('gives the form the number that it shows after a change of the default country code', () => {
    const { control, type, setInputs, shown } = open();
    type(NUMBER, '790 12 34');

    setInputs({ countryCode: '+423' });

    expect(shown()).toBe('+423|790 12 34');
    expect(control.value?.e164Format).toBe('+4237901234');
  });

  it('follows the errors of a form that takes the place of the first', () => {
    const { setInputs, message } = open('+41791234567');
    const control = createControl();
    setInputs({ form: new FormGroup({ number: control }) });
    expect(message()).toBe('Wrong');

    control.setErrors({ unmapped: true, samePhoneNumberError: true });

    expect(message()).toBe('Same');
  });
});
