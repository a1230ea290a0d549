/*
 * Runs findMobiles over three small lines and joins the ids it returns, so each case checks both
 * which lines are found and in what order.
 */
import { buildEmptyItemModel, createListingFilterSettings, ItemModel, ItemStatus } from '@care-core';
import { findMobiles } from './listing-criteria';

const line = (id: string, name: string, details: Partial<ItemModel>) => ({
  ...buildEmptyItemModel(),
  id,
  name,
  ...details,
});

const lines = [
  line('a', '+41791234567', { reference: 'abcd', status: ItemStatus.ACTIVE }),
  line('b', '+4237901111', { description: 'Plan 07912', reference: '07912', status: ItemStatus.BLOCKED }),
  line('c', 'no number', { description: 'Plan', status: ItemStatus.SUSPENDED }),
];

// ' 079 12 ' shrinks to '07912': b comes first through its plan 'Plan 07912', then a through its
// number 079 123 45 67. A lone blank shrinks to nothing, which every non-empty text contains, so
// 'bca' shows the order of the fields.
it.each<[string | undefined, string[], string]>([
  [undefined, [], 'abc'],
  ['', ['Suspended', 'Blocked'], 'bc'],
  [' 079 12 ', [], 'ba'],
  ['079 12', ['Suspended'], ''],
  ['+4179', [], ''],
  ['+423', [], 'b'],
  ['Ab C', [], 'a'],
  ['number', [], ''],
  [' ', [], 'bca'],
])('finds for "%s" and the filters %j the lines "%s"', (searchInput, statuses, found) => {
  const state = { ...createListingFilterSettings(), searchInput };
  state.filters.forEach((filter) => (filter.isSelected = statuses.includes(filter.name)));

  const ids = findMobiles(lines, state).map(({ id }) => id);

  expect(ids.join('')).toBe(found);
});
