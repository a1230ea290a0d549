import { inside, place, press, submitted, type } from '../foundation/place.testing';

type Props = { value: string } & Record<`${string}Callback`, unknown>;

it('reports each new value but the first, and gives the form what is not empty', async () => {
  const changeCallback = vi.fn();
  const input = await place<Props>('<vyn-input name="ssid" value="Home"></vyn-input>', { changeCallback });
  expect(submitted(input)).toEqual({ ssid: 'Home' });

  type(inside(input, 'input'), 'Homer');
  expect(submitted(input)).toEqual({ ssid: 'Homer' });
  input.value = '';
  expect(submitted(input)).toEqual({});

  await vi.waitFor(() => expect(changeCallback.mock.calls).toEqual([['Homer'], ['']]));
});

it('leaves the value to a page that listens to the typing', async () => {
  const inputCallback = vi.fn();
  const input = await place<Props>('<vyn-input value="Home"></vyn-input>', { inputCallback });

  type(inside(input, 'input'), 'Homer');

  expect(inputCallback).toHaveBeenCalledExactlyOnceWith('Homer');
  expect(input.value).toBe('Home');
});

it('tells of a key before it tells of Enter', async () => {
  const heard: string[] = [];
  const input = await place<Props>('<vyn-input></vyn-input>', {
    keyDownCallback: ({ key }: KeyboardEvent) => heard.push(key),
    hitEnterCallback: () => heard.push('hit'),
  });

  ['a', 'Enter'].forEach((key) => press(inside(input, 'input'), key));

  expect(heard).toEqual(['a', 'Enter', 'hit']);
});

it.each([
  ['label="Name" required sr-hint="des WLAN" validation-message="fehlt"', 'Name * des WLAN fehlt'],
  ['sr-hint="Name"', 'Name'],
])('names its field: %s', async (attributes, name) => {
  const input = await place(`<vyn-input ${attributes}></vyn-input>`);

  expect(inside(input, 'input').labels?.[0].textContent).toBe(name);
});

it('cuts plain text, and no longer once it holds an element', async () => {
  const text = await place('<vyn-text-truncate>Anna Muster</vyn-text-truncate>');
  expect(inside(text, 'div').className).toContain('truncate');

  text.append(document.createElement('a'));

  await vi.waitFor(() => expect(inside(text, 'div').className).not.toContain('truncate'));
});
