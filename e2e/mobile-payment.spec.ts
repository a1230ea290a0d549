/*
 * Ends a paid subscription and withdraws an authorisation on the mobile payment page, and checks
 * that both stay ended after leaving, coming back and outdated answers. One test lets the customer
 * walk away while an order is running, another replays the list from before the orders. The last
 * one comes from the hub and checks the addresses handed to the phone.
 */
import { comeBack, expect, expectAccessible, keepAnswer, test } from './app.ts';
import { press } from './gestures.ts';

const address = '/dashboard/mobile/mobile-payment/MB101-20';

test('ends a paid subscription and withdraws an authorisation', async ({ page, open, setRules }) => {
  // The text matches as a substring, so 'News & Sport+' finds the card both before and after
  // 'gekündigt' is added to its title.
  const card = (provider: string) => page.locator('qox-card', { hasText: provider });
  await open(address, '101');
  await expect(page).toHaveTitle('My Tarvelo - 079 001 00 20 > Mobile Payment');

  await card('News & Sport+').getByRole('button', { name: 'Dienst kündigen' }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Auftrag bestätigen' }).click();
  await expect(card('News & Sport+')).toContainText('Ihr Auftrag wurde gespeichert.');

  // A customer who leaves while the order runs finds it carried out on his return.
  await setRules({ request: 'DELETE ', delay: 1500 });
  await page.getByRole('button', { name: 'Freigabe widerrufen' }).click();
  await page.getByRole('button', { name: 'Auftrag bestätigen' }).click();
  // Leaves without waiting for a receipt, while the delayed order is still under way.
  await page.getByRole('link', { name: 'Einkäufe und Mehrwertdienste sperren' }).click();
  // Makes sure the other page is reached, so that going back really returns from it.
  await expect(page).toHaveURL(/call-barring\/MB101-20$/);
  await page.goBack();

  await expect(card('News & Sport+ – gekündigt')).toBeVisible();
  await expect(card('App Shop')).toHaveCount(0);
});

test('offers nothing that has ended, although the back end lists it for some minutes', async ({
  page,
  open,
  setRules,
}) => {
  const card = (provider: string) => page.locator('qox-card', { hasText: provider });
  const before = await keepAnswer(page, 'GET /qox/rir/tillo/authorizations', () => open(address, '101'));
  // Set before the orders, so every later request for the list still gets both entries.
  await setRules(before);
  await press(card('News & Sport+'), 'Dienst kündigen', 'Auftrag bestätigen', 'Bestätigung schliessen');
  await press(card('App Shop'), 'Freigabe widerrufen', 'Auftrag bestätigen', 'Bestätigung schliessen');

  // Checks at once and again after a return, when the old list could revive the ended entries.
  for (const look of [() => undefined, () => comeBack(page)]) {
    await look();
    await expect(card('News & Sport+')).toContainText('gekündigt');
    await expect(card('App Shop')).toHaveCount(0);
  }
});

test('leads to the purchases and to the web site', async ({ page, open, askedPhone }) => {
  await open('/products/mobile-hub?stackedHub=MA101-20', '101');
  await page.locator('care-link a[href*="mobile-payment"]').click();
  await expect(page.locator('care-mobile-payment-amount')).toContainText('17.80');
  await page.getByRole('button', { name: 'Einkäufe anzeigen' }).click();
  await page.getByRole('button', { name: 'Mobile Payment entdecken' }).click();

  await expect
    .poll(async () => (await askedPhone('openUrl')).join(' '))
    .toMatch(/prebill\?lang=de&objectKey=101-\d+&showAllAccounts=true.*\/pay$/);
});
