/*
 * Walks through the listing of mobile lines in a browser: paging, sorting, filtering and
 * searching, the way into a hub and back, and a group unfolded by the address. The tests share no
 * state, but within a test the order of steps matters, because each expected number of rows
 * follows from the page, filter and search text left by the steps before. Locators are looked up
 * afresh at every assertion, so one constant serves the list before and after it changes.
 */
import { expect, expectAccessible, test } from './app.ts';
import { centreOf } from './gestures.ts';

test('finds one of many lines, and has the list as it was left', async ({ page, open }) => {
  const rows = page.locator('.tbody .tr');
  await open('/products', '101');
  await page.getByRole('button', { name: 'Abonnemente (25)' }).click();
  // The button announces 25 lines, but the list starts with a page of 20.
  await expect(rows).toHaveCount(20);
  await expect(rows.first()).toContainText('All barred');

  await page.getByRole('button', { name: '20 weitere anzeigen' }).click();
  // Rows count from zero, so index 20 is the first of the five added rows. Focus has to land there
  // for a keyboard user to read on.
  await expect(rows.nth(20)).toBeFocused();
  // Pressing on the locator focuses the filter button first, which gives the keyboard walk a known
  // start. The second Tab reaches the sorting button, and two Enters end in descending order.
  await page.getByRole('button', { name: 'Filter wählen' }).press('Tab');
  for (const key of ['Tab', 'Enter', 'Enter']) await page.keyboard.press(key);
  await expect(page.getByRole('button', { name: 'Rufnummer absteigend sortiert' })).toBeFocused();
  // Sorting must not fold the list back to its first 20 rows.
  await expect(rows).toHaveCount(25);
  await expect(rows.first()).toHaveAccessibleName('079 001 00 25 - Quadra mobile M');

  await page.getByRole('button', { name: 'Filter wählen' }).click();
  await page.locator('care-filter-bar').getByText('Gesperrt').click();
  // An array demands exactly these two rows in this order.
  await expect(rows).toHaveText([/Four notices/, /SIM locked/]);
  await page.getByRole('searchbox').fill('lock');
  await expectAccessible(page);
  await rows.filter({ hasText: 'SIM locked' }).click();
  await expect(page.getByRole('heading', { name: '079 001 00 10' })).toBeVisible();

  await page.goBack();
  // The filter alone left two rows and the search text one of them, so a single row shows that
  // both survived the way back.
  await expect(rows).toHaveCount(1);
  await expect(page.getByRole('searchbox')).toHaveValue('lock');
  await page.getByRole('searchbox').focus();
  await page.locator('vyn-search .clear vyn-button').click();
  await expect(page.getByRole('searchbox')).toBeFocused();
  await page.locator('.chip').click();
  // With search and filter gone, 25 rows starting with number 25 show that the unfolded page and
  // the descending order were kept too.
  await expect(rows).toHaveCount(25);
  await expect(rows.first()).toContainText('079 001 00 25');

  await page.getByRole('searchbox').fill('nobody');
  await expect(page.getByText('Zu Ihrer Suche gibt es keine Einträge.')).toBeVisible();
  await expect(page.locator('care-listing-table')).toBeHidden();
});

test('has the chevron beside the name also where large letters leave it no room beside the number', async ({
  page,
  open,
}) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await open('/products/mobile-hub/stacked-mobile-voice', '101');
  const row = page.locator('.tbody .tr').first();
  // Added after opening, since loading a page would drop the style.
  await page.addStyleTag({ content: 'html { font-size: 120% }' });

  const [name, chevron] = [await centreOf(row.locator('.reference')), await centreOf(row.locator('.chevron'))];
  expect(chevron.x).toBeGreaterThan(name.x);
  // Zero digits allow a difference of less than half a pixel.
  expect(chevron.y).toBeCloseTo(name.y, 0);
});

test('opens the list of the data lines, and from it each hub without anything of the one before', async ({
  page,
  open,
  setRules,
}) => {
  await open('/products', '101');
  await page.getByRole('button', { name: 'Mobile Daten (5)' }).click();
  await expect(page.locator('.tbody .tr')).toHaveCount(5);
  await expect(page.getByRole('searchbox')).toHaveCount(0);
  await expect(page.locator('kiv-nav')).toContainText('Mobile Daten');

  await setRules({ request: 'MI101-26/bundle-details', status: 500, delay: 2000 });
  // Starts listening before the click, so the response cannot slip by.
  const lateFailure = page.waitForResponse(/MI101-26/);
  await page.getByRole('button', { name: '079 001 00 26' }).click();
  await expect(page.getByRole('heading', { name: '079 001 00 26' })).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: '079 001 00 27' }).click();
  await (await lateFailure).finished();
  await expect(page.locator('care-mobile-hub-header')).toContainText(/079 001 00 27.*\.–/);
  await expect(page.locator('.waiting, qox-card [role="alert"]')).toHaveCount(0);
});

test('opens a group in place at the line that the address names', async ({ page, open }) => {
  await open('/products?hub=stackedMobileVoice&stackedHub=MA101-10', '101');
  const chosen = page.locator('.tr[aria-expanded="true"]');
  await expect(chosen).toContainText('SIM locked');
  await expect(chosen).toBeInViewport();

  await chosen.click();

  // The locator asks for the expanded state, so it matches nothing once the same row is folded.
  await expect(chosen).toHaveCount(0);
  await expect(page.locator('.tbody .tr')).toHaveCount(20);
});

test('opens the portal for a prepaid number that is only a link', async ({ page, open, askedPhone }) => {
  await open('/products', '111');
  await page.getByRole('button', { name: 'Prepaid (5)' }).click();
  await expect(page.locator('.tbody .tr')).toHaveCount(5);
  await expect(page.locator('.reference, .hint')).toHaveCount(0);

  await page.locator('.tbody .tr').first().click();

  await expect.poll(() => askedPhone('openUrl')).toHaveLength(1);
});
