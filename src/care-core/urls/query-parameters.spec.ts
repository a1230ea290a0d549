/*
 * Pins down the edges of reading a parameter: a plus becomes a space, a stray "%" survives, and
 * longer names do not match.
 */
import { getParameterByName } from './query-parameters';

describe('getParameterByName', () => {
  it.each([
    ['/x?a=1&returnTo=Homescreen#top', 'Homescreen'],
    ['/x?returnTo=My+page%21', 'My page!'],
    ['/x?returnTo', ''],
    ['/x?returnTo=#top', ''],
    ['/x?noreturnTo=1&returnToo=2', null],
    ['/x/returnTo', null],
    ['/x?returnTo=100%', '100%'],
  ])('finds in %s: %s', (url, value) => {
    expect(getParameterByName('returnTo', url)).toBe(value);
  });
});
