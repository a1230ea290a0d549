/*
 * Checks that one click changes the announced state of every target immediately, while the open
 * class appears or goes only once the slide is over. Fake time is advanced to let each slide end.
 */
import { place, the, usePage } from '../page.testing';
import { Collapse } from './collapse';

usePage();

const targets = () =>
  [...document.querySelectorAll('p')].map((p) => `${p.getAttribute('aria-expanded')} ${p.className}`);

it('announces all targets at once, and marks them when they have arrived', async () => {
  const trigger = place('<b data-target="p"></b><p></p><p></p>');
  new Collapse(trigger);

  trigger.click();
  expect(targets()).toEqual(['true ', 'true ']);
  await vi.advanceTimersByTimeAsync(300);
  trigger.click();
  expect(targets()).toEqual(['false is-open', 'false is-open']);
  await vi.advanceTimersByTimeAsync(300);
  expect(targets()).toEqual(['false ', 'false ']);
});

it('stays as it is while its indicator is hidden', () => {
  // The hidden indicator stops `toggle` before any class changes, so even the trigger keeps an
  // empty class name.
  new Collapse(place('<b data-target="p" data-hidden="i"></b><p></p><i style="display: none"></i>')).toggle();
  expect(the('b').className).toBe('');
});
