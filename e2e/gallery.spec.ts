import type { Page } from '@playwright/test';
import { expect, findViolations, test } from './app.ts';

/** The accessibility check sees only what is drawn, and some blocks are drawn when they come into view. */
async function showWholeGallery(page: Page, width: number): Promise<void> {
  await expect(page.getByRole('heading', { name: 'buttons', exact: true })).toBeVisible();
  await expect.poll(() => page.locator('care-gallery *').evaluateAll(undrawnElements)).toEqual([]);
  const height = await page.locator('care-gallery').evaluate((all) => all.scrollHeight);
  await page.setViewportSize({ width, height: height + 1000 });
  await page.waitForLoadState('networkidle');
}

function undrawnElements(elements: Element[]): string[] {
  return elements
    .filter((one) => one.localName.startsWith('vyn-') && !one.matches('.hydrated, vyn-icon'))
    .map((one) => one.localName);
}

test.use({ deviceScaleFactor: 1 }); // the window gets as tall as the gallery

for (const width of [320, 1280]) {
  test(`every building block is accessible and fits into ${width} px`, async ({ page, open }) => {
    test.slow(); // the page is long
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    page.on('console', (line) => line.text().startsWith('ERROR') && errors.push(line.text()));
    await page.setViewportSize({ width, height: 800 });
    await open('/gallery');
    await showWholeGallery(page, width);

    expect(await page.locator('care-gallery').evaluate((all) => all.scrollWidth - all.clientWidth)).toBe(0);
    expect(errors).toEqual([]);
  });
}

test('the accessibility check sees pale words that are scrolled out of sight', async ({ page, open }) => {
  await open('/products');
  const last = page.locator('.add b');
  await expect(last).toBeVisible();
  await expect(last).not.toBeInViewport();

  await last.evaluate(({ style }) => (style.color = '#bbb'));
  expect(await findViolations(page)).toEqual([expect.stringMatching(/^color-contrast/)]);
  await last.evaluate(({ style }) => (style.color = ''));
});
