/*
 * Checks both pipes from input to shown text, with tables of numbers in the forms they may arrive
 * in: as number or text, with plus, "00" or neither.
 */
import { TestBed } from '@angular/core/testing';
import { CarePhoneNumberFormattedPipe } from './phone-number-formatted.pipe';
import { CareVoxiloNumberFormattedPipe } from './voxilo-number-formatted.pipe';

describe('CarePhoneNumberFormattedPipe', () => {
  // The columns after the text are `isInternationalNumber` and `usermsisdn`. In the last two rows,
  // +4237901234 is the mailbox of 4237900001, hence "VOXILO", but not that of a Swiss line, which
  // sees the number.
  it.each<[string | number, string, boolean?, string?]>([
    ['41790000001', '079 000 00 01'],
    [41790000001, '079 000 00 01'],
    ['0041790000001', '079 000 00 01'],
    ['+41790000001', '+41 79 000 00 01', true],
    ['4237900001', '+423 790 00 01'],
    ['Quadra mobile M', 'Quadra mobile M'],
    ['', ''],
    ['+41860790000001', 'VOXILO'],
    ['+41860790000001', 'VOXILO', false, '41790000001'],
    ['+41860790000001', '+41 860 79 000 00 01', false, '41790000002'],
    ['+4237901234', 'VOXILO', false, '4237900001'],
    ['+4237901234', '+423 790 12 34', false, '41790000001'],
  ])('shows "%s" as "%s"', (value, text, isInternationalNumber, usermsisdn) => {
    const pipe = TestBed.inject(CarePhoneNumberFormattedPipe);
    expect(pipe.transform(value, isInternationalNumber, usermsisdn)).toBe(text);
  });
});

describe('CareVoxiloNumberFormattedPipe', () => {
  // A German number is neither Swiss nor from Liechtenstein and comes back unchanged.
  it.each([
    ['41790000001', '086 079 000 00 01'],
    [41790000001, '086 079 000 00 01'],
    ['+41790000001', '086 079 000 00 01'],
    ['4237900001', '+423 790 12 34'],
    ['+4915112345678', '+4915112345678'],
    ['', ''],
  ])('names the mailbox of "%s" as "%s"', (value, text) => {
    expect(TestBed.inject(CareVoxiloNumberFormattedPipe).transform(value)).toBe(text);
  });
});
