import { place, texts, usePage } from '../page.testing';
import { Toolbar } from './toolbar';

usePage();

it('shows its items from the first on, and hides them from the last', () => {
  const toolbar = new Toolbar(place('<div><i class="toolbar__item">a</i><i class="toolbar__item">b</i></div>'));
  const shownAfter = (time: number) => {
    vi.advanceTimersByTime(time);
    return texts('.item--show').join('');
  };

  toolbar.toggle();
  expect([99, 1, 50].map(shownAfter)).toEqual(['', 'a', 'ab']);
  toolbar.toggle();
  expect([99, 1, 50].map(shownAfter)).toEqual(['ab', 'a', '']);
});
