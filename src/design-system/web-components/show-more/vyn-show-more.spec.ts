/*
 * Presses the button three times for 25 items: the shown count goes from 10 to 20 to 25, and the
 * third press, with nothing remaining, must not call back.
 */
import { inside, place } from '../foundation/place.testing';

it('counts up to the total, and starts anew with another total', async () => {
  const incrementCallback = vi.fn();
  const pager = await place<{ totalItems: number; incrementCallback: unknown }>(
    '<vyn-show-more total-items="25"></vyn-show-more>',
    { incrementCallback },
  );

  for (let presses = 0; presses < 3; presses++) inside(pager, 'vyn-button').click();
  pager.totalItems = 30;

  await vi.waitFor(() => expect(inside(pager, 'span').textContent).toBe('1 – 10 from 30'));
  expect(incrementCallback.mock.calls).toEqual([[20], [25]]);
});
