/*
 * Goes through the mail features as a customer does: adding, restoring and deleting mailboxes,
 * ordering a first one, and leaving for the portal or the help. The helpers take the card they
 * work in, so that a button is looked for there alone. Rules make the back end slow or let it
 * fail, and are set before the step whose request they concern. What an order has led to is mostly
 * read from the list that addresses finds.
 */
import type { Locator, Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, keepAnswer, test, whileHeld } from './app.ts';
import { button, goBack, measureHidden, pickOption, press, timeTaps } from './gestures.ts';

const settingsOf = (customer: string) => `/dashboard/mail/settings/MSG${customer}`;
/**
 * The tests compare this list in full and in order, so entries with the class available have to
 * stay out.
 */
const addresses = (page: Page) => page.locator('care-mail-addresses li:not(.available)');
const password = 'kqzm-4711';

async function choose(card: Locator, start: string, name: string): Promise<void> {
  await press(card, start);
  await pickOption(card, `${name}@mail.example`);
  await press(card, 'Weiter');
}

async function tickAll(card: Locator, count: number): Promise<void> {
  // The call of all() below doesn't wait and takes the boxes that are there at that moment. The
  // count makes sure that the list is complete by then.
  await expect(card.getByRole('checkbox')).toHaveCount(count);
  for (const box of await card.getByRole('checkbox').all()) await box.press('Space');
}

/**
 * Stops short of the order: Enter in the last field sends the form, and the caller still has to
 * press 'Auftrag bestätigen'.
 */
async function enterMailbox(card: Locator, name: string): Promise<void> {
  await card.getByRole('textbox', { name: 'Ihre neue E-Mail-Adresse' }).fill(name);
  await press(card, 'Weiter');
  await card.locator('#new-password').fill(password);
  await card.locator('#new-password-repeat').fill(password);
  await card.locator('#new-password-repeat').press('Enter');
}

test('tells at once that an account is full, and an impatient second tap opens no link below', async ({
  page,
  open,
}) => {
  const card = page.locator('care-mail-addresses');
  await open('/products/mail', '101');
  const tapAfter = await timeTaps(button(card, 'Adresse hinzufügen'));
  await tapAfter(0);
  await expect(card).toContainText('maximale Anzahl');
  await tapAfter(200);
  await expectAccessible(page);
  // A tap that had followed a link in the app would have changed the address.
  await expect(page).toHaveURL(/\/products\/mail$/);
});

test('adds a mailbox with one order, and the settings know it while the success is still open', async ({
  page,
  open,
}) => {
  const card = page.locator('care-mail-addresses');
  // Console messages and requests share one list, as the password may appear in neither. A request
  // is kept as method and address without its body, and the count of orders at the end relies on
  // this form. Both listeners are set before the page opens, so that nothing is missed.
  const traces: string[] = [];
  page.on('console', (message) => traces.push(message.text()));
  page.on('request', (request) => traces.push(`${request.method()} ${request.url()}`));
  await open('/products');
  await page.locator('care-tile', { hasText: 'E-Mail' }).click();
  await expect(page.locator('.hub-header')).toContainText('Im Paket Quadra home L enthalten');

  await press(card, 'Adresse hinzufügen');
  await expect(card.getByRole('textbox')).toBeFocused();
  // This address is not among those listed, but the test of restoring gets it back. A deleted name
  // thus still counts as taken.
  await card.getByRole('textbox').fill('alt+1');
  await press(card, 'Weiter');
  await expect(card.getByRole('alert')).toContainText('Adresse gibt es bereits.');
  await expectAccessible(page);
  // A plus sign and %20 show whether the name is encoded or decoded once too often, as decoding
  // would turn %20 into a space. It has to come back unchanged in the success message and in the
  // list.
  await card.getByRole('textbox').fill('a+b%20c');
  // The error goes as soon as the text changes, before 'Weiter' is pressed again.
  await expect(card.getByRole('alert')).toHaveCount(0);
  await press(card, 'Weiter');

  // Eight letters without a digit meet the first rule and not the second, so the two hints must
  // differ. The focus has to return to the field that needs the change.
  await card.locator('#new-password').fill('kqzmwpxv');
  await press(card, 'Weiter');
  await expect(card.locator('care-password-hint > .sr-only')).toHaveText(['Erfüllt', 'Nicht erfüllt']);
  await expect(card.locator('#new-password')).toBeFocused();
  await card.locator('#new-password').fill(password);
  await card.locator('#new-password-repeat').fill('other');
  await press(card, 'Weiter');
  await expect(card.getByRole('alert')).toHaveText('Die Passwörter stimmen nicht überein.');
  await expectAccessible(page);
  await press(card, 'Passwort anzeigen oder ausblenden');
  await expect(card.locator('#new-password-repeat')).toHaveAttribute('type', 'text');
  await card.locator('#new-password-repeat').fill(password);
  await press(card, 'Weiter');

  await whileHeld(page, 'POST /qox/rir/mail', async () => {
    await card.getByRole('button', { name: 'Auftrag bestätigen' }).press('Enter');
    // The first order is still held, so this Enter goes to whatever has the focus now. If it sent
    // a second order, the count of POST requests below would be 2.
    await page.keyboard.press('Enter');
  });
  await expect(card).toContainText('Adresse a+b%20c@mail.example ist eingerichtet.');
  await page.getByRole('link', { name: 'Einstellungen' }).click();
  await expect(page.locator('care-delete-mailbox')).toBeVisible();
  await expect(addresses(page)).toHaveText([/anna/, /familie/, 'a+b%20c@mail.example']);
  await comeBack(page);
  await expect(addresses(page)).toHaveCount(3);
  expect(traces.filter((trace) => /^POST .*mailboxes/.test(trace))).toHaveLength(1);
  expect(traces.join()).not.toContain(password);
});

test('restores a mailbox, even after a failed try and when the answer comes after leaving', async ({
  page,
  open,
  setRules,
}) => {
  const card = page.locator('care-restore-mailbox');
  await open('/products/mail');
  await page.getByRole('link', { name: 'Einstellungen' }).click();

  await setRules({ request: '/qox/rir/mail', status: 500 });
  await choose(card, 'Adresse wiederherstellen', 'alt+1');
  await expect(card.getByRole('alert')).toContainText('konnte nicht wiederhergestellt werden');
  await press(card, 'Fehlermeldung schliessen');
  await expect(addresses(page)).toHaveCount(2);

  // The answer takes two seconds, and goBack leaves the card in the meantime. The restored address
  // has to turn up in the hub all the same.
  await setRules({ request: 'PUT /qox/rir/mail', delay: 2000 });
  await choose(card, 'Adresse wiederherstellen', 'alt+1');
  await page.goBack();
  await expect(page.locator('care-mail-hub').getByText('alt+1@mail.example')).toBeVisible();
});

test('deletes a mailbox only when its uses are known and confirmed', async ({ page, open, setRules }) => {
  const card = page.locator('care-delete-mailbox');
  // Only the first request fails. While the uses of the address are unknown the deletion must be
  // refused, and the second try gets as far as the conditions.
  await setRules({ request: 'getRecoveryChannels', status: 500, times: 1 });
  await open(settingsOf('100'));
  await choose(card, 'Adresse wählen', 'anna.muster');
  await expect(card.getByRole('alert')).toContainText('konnte nicht gelöscht werden');
  await press(card, 'Fehlermeldung schliessen');

  await choose(card, 'Adresse wählen', 'anna.muster');
  // Pressed with no condition ticked, to see that the order is refused.
  await press(card, 'Auftrag bestätigen');
  await expect(card.getByRole('alert')).toContainText('allen Bedingungen');
  await expectAccessible(page);
  await tickAll(card, 4);
  await tickAll(card, 4);
  await expect(card.getByRole('checkbox', { checked: true })).toHaveCount(4);

  // From here on the list can't be read, while the deletion itself still works. The shorter list
  // below can therefore not come from a new answer: the app has to take the address out by itself.
  await setRules({ request: 'GET /qox/rir/mail', status: 500 });
  const frame = card.locator('qox-card');
  // Measured before the order and again while it is held, so that the card keeps its size when the
  // spinner replaces its content.
  const height = (await frame.boundingBox())?.height;
  await whileHeld(page, 'DELETE /qox/rir/mail', async () => {
    await press(card, 'Auftrag bestätigen');
    await expect(card.locator('.loader-spinner')).toBeInViewport({ ratio: 1 });
    expect((await frame.boundingBox())?.height).toBe(height);
  });
  await expect(addresses(page)).toHaveText(['familie@mail.example']);
  await expect(card).toContainText('anna.muster@mail.example wurde gelöscht');
  await expect(frame).toBeInViewport({ ratio: 1 });
  await expect(page.locator('care-restore-mailbox')).toContainText('Mail-Adressen gelöscht');
  await press(card, 'Kontaktdaten anpassen');
  await expect(page.locator('care-contact-details')).toBeVisible();
  await goBack(page);
  // The list holds after leaving and coming back too, though reading it still fails.
  await expect(addresses(page)).toHaveText(['familie@mail.example']);
});

test('whoever leaves during an order finds it under way on coming back, and then its result', async ({
  page,
  open,
  setRules,
}) => {
  const toSettings = () => page.getByRole('link', { name: /^Einstellungen/ }).click();
  const waiting = (card: string) => expect(page.locator(`${card} [data-state="INITIAL_LOADING"]`)).toBeVisible();
  // Four seconds leave time to go away and return while the order runs. With a quick answer the
  // loading state could be over before waiting looks for it.
  await setRules({ request: 'POST /qox/rir/mail', delay: 4000 }, { request: 'DELETE /qox/rir/mail', delay: 4000 });
  await open('/products/mail');
  await press(page, 'Adresse hinzufügen');
  await enterMailbox(page.locator('care-mail-addresses'), 'neu');
  await press(page, 'Auftrag bestätigen');
  await toSettings();
  await waiting('care-mail-addresses');
  // The expectation tries again until the delayed order is through and the new address has joined
  // the list.
  await expect(addresses(page)).toHaveText([/anna/, /familie/, /neu/]);

  const deletion = page.locator('care-delete-mailbox');
  await choose(deletion, 'Adresse wählen', 'neu');
  // The mailbox just made has a single condition, where anna.muster has four.
  await tickAll(deletion, 1);
  await press(deletion, 'Auftrag bestätigen');
  await goBack(page);
  await toSettings();
  await waiting('care-delete-mailbox');
  await expect(addresses(page)).toHaveText([/anna/, /familie/]);
  // The card is ready for the next deletion, and the address that is gone no longer blocks it.
  await expect(deletion.getByRole('button', { name: 'Adresse wählen' })).toBeVisible();
});

test('goes back from a deletion, and reaches the last address above the next card', async ({ page, open }) => {
  const card = page.locator('care-delete-mailbox');
  await open(settingsOf('101'), '101');
  // 'Weiter' without a choice must mark the field as invalid and stay on this step.
  await press(card, 'Adresse wählen', 'Weiter');
  await expect(card.getByRole('combobox')).toHaveAttribute('aria-invalid', 'true');
  await pickOption(card, 'verein@mail.example');
  await press(card, 'Weiter');
  await press(card, 'Zurück');

  // The first choice had already been taken to the next step. After going back, the second one has
  // to replace it.
  await pickOption(card, 'werkstatt@mail.example');
  await expect(card.getByRole('combobox')).toContainText('werkstatt');
});

test('deletes the only mailbox, and gets it back from the hub while the back end is late', async ({
  page,
  open,
  setRules,
}) => {
  const card = page.locator('care-delete-mailbox');
  // The page is opened inside keepAnswer, and the answer kept from then becomes a rule. The back
  // end so goes on giving the list from before the deletion, and the app must not fall for it.
  await setRules(await keepAnswer(page, 'GET /qox/rir/mail', () => open('/products', '111')));
  await page.locator('care-tile', { hasText: 'E-Mail' }).click();
  await page.getByRole('link', { name: /^Einstellungen/ }).click();
  await choose(card, 'Adresse wählen', 'felix.frick');
  await tickAll(card, 4);
  await press(card, 'Auftrag bestätigen');

  // No step of the test leads here: with its last mailbox gone, the app returns to the hub by
  // itself.
  await expect(page).toHaveURL(/products\/mail$/);
  await choose(page.locator('care-mail-hub care-restore-mailbox'), 'Adresse wiederherstellen', 'felix.frick');
  await expect(page.getByText('ist wiederhergestellt')).toBeVisible();
  // With the mailbox back, the offer to create one has to disappear.
  await expect(page.getByRole('button', { name: 'Adresse erstellen' })).toBeHidden();
  await expect(page.getByText('ist wiederhergestellt')).toBeInViewport();
  await expectAccessible(page);
  await press(page, 'Weiter zu E-Mail');
  await expect(addresses(page)).toHaveText(['felix.frick@mail.example']);
  await goBack(page);
  // One step back is enough, although the way went through the hub and the settings. They must not
  // pile up in the history.
  await expect(page).toHaveURL(/\/products$/);
});

test('offers a first mailbox only when it is known that there is none, also after a failed order', async ({
  page,
  open,
  setRules,
}) => {
  const card = page.locator('care-first-mail');
  // Each fault strikes once. The first leaves open whether there is a mailbox, and the second
  // makes the first order fail.
  await setRules(
    { request: 'GET /qox/rir/mail/v1/messaging-services', status: 500, times: 1 },
    { request: 'POST /qox/rir/mail', status: 500, times: 1 },
  );
  await open('/products/mail', '104');
  await press(page.locator('care-mail-addresses'), 'Fehlermeldung schliessen');

  // The first round meets the failed order and closes its error, the second closes the success.
  // Both begin with 'Adresse erstellen', so a failure has to leave the card ready for a new try.
  for (const close of ['Fehlermeldung schliessen', 'Bestätigung schliessen']) {
    await press(card, 'Adresse erstellen');
    await enterMailbox(card, 'eva');
    await press(card, 'Auftrag bestätigen');
    await press(card, close);
  }
  await expect(addresses(page)).toHaveText(['eva@mail.example']);
});

test('says that a full service takes no more, and leads an older account to the portal', async ({
  page,
  open,
  askedPhone,
}) => {
  await open('/products/mail', '101');
  await expect(page.locator('.hub-header')).toContainText('CHF 5.–');
  await page.getByRole('link', { name: 'Abo' }).click();
  await press(page, 'Adresse hinzufügen');
  await press(page, 'Neues Konto erstellen');
  await page.getByRole('link', { name: 'Einstellungen' }).click();
  await press(page, 'Adresse übernehmen');
  // For a full service this step shows a refusal and opens no address, so it adds nothing to the
  // list below.
  await expect(page.locator('care-mail-takeover')).toContainText('keine weiteren Adressen');
  await press(page, 'Zu den Einstellungen');
  await press(page, 'Adresse abgeben');
  await page.goBack();
  await page.getByRole('link', { name: 'Hilfe ;' }).click();
  await press(page, 'Weitere Informationen');
  await press(page, 'Passwort vergessen?');

  // A recorded call is the list of its arguments, hence the array around each pattern. The order
  // follows the taps, and a call too many or too few fails.
  await expect
    .poll(() => askedPhone('openUrl'))
    .toEqual(
      [
        /ServicePackageExtService/,
        /quadra-home\/internet\/e-mail\.html$/,
        /Mail\?mode=settings/,
        /Mail\?mode=split/,
        /Password\?mode=mail_change/,
      ].map((url) => [expect.stringMatching(url)]),
    );
});

test('leads a migrated account to webmail and to the help', async ({ page, open, askedPhone }) => {
  // As long as the list is held, nobody knows whether there are mailboxes. The header has to
  // appear without it, and the offer of a first mailbox must wait.
  await whileHeld(page, 'GET /qox/rir/mail', async () => {
    await open('/products/mail');
    await expect(page.locator('.hub-header')).toContainText('Im Paket Quadra home L enthalten');
    await expect(page.locator('care-first-mail')).toBeHidden();
  });
  await press(page, 'Zum Webmail');
  await page.getByRole('link', { name: 'Feedback geben' }).click();
  await page.getByRole('link', { name: 'Einstellungen' }).click();
  await press(page.locator('care-webmail-settings'), 'Zum Webmail');
  // This account is led straight to the portal, where the full one above got a message.
  await press(page, 'Adresse übernehmen');
  await page.goBack();
  await page.getByRole('link', { name: 'Hilfe ;' }).click();
  await press(page, 'Weitere Informationen');
  // The same button opened the portal's password page for the account above. Here it leads to the
  // settings of the webmail.
  await press(page, 'Passwort vergessen?');
  await press(page, 'Zur Anleitung');
  await page.getByRole('link', { name: 'Kunden helfen Kunden' }).click();

  await expect
    .poll(() => askedPhone('openUrl'))
    .toEqual([
      ['https://www.orbivia.example/de/email'],
      ['https://survey.example/tarvelo-e-mail'],
      ['https://www.orbivia.example/de/email'],
      [expect.stringContaining('Mail?mode=zusammenfuehren')],
      ['https://webmail.orbivia.example/mail/index-rui.jsp?locale=de_DE#app/settings'],
      ['https://mailsetup.tarvelo.example/guide/#preset=res-portal&lang=de'],
      ['https://community.tarvelo.example/t5/E-Mail/bd-p/e-mail_de'],
    ]);
});

test('opens the portal from the tile of an account for which the hub is not released', async ({
  page,
  open,
  askedPhone,
}) => {
  await open('/products', '102');
  await page.locator('care-tile', { hasText: 'E-Mail' }).click();
  // The list has exactly one entry, so the tap on the tile opens the portal once and nothing else.
  await expect.poll(() => askedPhone('openUrl')).toEqual([[expect.stringContaining('Mail?mode=overview')]]);
});

test('a new address can be read with large letters', async ({ page, open }) => {
  await open('/products/mail');
  await press(page, 'Adresse hinzufügen');
  const address = page.getByRole('textbox', { name: 'Ihre neue E-Mail-Adresse' });
  await address.fill('anna.muster2');
  // Nothing of the twelve characters may be cut off at the edge of the field.
  expect(await measureHidden(address)).toBe(0);
});
