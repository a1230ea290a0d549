/*
 * Checks how `MobilesComponentService` classifies lines, maps block reasons and sorts lists. The
 * tables compare compact results, a text of flag names or a list of values, so that each row
 * states its whole expectation.
 */
import { buildEmptyItemModel, ItemModel, ItemStatus, ProductType } from '@care-core';
import { MobilesComponentService } from './mobiles-component.service';

describe('MobilesComponentService', () => {
  // One instance serves all the tests, since the service has no dependencies and keeps no state.
  // Sorting changes the given list, so each test builds its own.
  const service = new MobilesComponentService();
  const line = (details: Partial<ItemModel>): ItemModel => ({ ...buildEmptyItemModel(), ...details });

  // The last column names every flag that is true, in the order of the keys of `shown`. The final
  // row shows that a stacked tile goes by its counts: its own blocked status raises no alert.
  it.each([
    [ProductType.MOBILE_VOICE, { status: ItemStatus.SUSPENDED }, 'state alert chevron'],
    [ProductType.MOBILE_VOICE, { status: ItemStatus.BLOCKED }, 'state alert chevron'],
    [ProductType.MOBILE_DATA, { status: ItemStatus.ACTIVE }, 'chevron'],
    [ProductType.MOBILE_PREPAID, {}, 'prepaid chevron'],
    [ProductType.MOBILE_PREPAID_PPB, {}, ''],
    [ProductType.MOBILE_PREPAID_PPB_STACKED, {}, 'stacked chevron'],
    [ProductType.MOBILE_DATA_STACKED, {}, 'stacked chevron'],
    [ProductType.MOBILE_VOICE_STACKED, { numBlocked: 1, numSuspended: 2 }, 'stacked state chevron'],
    [ProductType.MOBILE_VOICE_STACKED, { numBlocked: 1, status: ItemStatus.BLOCKED }, 'stacked state chevron'],
  ])('presents %s %j as: %s', (productType, details, looks) => {
    const item = line({ productType, ...details });
    const shown = {
      stacked: service.isStacked(item),
      prepaid: service.isPrepaid(item),
      state: service.shouldShowState(item),
      alert: service.tileHasAWarningState(item),
      chevron: service.shouldShowChevron(item),
    };
    const names = Object.entries(shown).flatMap(([name, isShown]) => (isShown ? name : []));
    expect(names.join(' ')).toBe(looks);
  });

  it('keeps the place of an unknown reason for a block', () => {
    const blockedReason = ['BARRING_MOBILE_SIM_LOCKED', 'NEW_REASON'];
    // The unknown reason must stay as undefined at its index, not be dropped.
    expect(service.getMobileStatus(line({ blockedReason }))).toEqual(['BARRING.MOBILE.SIM.LOCKED', undefined]);
    expect(service.getMobileStatus(line({}))).toEqual([]);
  });

  // A missing reference is compared as a hyphen, while an empty one stays empty and so comes
  // before it. The two spellings of Anna are equal and keep their order in both directions. The
  // empty column name has no sort key, so that list stays untouched.
  it.each([
    ['reference', true, ['', undefined, 'anna', 'Anna', 'b']],
    ['reference', false, ['b', 'anna', 'Anna', undefined, '']],
    ['', true, ['b', undefined, 'anna', 'Anna', '']],
  ])('sorts by "%s", ascending: %s', (column, ascending, references) => {
    const items = ['b', undefined, 'anna', 'Anna', ''].map((reference) => ({ ...line({}), reference }) as ItemModel);
    service.sortList(items, column, ascending);
    expect(items.map(({ reference }) => reference)).toEqual(references);
  });

  // As text, 417 comes before 42, because 1 is less than 2 in the second place; by value it would
  // come last.
  it('sorts numbers as texts', () => {
    const items = ['42', '417', '41'].map((name) => line({ name }));
    service.sortList(items, 'phoneNumber', true);
    expect(items.map(({ name }) => name)).toEqual(['41', '417', '42']);
  });
});
