import { defineCustomElements } from '@vyn/elements';

beforeAll(() => defineCustomElements(window));
afterEach(() => document.body.replaceChildren());

async function place(attributes: string) {
  document.body.innerHTML = `<vyn-icon ${attributes}></vyn-icon>`;
  const icon = document.body.firstElementChild as HTMLElement & { flip: string; iconName: string };
  const inside = (selector: string) => icon.shadowRoot?.querySelector<HTMLElement>(selector);
  await vi.waitFor(() => expect(icon.className).toContain('hydrated'));
  return { icon, inside };
}

it('draws a glyph that only its hint explains to screen readers', async () => {
  const { inside } = await place('icon-name="icon-bin" color-class="navy" size="3" sr-hint="Löschen"');

  expect(inside('.icon')?.className.split(' ').sort()).toEqual(['icon', 'icon-bin', 'navy', 's3']);
  expect(inside('.icon')?.getAttribute('aria-hidden')).toBe('true');
  expect(inside('.sr-only')?.textContent).toBe('Löschen');
});

it('follows its name, but is mirrored once and for all', async () => {
  const { icon, inside } = await place('icon-name="icon-share" flip="horizontal"');

  icon.iconName = 'icon-bin';
  icon.flip = 'none';

  await vi.waitFor(() => expect(inside('.icon')?.className).toContain('icon-bin'));
  expect(inside('vyn-flip')?.style.transform).toBe('scale(-1, 1)');
});

it('scales out of sight and keeps its place', async () => {
  const { icon, inside } = await place('icon-name="icon-share"');
  expect(inside('vyn-animation')?.className).toContain('scale-in');

  icon.hidden = true;

  await vi.waitFor(() => expect(inside('vyn-animation')?.className).toContain('scale-out'));
  expect(icon.hasAttribute('hidden')).toBe(false);
});
