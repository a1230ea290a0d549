import type { Page } from '@playwright/test';
import { expect, expectAccessible, test, whileHeld } from './app.ts';
import { press } from './gestures.ts';

async function chooseMainNumber(page: Page, number: string): Promise<void> {
  await page.getByRole('link', { name: 'Zu den Einstellungen' }).click();
  await page.getByRole('checkbox', { name: number }).click();
  await press(page, 'Zurück');
}

test('the app starts at home, where notifications are swiped and opened', async ({ page, open }) => {
  await open('/');
  await expect(page.getByRole('link', { name: '1 überfällige Rechnung' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Bild des Shop-Banners' })).toBeVisible();

  const order = page.getByRole('link', { name: /Auftrag: Festnetz .* Bitte Auftragsdaten ergänzen/ });
  const incident = page.getByRole('link', { name: 'Störung: Internet' });
  await expect(order).toBeVisible();
  await expectAccessible(page);
  await order.hover();
  await page.mouse.down();
  await page.mouse.move(5, 130, { steps: 5 });
  await page.mouse.up();
  await expect(incident).toBeInViewport({ ratio: 1 });
  await expect(order).toHaveCSS('opacity', '0.5');
  await expect(page.locator('.dots i')).toHaveClass(['hollow-dot', 'filled-dot']);

  await incident.click();
  await expect(page).toHaveURL(/\/activities$/);
});

test('the main number shows what it has left, and so does the next one', async ({ page, open }) => {
  const miniHub = page.locator('kiv-mobile-mini-hub');
  async function choose(number: string) {
    await page.getByText(number).click();
    await page.getByRole('button', { name: 'Zurück' }).click();
  }

  await open('/preworld');
  await page.getByRole('link', { name: 'Zu den Einstellungen' }).click();
  await choose('079 000 00 02');
  await expect(miniHub).toContainText('079 000 00 02');

  await page.goto('/www/app-settings/main-number');
  await page.getByText('079 000 00 01').click();
  await page.goto('/www/preworld');
  await expect(miniHub).toContainText('079 000 00 01');
  await expectAccessible(page);
  await miniHub.locator('button:has(canvas)').first().click();
  await expect(page).toHaveURL(/\/current-usage\/MB100-1\?type=SWITZERLAND$/);
  await page.goBack();
  await miniHub.getByRole('button', { name: '079 000 00 01' }).click();
  await expect(page).toHaveURL(/\/products\/mobile-hub\?stackedHub=MA100-1&hub=MA100-1$/);
});

test('a late main number holds nothing up, and pushes nothing away when it comes', async ({ page, open }) => {
  const shopFinder = page.getByRole('link', { name: 'Shopfinder' });
  let place: unknown;
  await open('/preworld');
  await whileHeld(page, '/freeunits', async () => {
    await chooseMainNumber(page, '079 000 00 01');
    await expect(shopFinder).toBeVisible();
    await expect(page.getByRole('link', { name: 'Feedback' })).toBeVisible();
    place = await shopFinder.boundingBox();
  });
  await expect(page.locator('kiv-mobile-mini-hub')).toContainText('079 000 00 01');
  expect(await shopFinder.boundingBox()).toEqual(place);
});

test('after a failure the page stands still while the main number is asked again', async ({ page, open, setRules }) => {
  const shopFinder = page.getByRole('link', { name: 'Shopfinder' });
  await setRules({ request: '/freeunits', status: 500 });
  await open('/preworld');
  await chooseMainNumber(page, '079 000 00 01');
  await expect(shopFinder).toBeVisible();
  const place = await shopFinder.boundingBox();

  await whileHeld(page, '/freeunits', async () => {
    const askedAgain = page.waitForRequest(/freeunits/);
    await page.evaluate(() => document.dispatchEvent(new Event('resume')));
    await askedAgain;
    expect(await shopFinder.boundingBox()).toEqual(place);
  });
});

test('a main number without a hub leads to its page in the portal', async ({ page, open, askedPhone }) => {
  await open('/preworld', '111');
  await chooseMainNumber(page, '+423 790 00 06');

  const row = page.locator('kiv-mobile-mini-hub').getByRole('button');
  await expect(row).toHaveText([/790 00 06\s*Prepaid basic/]);
  await row.dblclick();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('7900006');
  expect(await askedPhone('openUrl')).toHaveLength(1);
});

test('a prepaid main number has no units of a plan', async ({ page, open }) => {
  await open('/preworld', '111');
  await chooseMainNumber(page, '+423 790 00 01');
  const rows = page.locator('kiv-mobile-mini-hub').getByRole('button');
  await expect(rows).toHaveText([/790 00 01\s*Quadra mobile prepaid/, 'Datenpakete und Optionen']);
  await rows.last().click();
  await expect(page.getByRole('main')).toContainText('Combi S');
});

test('a hint is followed, and dismissed for good', async ({ page, open, askedPhone }) => {
  await open('/preworld', '102');
  await expect(page.getByRole('heading', { name: 'Carla Caduff, ist Ihr WLAN langsam?' })).toBeVisible();
  await expect(page.locator('kiv-progressive-image')).toHaveCSS('height', '315px');
  await page.getByRole('button', { name: 'Tipps anzeigen' }).click();
  await expect
    .poll(async () => String(await askedPhone('openUrl')))
    .toContain('https://www.tarvelo.example/de/privatkunden/hilfe.html');
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Hinweis schliessen' }).click();
  await expect(page.locator('kiv-proactive-hint')).toHaveCount(0);
  await Promise.all([page.waitForResponse(/proactive-hints/), page.reload()]);
  await expect(page.getByRole('link', { name: 'Alle Rechnungen bezahlt' })).toBeVisible();
  await expect(page.locator('care-welcome-message')).toContainText('Carla Caduff');
  await expect(page.locator('kiv-proactive-hint')).toHaveCount(0);
});

test('nothing of a customer stays when the phone brings another', async ({ page, open }) => {
  await open('/preworld');
  await expect(page.getByRole('link', { name: '1 überfällige Rechnung' })).toBeVisible();

  await whileHeld(page, '/customers/150/invoices', async () => {
    await page.evaluate(() => {
      sessionStorage.setItem('selectedMockVcn', '150');
      document.dispatchEvent(new Event('refresh'));
    });
    await expect(page.getByRole('main')).toContainText('Gina Gasser');
    expect(await page.getByRole('main').textContent()).not.toMatch(/überfällig|Festnetz|Anna/);
  });
  await expect(page.getByRole('link', { name: '1 offene Rechnung' })).toBeVisible();
});

test('logged out, home tells what it is for', async ({ page, open }) => {
  await open('/preworld/bills', '0');
  await expect(page.getByRole('heading', { name: 'Ihre Startseite' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Shopfinder' })).toHaveAttribute('href', /\/hilfe\/shops/);
  await expect(page.getByRole('link', { name: 'Feedback' })).toHaveAttribute('href', /\/feedback-/);
  await expect(page).toHaveURL(/\/preworld\/preview$/);
});
