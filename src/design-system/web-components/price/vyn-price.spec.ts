import { inside, place } from '../foundation/place.testing';

it.each([
  [19.9, 2, '19.90', 'text-h5'],
  [19, 6, '19.–', 'text-h1 integer'],
  [1234.5, 7, '1234.50', 'text-d3'],
  [0, 1, '0.–', 'text-h6 integer'],
  [0.05, 9, '–.05', 'text-d1'],
  [19.999, 2, '20.–', 'text-h5'],
])('writes %d in size %d as %s', async (amount, size, text, classes) => {
  const price = await place(`<vyn-price amount="${amount}" size="${size}"></vyn-price>`);

  expect(inside(price, '.component')).toMatchObject({ textContent: text, className: `component ${classes}` });
});
