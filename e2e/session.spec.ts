import { expect, expectAccessible, test } from './app.ts';

test('a failed start can be tried again', async ({ page, open }) => {
  await open('/products', '105');
  await expect(page.getByRole('heading', { name: '… da ist etwas schiefgegangen' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Erneut versuchen' }).click();
  await expect(page.getByRole('button', { name: '079 000 00 01 Quadra' })).toBeVisible();
});

test('a refused start leaves only the log-out', async ({ page, open }) => {
  await open('/products', '106');
  await expect(page.getByRole('heading', { name: '… da ist etwas schiefgegangen' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Erneut versuchen' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Abmelden' }).click();
  await page.waitForFunction(() => sessionStorage.getItem('selectedMockVcn') === '0');
  await expect(page.getByRole('button', { name: 'Zum Login' })).toBeVisible();
});

test('business customers are sent to the web site', async ({ page, open, askedPhone }) => {
  await open('/', '201');
  await page.getByRole('button', { name: 'My Tarvelo nutzen' }).click();
  await expect.poll(() => askedPhone('openExternalUrl')).toEqual([['https://www.tarvelo.example/vavavezir']]);
});
