import { inside, place, type } from '../foundation/place.testing';

it.each([
  { attributes: '', steps: ['minus', 'plus'], reported: [2] },
  { attributes: 'value="999"', steps: ['1000', '', 'plus', 'minus'], reported: [998] },
  { attributes: 'value="5"', steps: ['2.3', 'minus'], reported: [2.3, 1.3] },
  { attributes: 'min="5"', steps: ['plus'], reported: [6] },
  { attributes: 'value="5" disabled', steps: ['plus', 'minus'], reported: [] },
])('<$attributes> reports $reported after $steps', async ({ attributes, steps, reported }) => {
  const changeCallback = vi.fn();
  const stepper = await place<{ changeCallback: unknown }>(
    `<vyn-numeric-stepper ${attributes}></vyn-numeric-stepper>`,
    {
      changeCallback,
    },
  );

  for (const step of steps) {
    if (step === 'plus' || step === 'minus') inside(stepper, `.${step}`, 'button').click();
    else type(inside(stepper, 'vyn-input', 'input'), step);
  }
  await Promise.resolve();

  expect(changeCallback.mock.calls.flat()).toEqual(reported);
});
