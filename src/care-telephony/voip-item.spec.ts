/*
 * Checks how toVoipItem takes the asset id from the front of an id and the account number from a
 * home's internet item.
 */
import { buildEmptyItemModel, BundleModel, ProductType } from '@care-core';
import { toVoipItem } from './voip-item';

const internet = { ...buildEmptyItemModel(), productType: ProductType.INTERNET, assetNumber: '91' };
const home = { items: [internet] } as Partial<BundleModel> as BundleModel;

// The first id holds the separator twice and is cut at the first one. The second holds none and
// has no home, so both fields come out empty.
it.each([
  ['V1-_-N1-_-X', home, { assetId: 'V1', bavn: '91' }],
  ['V1', undefined, { assetId: '', bavn: '' }],
])('reads the number %s', (id, home, read) => {
  expect(toVoipItem({ ...buildEmptyItemModel(), id }, home)).toMatchObject(read);
});
