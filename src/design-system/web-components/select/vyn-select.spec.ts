/*
 * Drives a select in the DOM with clicks, keys and typed text, and checks what it shows, what it
 * adds to form data and what it reports. One helper places it with animation off and collects the
 * arguments of changeCallback in an array. Tests then wait until that array equals the whole
 * expected history, so later expectations repeat the earlier reports and a superfluous one makes
 * them fail.
 */
import { inside, place, press, type } from '../foundation/place.testing';

interface Select {
  value: unknown[];
  changeCallback: unknown;
  selectCallback: unknown;
}
type Option = HTMLElement & { value: unknown; selected: boolean };

const option = (text: string, flag = '') => `<vyn-select-option value="${text}" ${flag}>${text}</vyn-select-option>`;
/**
 * Tests address these by document order: 0 Aarau, 1 Baden, 2 Bern, 3 Biel.
 */
const TOWNS = `${option('Aarau')}${option('Baden', 'disabled')}
  <vyn-select-optgroup name="West">${option('Bern')}${option('Biel')}</vyn-select-optgroup>`;

async function placeSelect(attributes: string, content = TOWNS, value: unknown[] = []) {
  const changes: unknown[] = [];
  const selectCallback = vi.fn();
  const select = await place<Select>(`<vyn-select animated="false" ${attributes}>${content}</vyn-select>`, {
    value,
    selectCallback,
    changeCallback: (values: unknown) => changes.push(values),
  });
  const options = [...select.querySelectorAll<Option>('vyn-select-option')];
  return {
    select,
    options,
    changes,
    selectCallback,
    field: inside(select, 'vyn-input', '.field'),
    shown: () => options.filter(({ hidden }) => !hidden).map(({ value }) => value),
    reports: (...expected: unknown[]) => vi.waitFor(() => expect(changes).toEqual(expected)),
  };
}

// Without a placeholder the first option is taken. A single select looks only at the first value:
// no option has 'Chur', and 'Bern' is not tried. A multiple choice comes out in document order,
// not in that of the value. An option marked `selected` outweighs the value.
it.each([
  { attributes: '', chosen: ['Aarau'] },
  { attributes: 'placeholder="Town"', value: ['Chur', 'Bern'], chosen: [] },
  { attributes: 'multiple', value: ['Biel', 'Bern'], chosen: ['Bern', 'Biel'] },
  { attributes: '', content: TOWNS + option('Zug', 'selected'), value: ['Bern'], chosen: ['Zug'] },
])('begins with $chosen and reports nothing', async ({ attributes, content, value, chosen }) => {
  const { select, changes } = await placeSelect(`name="town" ${attributes}`, content, value);

  expect(select.value).toEqual(chosen);
  expect(new FormData(document.forms[0]).getAll('town')).toEqual(chosen);
  expect(changes).toEqual([]);
});

it('reports a record that is chosen, and nothing chosen through the placeholder entry', async () => {
  const { select, options, reports, selectCallback } = await placeSelect('placeholder="Town"');
  const record = { id: 7 };
  options[2].value = record;
  expect(select.shadowRoot?.querySelector('vyn-select-option')).toBeNull();

  // Baden is disabled, so this click must add no report; the first one belongs to the record.
  options[1].click();
  options[2].click();
  // The placeholder entry is rendered only once something is chosen, so the test waits for it to
  // be hydrated before clicking it.
  await vi.waitFor(() => expect(inside(select, 'vyn-select-option').className).toContain('hydrated'));
  inside(select, 'vyn-select-option').click();

  await reports([record], []);
  // toBe asks for the very same object; a copy of the record would fail.
  expect(selectCallback.mock.calls[0][0][0]).toBe(record);
});

it('reports a value from outside as it came and as it was chosen', async () => {
  const { select, reports } = await placeSelect('');

  select.value = ['Bern', 'Biel'];

  // The single select first passes on both values as they were set, then cuts the choice down to
  // the first and reports that as a second change.
  await reports(['Bern', 'Biel'], ['Bern']);
});

it('keeps a multiple choice that the page binds back, and drops an option that is removed or unselected', async () => {
  const { options, reports } = await placeSelect('multiple placeholder="Town"');

  options[2].click();
  await reports(['Bern']);
  // Bern is chosen already, so this must neither toggle it off nor add a report; the next
  // expectation would show either.
  options[2].selected = true;
  options[0].click();
  await reports(['Bern'], ['Aarau', 'Bern']);
  options[0].remove();
  await reports(['Bern'], ['Aarau', 'Bern'], ['Bern']);
  options[2].selected = false;
  await reports(['Bern'], ['Aarau', 'Bern'], ['Bern'], []);
});

it('shows the new text of the chosen option', async () => {
  const { options, field } = await placeSelect('');

  // Set as text, so the tags are plain characters and the field has to show them literally.
  options[0].textContent = '<b>Aarau</b>';

  await vi.waitFor(() => expect(field.textContent).toBe('<b>Aarau</b>'));
});

// ArrowDown first marks Aarau, then skips disabled Baden for Bern; ArrowUp from Aarau wraps round
// to Biel. Letters ignore case and go round: Bern, Biel, Bern.
it.each([
  { keys: ['ArrowDown', 'ArrowDown'], chosen: 'Bern' },
  { keys: ['ArrowDown', 'ArrowUp'], chosen: 'Biel' },
  { keys: ['B', 'b'], chosen: 'Biel' },
  { keys: ['b', 'b', 'b'], chosen: 'Bern' },
])('chooses $chosen by $keys and Enter', async ({ keys, chosen }) => {
  const { select, reports } = await placeSelect('placeholder="Town"');

  select.dispatchEvent(new Event('focus'));
  for (const key of [...keys, 'Enter']) press(select, key);

  await reports([chosen]);
});

it('closes a list that is left while it opens, but not the next one', async () => {
  const { select } = await placeSelect('label="Town"');
  const comesToRest = (transform: string) =>
    vi.waitFor(() => expect(inside(select, '.list').style.transform).toBe(transform));

  select.dispatchEvent(new Event('focus'));
  press(select, ' ');
  // The blur arrives while display is still 'opening', when close() does nothing, so open() has to
  // close the list at its end.
  select.dispatchEvent(new Event('blur'));
  await comesToRest('scaleY(0)');

  // The select has no focus at this click, so there is none to lose and the list stays open.
  inside(select, 'label').click();
  await comesToRest('');
});

it('announces its error, and names its field once', async () => {
  const { select, field } = await placeSelect('label="Town"');
  Object.assign(select, { valid: false, validationMessage: 'Choose a town.' });

  await vi.waitFor(() => expect([field.ariaLabel, field.ariaInvalid]).toEqual(['Town Choose a town.', 'true']));
  expect(inside(select, '[aria-live]').textContent).toBe('Choose a town.');
  expect(inside(select, 'vyn-input').shadowRoot?.querySelector('label')).toBeNull();
});

it('filters options and groups from two characters on, and says when nothing matches', async () => {
  const { select, field, shown } = await placeSelect('filterable placeholder="Town"');

  // Only 'Aarau' contains these letters, so the group West is left without a shown option and
  // hides too.
  type(field, 'RA');
  await vi.waitFor(() => expect(shown()).toEqual(['Aarau']));
  expect(select.querySelector('vyn-select-optgroup')?.hasAttribute('hidden')).toBe(true);
  type(field, 'xy');
  await vi.waitFor(() => expect(inside(select, '.no-matches').textContent).toBe('No matches found...'));
  // One character is below the minimum of two, so the filter is emptied and all four towns return.
  type(field, 'x');
  await vi.waitFor(() => expect(shown()).toHaveLength(4));
});

it('takes typed text as its value in autocomplete, and suggests only a few options', async () => {
  const streets = Array.from({ length: 20 }, (_, index) => option(`Road ${index}`)).join('');
  const { select, options, field, shown, reports, selectCallback } = await placeSelect(
    'keyboard-behavior="autocomplete" placeholder="Street"',
    streets,
  );
  expect(shown()).toEqual([]);

  // All twenty roads contain 'roa', yet only ten are suggested; three characters are the least
  // that opens the list.
  type(field, 'roa');
  await vi.waitFor(() => expect([shown().length, select.ariaExpanded]).toEqual([10, 'true']));
  options[3].click();

  await reports(['roa'], ['Road 3']);
  await vi.waitFor(() => expect(select.ariaExpanded).toBe('false'));
  expect(selectCallback).not.toHaveBeenCalled();
});
