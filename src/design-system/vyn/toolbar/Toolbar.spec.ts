import { Toolbar } from './Toolbar';

it('shows its items from the first on, and hides them from the last', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const element = document.createElement('div');
  element.innerHTML = '<i class="toolbar__item">a</i><i class="toolbar__item">b</i>';
  const toolbar = new Toolbar(element);
  const shownAfter = (time: number) => {
    vi.advanceTimersByTime(time);
    return [...element.querySelectorAll('.item--show')].map((item) => item.textContent).join('');
  };

  toolbar.toggle();
  expect([99, 1, 50].map(shownAfter)).toEqual(['', 'a', 'ab']);
  toolbar.toggle();
  expect([99, 1, 50].map(shownAfter)).toEqual(['ab', 'a', '']);
});
