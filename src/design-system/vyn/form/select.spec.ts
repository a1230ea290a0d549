/*
 * Drives the select widget as a user would, by clicks, keys, focus and typed filters, and reads
 * back its value, its text and the "change" events. Every test builds one widget through create(),
 * which records the value at each event. The delays for closing and for the focusing click run on
 * fake timers, so a test has to advance them before the list closes or a next choice counts.
 */
import { KEY_ARROW_DOWN, KEY_ARROW_UP, KEY_ENTER, KEY_ESCAPE, KEY_SPACE, KEY_TAB } from '../inputs';
import { all, hit, place, texts, the, usePage } from '../page.testing';
import { Select } from './select';

usePage();

const PLACEHOLDER = '<option value="" selected disabled>Choose</option>';
const ANIMALS = `<option>Cat</option><option disabled>Cod</option>
  <optgroup label="Farm"><option>Cow</option><option>Dog (a+b)</option></optgroup>`;
const KEY_C = 67;

let widget: Select;

function create(options: string, attributes = '') {
  // The message stands before the widget's parts are added, which lets a test check that it ends
  // up last.
  place(`<label for="pet">Pet</label>
    <div class="select"><select id="pet" tabindex="0" ${attributes}>${options}</select><p class="message"></p></div>`);
  const wrapper = the('.select');
  widget = new Select(the('select'));
  const changes: unknown[] = [];
  wrapper.addEventListener('change', () => changes.push(widget.value));

  const field = the<HTMLInputElement>('.select__placeholder');
  return {
    wrapper,
    field,
    changes,
    // Compares the whole text, and clicks nothing when no item has it.
    click: (text: string) => all('.dropdown-item').forEach((item) => item.textContent === text && item.click()),
    press: (keyCode: number) => hit(field, keyCode),
    // The widget reads the complete text of the field, so the text is set first and the key merely
    // triggers the reading.
    type(text: string) {
      field.value = text;
      hit(field, KEY_C);
    },
  };
}

// Also runs after tests that have destroyed the widget themselves, so destroying twice has to
// work.
afterEach(() => widget.destroy());

it('stands in for the select, with its id and name, and leaves the select when destroyed', () => {
  const { wrapper } = create(ANIMALS);
  expect([wrapper.id, wrapper.role, wrapper.ariaLabel, widget.element.id]).toEqual(['pet', 'combobox', 'Pet', '']);
  expect(wrapper.lastElementChild?.className).toBe('message');

  widget.destroy();
  wrapper.click();
  // The select and the message are left, and the click no longer opens anything.
  expect([wrapper.children.length, widget.isOpen()]).toEqual([2, false]);
});

it('opens by focus, stays open for the click that gave it, and closes by click, outside click and Escape', () => {
  const { wrapper, field, press } = create(ANIMALS);
  wrapper.focus();
  // This click comes right after the focus that opened the list, so it must not toggle it.
  field.click();
  expect(widget.isOpen()).toBe(true);

  // Once this time has passed, a click on the field closes the list again.
  vi.advanceTimersByTime(400);
  for (const close of [() => field.click(), () => document.body.click(), () => press(KEY_ESCAPE)]) {
    widget.open();
    close();
    expect(widget.isOpen()).toBe(false);
  }
});

it('stays closed when the window comes back with the focus still on it', () => {
  const { wrapper } = create(ANIMALS);
  wrapper.focus();
  // The events are sent without moving the focus: the wrapper is still the active element at
  // "blur", which is how the widget recognises a leaving window.
  for (const name of ['blur', 'focus']) wrapper.dispatchEvent(new Event(name)); // as the window leaves and returns
  expect(widget.isOpen()).toBe(false);

  wrapper.blur();
  wrapper.focus();
  expect(widget.isOpen()).toBe(true);
});

// A second click on Cow goes back to the placeholder, whose empty value reads as null. Without a
// placeholder a single choice cannot be taken back, and the list stays open. A multiple choice can
// become empty, and then shows a space.
it.each([
  { options: PLACEHOLDER + ANIMALS, clicks: ['Cow'], changes: ['Cow'], shown: 'Cow', open: false },
  { options: PLACEHOLDER + ANIMALS, clicks: ['Cow', 'Cow'], changes: ['Cow', null], shown: 'Choose', open: false },
  { options: PLACEHOLDER + ANIMALS, clicks: ['Cod'], changes: [], shown: 'Choose', open: true },
  { options: '<option selected>Cat</option>', clicks: ['Cat'], changes: [], shown: 'Cat', open: true },
  { options: ANIMALS, flag: 'multiple', clicks: ['Cat', 'Cat'], changes: [['Cat'], []], shown: ' ', open: true },
])('changes to $changes by clicks on $clicks', ({ options, flag, clicks, ...expected }) => {
  const { field, click, changes } = create(options, flag);

  for (const text of clicks) {
    widget.open();
    click(text);
    // Lets the closing delay run out, as a click within it would be ignored.
    vi.advanceTimersByTime(150);
  }

  expect({ changes, shown: field.textContent, open: widget.isOpen() }).toEqual(expected);
});

// The first arrow key opens the list and marks Cat in either direction. Down then skips the
// disabled Cod, up wraps round to the last item, and the third C wraps from Cow back to Cat.
it.each([
  { keys: [KEY_ARROW_DOWN, KEY_ARROW_DOWN], value: 'Cow' },
  { keys: [KEY_ARROW_UP, KEY_ARROW_UP], value: 'Dog (a+b)' },
  { keys: [KEY_C, KEY_C], value: 'Cow' },
  { keys: [KEY_C, KEY_C, KEY_C], value: 'Cat' },
])('chooses $value by the keys $keys and Enter', ({ keys, value }) => {
  const { press, changes } = create(PLACEHOLDER + ANIMALS);

  [...keys, KEY_ENTER].forEach(press);

  expect(changes).toEqual([value]);
});

it('counts one choice until the list has closed, and takes none back by the Tab key', () => {
  const { press, click, changes } = create(PLACEHOLDER + ANIMALS);

  // The second Enter, the Tab key and the click all fall into the closing delay, so the first
  // choice stands.
  [KEY_ARROW_DOWN, KEY_ENTER, KEY_ENTER, KEY_TAB].forEach(press);
  click('Cat');
  vi.advanceTimersByTime(150);
  expect([changes, widget.isOpen()]).toEqual([['Cat'], false]);

  // C marks Cat, which is chosen already, so Tab leaves it as it is.
  [KEY_C, KEY_TAB].forEach(press);
  expect(changes).toEqual(['Cat']);
});

it.each([
  { key: KEY_ARROW_UP, opens: true },
  { key: KEY_C, opens: true },
  { key: KEY_SPACE, opens: true },
  { key: KEY_ENTER, opens: true },
  { key: KEY_TAB, opens: false },
])('opens by the key $key: $opens', ({ key, opens }) => {
  create(ANIMALS).press(key);

  expect(widget.isOpen()).toBe(opens);
});

it('leaves the shortcuts of the browser alone', () => {
  const { field } = create(ANIMALS);
  const copy = new KeyboardEvent('keydown', { keyCode: KEY_C, ctrlKey: true, bubbles: true, cancelable: true });

  // A result of true means that no handler has prevented the default action.
  expect(field.dispatchEvent(copy)).toBe(true);
});

it('filters from two characters on, literally, and chooses the only match by Enter', () => {
  const { field, type, press, changes } = create(PLACEHOLDER + ANIMALS, 'class="select--filterable"');
  type('c');
  // One character is too short to filter, so the four items stay, though the list opens.
  expect(texts('.dropdown-item')).toHaveLength(4);
  expect(widget.isOpen()).toBe(true);
  type('CA');
  // The farm group has no match and disappears with its heading.
  expect(texts('.dropdown-item, .dropdown-group')).toEqual(['Cat']);
  type('(A+');
  expect(texts('.dropdown-item strong')).toEqual(['(a+']);

  press(KEY_ENTER);

  expect([changes, field.value]).toEqual([['Dog (a+b)'], 'Dog (a+b)']);
  // Choosing drops the filter and brings the full list back.
  expect(texts('.dropdown-item')).toHaveLength(4);
});

it('keeps a multiple choice, and stays open, while filters come and go', () => {
  const { field, type, press, click, changes } = create(ANIMALS, 'multiple class="select--filterable"');
  widget.open();

  type('cow');
  click('Cow');
  // This filter takes Cow out of the select, yet the next change still has to report it.
  type('dog');
  press(KEY_ENTER);

  expect(changes).toEqual([['Cow'], ['Cow', 'Dog (a+b)']]);
  expect([widget.isOpen(), texts('.dropdown-item').length]).toEqual([true, 4]);
  widget.close();
  expect(field.value).toBe('Cow, Dog (a+b)');
});

it('shows markup in options and groups as text', () => {
  const { wrapper } = create('<optgroup label="<i>"><option selected>&lt;b&gt;</option></optgroup>');

  expect(texts('.select__placeholder, .dropdown-group > *')).toEqual(['<b>', '<i>', '<b>']);
  // Neither text may have become an element anywhere in the wrapper.
  expect(wrapper.querySelector('b, i')).toBeNull();
});
