/*
 * Pins down how texts become phone number models and API forms. The strict readers are tested with
 * valid numbers in several spellings and with texts they must reject, the relaxed one with
 * half-typed input that it must still turn into something.
 */
import {
  createPhoneNumberFromCountryCodeAndNationalNumber,
  createPhoneNumberModel,
  createPhoneNumberModelFromApi,
  getApiFormatRelaxed,
  getE164WithoutLeadingPlus,
  getFormatDependingOnCountry,
} from './phone-number';

describe('phone numbers', () => {
  it('reads a Swiss mobile number in every form', () => {
    const number = createPhoneNumberModelFromApi('41790000001');

    expect(number).toEqual({
      isValid: true,
      isValidEmpty: false,
      isVoxilo: false,
      isSwissNumber: true,
      isMobileNumber: true,
      countryCode: '+41',
      e164Format: '+41790000001',
      internationalFormat: '+41 79 000 00 01',
      nationalFormat: '079 000 00 01',
      nationalFormatWithoutLeadingZero: '79 000 00 01',
      nationalFormatWithoutSpace: '0790000001',
      apiFormat: '41790000001',
      voxiloPhoneNumber: '+41860790000001',
    });
    // Spaces go and a leading "00" becomes a plus, so the third text already has its country code.
    // The first has none and gets "+41" in front; its leading zero is dropped in parsing.
    for (const typed of ['079 000 00 01', ' +41 79 000 00 01', '0041 (0)79 000 00 01']) {
      expect(createPhoneNumberFromCountryCodeAndNationalNumber('+41', typed)).toEqual(number);
    }
    // The typed +41 wins over the +49 that was passed beside it.
    expect(createPhoneNumberFromCountryCodeAndNationalNumber('+49', '+41 79 000 00 01')).toEqual(number);
    expect(createPhoneNumberFromCountryCodeAndNationalNumber('0041', '79 000 00 01')).toEqual(number);
    expect(createPhoneNumberModel(' +41 (0)79 000 00 01 ')).toEqual(number);
  });

  // The mailbox number depends on the country: 860 goes after +41, 69 after +49, and Liechtenstein
  // has one number for all lines.
  it.each([
    ['41443334455', { isMobileNumber: false, isVoxilo: false, voxiloPhoneNumber: '+41860443334455' }, '044 333 44 55'],
    ['+41860790000001', { isMobileNumber: false, isVoxilo: true }, '0860 79 000 00 01'],
    ['+4237900001', { isMobileNumber: true, isSwissNumber: false, voxiloPhoneNumber: '+4237901234' }, '790 00 01'],
    ['+4237901234', { isVoxilo: true }, '790 12 34'],
    [
      '+4915112345678',
      { isMobileNumber: true, isSwissNumber: false, voxiloPhoneNumber: '+496915112345678' },
      '+49 1511 2345678',
    ],
  ])('tells what %s is', (text, properties, shownAs) => {
    const number = createPhoneNumberModel(text);
    expect(number).toMatchObject(properties);
    expect(getFormatDependingOnCountry(number)).toBe(shownAs);
  });

  // "0790000001" fails because a plus is put before it and no country code starts with zero. "Anna
  // +41790000001" fails because the parser is told not to extract a number from other text.
  it.each(['', '+', '0790000001', '+4179', 'Anna', 'Anna +41790000001'])('takes "%s" for no number', (text) => {
    expect(createPhoneNumberModel(text)).toMatchObject({ isValid: false, isValidEmpty: false, apiFormat: null });
  });

  // A leading zero becomes 41 only before a digit from 1 to 9 and one more digit. So "07" is still
  // too short, and "0041…" keeps its zeros.
  it.each([
    ['079 000 00 01', '41790000001'],
    ['+41 79 000 00 01', '41790000001'],
    ['0041 79 000 00 01', '0041790000001'],
    ['+41 (0)79 000 00 01', '41790000001'],
    ['(0)79 000 00 01', '41790000001'],
    ['07', '07'],
  ])('makes the best of the typed text "%s"', (text, apiFormat) => {
    expect(getApiFormatRelaxed(text)).toBe(apiFormat);
  });

  it('refuses an API form for a text that is no number', () => {
    expect(getE164WithoutLeadingPlus('+41 79 000 00 01')).toBe('41790000001');
    expect(() => getE164WithoutLeadingPlus('Anna')).toThrow();
  });
});
