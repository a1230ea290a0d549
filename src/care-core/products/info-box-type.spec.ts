/*
 * Checks that reasons are reported only for a blocked item and that unknown ones are dropped.
 */
import { getInfoBoxTypes, InfoBoxType } from './info-box-type';
import { buildEmptyItemModel } from './item.model';

describe('getInfoBoxTypes', () => {
  // NEW stands for a reason the enum does not know.
  const blocked = { ...buildEmptyItemModel(), status: 'Blocked', blockedReason: ['BARRING_INTERNET_BLOCKED', 'NEW'] };

  it('names the known reasons of a blocked item, and nothing for any other item', () => {
    expect(getInfoBoxTypes(blocked)).toEqual([InfoBoxType.BARRING_INTERNET_BLOCKED]);
    expect(getInfoBoxTypes({ ...blocked, status: 'Suspended' })).toEqual([]);
    expect(getInfoBoxTypes(undefined)).toEqual([]);
  });
});
