/*
 * Checks that the three price pipes agree on what is a whole price, a price with decimals and no
 * price.
 */
import { CarePricePerUnitPipe, CarePricePipe, PriceAndBenefitKey, PriceDotdashPipe } from './price.pipes';

const { BENEFIT, BENEFITMONTH } = PriceAndBenefitKey;

// "25.5 CHF" is read up to the space. 19.999 rounds to "20.00" but stays a price with decimals.
it.each([
  [25, 25, '25.—', BENEFIT],
  ['25.00', 25, '25.—', BENEFIT],
  ['0', 0, '0.—', BENEFIT],
  ['25.5 CHF', '25.50', '25.50', BENEFITMONTH],
  [-0.1, '-0.10', '-0.10', BENEFITMONTH],
  [19.999, '20.00', '20.00', BENEFITMONTH],
  ['free', '', '', BENEFITMONTH],
  [null, '', '', BENEFITMONTH],
])('writes the price %s', (price, plain, withDash, unit) => {
  expect(new CarePricePipe().transform(price)).toBe(plain);
  expect(new PriceDotdashPipe().transform(price)).toBe(withDash);
  expect(new CarePricePerUnitPipe().transform(price)).toBe(unit);
});
