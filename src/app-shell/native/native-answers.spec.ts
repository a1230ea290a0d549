/*
 * Checks how text from the native app becomes a page or a log-in state, and above all what happens
 * to odd input: unknown or absent page names, expired tokens, missing customer data and text that
 * is no JSON.
 */
import { parseNativeTokenResponse } from './native-token-response';
import { PageIdParser } from './page-id';

describe('PageIdParser', () => {
  // `termsandconditions` is a `PageId`, but not one of the start pages, so it falls back to the
  // home page like an empty name.
  it.each([
    ['Products', 'products'],
    ['NOTSUPPORTEDCUSTOMERTYPE', 'notsupportedcustomertype'],
    ['termsandconditions', 'preworld'],
    ['', 'preworld'],
    [null, 'preworld'],
  ])('takes %s for %s', (text, pageId) => expect(PageIdParser.fromString(text)).toBe(pageId));
});

describe('NativeTokenResponse', () => {
  it.each([
    [0, { isValid: true, isLoggedIn: true }],
    [1, { isValid: false, isLoggedIn: false }],
    [2, { isValid: false, isLoggedIn: true }],
  ])('knows what status %i means', (status, expected) =>
    expect(parseNativeTokenResponse(JSON.stringify({ status, token: {} }))).toMatchObject(expected),
  );

  // The number must be neither empty nor "0", and the segment must match in any letter case; a
  // missing segment fails.
  it.each([
    ['100', 'res', true],
    ['100', 'RES', true],
    ['100', 'sme', false],
    ['100', undefined, false],
    ['0', 'res', false],
    ['', 'res', false],
  ])(
    'says of customer "%s" of segment %s whether the app serves them',
    (representsOwnerVcn, customerSegment, expected) =>
      expect(
        parseNativeTokenResponse(JSON.stringify({ representsOwnerVcn, customerSegment })).isCustomerTypeSupported,
      ).toBe(expected),
  );

  it('never quotes a token that it could not read', () => {
    expect(() => parseNativeTokenResponse('eySecret')).toThrow(/^((?!ey).)*$/);
  });
});
