import { inside, place } from '../foundation/place.testing';

const placeIcon = (attributes: string) =>
  place<{ flip: string; iconName: string }>(`<vyn-icon ${attributes}></vyn-icon>`);

it('draws a glyph that only its hint explains to screen readers', async () => {
  const icon = await placeIcon('icon-name="icon-bin" color-class="navy" size="3" sr-hint="Löschen"');

  expect(inside(icon, '.icon').className.split(' ').sort()).toEqual(['icon', 'icon-bin', 'navy', 's3']);
  expect(inside(icon, '.icon').getAttribute('aria-hidden')).toBe('true');
  expect(inside(icon, '.sr-only').textContent).toBe('Löschen');
});

it('follows its name, but is mirrored once and for all', async () => {
  const icon = await placeIcon('icon-name="icon-share" flip="horizontal"');

  icon.iconName = 'icon-bin';
  icon.flip = 'none';

  await vi.waitFor(() => expect(inside(icon, '.icon').className).toContain('icon-bin'));
  expect(inside(icon, 'vyn-flip').style.transform).toBe('scale(-1, 1)');
});

it('scales out of sight and keeps its place', async () => {
  const icon = await placeIcon('icon-name="icon-share"');
  expect(inside(icon, 'vyn-animation').className).toContain('scale-in');

  icon.hidden = true;

  await vi.waitFor(() => expect(inside(icon, 'vyn-animation').className).toContain('scale-out'));
  expect(icon.hasAttribute('hidden')).toBe(false);
});
