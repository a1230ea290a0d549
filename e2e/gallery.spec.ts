import { expect, test } from './app.ts';

for (const width of [320, 1280]) {
  test(`every building block is accessible and fits into ${width} px`, async ({ page, open }) => {
    test.slow(); // the page is long
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    page.on('console', (line) => line.text().startsWith('ERROR') && errors.push(line.text()));
    await page.setViewportSize({ width, height: 800 });
    await open('/gallery');
    await expect(page.getByRole('heading', { name: 'buttons', exact: true })).toBeVisible();
    await page.waitForLoadState('networkidle');

    expect(await page.locator('care-gallery').evaluate((all) => all.scrollWidth - all.clientWidth)).toBe(0);
    expect(errors).toEqual([]);
  });
}
