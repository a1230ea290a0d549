import { inside, place, press, type } from '../foundation/place.testing';

it('reports typing and submitting, and empties itself in silence', async () => {
  const heard: string[] = [];
  const hear = (what: string) => (text: string) => heard.push(`${what} ${text}`);
  const search = await place<Record<string, unknown>>('<vyn-search value="0"></vyn-search>', {
    valueChangeCallback: hear('value'),
    changeCallback: hear('change'),
    searchSubmitCallback: hear('submit'),
  });
  const field = inside(search, 'vyn-input', 'input');

  type(field, '07');
  press(field, 'Enter');
  await vi.waitFor(() => expect(inside(search, 'vyn-input').value).toBe('07'));
  inside(search, '.clear vyn-button').click();
  inside(search, '.submit').click();

  await vi.waitFor(() => expect(field.value).toBe(''));
  expect(heard).toEqual(['value 07', 'change 07', 'submit 07', 'submit ']);
});
