import { expect, test } from './app.ts';

declare global {
  /** Whether each icon was drawn in the first frame that held its place. */
  var drawnAtOnce: Map<Element, boolean>;
}

for (const address of ['/products', '/preworld']) {
  test(`no icon of ${address} comes later than the text beside it`, async ({ page, open }) => {
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await page.addInitScript(watchIcons);
    await open(address);
    await page.locator('main vyn-icon').first().waitFor();
    await page.waitForLoadState('networkidle');

    const icons = await page.evaluate(() =>
      Array.from(drawnAtOnce, ([icon, isDrawn]) => `${isDrawn ? 'at once' : 'late'}: ${icon.outerHTML}`),
    );
    expect(icons.length).toBeGreaterThan(3);
    expect(icons.filter((icon) => icon.startsWith('late'))).toEqual([]);
  });
}

/** Runs in the page, just before each frame. */
function watchIcons(): void {
  const isDrawn = (icon: Element) => {
    const glyph = icon.shadowRoot?.querySelector('.icon') ?? icon;
    const { content } = getComputedStyle(glyph, '::before');
    const hasFont = document.fonts.check('16px vyn-icons', content);
    return hasFont && /^"[\ue000-\uf8ff]"$/.test(content) && getComputedStyle(glyph).visibility === 'visible';
  };
  const look = () => {
    for (const icon of document.querySelectorAll('vyn-icon, .icon')) {
      if (icon.checkVisibility() && !drawnAtOnce.has(icon)) drawnAtOnce.set(icon, isDrawn(icon));
    }
    requestAnimationFrame(look);
  };
  globalThis.drawnAtOnce = new Map();
  look();
}
