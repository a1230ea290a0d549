import { KEY_ESCAPE } from '../inputs';
import { hit, place, the, usePage } from '../page.testing';
import { SearchInput } from './search-input';

usePage();

const start = () =>
  new SearchInput(
    place(`<div class="search" data-live="#live">
        <form><input class="search__field"></form><i class="search__icon-close"></i>
      </div>
      <div id="live"><ul id="list" class="js-suggestions"></ul><p id="footer" class="js-footer"></p></div>`),
  );
const shown = () => [...document.querySelectorAll('[id].is-open')].map(({ id }) => id);

it.each([
  ['Escape', () => hit(document.body, KEY_ESCAPE)],
  ['a click outside', () => document.body.click()],
  ['its button', () => the('.search__icon-close').click()],
])('is closed and emptied by %s, but not by the click that opened it or one inside', (_, close) => {
  const search = start();
  search.open();
  document.body.click();
  vi.advanceTimersByTime(50);
  the<HTMLInputElement>('input').value = 'roaming';
  the('input').click();
  expect(search.isOpen()).toBe(true);

  close();
  expect([search.isOpen(), search.value]).toEqual([false, '']);
});

it('folds its suggestions away with the footer first, and turns round on the way', async () => {
  const search = start();
  search.openLiveSearch();
  await vi.advanceTimersByTimeAsync(300);
  search.close();
  await vi.advanceTimersByTimeAsync(100);
  expect(shown()).toEqual(['live', 'list']);

  search.openLiveSearch();
  await vi.advanceTimersByTimeAsync(300);
  expect(shown()).toEqual(['live', 'list', 'footer']);
  search.closeLiveSearch();
  await vi.advanceTimersByTimeAsync(300);
  expect(shown()).toEqual([]);
});
