/*
 * Walks through the bills as a customer would: from the start page to the list, page by page to
 * its end, and into a single bill. Rules set on the requests play a server that fails once, has
 * new data or answers with something unreadable, and a resume from the phone stands for coming
 * back to the app. Waits for a request or an answer start before the step that causes it, or they
 * could miss it.
 */
import { expect, expectAccessible, test, whileHeld } from './app.ts';
import { phoneSays } from './gestures.ts';
import { expectToStay } from './pages.ts';

test('bills stand overdue first, paid ones page by page, and each has its page', async ({ page, open, askedPhone }) => {
  await open('/preworld');
  await page.getByRole('link', { name: '1 überfällige Rechnung' }).click();
  await expect(page.getByRole('main').getByRole('heading')).toHaveText([/Kosten/, /Überfällige/, /Offene/, /Bezahlte/]);

  const currentCosts = page.getByRole('link', { name: 'Aktuelle Kosten' });
  await expect(currentCosts.locator('vyn-icon').first()).toHaveJSProperty('iconName', 'icon-coins');

  const bills = page.locator('kiv-bill-card button');
  const more = page.getByRole('button', { name: 'Weitere Rechnungen anzeigen' });
  // Three unpaid bills stand before the paid ones, which come as 6, then 10 more, then the last 6:
  // 22 in all, and the button goes.
  await expect(bills).toHaveCount(3 + 6);
  await more.click();
  await expect(bills).toHaveCount(3 + 16);
  // Counting starts at 0, so this is the tenth bill, the first of those just added; the focus must
  // not stay on the button.
  await expect(bills.nth(3 + 6)).toBeFocused();
  await more.click();
  await expect(bills).toHaveCount(3 + 22);
  await expect(more).toHaveCount(0);
  await expectAccessible(page);

  await bills.first().click();
  await expect(page).toHaveURL(/\/bill-detail\/90003\?navTitle=/);
  const contact = page.getByRole('link', { name: 'Kontakt' });
  let place: unknown;
  // The link is measured while the bills are held back and again once they are there: it must not
  // move when the content comes in.
  await whileHeld(page, '/invoices', async () => {
    await page.reload();
    await expect(contact).toHaveAttribute('href', /\/hilfe\/kontakt/);
    place = await contact.boundingBox();
  });
  await expect(page.getByRole('main')).toContainText(/184\.35\s*Zahlbar bis \d+\. \S+ 20\d\d/);
  await expect(page.locator('.head vyn-icon')).toHaveJSProperty('iconName', 'icon-bill');
  await expect(page.locator('dd')).toHaveText(['510000001', '90003']);
  expect(await contact.boundingBox()).toEqual(place);
  await page.getByRole('button', { name: 'Details und weitere Aktionen' }).click();
  // As text, an answer that is not there yet merely fails to match, and the poll asks again.
  await expect
    .poll(async () => String(await askedPhone('openUrl')))
    .toContain('https://portal.example/rilo/online/bill?invoiceId=90003');
});

test('who comes back from the portal finds the bill paid and the fault gone', async ({ page, open, setRules }) => {
  const answers = [/\/invoices/, /\/prioritize/].map((request) =>
    page.waitForResponse(request).then((response) => response.json()),
  );
  await open('/preworld');
  const [bills, { notifications }] = await Promise.all(answers);
  const fault = page.getByRole('link', { name: 'Störung: Internet' });
  await expect(page.getByRole('link', { name: '1 überfällige Rechnung' })).toBeVisible();
  await expect(fault).toBeVisible();

  // A string as the pattern replaces the first match alone, so one bill turns from overdue to
  // paid; the slice keeps the first notification and drops the fault.
  await setRules(
    { request: '/invoices', answer: JSON.parse(JSON.stringify(bills).replace('"overdue"', '"paid"')) },
    { request: '/prioritize', answer: { notifications: notifications.slice(0, 1) } },
  );
  await phoneSays(page, 'resume');
  const openBills = page.getByRole('link', { name: '2 offene Rechnungen' });
  await expect(openBills).toBeVisible();
  await expect(fault).toHaveCount(0);
  await expect(page.getByRole('link', { name: 'Auftrag: Festnetz' })).toBeVisible();

  await openBills.click();
  await expect(page.getByRole('main').getByRole('heading')).toHaveText([/Kosten/, /Offene/, /Bezahlte/]);
  await page.getByRole('button', { name: '184.35' }).click();
  await expect(page.getByRole('main')).toContainText(/184\.35\s*Bezahlt/);
});

for (const [address, text] of [
  ['/preworld/bills', 'Überfällige Rechnungen'],
  ['/preworld/bill-detail/90003', '184.35'],
]) {
  test(`bills that failed are tried again at ${address}`, async ({ page, open, setRules }) => {
    // The rule holds for one request, so the page opens with the failure and the second try gets
    // the usual answer.
    await setRules({ request: '/invoices', status: 500, times: 1 });
    await open(address);
    await expectAccessible(page);
    await whileHeld(page, '/invoices', async () => {
      await page.getByRole('button', { name: 'Erneut versuchen' }).click();
      await expect(page.getByRole('main').getByRole('status')).toHaveText('Wird geladen. Bitte warten.');
    });
    await expect(page.getByRole('main')).toContainText(text);
  });
}

test('who has not proved her identity is asked to', async ({ page, open, askedPhone }) => {
  await open('/preworld', '104');
  await page.getByRole('link', { name: 'Alle Rechnungen anzeigen' }).click();
  await page.getByRole('button', { name: 'Identitätsprüfung auslösen' }).click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toMatch(/RegLevelStepup\?.*&lang=de/);
});

test('who comes back from the identity check waits for her bills', async ({ page, open, setRules }) => {
  const status = page.getByRole('main').getByRole('status');
  await open('/preworld/bills', '104');
  await expect(status).toContainText('Identitätsprüfung auslösen');

  await setRules({ request: '/reglevel-above-24', answer: { permit: true } });
  await whileHeld(page, '/invoices', async () => {
    // Listens first, then resumes. The status is read once the new request is out and held, so the
    // loading text can't be gone already.
    await Promise.all([page.waitForRequest('**/invoices?*'), phoneSays(page, 'resume')]);
    await expect(status).toHaveText('Wird geladen. Bitte warten.');
  });
  await expect(status).toContainText('Sobald die erste Rechnung vorliegt');
});

for (const address of ['/preworld', '/preworld/bills']) {
  test(`an answer that can't be read takes no bills away from ${address}`, async ({ page, open, setRules }) => {
    await open(address);
    // Fits both the link '1 überfällige Rechnung' and the heading 'Überfällige Rechnungen', and
    // makes sure there are bills to lose.
    await expect(page.getByRole('main')).toContainText(/überfällige Rechnung/i);
    await expectToStay(page, setRules, { request: '/invoices', answer: { message: 'maintenance' } });
  });
}
