import { expect, expectAccessible, test } from './app.ts';

for (const [who, customer] of Object.entries({ 'a customer': '100', 'somebody who isn’t logged in': '0' })) {
  test(`${who} finds help`, async ({ page, open, askedPhone }) => {
    await open('/help', customer);
    await page.getByRole('button', { name: 'WhatsApp Chat' }).click();
    await expect.poll(() => askedPhone('openExternalUrl')).toEqual([['https://wa.me/41800321321']]);
    await expectAccessible(page);

    await page.getByRole('button', { name: 'Alle Themen anzeigen' }).click();
    await expect(page.getByRole('heading', { name: 'Weitere Themen', level: 1 })).toBeVisible();
    await page.getByRole('link', { name: 'Festnetztelefonie' }).click();
    await expect
      .poll(() => askedPhone('openUrl'))
      .toEqual([['https://www.tarvelo.example/de/privatkunden/hilfe/festnetz.popup.html']]);
  });
}
