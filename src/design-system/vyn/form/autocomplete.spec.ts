/*
 * Drives the widget as a user would, by typing, clicking and leaving the field, with a source that
 * each test supplies. The tests share one `widget` variable, so that it can be destroyed after
 * each of them.
 */
import { KEY_NR_1 } from '../inputs';
import { hit, place, the, usePage } from '../page.testing';
import { Autocomplete, type AutocompleteOptions } from './autocomplete';

usePage();

let widget: Autocomplete;
afterEach(() => widget.destroy());

function start(options: AutocompleteOptions): void {
  widget = new Autocomplete(place('<div><input><div class="js-autocomplete"></div></div>'), options);
}

function type(text: string): void {
  // The value must be set before the key is hit, because the widget reads the field when it
  // handles the key.
  the<HTMLInputElement>('input').value = text;
  hit(the('input'), KEY_NR_1);
}

it.each([
  [undefined, ['ab', 'abc']],
  [0, ['ab', 'abc']],
  [-1, ['a', 'ab', 'abc']],
  [3, ['abc']],
])('with a configured minimum of %s asks for %j', (minChars, expected) => {
  const asked: string[] = [];
  start({ minChars: -5, source: (text) => asked.push(text) });
  // The constructor turns -5 into the default of 2. Then undefined and 0 change nothing, -1 is
  // raised to 1, and 3 is taken as it is.
  widget.configure({ minChars });

  ['a', 'ab', 'abc'].forEach(type);
  expect(asked).toEqual(expected);
});

it('shows suggestions as text, emphasises the term literally, and tells of a pick', () => {
  start({ source: (text, suggest) => suggest(['<i>A+ a+ aa'], text) });
  const changed = vi.fn();
  widget.addEventListener('change', changed);

  type('a+');
  expect(the('li span').innerHTML).toBe('&lt;i&gt;<strong>A+</strong> <strong>a+</strong> aa');
  // The click lands on an element nested in the suggestion, and the picked value is still the
  // whole text.
  the('strong').click();
  expect([widget.value, widget.hasClass('is-open'), changed.mock.calls.length]).toEqual(['<i>A+ a+ aa', false, 1]);
});

it('closes a moment after the focus has gone, and stays closed for an answer that comes after its end', () => {
  let answer = (): void => undefined;
  start({ source: (text, suggest) => (answer = () => suggest(['Bern'], text)) });
  type('be');
  answer();

  the('input').dispatchEvent(new Event('blur'));
  vi.advanceTimersByTime(399);
  expect(widget.hasClass('is-open')).toBe(true);
  vi.advanceTimersByTime(1);
  expect(widget.hasClass('is-open')).toBe(false);

  // Destroying disables the field, and an answer opens the list only for an enabled one.
  widget.destroy();
  answer();
  expect(widget.hasClass('is-open')).toBe(false);
});
