/*
 * Walks through the profile and the settings as a customer, as somebody logged out and as a
 * tester. The steps of a test build on each other: a choice is made, the page is left or loaded
 * again, and the choice must still hold or already show in the texts. What leaves the app is read
 * from the calls to the phone.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test, watchRequests } from './app.ts';
import { goBack, phoneSays } from './gestures.ts';

/**
 * The level leaves out smaller headings, and the role leaves out the button 'Mein Profil', which
 * has the same words as the page it opens.
 */
const title = (page: Page, name: string) => page.getByRole('heading', { name, level: 1 });

test('a customer chooses the main number and the language, and logs out', async ({ page, open }) => {
  await open('/products');
  await page.getByRole('button', { name: 'Mein Profil' }).click();
  await expect(title(page, 'Mein Profil')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Anna Muster' })).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('link', { name: 'Startseite personalisieren' }).click();
  await page.getByRole('checkbox', { name: '079 000 00 03' }).click();
  // After a reload, nothing held in the memory of the page is left, so the number must have been
  // stored.
  await page.reload();
  // A single text expects a single element: a second checked box would fail this line, too.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText('079 000 00 03');
  await expectAccessible(page);
  await goBack(page);
  await expect(page.locator('kiv-mobile-mini-hub')).toContainText('079 000 00 03');

  await page.getByRole('button', { name: 'Mein Profil' }).click();
  await page.getByRole('link', { name: 'Sprache' }).click();
  await page.getByRole('checkbox', { name: 'Französisch' }).click();
  // Clicked as 'Französisch', the entry now reads 'Français': the page has changed its language
  // without a reload.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText('Français');
  await expect(page).toHaveTitle('My Tarvelo - Langue');
  await goBack(page);

  await expect(title(page, 'Mon profil')).toBeVisible();
  // The log-out is found without its name, which works as long as it is the one button in the main
  // part. A second button would make the click fail.
  await page.getByRole('main').getByRole('button').click();
  await expect(page).toHaveURL(/\/preworld\/preview$/);
  // The language outlives the log-out.
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr');
});

test('without a log-in the other apps and the imprint are there', async ({ page, open, askedPhone }) => {
  await open('/products', '0');
  await page.getByRole('button', { name: 'Einstellungen' }).click();
  await expect(title(page, 'Einstellungen')).toBeVisible();
  await page.getByRole('link', { name: 'Tarvelo apps' }).click();
  await page.getByRole('button', { name: 'Orbivia' }).click();
  // One call with two arguments, which are the same here.
  await expect.poll(() => askedPhone('openApp')).toEqual([['example.tarvelo.orbivia', 'example.tarvelo.orbivia']]);
  await goBack(page);

  await page.getByRole('link', { name: 'Impressum' }).click();
  await expect(page.getByTitle('Version')).toContainText('0.0.1');
  await expectAccessible(page);
  await page.getByRole('link', { name: 'Privacy policy' }).click();
  await page.getByRole('link', { name: 'Nutzungsbedingungen' }).click();
  await page.getByRole('link', { name: 'Tarvelo Community' }).click();
  // The list must match in full and in the order of the clicks. The terms of use, clicked between
  // the two, therefore must not go through `openUrl`.
  await expect
    .poll(() => askedPhone('openUrl'))
    .toEqual([
      ['https://www.tarvelo.example/de/privatkunden/rechtliches/datenschutz.html'],
      ['https://community.tarvelo.example/'],
    ]);
  await expect(page.getByRole('main').getByRole('button')).toHaveCount(0);
});

test('a tester becomes another customer', async ({ page, open }) => {
  await open('/app-settings');
  await page.getByRole('link', { name: 'Dev Menu' }).click();
  await page.getByRole('switch', { name: 'Use care-mock' }).click();
  await page.getByRole('link', { name: 'Use VCN' }).click();
  await page.getByRole('checkbox', { name: '150' }).click();
  await goBack(page);
  // The chosen number takes effect with this restart; the name on the page then belongs to
  // customer 150.
  await page.getByRole('button', { name: 'RESTART APP' }).click();
  await expect(page.getByRole('main').getByText('Gina').first()).toBeVisible();

  await page.getByRole('button', { name: 'Mein Profil' }).click();
  await page.getByRole('link', { name: 'Dev Menu' }).click();
  await expect(page.getByRole('link', { name: 'Use VCN 150' })).toBeVisible();
});

test('who has changed the language in another tab reads the answers in it, too, and they come once', async ({
  page,
  open,
}) => {
  await open('/dashboard/mobile/current-usage/MB100-1');
  await expect(page.getByRole('main')).toContainText('Daten Schweiz');
  // The requests of the first load must be over before the watching starts, or they would count as
  // well.
  await page.waitForLoadState('networkidle');

  const asked = watchRequests(page, '/freeunits');
  // Writing to the storage fires no event in the same page. The two phone events below give the
  // app its occasion to notice the new language.
  await page.evaluate(() => sessionStorage.setItem('language', 'fr'));
  await phoneSays(page, 'resume');
  await phoneSays(page, 'viewDidAppear');
  await expect(page.getByRole('main')).toContainText('Données Suisse');
  // Two events, but one request: a second one would make the list longer. This check doesn't wait,
  // so the French text has to be awaited first.
  expect(asked).toEqual([expect.stringContaining('language=fr')]);
});
