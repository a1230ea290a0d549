import { join } from 'node:path';
import type { Locator, Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app.ts';

test('a range follows the keys, by steps and by ticks', async ({ page, open }) => {
  await open('/widgets/range.html');
  await expect(page.locator('#signal')).toHaveValue('-70');

  for (const [id, name, values] of [
    ['cost-limit', 'Cost limit', { ArrowRight: '55', PageUp: '105', ArrowDown: '55' }],
    ['data-volume', 'Data volume', { ArrowRight: '50', ArrowUp: '100', PageDown: '0', ArrowLeft: '0' }],
    ['brightness', 'Brightness', { ArrowRight: '0.6', PageUp: '1' }],
  ] as const) {
    for (const [key, value] of Object.entries(values)) {
      await page.getByRole('slider', { name }).press(key);
      await expect(page.locator(`#${id}`)).toHaveValue(value);
    }
  }
  await expect(page.locator('output')).toHaveText('CHF 55.–');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('slider', { name: 'Brightness' })).not.toBeFocused();
});

test('a dragged thumb snaps to the tick under the pointer; a disabled one stays', async ({ page, open }) => {
  await open('/widgets/range.html');
  const slider = page.getByRole('slider', { name: 'Data volume' });
  const thumb = slider.locator('.range-thumb');
  const tick = await centreOf(slider.locator('[data-value="75"]'));

  await thumb.hover();
  await page.mouse.down();
  await page.mouse.move(tick.x - 15, (await centreOf(thumb)).y);
  await expect(page.locator('#data-volume')).toHaveValue('50');
  await page.mouse.up();
  await expect(page.locator('#data-volume')).toHaveValue('75');
  await expect(slider.locator('.range-tick--active')).toHaveText('75');
  await expect.poll(async () => (await centreOf(thumb)).x).toBeCloseTo(tick.x, 0);

  await page.getByRole('slider', { name: 'Cost limit' }).tap();
  await expect(page.locator('#cost-limit')).toHaveValue('100');
  await page.getByRole('slider', { name: 'Signal' }).tap({ position: { x: 5, y: 20 }, force: true });
  await expect(page.locator('#signal')).toHaveValue('-70');
});

test('a suggestion is picked by keys or by a tap, and Escape puts the list away', async ({ page, open }) => {
  await open('/widgets/autocomplete.html');
  const town = page.getByRole('combobox', { name: 'Town' });

  await town.pressSequentially('ber');
  await expect(page.getByRole('option')).toHaveText(['Bern', 'Berneck', 'Oberburg']);
  for (const key of ['Tab', 'ArrowDown', 'ArrowUp', 'ArrowDown']) await page.keyboard.press(key);
  await expectAccessible(page);
  await page.keyboard.press('Enter');
  await expect(town).toHaveValue('Berneck');
  await expect(page.getByRole('listbox')).toBeHidden();

  await town.clear();
  await town.pressSequentially('st.');
  await town.press('Escape');
  await expect(page.getByRole('listbox')).toBeHidden();
  await town.press('Space');
  await page.getByRole('option', { name: 'St. Moritz' }).tap();
  await expect(town).toHaveValue('St. Moritz');
});

test('a modal holds the page and the focus until it is confirmed or dismissed', async ({ page, open }) => {
  await open('/widgets/modal.html');
  const trigger = page.getByRole('button', { name: 'Delete address' });
  const confirm = page.getByRole('button', { name: 'Yes, delete' });

  for (const [end, outcome] of [
    [() => page.keyboard.press('Escape'), 'Kept.'],
    [() => page.touchscreen.tap(5, 5), 'Kept.'],
    [() => page.getByRole('button', { name: 'Keep it' }).tap(), 'Kept.'],
    [() => confirm.tap(), 'Deleted.'],
  ] as const) {
    await trigger.press('Enter');
    await expect(page.getByRole('dialog')).toBeFocused();
    await expect(page.locator('html')).toHaveCSS('overflow', 'hidden');
    await end();
    await expect(page.getByRole('status')).toHaveText(outcome);
    await expect(trigger).toBeFocused();
    await expect(page.locator('html')).toHaveCSS('overflow', 'visible');
  }

  await trigger.tap();
  await expect(page.getByRole('dialog')).toBeFocused();
  for (const key of ['Tab', 'Tab', 'Tab']) await page.keyboard.press(key);
  await expect(confirm).toBeFocused();
});

test('a file is dropped on a zone, or anywhere on its modal, or chosen', async ({ page, open }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await open('/widgets/file-drop.html');

  const file = join(import.meta.dirname, '../package.json');
  const drop = await dragOver(page, page.getByText('Choose a file'), { file });
  await expect(page.locator('.vyn-container > .empty-state__border')).toBeVisible();
  await drop();
  await expect(page.getByText('Your document is ready.')).toBeVisible();
  await expect(page.locator('#document')).toHaveValue(/package\.json$/);
  await expect(page.locator('.is-active')).toHaveCount(0);
  const dropText = await dragOver(page, page.getByText('Choose a file'), { text: 'Hello' });
  await dropText();
  await expect(page.locator('#document')).toHaveValue(/package\.json$/);

  await page.getByRole('button', { name: 'Send a photo' }).click();
  await expect(page.getByRole('dialog')).toBeFocused();
  const dropOnModal = await dragOver(page, page.getByRole('heading', { name: 'Which photo' }), { file });
  await expect(page.locator('.empty-state__border--modal')).toBeVisible();
  await dropOnModal();
  await expect(page.locator('.empty-state--modal')).toContainClass('has-files');

  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose a photo').click();
  await (await chooser).setFiles([]);
  await expect(page.locator('.empty-state--modal')).not.toContainClass('has-files');
});

test('a textarea grows between its limits, a number may be negative, and a day comes from the calendar', async ({
  page,
  open,
}) => {
  await open('/widgets/input-field.html');
  const remarks = page.getByLabel('Remarks');
  const heightOf = (rows: number) => `${24 + rows * 24}px`;

  await expect(remarks).toHaveCSS('height', heightOf(1));
  for (const [lines, rows, overflow] of [
    [0, 3, 'hidden'],
    [4, 4, 'hidden'],
    [6, 5, 'auto'],
    [1, 3, 'hidden'],
  ] as const) {
    await remarks.fill(Array(lines).fill('line').join('\n'));
    await expect(remarks).toHaveCSS('height', heightOf(rows));
    await expect(remarks).toHaveCSS('overflow-y', overflow);
  }

  await page.getByLabel('Temperature').pressSequentially('-5');
  await expect(page.getByLabel('Temperature')).toHaveValue('-5');

  await page.getByRole('button', { name: 'Calendar' }).tap();
  await page.locator('.flatpickr-day', { hasText: '15' }).tap();
  await expect(page.locator('#moving-day')).toHaveValue(/^15\.\d\d\.\d{4}$/);
  await expect(page.locator('#moving-day')).toContainClass('is-fixed');
});

test('an accordion shows one section, and all where it is off', async ({ page, open }) => {
  await open('/widgets/accordion.html');
  await page.getByRole('button', { name: 'How do I pay?' }).tap();
  await page.getByRole('button', { name: 'Small print' }).tap();
  await expect(page.getByText('By direct debit')).toBeVisible();
  await expect(page.getByText('twelve months')).toBeVisible();
  await expect(page.getByText('In the first week')).toBeHidden();
  await expect(page.getByText('A wider screen')).toBeHidden();

  await page.setViewportSize({ width: 768, height: 800 });
  await page.getByRole('button', { name: 'Only on a phone' }).tap();
  await expect(page.getByText('A wider screen')).toBeVisible();
  await expect(page.locator('.accordion--hidden-md-up .is-open')).toHaveCount(0);
});

async function centreOf(element: Locator): Promise<{ x: number; y: number }> {
  return element.evaluate((found) => {
    const { x, y, width, height } = found.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  });
}

/** As from another program. The returned function lets go. */
async function dragOver(
  page: Page,
  target: Locator,
  { file, text }: { file?: string; text?: string },
): Promise<() => Promise<unknown>> {
  const browser = await page.context().newCDPSession(page);
  const data = {
    items: text ? [{ mimeType: 'text/plain', data: text }] : [],
    files: file ? [file] : [],
    dragOperationsMask: 1,
  };
  const place = await centreOf(target);
  const send = (type: 'dragEnter' | 'dragOver' | 'drop') =>
    browser.send('Input.dispatchDragEvent', { type, data, ...place });
  for (const type of ['dragEnter', 'dragOver', 'dragOver'] as const) await send(type);
  return () => send('drop');
}
