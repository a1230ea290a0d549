import { expect, test } from './app.ts';

for (const width of [320, 1280]) {
  test(`every page widget starts without the framework and fits into ${width} px`, async ({ page, open }) => {
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
    await page.setViewportSize({ width, height: 800 });
    await open('/widgets/index.html');

    await expect(page.locator('.select__button')).toHaveText('Choose a language');
    expect(await page.locator('html').evaluate((all) => all.scrollWidth)).toBe(width);
    expect(errors).toEqual([]);
  });
}

test("a page's own members of the global object stay, and take no part in the start", async ({ page, open }) => {
  await page.addInitScript('window.vyn = { initSelect: "mine", VERSION: "1" }');
  await open('/widgets/select.html');

  await expect(page.locator('.select__button')).toBeVisible();
  expect(await page.evaluate('[vyn.initSelect, vyn.VERSION, vyn.utils.clamp(1, 5, 3), vyn.Select.name]')).toEqual([
    'mine',
    '2.5.0',
    3,
    'Select',
  ]);
});
