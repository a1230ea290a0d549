/*
 * Pins down how speeds are written and compared, at the edges where the unit changes or rounding
 * noise appears.
 */
import { Speed } from './speed';

describe('Speed', () => {
  // 1.1 + 2.2 is 3.3000000000000003 in floating point, and must show as 3.3.
  it.each([
    ['999.5', '999.5\u00a0Mbit/s'],
    ['1000 Mbit/s', '1\u00a0Gbit/s'],
    [2500, '2.5\u00a0Gbit/s'],
    [1.1 + 2.2, '3.3\u00a0Mbit/s'],
  ])('shows %s as %s', (value, text) => {
    expect(`${Speed.parse(value)}`).toBe(text);
  });

  // 100.0004 and 100 differ by 0.0004, less than the tolerance of 0.001, so they are equal.
  it.each([
    [100.0004, 100, { greater: false, equal: true }],
    [100.5, 100, { greater: true, equal: false }],
    [999, 1000, { greater: false, equal: false }],
    [NaN, 100, { greater: false, equal: false }],
  ])('compares %d with %d: %j', (first, second, expected) => {
    const [one, other] = [new Speed(first), new Speed(second)];

    expect({ greater: one.isGreaterThan(other), equal: one.isEqualTo(other) }).toEqual(expected);
  });
});
