/*
 * Clicks through two sections faster than they can slide, and checks which are open once all
 * movement has ended.
 */
import { place, the, usePage } from '../page.testing';
import { Accordion } from './accordion';

usePage();

const section = (id: string) =>
  `<div id="${id}" class="accordion__item"><b class="accordion__toggle"></b><div class="accordion__collapse"></div></div>`;

it.each([
  ['', ['a', 'b'], ['b']],
  ['', ['a', 'a'], []],
  ['accordion__keep-open', ['a', 'b'], ['a', 'b']],
])('with the class "%s", quick clicks on %j leave %j open', async (className, clicked, open) => {
  new Accordion(place(`<div class="${className}">${section('a')}${section('b')}</div>`));
  clicked.forEach((id) => the(`#${id} b`).click());
  await vi.advanceTimersByTimeAsync(300);

  const bodies = document.querySelectorAll('.is-open > .is-open[aria-expanded="true"]');
  expect([...bodies].map(({ parentElement }) => parentElement?.id)).toEqual(open);
  // Each open section carries the class twice, on itself and on its body, so a higher count would
  // mean that a closed one kept it.
  expect(document.querySelectorAll('.is-open')).toHaveLength(2 * open.length);
});
