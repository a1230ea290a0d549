/*
 * Works through the listings page of the gallery by touch and by keys: it sorts one list, reaches
 * a row with Tab and Space, then combines the filters of a table. All steps share one page, so
 * each starts from the state that the step before has left.
 */
import { expect, test } from './app.ts';

test('a table is sorted and filtered, and its rows are reached by keys', async ({ page, open }) => {
  await open('/gallery/listings');
  const rows = page.locator('care-stacked-drawer-item');

  await page.getByRole('button', { name: 'Benutzername' }).tap();
  // Compares places on the screen, since sorting may leave the order in the document as it is. The
  // difference is above 0 once the first item lies below the second.
  const top = async (row: number) => (await rows.nth(row).boundingBox())?.y ?? 0;
  await expect.poll(async () => (await top(0)) - (await top(1))).toBeGreaterThan(0);
  await expect(page.locator('care-stacked-drawer .sortAsc')).toHaveCSS('opacity', '1');
  await page.getByRole('button', { name: 'anna' }).focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(page.getByText('Selected: beat.beispiel@mail.example')).toBeVisible();

  const lines = page.locator('care-listing-table').getByRole('button');
  const filters = page.getByRole('group', { name: 'Status' });
  await filters.locator('label').last().tap();
  await expect(lines).toHaveText([/00 02/]);
  // The filters add up: the last one alone shows 00 02, both show 00 02 and 00 03, and without the
  // last only 00 03 is left.
  await filters.getByRole('checkbox').first().press('Space');
  await expect(lines).toHaveText([/00 02/, /00 03/]);
  await filters.locator('label').last().tap();
  await expect(lines).toHaveText([/00 03/]);
});
