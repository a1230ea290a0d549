import { comeBack, expect, expectAccessible, test, watchRequests, whileHeld } from './app.ts';
import { scan } from './camera.ts';
import { pickOption } from './gestures.ts';

const pageOf = (account: string) => `/dashboard/internet/wlan-router/${account}`;

test('renames and hides a WLAN, changes its password, and shows the new code', async ({ page, context, open }) => {
  const wlan = page.locator('[data-test-selector=accordion-wlan-1]');
  const button = (name: string | RegExp) => wlan.getByRole('button', { name });
  const code = wlan.locator('care-qr-code img');
  const changes = watchRequests(page, 'PUT ');
  await context.grantPermissions(['clipboard-read']);

  await open(pageOf('9100000001'));
  await button(/WLAN 1: Home/).click();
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
  await wlan.locator('[name=wlan-password]').fill('Neues Wort 7');
  await wlan.locator('[name=wlan-password-confirm]').fill('Neues Wort 7');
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

  await switchOn();
  await card.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await expect(wlan.locator('care-wlan-status')).toHaveText('Deaktiviert');
  await setRules({ request: 'loadLiveData=true', status: 503 });
  await switchOn();
  await expect(wlan.locator('care-wlan-status')).toHaveText('Aktiviert');
  await comeBack(page);
  await expect(wlan.locator('care-wlan-status')).toHaveText('Aktiviert');
  await card.getByRole('button').click();
  await expect(card.locator('input[name=wlan-enabled]')).toBeChecked();
});

test("leads to the router's own pages and to a new router", async ({ page, open, askedPhone }) => {
  await open(`${pageOf('9100000001')}?useCase=routerPassword`);
  await expect(page.locator('care-router-information')).toContainText(/Routelia 3.*SN100-1/);
  await expect(page.locator('care-router-related-topics').getByRole('link')).toHaveCount(2);

  await page.locator('care-router-login').getByRole('button').click();
  await page.locator('care-router-information').getByRole('button').click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toMatch(/ssologin.*order\/router\/100-1/);
});

test('says why a change is not possible, and sends a business router to the portal once', async ({
  page,
  open,
  askedPhone,
}) => {
  const card = page.locator('care-wlan-password').first();
  for (const [account, reason] of [
    ['9102000004', /Heimnetz/],
    ['9102000005', /keine Berechtigung/],
  ] as const) {
    await open(`${pageOf(account)}?openAccordion=wlan-1`, '102');
    await page.waitForLoadState('networkidle');
    await card.getByRole('button').click();
    await expect(card.getByRole('alert')).toContainText(reason);
  }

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
  await name.getByRole('button').click();
  await name.getByRole('textbox').fill('Bei uns');
  await password.getByRole('button').click();
  await password.locator('[name=wlan-password]').fill('Neues Wort 7');
  await password.locator('[name=wlan-password-confirm]').fill('Neues Wort 7');

  // The router restarts after a change.
  await setRules({ request: 'loadLiveData=true', status: 503 });
  await whileHeld(page, 'PUT ', async () => {
    for (const card of [name, password]) await card.getByRole('button', { name: 'Speichern' }).click();
  });
  for (const card of [name, password]) await card.getByRole('button', { name: 'Bestätigung schliessen' }).click();
  await expect(wlan.getByRole('button', { name: /^WLAN 1/ })).toHaveText(/WLAN 1: Bei uns/);
});
