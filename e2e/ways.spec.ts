import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { goBack, pickOption, press } from './gestures.ts';

const follow = (page: Page, name: string | RegExp) => page.getByRole('link', { name }).click();

async function expectPage(page: Page, title: string, text: string): Promise<void> {
  await expect(page.getByRole('banner').getByRole('heading')).toHaveText([title]);
  await expect(page).toHaveTitle(new RegExp(title));
  await expect(page.getByRole('main')).toContainText(text);
}

test('home leads to activities, bills and all about the main number, and each leads back', async ({ page, open }) => {
  await open('/preworld');
  await follow(page, 'Zu den Einstellungen');
  await page.getByRole('checkbox', { name: '079 000 00 01' }).click();
  await goBack(page);

  for (const [go, title, text] of [
    [() => follow(page, 'Auftrag: Festnetz'), 'Aktivitäten', 'Bestellung Festnetz'],
    [() => press(page, /Aktivitäten/), 'Aktivitäten', 'Bestellung Festnetz'],
    [() => follow(page, '1 überfällige Rechnung'), 'Rechnungen', '184.35'],
    [() => press(page, /079 000 00 01/), 'Abonnemente', 'Treuerabatt'],
    [() => press(page, /Daten Schweiz/), 'Aktueller Verbrauch', 'Anrufe in Europa'],
    [() => press(page, /Datenpakete/), 'Optionen & Zusatzpakete', 'Multi Device'],
  ] as const) {
    await go();
    await expectPage(page, title, text);
    await goBack(page);
    await expectPage(page, 'Home', '1 überfällige Rechnung');
  }
});

test('a notification about bills opens them', async ({ page, open }) => {
  await open('/preworld', '101');
  await page.getByRole('link', { name: 'Two bills' }).press('Enter');
  await expectPage(page, 'Rechnungen', 'Offene Rechnungen');
});

for (const { line, customer, tile, row, inHub } of [
  { line: 'a mobile line', customer: '100', tile: '079 000 00 01 Quadra', row: /^VOXILO/, inHub: 'Treuerabatt' },
  { line: 'a fixed line', customer: '102', tile: 'Festnetz 044 002 00 11', row: /^Erreichbar/, inHub: 'Festnetz-Abo' },
]) {
  test(`the hub of ${line} leads through its forwarding to its voice mailbox, and back`, async ({ page, open }) => {
    await open('/products', customer);
    const rowInHub = page.locator('care-link').getByRole('link', { name: row });
    await press(page, new RegExp(tile));
    await rowInHub.click();
    await press(page, 'VOXILO verwalten');
    await expect(page.locator('care-voxilo-hub .hub-header')).toContainText(tile.replace(/ ?[A-Z]\w+ ?/, ''));

    await goBack(page);
    await expect(page.getByRole('button', { name: 'VOXILO verwalten' })).toBeVisible();
    await goBack(page);
    await expect(page.getByRole('main')).toContainText(inHub);
    await expect(rowInHub).toBeFocused();
    await goBack(page);
    await expectPage(page, 'Produkte', 'Weitere Produkte');
    await expect(page.getByRole('button', { name: new RegExp(tile) })).toBeFocused();
  });
}

test('a deleted address that reset the password leads to the settings of the log-in, and back', async ({
  page,
  open,
}) => {
  const card = page.locator('care-delete-mailbox');
  await open('/dashboard/mail/settings/MSG100');
  await press(page, 'Adresse wählen');
  await pickOption(card, 'familie@mail.example');
  await press(page, 'Weiter');
  await card.getByRole('checkbox').first().waitFor();
  for (const box of await card.getByRole('checkbox').all()) await box.press('Space');
  await press(page, 'Auftrag bestätigen');

  await card.locator('care-delete-mailbox-success .button').click();
  await expectPage(page, 'Login & Passwort', 'Login Einstellungen');
  await goBack(page);
  await expectPage(page, 'E-Mail', 'Adresse löschen');
});
