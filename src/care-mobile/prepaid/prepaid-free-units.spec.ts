/*
 * Checks how prepaid units and packages turn into the shape for the usage bars: when a unit gets a
 * warning, which type it has, and what becomes of missing quantities and dates.
 */
import { PrepaidFreeunit, VALUE_NOT_AVAILABLE_MESSAGE } from '@care-core';
import { createFreeUnitGroupFromPrepaidPackage, createFreeUnitModelFromPrepaid } from './prepaid-free-units';

const data: PrepaidFreeunit = {
  titleKey: 'DATA',
  usageTitle: 'Data',
  optionTitle: '1 GB',
  countryTitle: 'Switzerland',
  usage: null,
  remainingText: null,
  unlimitedTitle: null,
  numbers: null,
};

describe('a prepaid package as usage bars', () => {
  // A warning takes less than half: 4 is below 5 and 5 is below 5.5, but 5 of 10 is exactly half.
  // Nothing to start with is OK, and so is a text that is no number, since comparing with NaN is
  // false.
  it.each([
    ['4', '10', 'WARNING'],
    ['5', '11', 'WARNING'],
    ['5', '10', 'OK'],
    ['-1', '0', 'OK'],
    [VALUE_NOT_AVAILABLE_MESSAGE, '10', 'OK'],
  ])('with %s of %s left is %s', (remainingQuantity, initialQuantity, state) => {
    expect(createFreeUnitModelFromPrepaid({ ...data, usage: { initialQuantity, remainingQuantity } }).state).toBe(
      state,
    );
  });

  it.each([
    [new Date(2030, 4, 10), 'Fri May 10 2030'],
    [null, ''],
  ])('counts only data as a data package, with the end date %s', (endDate, validTo) => {
    // Neither unit has a `usage`, so both quantities fall back to 0.
    const prepaidFreeunits = [data, { ...data, titleKey: 'VOICE' }];
    const prepaidPackage = { hasWarning: false, renewalText: 'Renews', startDate: null, endDate, prepaidFreeunits };

    expect(createFreeUnitGroupFromPrepaidPackage(prepaidPackage)).toMatchObject({
      remark: 'Renews',
      validTo,
      freeunits: [{ type: 'DATA_PACKAGE', name: 'Data', initialQuantity: 0, remainingQuantity: 0 }, { type: 'VOICE' }],
    });
  });
});
