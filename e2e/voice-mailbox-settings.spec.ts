import { comeBack, expect, expectAccessible, keepAnswer, test, watchRequests, whileHeld } from './app.ts';
import { button, goBack, goTo, pickOption, press, timeTaps } from './gestures.ts';
import { mailboxHub, mailboxPage } from './voice-mailbox.ts';

test('saves a new PIN that keeps the rules, and shows it nowhere', async ({ page, open }) => {
  const card = page.locator('care-voxilo-pin');
  const [sent, logged]: unknown[][] = [[], []];
  page.on('request', (request) => request.url().includes('/settings/pin') && sent.push(request.postDataJSON()));
  page.on('console', (line) => logged.push(line.text()));
  async function enter(pin: string) {
    await card.locator('#newPin').fill(pin);
    await card.locator('#confirmNewPin').fill(pin);
    await page.keyboard.press('Enter');
  }
  await open(mailboxHub());
  await page.getByRole('link', { name: 'Einstellungen' }).click();
  await card.getByRole('button', { name: 'PIN neu setzen' }).click();

  await enter('739');
  await expect(card.locator('#newPin')).toBeFocused();
  await expectAccessible(page);

  await whileHeld(page, '/settings/pin', async () => {
    await enter('73915284');
    await page.keyboard.press('Enter');
  });
  await expect(card.getByRole('status')).toContainText('wurde gespeichert');
  expect(sent).toEqual([{ newVoxiloPin: '73915284' }]);
  expect(logged.join() + (await page.evaluate(() => JSON.stringify([localStorage, sessionStorage])))).not.toContain(
    '73915284',
  );
});

test('changes the language of the menu, and with it that of the greeting', async ({ page, open }) => {
  const card = page.locator('care-voxilo-menu');
  await open(mailboxHub());
  await page.getByRole('link', { name: 'Einstellungen' }).click();
  await card.getByRole('button', { name: 'Einstellungen verwalten' }).click();
  await pickOption(card, 'Italienisch', 'Menüsprache');
  await card.getByRole('checkbox', { name: 'Menüansage abspielen' }).press('Space');
  await expectAccessible(page);
  await card.getByRole('button', { name: 'Speichern' }).click();
  await expect(card.getByText('wurde gespeichert')).toBeVisible();

  await page.goBack();
  await page.getByRole('link', { name: 'Aktive Begrüssung' }).click();
  await expect(page.locator('care-voxilo-default-greeting')).toContainText('Italienisch');
  await goBack(page);
  await page.getByRole('link', { name: /^Einstellungen/ }).click();
  await expect(card).toContainText(/Italienisch.*Datum und Uhrzeit, Menüansage/);
});

test('changes who is notified, let in and sent a copy', async ({ page, open, setRules }) => {
  const changes = [
    { card: page.locator('care-voxilo-notification'), typed: '079 111 22 33' },
    { card: page.locator('care-voxilo-direct-access'), typed: '031 555 01 42' },
    { card: page.locator('care-voxilo-email-forwarding'), typed: 'buero@mail.example' },
  ];
  await open(mailboxPage('settings'));

  for (const { card, typed } of changes) {
    await card.getByRole('button', { name: 'verwalten' }).click();
    await card.getByRole('textbox').last().fill(typed);
    await expectAccessible(page);
    await page.keyboard.press('Enter');
    await expect(card.getByRole('status')).toContainText(typed);
    await card.getByRole('button', { name: 'schliessen' }).click();

    await setRules({ request: 'PUT ', status: 500, delay: 300, times: 1 });
    await card.getByRole('switch').dblclick();
    await card.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
    await expect(card.getByRole('switch')).toBeChecked();
    await card.getByRole('switch').click();
    await expect(card.getByText('deaktiviert für:')).toBeFocused();
  }

  await comeBack(page);
  for (const { card, typed } of changes) await expect(card).toContainText(new RegExp(`deaktiviert für:.*${typed}`));
});

test('switches no other card that comes under the finger when one is closed with two taps', async ({ page, open }) => {
  const card = page.locator('care-voxilo-email-forwarding');
  const orders = watchRequests(page, 'PUT ');
  await open(mailboxPage('settings'));
  await press(card, 'Weiterleitung verwalten');
  await button(card, 'Abbrechen').evaluate((close) => close.scrollIntoView());
  const tapAfter = await timeTaps(button(card, 'Abbrechen'));
  await tapAfter(0);
  await expect(button(card, 'Abbrechen')).toBeHidden();
  await tapAfter(200);
  await expectAccessible(page);

  expect(orders).toEqual([]);
});

test('takes numbers of Liechtenstein for a mailbox there', async ({ page, open }) => {
  const card = page.locator('care-voxilo-notification');
  await open(mailboxPage('settings', '4237900001'), '111');
  await card.getByRole('button', { name: 'verwalten' }).click();
  await expect(card.getByRole('textbox').first()).toHaveValue('+423');
  await card.getByRole('textbox').last().fill('790 00 02');
  await card.getByRole('button', { name: 'Speichern und aktivieren' }).click();

  await expect(card.getByRole('status')).toContainText('+423 790 00 02');
  await expect(page.locator('care-voxilo-direct-access')).toHaveCount(0);
});

test('removes one of three mailboxes, and no way leads back to it though the back end still lists it', async ({
  page,
  open,
  setRules,
}) => {
  const remove = page.getByRole('button', { name: 'Verwaltung entfernen' });
  await setRules(await keepAnswer(page, '/services/voxiloes', () => open('/products', '101')));
  await page.getByRole('button', { name: 'VOXILO (3)' }).click();
  await page.getByRole('button', { name: '079 001 00 02 - VOXILO basic' }).click();
  await page.getByRole('link', { name: /^Einstellungen/ }).click();
  await remove.click();
  await expect(page.getByText('weiterhin verwalten')).toBeVisible();
  await expectAccessible(page);
  await remove.click();
  await expect(page.getByRole('link', { name: 'Zur VOXILO-Übersicht' })).toBeInViewport();
  await expect(page.locator('qox-card')).toHaveCount(1);
  await goBack(page);

  await expect(page.getByRole('button', { name: /079 001 00 0. - VOXILO/ })).toHaveCount(2);
  await expect(page.getByText('079 001 00 02')).toHaveCount(0);
  await goBack(page);
  await expect(page.getByRole('button', { name: 'VOXILO (2)' })).toBeVisible();
});

test('leads to the faxes in the portal', async ({ page, open, askedPhone }) => {
  await open(mailboxHub());
  await page.getByRole('link', { name: 'Fax' }).click();
  await page.getByText('Faxe anzeigen').last().click();

  await expect
    .poll(async () => String(await askedPhone('openUrl')))
    .toMatch(/VoxiloFaxService\?mode=showSentFaxes.*41790000001/);
});

test('only the card that saved in vain says so to a customer who comes back', async ({ page, open, setRules }) => {
  const failed = page.getByText('Ihr Auftrag konnte nicht ausgeführt werden.');
  await open(mailboxPage('settings'));
  const card = page.locator('care-voxilo-direct-access');
  await expect(card.getByRole('switch')).toBeChecked();
  await setRules({ request: 'PUT ', status: 503 });
  await whileHeld(page, 'PUT ', async () => {
    await card.getByRole('switch').click();
    await goTo(page, mailboxHub());
    await expect(page.getByRole('link', { name: /^Einstellungen/ })).toBeVisible();
    await page.goBack();
    await expect(card).toBeVisible();
  });

  await expect(card).toContainText('nicht ausgeführt');
  await expect(failed).toHaveCount(1);
});
