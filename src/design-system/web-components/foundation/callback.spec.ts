import { toCallback } from './callback';

it('keeps a function and runs no code from a text', () => {
  const callback = vi.fn();
  expect(toCallback(callback)).toBe(callback);

  vi.stubGlobal('wasRun', callback);
  expect(toCallback('wasRun()')()).toBeUndefined();
  expect(toCallback(7)()).toBeUndefined();
  expect(callback).not.toHaveBeenCalled();
  vi.unstubAllGlobals();
});
