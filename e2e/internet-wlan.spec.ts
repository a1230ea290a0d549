import type { Locator, Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, test, watchRequests, whileHeld } from './app.ts';
import { scan } from './camera.ts';
import { button, goTo, phoneSays, pickOption, press } from './gestures.ts';

const pageOf = (account: string) => `/dashboard/internet/wlan-router/${account}`;

/** Until it's known, the cards change nothing. Its sign is the second link of the router's help. */
const knownToBeAtHome = (page: Page) => expect(page.locator('care-router-related-topics a')).toHaveCount(2);

async function typePassword(card: Locator): Promise<void> {
  for (const name of ['wlan-password', 'wlan-password-confirm'])
    await card.locator(`[name=${name}]`).fill('Neues Wort 7');
}

test('renames and hides a WLAN, changes its password, and shows the new code', async ({ page, context, open }) => {
  const wlan = page.locator('[data-test-selector=accordion-wlan-1]');
  const button = (name: string | RegExp) => wlan.getByRole('button', { name });
  const code = wlan.locator('care-qr-code img');
  const changes = watchRequests(page, 'PUT ');
  await context.grantPermissions(['clipboard-read']);

  await open(pageOf('9100000001'));
  await knownToBeAtHome(page);
  await button(/WLAN 1: Home/).press('Enter');
  await expect(button('Passwort anzeigen')).toBeVisible();
  await expect(button(/WLAN 1: Home/)).toBeFocused();
  await button('Passwort anzeigen').click();
  expect(await scan(code)).toBe('WIFI:T:WPA;S:Home;P:Demo-Key 2024!;;');

  await wlan.locator('care-wlan-config').getByRole('button').click();
  await wlan.getByRole('textbox').fill('Bei;uns:2');
  await wlan.getByRole('switch').click();
  await expectAccessible(page);
  await whileHeld(page, 'PUT ', async () => {
    await wlan.getByRole('textbox').press('Enter');
    await page.keyboard.press('Enter');
  });
  await expect(button('Bestätigung schliessen')).toBeInViewport();
  expect(changes).toHaveLength(1);
  expect(await page.content()).not.toContain('Demo-Key');
  await button('Bestätigung schliessen').click();

  await button('Passwort ändern').click();
  await pickOption(wlan, /^WPA3$/);
  await wlan.locator('[name=wlan-password]').fill('Neues Wort');
  await expect(wlan.locator('.unmet')).toHaveCount(1);
  await typePassword(wlan);
  await wlan.locator('[data-test-selector=reveal-password]').click();
  await expect(wlan.locator('input[type=text]')).toHaveCount(2);
  await expectAccessible(page);
  await whileHeld(page, 'PUT ', async () => {
    await button('Speichern').click();
    await expect(wlan.locator('care-loader p')).toBeInViewport();
  });
  await expect(button('Bestätigung schliessen')).toBeInViewport();

  await button('Passwort anzeigen').click();
  expect(await scan(code)).toBe(String.raw`WIFI:T:WPA;S:Bei\;uns\:2;P:Neues Wort 7;H:true;;`);
  await button(/kopieren/).click();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('Neues Wort 7');
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, location]))).not.toContain('Wort');

  await comeBack(page);
  await expect(button(/WLAN 1: Bei;uns:2/)).toHaveAttribute('aria-expanded', 'true');
  await knownToBeAtHome(page);
  await button('Passwort ändern').click();
  await expect(wlan.locator('select')).toHaveValue('WPA3');
});

test('switches the guest WLAN on, at the second attempt, and shows it so while the router restarts', async ({
  page,
  open,
  setRules,
}) => {
  const wlan = page.locator('[data-test-selector=accordion-wlan-guest]');
  const card = wlan.locator('care-wlan-config');
  async function switchOn() {
    await card.getByRole('button').click();
    await card.locator('input[name=wlan-enabled]').click();
    await card.getByRole('button', { name: 'Speichern' }).click();
  }
  await setRules({ request: 'PUT /qox/rir/internetdevice', status: 500, times: 1 });
  await open(`${pageOf('9100000001')}?openAccordion=wlan-guest`);
  await knownToBeAtHome(page);

  await switchOn();
  await card.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await expect(wlan.locator('care-wlan-status')).toHaveText('Deaktiviert');
  await setRules({ request: 'loadLiveData=true', status: 503 });
  await switchOn();
  await expect(wlan.locator('care-wlan-status')).toHaveText('Aktiviert');
  await comeBack(page);
  await expect(wlan.locator('care-wlan-status')).toHaveText('Aktiviert');
  await knownToBeAtHome(page);
  await card.getByRole('button').click();
  await expect(card.locator('input[name=wlan-enabled]')).toBeChecked();
});

test('gives nobody a password that is about to change, and knows the router while it restarts', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  const card = page.locator('care-wlan-password').first();
  const tile = page.locator('care-wlan-overview');
  const address = `${pageOf('9100000001')}?openAccordion=wlan-1`;
  await open(address);
  await knownToBeAtHome(page);
  await press(card, 'Passwort ändern');
  await typePassword(card);

  await setRules(...['loadLiveData=true', '/router/v1/'].map((request) => ({ request, status: 503 })));
  await whileHeld(page, 'PUT ', async () => {
    await press(card, 'Speichern');
    await goTo(page, '/products/internet-n-hub?hub=I100-1');
    await press(tile, 'Passwörter anzeigen');
  });
  await expect(tile).toContainText('Neues Wort 7');

  await goTo(page, address);
  await expect(button(page, /WLAN 1: Home/)).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect(await askedPhone('openUrl')).toEqual([]);
});

test("leads to the router's own pages and to a new router, however slow the WLANs are", async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  await setRules({ request: '/wlan/v1/', delay: 60_000 });
  await open(`${pageOf('9100000001')}?useCase=routerPassword`);
  await expect(page.locator('care-router-information')).toContainText(/Routelia 3.*SN100-1/);
  await expect(page.locator('care-router-related-topics').getByRole('link')).toHaveCount(2);

  await page.locator('care-router-login').getByRole('button').click();
  await page.locator('care-router-information').getByRole('button').click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toMatch(/ssologin.*order\/router\/100-1/);
});

test('goes on with a change as soon as the phone has joined the home network', async ({ page, open, setRules }) => {
  const wlan = page.locator('[data-test-selector=accordion-wlan-1]');
  await open(`${pageOf('9102000004')}?openAccordion=wlan-1`, '102');
  await press(wlan, 'Einstellungen verwalten', 'Passwort ändern');
  await expect(wlan.getByRole('alert')).toHaveText([/Heimnetz/, /Heimnetz/]);

  await setRules({ request: '/qox/metadata/', answer: { userInHomeNetwork: 'true' } });
  await phoneSays(page, 'online');
  await expect(wlan.getByRole('alert')).toHaveCount(0);
  await press(wlan, 'Einstellungen verwalten', 'Passwort ändern');
  await expect(button(wlan, 'Speichern')).toHaveCount(2);
});

test('says why a change is not allowed, and sends a business router to the portal once', async ({
  page,
  open,
  askedPhone,
}) => {
  const card = page.locator('care-wlan-password').first();
  await open(`${pageOf('9102000005')}?openAccordion=wlan-1`, '102');
  await knownToBeAtHome(page);
  await card.getByRole('button').click();
  await expect(card.getByRole('alert')).toContainText('keine Berechtigung');

  await open(pageOf('9102000008'), '102');
  await expect.poll(() => askedPhone('openUrl')).toHaveLength(1);
  await page.locator('#router').click();
  await expect(page).toHaveURL(/openAccordion=router/);
  await page.waitForLoadState('networkidle');
  expect(await askedPhone('openUrl')).toEqual([[expect.stringContaining('InternetService')]]);
});

test('a WLAN keeps its new name when its password was saved at the same time', async ({ page, open, setRules }) => {
  const wlan = page.locator('[data-test-selector=accordion-wlan-1]');
  const [name, password] = ['care-wlan-config', 'care-wlan-password'].map((card) => wlan.locator(card));
  await open(`${pageOf('9100000001')}?openAccordion=wlan-1`);
  await knownToBeAtHome(page);
  await name.getByRole('button').click();
  await name.getByRole('textbox').fill('Bei uns');
  await password.getByRole('button').click();
  await typePassword(password);

  // The router restarts after a change.
  await setRules({ request: 'loadLiveData=true', status: 503 });
  await whileHeld(page, 'PUT ', async () => {
    for (const card of [name, password]) await card.getByRole('button', { name: 'Speichern' }).click();
  });
  for (const card of [name, password]) await card.getByRole('button', { name: 'Bestätigung schliessen' }).click();
  await expect(wlan.getByRole('button', { name: /^WLAN 1/ })).toHaveText(/WLAN 1: Bei uns/);
});
