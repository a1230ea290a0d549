import { expect, test, whileHeld } from './app.ts';
import { phoneSays } from './gestures.ts';

test('shows the licences in use after what needs no answer, and leads to their administration', async ({
  page,
  open,
  askedPhone,
}) => {
  const card = page.locator('care-internet-security-licences');
  await whileHeld(page, '/internet-details', async () => {
    await open('/dashboard/internet/internet-security/9100000001');
    await expect(page.locator('care-internet-guard')).toBeVisible();
  });
  await expect(card).toContainText(/3\s+von 5 Lizenzen/);

  await card.locator('.button-section').getByRole('button').click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('security/licences/100-1');
});

test('offers Internet Security to a customer who has none, even after a failed load', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  const card = page.locator('care-internet-security-order');
  await setRules({ request: '/internet-details', status: 500, times: 1 });
  await open('/dashboard/internet/internet-security/9150000001', '150');
  await card.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await card.getByRole('button', { name: 'Weitere Informationen' }).click();
  await expect(card).toContainText(/3 Geräte.*7\.50.*10 Geräte/);

  await card.getByRole('button', { name: 'Internet Security bestellen' }).click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('order/security/150-1');
});

test('tells after a tunnel the prices that were missing in it', async ({ page, open, setRules }) => {
  const card = page.locator('care-internet-security-order');
  await setRules({ request: '/subscription-info', status: 503 });
  await open('/dashboard/internet/internet-security/9150000001', '150');
  await card.getByRole('button', { name: 'Weitere Informationen' }).click();
  await expect(card).not.toContainText('10 Geräte');

  await setRules();
  await phoneSays(page, 'online');
  await expect(card).toContainText(/3 Geräte.*7\.50.*10 Geräte/);
});
