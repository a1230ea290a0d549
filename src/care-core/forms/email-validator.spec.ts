import { FormControl } from '@angular/forms';
import { getEmailValidator } from './email-validator';

describe('getEmailValidator', () => {
  const isRefused = (address: string) => new FormControl(address, getEmailValidator()).hasError('pattern');

  it.each(['', 'anna.muster@mail.example', "+!#%&'*=?^{|}~@-a_.b1.ch"])('accepts "%s"', (address) => {
    expect(isRefused(address)).toBe(false);
  });

  it.each([
    ...[' ', '/', ',', '\\', ']', '"', '@', '..', 'é'].map((text) => `an${text}na@mail.example`),
    ...['mail', 'mail..ch', 'mail.ch.', 'mail.c', 'mail.c1', '10.0.0.1'].map((domain) => `anna@${domain}`),
    '.anna@mail.example',
    'anna.@mail.example',
  ])('refuses "%s"', (address) => {
    expect(isRefused(address)).toBe(true);
  });
});
