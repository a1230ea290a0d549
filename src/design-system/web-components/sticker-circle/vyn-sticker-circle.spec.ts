/*
 * Checks scale and position of a sticker anchored at the top right; an edge of 0 must count as
 * set.
 */
import { inside, place } from '../foundation/place.testing';

it('shrinks with its area towards the corner it stands in', async () => {
  const sticker = await place('<vyn-sticker-circle top="0" right="5" content-width="550"></vyn-sticker-circle>');
  const { style } = inside(sticker, '.sticker');
  // A real width of 330 against the drawn 550 gives the expected 0.6.
  vi.spyOn(inside(sticker, '.component'), 'clientWidth', 'get').mockReturnValue(330);

  window.dispatchEvent(new Event('resize'));

  await vi.waitFor(() => expect(style.transform).toBe('scale(0.6)'));
  expect([style.top, style.right, style.left, style.transformOrigin]).toEqual(['0%', '5%', '', 'right top']);
});
