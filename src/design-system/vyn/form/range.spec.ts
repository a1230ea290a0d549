/*
 * Runs range sliders on small pages built per case, and checks the held value, the "input" events
 * and the native mode. Building the slider already fires "input", so a listener added afterwards
 * hears later layouts only.
 */
import { place, the, usePage } from '../page.testing';
import { Range } from './range';

usePage();

function start(attributes: string, ticks: number[] = []): Range {
  const options = ticks.map((tick) => `<option>${tick}</option>`).join('');
  place(`<div><input type="range" list="ticks" ${attributes}><datalist id="ticks">${options}</datalist></div>`);
  return new Range(the('input'));
}

// A single tick does not snap, so 0.25 stays as written between the default limits 0 and 1, while
// 7 without ticks is cut to 1.
it.each([
  [[0, 25, 50], 49, 25],
  [[200, 400, 300], 999, 400],
  [[-1, -3], -7, -3],
  [[0.5], 0.25, 0.25],
  [[], 7, 1],
])('with the ticks %j takes %d as %d', (ticks, written, held) => {
  const range = start('', ticks);
  range.value = written;
  expect(range.value).toBe(held);
  range.destroy();
});

it('tells its value at every layout, until it is destroyed', () => {
  const range = start('');
  const heard = vi.fn();
  range.addEventListener('input', heard);

  window.dispatchEvent(new Event('resize'));
  range.destoy();
  window.dispatchEvent(new Event('resize'));
  expect(heard).toHaveBeenCalledOnce();
});

it("leaves the browser's own control alone", () => {
  start('class="html5"');
  expect([the('div').children.length, the('input').hasAttribute('step')]).toEqual([2, false]);
});
