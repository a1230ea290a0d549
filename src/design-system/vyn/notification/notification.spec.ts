/*
 * Follows a second bar from its opening to its removal while a first one stays untouched, and
 * checks that bad arguments leave the container empty.
 */
import { place, texts, the, usePage } from '../page.testing';
import { showOnHeader } from './notification';

usePage();
beforeEach(() => void place('<div id="region"></div>'));

const bars = () => texts('#region > .notification-header');

it.each([
  { pressed: 'b', answer: false, heard: ['opened', 'message'], left: ['First', 'Second'] },
  { pressed: 'b', answer: undefined, heard: ['opened', 'message', 'closed'], left: ['First'] },
  { pressed: 'button', answer: false, heard: ['opened', 'cancel', 'closed'], left: ['First'] },
])('hears $heard when "$pressed" is pressed and the page answers $answer', ({ pressed, answer, heard, left }) => {
  showOnHeader('region', 'First');
  const log: string[] = [];
  for (const name of ['opened', 'closed']) the('#region').addEventListener(name, () => log.push(name));
  // The push returns the new length, which is truthy, so the callback returns the answer of the
  // case.
  const onMessage = () => log.push('message') && answer;
  showOnHeader('region', '<b>Second</b>', onMessage, () => log.push('cancel'), 'second');

  the(`.second ${pressed}`).click();
  // A closed bar stays in the page for 300 ms, hence two bars at 299 in all cases.
  vi.advanceTimersByTime(299);
  expect([log, bars().length]).toEqual([heard, 2]);
  vi.advanceTimersByTime(1);
  expect(bars()).toEqual(left);
});

it('adds nothing without its container, or with a message that is no text', () => {
  expect(() => showOnHeader('other', 'Hello')).toThrow('Could not find the container with id other');
  expect(() => showOnHeader('region', 7 as never)).toThrow('Expected HTML string');
  // Both errors come before the bar is appended.
  expect(bars()).toEqual([]);
});
