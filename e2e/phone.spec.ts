/*
 * Drives the phone preview, whose app runs in an iframe: locators made from `app` look inside the
 * frame, those from `page` reach the controls around it. One test changes who is logged in, the
 * other the language, and both expect the framed app to follow.
 */
import { expect, expectAccessible, test } from './app.ts';

test.use({ viewport: { width: 1280, height: 900 } });

test('logs in from the preview, and nothing of the customer stays after the log-out', async ({ page, open }) => {
  await open('/phone.html', '0');
  const app = page.frameLocator('iframe');
  await expect(app.getByRole('heading', { name: 'Ihre Startseite' })).toBeVisible();
  await expectAccessible(page);

  await app.getByRole('button', { name: 'Zum Login' }).click();
  await expect(app.getByRole('link', { name: '1 überfällige Rechnung' })).toBeVisible();

  await page.getByRole('button', { name: '150 Gina Gasser' }).click();
  await expect(app.getByRole('link', { name: '1 offene Rechnung' })).toBeVisible();
  // The new customer's link alone proves little: the former customer's one must be gone too.
  await expect(app.getByRole('link', { name: '1 überfällige Rechnung' })).toHaveCount(0);

  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(app.getByRole('button', { name: 'Zum Login' })).toBeVisible();
});

test('a new language shows at once and stays', async ({ page, open }) => {
  await open('/phone.html');
  const app = page.frameLocator('iframe');
  await expect(app.getByRole('heading', { name: 'Home', level: 1 })).toBeVisible();
  await page.getByRole('button', { name: 'Products', exact: true }).click();
  await expect(app.getByRole('heading', { name: 'Produkte', level: 1 })).toBeVisible();
  await page.getByRole('button', { name: 'Français' }).click();
  // The first pass checks the switch as it happens, the second that a reload keeps it.
  for (const isReloaded of [false, true]) {
    if (isReloaded) await page.reload();
    await expect(app.getByRole('heading', { name: 'Produits', level: 1 })).toBeVisible();
    await expect(app.getByRole('button', { name: 'Ce produit est bloqué.' }).first()).toBeVisible();
    // Finds text keys that were left untranslated: something like HOME.TITLE would match.
    await expect(app.locator('body')).not.toContainText(/[A-Z_]{3,}\.[A-Z_]{3,}/);
  }
});
