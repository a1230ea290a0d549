import { defineIcon } from '@vyn/icon';
import { inside } from '../foundation/place.testing';

function placeIcon(attributes: string) {
  defineIcon();
  const page = document.createElement('div');
  page.innerHTML = `<vyn-icon ${attributes}></vyn-icon>`;
  document.body.append(page);
  onTestFinished(() => page.remove());
  return page.children[0] as HTMLElement & { flip: string; iconName: string; size: number };
}

it('draws at once a glyph that only its hint explains to screen readers', () => {
  const icon = placeIcon('icon-name="icon-bin" color-class="navy" size="3" sr-hint="Löschen"');

  expect(inside(icon, '.icon').className.split(' ').sort()).toEqual(['icon', 'icon-bin', 'navy', 's3']);
  expect(inside(icon, '.icon').getAttribute('aria-hidden')).toBe('true');
  expect(inside(icon, '.sr-only').textContent).toBe('Löschen');
  expect(icon.size).toBe(3);

  icon.removeAttribute('size');
  expect(inside(icon, '.icon').className).toContain('s1');
});

it('follows its name, but is mirrored once and for all', async () => {
  const icon = placeIcon('icon-name="icon-share"');
  icon.flip = 'horizontal'; // as a template binds it, which has placed the icon before
  await Promise.resolve();

  icon.iconName = 'icon-bin';
  icon.flip = 'none';
  await Promise.resolve();

  expect(inside(icon, '.icon').className).toContain('icon-bin');
  expect(inside(icon, '.icon').style.transform).toBe('scale(-1, 1)');
});

it('scales out of sight and keeps its place', () => {
  const icon = placeIcon('icon-name="icon-share" hidden="false"');
  expect(inside(icon, '.icon').className).not.toContain('out');

  icon.hidden = true;

  expect(inside(icon, '.icon').className).toContain('out');
  expect(icon.getAttribute('hidden')).toBe('false');
});

it('shows what has changed while it was out of the page', () => {
  const icon = placeIcon('icon-name="icon-share"');
  icon.remove();
  icon.iconName = 'icon-bin';
  document.body.append(icon);
  onTestFinished(() => icon.remove());

  expect(inside(icon, '.icon').className).toContain('icon-bin');
});
