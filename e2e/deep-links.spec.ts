/*
 * Follows deep links under /d and checks where they end: in a section of the profile, on the start
 * page, back on the products or at the log-in.
 */
import { expect, test } from './app.ts';
import { goTo } from './gestures.ts';

test('a deep link opens its section of the profile, and keeps its address', async ({ page, open }) => {
  for (const [useCase, title] of [
    ['changeContactDetails', 'Persönliche Daten'],
    ['changeCustomerInformation', 'Persönliche Daten'],
    ['manageBillingProfile', 'Rechnungskonto'],
    ['changeLoginUsername', 'Login & Passwort'],
    ['takeover', 'Berechtigungen'],
  ]) {
    await open(`/d?useCase=${useCase}`);
    await expect(page.getByRole('heading', { name: title, level: 1 })).toBeVisible();
    // The section is shown under the link's own address, with no redirect to the profile.
    await expect(page).toHaveURL(`/www/d?useCase=${useCase}`);
  }
});

test('every other one ends on the start page', async ({ page, open }) => {
  const useCases = ['viewMailHub', 'viewVoxiloFax', 'viewInternetHub', 'voipCallforwarding', 'viewTvHub'];
  // The last one has no useCase at all and must end there too.
  for (const query of [...useCases.map((useCase) => `useCase=${useCase}`), 'bundleAssetIntegrationId=no']) {
    await open(`/d?${query}`);
    await expect(page).toHaveURL(/\/preworld$/);
  }
});

test('followed inside the app, it leaves a way back and no product twice', async ({ page, open }) => {
  const tiles = page.locator('care-tile');
  await open('/products');
  await expect(tiles).toHaveCount(17);

  await goTo(page, '/d?useCase=manageBillingProfile');
  await expect(page.getByRole('heading', { name: 'Rechnungskonto', level: 1 })).toBeVisible();
  await page.getByRole('button', { name: 'Zurück' }).tap();
  await expect(tiles).toHaveCount(17);

  const loadedAgain = page.waitForResponse(/assetsBundle/);
  await goTo(page, '/d?useCase=blockSim');
  // Only once the answer is complete could its products be added to the 17 shown, so a count taken
  // earlier would prove little.
  await (await loadedAgain).finished();
  await expect(page).toHaveURL(/\/products$/);
  await expect(tiles).toHaveCount(17);
});

test('logged out it leads to the log-in', async ({ page, open }) => {
  // '0' opens the app with nobody logged in.
  await open('/d?useCase=viewInternetHub', '0');
  await expect(page.getByRole('button', { name: 'Zum Login' })).toBeVisible();
});
