import { comeBack, expect, expectAccessible, keepAnswer, test, watchRequests } from './app.ts';
import { scan } from './camera.ts';

const hubOf = (home: string) => `/products/internet-n-hub?hub=I${home}`;

test('shows the line, and a WLAN password to scan and to copy', async ({ page, context, open, request }) => {
  const wlan = page.locator('care-wlan-overview');
  const rename = { ssid: 'Bei;uns:2', broadcastEnabled: false, enabled: true, wlanProfileIds: [1, 2] };
  // The back end's records are one change behind the router.
  for (let times = 0; times < 2; times++) {
    await request.put('/qox/rir/internetdevice/wlan/v1/A1B2C3$$$RL3$$$SN100-1', { data: rename });
  }
  await context.grantPermissions(['clipboard-read']);
  await open('/products');
  await page.getByRole('button', { name: /Velmaro M/ }).click();
  await expect(page.locator('.hub-header')).toContainText(/Velmaro M.*Quadra home L.*89\.–.*\(bis \d/);
  await expect(page.locator('care-internet-status')).toContainText('Internet ok');
  await expect(page.locator('care-internet-abo-info')).toContainText(/100\sMbit\/s.*20\sMbit\/s/);
  await expectAccessible(page);

  await wlan.getByRole('button', { name: 'Passwörter anzeigen' }).click();
  await wlan.getByRole('button', { name: /Bei;uns:2/ }).click();
  const code = wlan.getByRole('img', { name: 'QR-Code für das WLAN Bei;uns:2' }).locator('img');
  expect(await scan(code)).toBe(String.raw`WIFI:T:WPA;S:Bei\;uns\:2;P:Demo-Key 2024!;H:true;;`);

  await wlan.getByText('Demo-Key 2024!').hover();
  await page.mouse.down();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('Demo-Key 2024!');
  await page.mouse.up();
  await expect(wlan.getByRole('button', { name: /Bei;uns:2/ })).toHaveAttribute('aria-expanded', 'true');
  await expectAccessible(page);

  await wlan.getByRole('button', { name: 'Zurück' }).click();
  await expect(wlan.getByRole('button', { name: 'Passwörter anzeigen' })).toBeFocused();
  expect(await page.content()).not.toContain('Demo-Key');
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain('Demo-Key');
});

test('leads to its three pages, and to the catalogue where the configurator refuses', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  await setRules({ request: '/drav/common', status: 403 });
  await open(hubOf('100-1'));
  for (const [name, path] of [
    [/^WLAN & Router/, 'wlan-router'],
    [/^Geschwindigkeit/, 'internet-speed'],
    [/^Internet Security verwalten/, 'internet-security'],
  ] as const) {
    await page.getByRole('link', { name }).click();
    await expect(page).toHaveURL(new RegExp(`/www/dashboard/internet/${path}/9100000001`));
    await page.goBack();
  }

  await expect(page.getByRole('link', { name: /^Zubehör/ })).toHaveAttribute('href', /accessories|zubehoer/);
  await page.getByRole('link', { name: /^Produkt anpassen/ }).click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toMatch(/catalogRES&selectedAccessId=ACC100-1/);
});

test('opens what was tapped last, and asks once for each link', async ({ page, open, setRules, askedPhone }) => {
  const link = (name: string) => page.getByRole('link', { name });
  const asked = watchRequests(page, 'TENDWISE');
  await open(hubOf('100-1'));
  await page.waitForLoadState('networkidle');
  await setRules({ request: '/drav/', delay: 500 }, { request: 'TENDWISE', delay: 1500 });

  await link('Produkt anpassen').click();
  await link('Technischer Support').dblclick();
  await expect.poll(() => askedPhone('openUrl')).toEqual([[expect.stringMatching(/Tendwise/)]]);
  expect(asked).toHaveLength(1);
});

test('gives each home the hint and the status that its line calls for', async ({ page, open }) => {
  for (const [home, status, hint] of [
    [1, 'Störung', /^$/],
    [2, 'Wartung', /Your line is slow/],
    [3, 'Internet ok', /Jetzt auf 10\sGbit\/s wechseln/],
    [4, 'Internet ok', /Your WLAN is weak/],
    [5, 'Internet ok', /^$/],
    [6, 'Internet ok', /Bis Ende Mai/],
    [7, 'Internet ok', /Router/],
    [8, 'Internet ok', /Zu Quadra home wechseln/],
    [9, 'Internet ok', /^$/],
  ] as const) {
    await open(hubOf(`102-${home}`), '102');
    await expect(page.locator('care-internet-status')).toContainText(status);
    await page.waitForLoadState('networkidle');
    await expect(page.locator('care-internet-hints')).toHaveText(hint);
  }
});

test('a recommendation that was closed does not come back', async ({ page, open, setRules }) => {
  const recommendations = await keepAnswer(page, '/prioritized', () => open(hubOf('102-4'), '102'));
  const deleted = page.waitForResponse(/recommendation\/REC102-4/);
  await page.locator('care-internet-hints care-close-icon button').click();
  await deleted;
  await setRules(recommendations);

  await comeBack(page);
  await expect(page.locator('care-internet-status')).toContainText('Internet ok');
  await page.waitForLoadState('networkidle');
  await expect(page.locator('care-internet-hints')).toHaveText('');
});

test('works without speed page and QR codes, and around tiles that fail', async ({ page, open, setRules }) => {
  const wlan = page.locator('care-wlan-overview');
  await page.setViewportSize({ width: 1280, height: 900 });
  await setRules({ request: '/outages/', status: 500 }, { request: 'loadLiveData=false', status: 500, times: 1 });
  await open(hubOf('150-1'), '150');
  await expect(page.locator('care-internet-status').getByRole('alert')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Internet Security bestellen' })).toBeVisible();
  await expect(page.locator('care-internet-abo-info img')).toHaveJSProperty('naturalWidth', 300);

  await wlan.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await wlan.getByRole('button', { name: 'Passwörter anzeigen' }).click();
  await expect(wlan).toContainText('Passwort: Demo-Key 2024!');
  await expect(wlan.getByRole('button')).toHaveText(['Passwörter ausblenden']);
  await expect(page.getByRole('link', { name: /^Geschwindigkeit/ })).toHaveCount(0);

  await setRules();
  await page.locator('care-internet-status').getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await expect(page.locator('care-internet-status')).toContainText('Internetverbindung in Ordnung');
});
