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

test('a widget that is destroyed while open leaves no listener on window or document', async ({ page, open }) => {
  await page.route('**/widgets/index.html', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('data-init="auto"', '') });
  });
  await page.clock.install();
  await open('/widgets/index.html');
  const browser = await page.context().newCDPSession(page);
  const listeners = async () => {
    const counts = ['window', 'document'].map(async (expression) => {
      const { objectId = '' } = (await browser.send('Runtime.evaluate', { expression })).result;
      return (await browser.send('DOMDebugger.getEventListeners', { objectId })).listeners.length;
    });
    return (await Promise.all(counts)).reduce((sum, count) => sum + count);
  };
  const widgets = {
    InputField: '.flatpickr input',
    Textarea: '.input-multiline, .input-field--multiline',
    Select: 'select',
    Autocomplete: '.input-field--autocomplete',
    SearchInput: '.search__input',
    Range: 'input[type=range]',
    Modal: '.modal',
    MenuFlyout: '[data-toggle=flyout]',
    NavigationSide: '.nav-side',
    Carousel: '.carousel',
  };

  for (const [name, selector] of Object.entries(widgets)) {
    const before = await listeners();
    await page.evaluate(`window.widget = new vyn.${name}(document.querySelector('${selector}')); widget.open?.()`);
    await page.clock.runFor(100);
    expect.soft(await listeners(), name).toBeGreaterThan(before);
    await page.evaluate('widget.destroy()');
    expect.soft(await listeners(), name).toBe(before);
  }
  await page.unrouteAll();
  await page.reload();
});
