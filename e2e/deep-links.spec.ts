import { expect, test } from './app.ts';

test('a deep link opens the profile, and keeps its address', async ({ page, open }) => {
  await open('/d?useCase=manageBillingProfile');
  await expect(page.getByRole('heading', { name: 'Profil Einstellungen', level: 1 })).toBeVisible();
  await expect(page).toHaveURL(/\/d\?useCase=manageBillingProfile$/);
});

test('every other one ends on the start page, where no product stands twice', async ({ page, open }) => {
  await open('/products');
  await expect(page.getByRole('button', { name: 'E-Mail' })).toBeVisible();
  const tiles = await page.locator('care-tile').count();

  for (const query of [
    'useCase=viewMailHub',
    'useCase=viewVoxiloFax',
    'useCase=blockSim&bundleAssetIntegrationId=no',
  ]) {
    await open(`/d?${query}`);
    await expect(page).toHaveURL(/\/products$/);
    await expect(page.locator('care-tile')).toHaveCount(tiles);
  }
});

test('logged out it leads to the log-in', async ({ page, open }) => {
  await open('/d?useCase=viewInternetHub', '0');
  await expect(page.getByRole('button', { name: 'Zum Login' })).toBeVisible();
});
