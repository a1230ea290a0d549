import { inside, place } from '../foundation/place.testing';

it.each([
  { attributes: '', tag: 'button', expanded: null },
  { attributes: 'aria-expanded-on-button="false"', tag: 'button', expanded: 'false' },
  { attributes: 'href="/help" aria-expanded-on-button="true"', tag: 'a', expanded: null },
])('is a $tag with <$attributes>', async ({ attributes, tag, expanded }) => {
  const button = await place(`<vyn-button label="Hilfe" sr-hint="zum WLAN" ${attributes}></vyn-button>`);

  expect(inside(button, tag).textContent).toBe('Hilfe zum WLAN');
  expect(inside(button, tag).getAttribute('aria-expanded')).toBe(expanded);
});
