import { inside, place, press, submitted } from '../foundation/place.testing';

type Item = HTMLElement & { checked: boolean; disabled: boolean; changeCallback: unknown };

/** A group of the items "a", "b", … with these attributes, each in a row of its own. */
async function group(type: string, ...attributes: string[]) {
  const rows = attributes.map((more, at) => `<p><vyn-input-item value="${'abc'[at]}" ${more}></vyn-input-item></p>`);
  const heard: unknown[] = [];
  const element = await place<{ changeCallback: unknown; getSelection(): Promise<unknown[]> }>(
    `<vyn-input-group type="${type}" name="choice">${rows.join('')}</vyn-input-group>`,
    { changeCallback: (values: unknown[]) => heard.push(values) },
  );
  const items = [...element.querySelectorAll<Item>('vyn-input-item')];
  items.forEach((item) => (item.changeCallback = (checked: boolean) => heard.push(checked)));
  return { element, items, heard, click: (at: number) => inside(items[at], 'input').click() };
}

it('starts in silence with the last checked radio button, and reports a click: group first', async () => {
  const { element, items, heard, click } = await group('radio', 'checked', 'checked');
  expect(await element.getSelection()).toEqual(['b']);

  click(1);
  click(0);
  await Promise.resolve();

  expect(heard).toEqual([['a'], true]);
  expect(items.map(({ checked }) => checked)).toEqual([true, false]);
  expect(submitted(element)).toEqual({ choice: 'a' });
});

it('moves the choice round the enabled items, also twice from the same one', async () => {
  const { items, heard } = await group('radio', 'checked', 'disabled', '');

  press(items[0], 'ArrowDown');
  press(items[2], 'ArrowRight');
  press(items[0], 'ArrowDown');
  press(items[2], 'ArrowUp');
  await Promise.resolve();

  expect(heard).toEqual([['c'], ['a'], ['c'], ['a']]);
});

it('is one stop of the Tab key: the chosen item, or the first that can be chosen', async () => {
  const { items, click } = await group('radio', 'disabled', '', '');
  const stops = (...expected: number[]) =>
    vi.waitFor(() => expect(items.map((item) => inside(item, 'input').tabIndex)).toEqual(expected));

  await stops(-1, 0, -1);
  click(2);
  await stops(-1, -1, 0);
  items[2].disabled = true;
  await stops(-1, 0, -1);
});

it('reports the ticked boxes, whoever ticks them, and arrow keys tick none', async () => {
  const { element, items, heard, click } = await group('checkbox', 'checked', '');

  press(items[0], 'ArrowDown');
  click(1);
  items[0].checked = false;
  expect(heard).toEqual([['a', 'b'], true]);

  await vi.waitFor(() => expect(heard.at(-1)).toEqual(['b']));
  expect(items.map((item) => inside(item, 'input').tabIndex)).toEqual([0, 0]);
  expect(submitted(element)).toEqual({ choice: 'on' });
});

it('keeps its choice in silence when it leaves the page and comes back', async () => {
  const { element, heard, click } = await group('radio', '', 'checked');

  element.parentElement?.append(element);
  expect(await element.getSelection()).toEqual(['b']);
  click(0);

  expect(heard).toEqual([['a'], true]);
});

it.each([
  { attributes: '', calls: [[true], [false]] },
  { attributes: 'disable-focus', calls: [] },
])('flips a checkbox of its own unless it serves another control: <$attributes>', async ({ attributes, calls }) => {
  const changeCallback = vi.fn();
  const item = await place<Item>(`<vyn-input-item type="checkbox" ${attributes}></vyn-input-item>`, { changeCallback });

  inside(item, 'input').click();
  inside(item, 'input').click();

  expect(changeCallback.mock.calls).toEqual(calls);
});
