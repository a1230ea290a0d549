/*
 * Goes through the payment page: changing how an account pays and receives its bills, and renaming
 * accounts and contracts. Small helpers (`pick`, `start`, `rename`) play the steps inside one
 * card, and the tests combine them with held, delayed or failing requests. Many tests leave the
 * page or reload it before the last check, because an order has to survive both. Several freeze an
 * old answer with `keepAnswer`, so that the page must show a change the back end doesn't report
 * yet, and later remove it to see what was really stored.
 */
import { readFile } from 'node:fs/promises';
import { type Locator, type Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, keepAnswer, test, whileHeld } from './app.ts';
import { goTo, pickOption, press, timeTaps } from './gestures.ts';

const payment = '/myprofile/settings/payment';
/**
 * Grouped in fours, as the field shows it. Tests also type it without spaces or in lower case and
 * expect this form back.
 */
const iban = 'CH93 0076 2011 6238 5295 7';
const onward = 'Weiter zur Versandart';
const saved = 'Versandart und Zahlungsart wurden geändert.';

const firstCard = (page: Page) => page.locator('care-customer-payment').first();
const nameCard = (page: Page) => page.locator('care-billing-account-name');

async function pick(card: Locator, option: string): Promise<void> {
  await pickOption(card, option);
  // An open list pushes down what stands below it, so the submit button is pressed only after the
  // list has closed.
  await expect(card.getByRole('listbox')).toBeHidden();
  await card.locator('[type="submit"]').click();
}

async function start(card: Locator, method: string): Promise<void> {
  await press(card, 'Einstellungen verwalten');
  await pick(card, method);
}

/**
 * `account` is the name the account has at that moment, so after renaming 'Home' a further call
 * must pass the new one. `label` chooses the field, either of the account itself or of one of its
 * contracts. The confirmation is closed at the end, which leaves the card ready for the next call.
 */
async function rename(page: Page, label: string, name: string, account = 'Home'): Promise<void> {
  const card = nameCard(page);
  await press(card, 'Bezeichnung ändern');
  await pick(card, account);
  await press(card, 'Verträge benennen');
  await card.getByLabel(label).fill(name);
  await press(card, 'Speichern', 'Bestätigung schliessen');
}

test('changes to a postal debit, with bills by post and to a new address', async ({ page, open, setRules }) => {
  const card = firstCard(page);
  const orders: string[] = [];
  const told: string[] = [];
  // Records only the methods of the three kinds of request that change something; loading the page
  // doesn't count.
  page.on(
    'request',
    (request) => /verification|validateToken|update/.test(request.url()) && orders.push(request.method()),
  );
  // Collects every address and console line for the check at the end that neither the IBAN nor the
  // code turns up there. Request bodies are not collected, since that is where the two have to be
  // sent.
  page.on('request', (request) => told.push(request.url()));
  page.on('console', (line) => told.push(line.text()));
  // Keeps the order under way while the second click of the double click below arrives.
  await setRules({ request: 'update', delay: 400 });
  await open(payment);
  await start(card, 'Lastschrift (Post)');

  const field = card.getByLabel('IBAN');
  // Typed with a 9 where the valid number has an 8: 6239 instead of 6238. The length is right, so
  // only the check digits can give it away.
  await field.pressSequentially('ch9300762011623952957');
  await field.press('Enter');
  await expect(card).toContainText('Bitte geben Sie eine gültige IBAN');
  await expectAccessible(page);
  // Six steps left pass 7, the space, 5, 9, 2 and 5, which puts the caret in front of 5295. The
  // first Backspace meets the space between the groups, the second the wrong 9, and then the 8
  // goes in. This fails if formatting throws the caret to the end of the field.
  for (const key of [...Array(6).fill('ArrowLeft'), 'Backspace', 'Backspace', '8']) await field.press(key);
  await expect(field).toHaveValue(iban);
  await field.press('Enter');

  await card.getByRole('checkbox', { name: 'per E-Mail' }).check();
  await card.getByRole('checkbox', { name: 'per Post' }).check();
  await press(card, 'E-Mail-Adresse ändern');
  await expect(card.getByRole('textbox')).toBeFocused();
  await expectAccessible(page);
  for (const [name, value] of Object.entries({ 'E-Mail': 'neu@mail.example', Bestätigungscode: '654321' })) {
    await card.getByRole('textbox', { name }).fill(value);
    // With the answer held back, the second Enter comes while the first request is still open and
    // must not send another one.
    await whileHeld(page, /^(POST|PUT) /, async () => {
      await page.keyboard.press('Enter');
      await page.keyboard.press('Enter');
      await expect(card.locator('.loader-spinner')).toBeVisible();
    });
  }
  await expect(card.getByText('Folgender Auftrag')).toBeFocused();
  await expectAccessible(page);

  // Goes back and through the steps again without typing anything, so the entries have to be kept
  // and no further request may be needed.
  await press(card, 'Zurück', 'Weiter', onward, 'Weiter');
  await card.getByRole('button', { name: 'Bestätigen' }).dblclick();
  await expect(card).toContainText(saved);
  // One request each for the address, the code and the change itself, although every one of them
  // was triggered twice.
  expect(orders).toEqual(['POST', 'PUT', 'PUT']);
  // Ignores case because the IBAN was typed in small letters and could have leaked in that form.
  expect(told.filter((text) => /CH93|654321/i.test(text))).toEqual([]);

  await press(card, 'Bestätigung schliessen');
  await comeBack(page);
  await press(card, 'Weitere Informationen');
  await expect(card.locator('dd')).toHaveText([
    'Lastschrift (Post)',
    'Post & E-Mail',
    iban,
    'neu@mail.example',
    /Musterweg 1/,
  ]);
});

test('orders nothing for an impatient second tap, and keeps its height while it saves', async ({ page, open }) => {
  const card = firstCard(page);
  const confirm = card.getByRole('button', { name: 'Bestätigen' });
  // Gives undefined while the card isn't drawn.
  const height = async () => (await card.boundingBox())?.height;
  await open(payment);
  await start(card, 'Lastschrift (Post)');
  await card.getByLabel('IBAN').fill(iban);
  await press(card, onward);

  // `exact` is needed because names otherwise match in part, and 'Weiter' is also contained in
  // 'Weitere Informationen' and 'Weiter zur Versandart'.
  const tapAfter = await timeTaps(card.getByRole('button', { name: 'Weiter', exact: true }));
  await tapAfter(0);
  await expect(confirm).toBeVisible();
  await tapAfter(600);
  await expectAccessible(page);
  const heightAtRest = await height();

  // Going back is possible only if the extra tap has not ordered anything.
  await press(card, 'Zurück', 'Weiter', onward, 'Weiter');
  await whileHeld(page, 'PUT ', async () => {
    await confirm.click();
    // Measured while the PUT is held, when the card shows that it is saving. A different height
    // would make everything below it jump.
    await expect.poll(height).toBe(heightAtRest);
  });
  await expect(card).toContainText(saved);
});

test('changes to a bank debit, after a failure too, and keeps the mandate for who comes back', async ({
  page,
  open,
  setRules,
}) => {
  const card = firstCard(page);
  const order = async () => {
    await start(card, 'Lastschrift (Bank)');
    await card.getByLabel('IBAN-Nummer').fill(iban.toLowerCase());
    await card.getByLabel('Kontoinhaber').fill('Anna Muster');
    await press(card, onward, 'Weiter', 'Bestätigen und PDF laden');
  };
  // Only the first attempt fails. The card must then still show the old way to pay, and the whole
  // order is repeated from the start.
  await setRules({ request: '/dda', status: 500, times: 1 });
  await open(payment);
  await order();
  await press(card, 'Fehlermeldung schliessen');
  await expect(card).toContainText('Einzahlungsschein');

  // Slow enough for the customer to leave the page before the document is there. It has to be
  // waiting on the card on return.
  await setRules({ request: '/dda', delay: 1000 });
  await order();
  await goTo(page, '/myprofile');
  await page.getByRole('link', { name: 'Rechnungskonto' }).click();
  // Renaming the account in between must not discard the mandate that is waiting for download.
  await rename(page, 'Rechnungskonto :', 'Familie');
  // The wait for the download is set up before the press, or a quick one could be missed.
  const [download] = await Promise.all([page.waitForEvent('download'), press(card, 'PDF ausfüllen')]);
  expect(download.suggestedFilename()).toBe('document.pdf');
  // `latin1` maps each byte to one character, so binary content can't disturb the comparison of
  // the first four.
  expect(await readFile(await download.path(), 'latin1')).toMatch(/^%PDF/);
  await expectAccessible(page);

  await press(card, 'Hinweis schliessen');
  await goTo(page, '/myprofile');
  await page.getByRole('link', { name: 'Rechnungskonto' }).click();
  await expect(card).toContainText('Rechnungskonto: Familie');
  await expect(card.locator('dd')).toHaveText(['Lastschrift (Bank)', 'E-Mail']);
});

test('shows a slow change to e-bill to a customer who comes back', async ({ page, open, setRules }) => {
  // Long enough that the customer is back on the page while the change is still being saved. The
  // card must show the new method anyway.
  await setRules({ request: 'updateBilling', delay: 2500 });
  await open('/myprofile');
  await page.getByRole('link', { name: 'Rechnungskonto' }).click();
  await start(firstCard(page), 'eBill');
  await expect(firstCard(page)).toContainText('Weitere Informationen finden Sie hier.');
  await press(firstCard(page), onward, 'Weiter', 'Bestätigen');
  await page.goBack();
  await page.getByRole('link', { name: 'Rechnungskonto' }).click();
  await expect(firstCard(page).locator('dd')).toHaveText(['eBill (Bank oder Post)', 'E-Mail']);
});

test('needs one press for what the open list of methods pushes down', async ({ page, open }) => {
  const card = firstCard(page);
  // The list is opened anew before each press, since every press is meant to close it.
  const openList = async () => {
    await card.getByRole('combobox').click();
    await expect(card.getByRole('listbox')).toBeVisible();
  };
  await open(payment);
  await press(card, 'Einstellungen verwalten');
  await pickOption(card, 'Lastschrift (Post)');
  await expect(card.getByRole('listbox')).toBeHidden();

  const more = card.getByRole('button', { name: 'Weitere Informationen' });
  await openList();
  // If the list closed as soon as the button was pressed down, the button would move up before the
  // release and the browser would not count a click on it. A single click has to be enough all the
  // same.
  await more.click();
  await expect(more).toHaveAttribute('aria-expanded', 'true');
  await openList();
  await card.locator('[type="submit"]').click();
  await expect(card.getByLabel('IBAN')).toBeVisible();
});

test('sends the bills by post to somebody without an e-mail address', async ({ page, open }) => {
  await open(payment, '102');
  await start(firstCard(page), 'Einzahlungsschein');
  // One 'Weiter' fewer than for a debit, as this method asks for no account details. Without an
  // e-mail address, post is the delivery that remains.
  await press(firstCard(page), 'Weiter', 'Bestätigen', 'Bestätigung schliessen');
  await expect(firstCard(page).locator('dd')).toHaveText(['Einzahlungsschein', 'Post']);
});

test('renames one contract after the other, for good', async ({ page, open }) => {
  const names = { '079 000 00 01': 'Mami', 'BI100-1': 'Daheim', '079 000 00 02': 'Benjamin' };
  await open(payment);
  for (const [contract, name] of Object.entries(names)) await rename(page, contract, name);

  await comeBack(page);
  await press(nameCard(page), 'Bezeichnung ändern');
  // No account is chosen yet, so there is nothing to go on with.
  await expect(nameCard(page).getByRole('button', { name: 'Weiter' })).toBeDisabled();
  await pick(nameCard(page), 'Home');
  await press(nameCard(page), 'Verträge benennen');
  for (const [contract, name] of Object.entries(names)) await expect(page.getByLabel(contract)).toHaveValue(name);

  // `comeBack` has already checked the names once; the reload makes sure that they don't live in
  // the memory of the page alone.
  await page.reload();
  await press(nameCard(page), 'Bezeichnung ändern');
  await pick(nameCard(page), 'Home');
  await press(nameCard(page), 'Verträge benennen');
  await expect(page.getByLabel('BI100-1')).toHaveValue('Daheim');
});

test('says that no account is active only when it knows the products', async ({ page, open, setRules }) => {
  // With the products unknown, both cards must show an error and not claim that there is no
  // account. The fault is used up by the first request, so the reload after closing the message
  // can tell the truth.
  await setRules({ request: 'assetsBundle', status: 500, times: 1 });
  await open(payment, '111');
  await expect(page.locator('[data-state="INITIAL_ERROR"]')).toHaveCount(2);
  // Closing the error on one card has to bring the other card up to date as well.
  await press(firstCard(page), 'Fehlermeldung schliessen');
  await expect(nameCard(page)).toContainText('Sie haben kein aktives Rechnungskonto.');
  await expect(firstCard(page)).toHaveCount(0);
});

test('has the phone open the related topics', async ({ page, open, askedPhone }) => {
  await open(payment, '101');
  await expect(page.locator('care-customer-payment')).toHaveCount(5);
  const topics = { 'Geschäftsrechnungen einrichten': '/app/PaymentMethod', 'In Raten bezahlen': '/billOverview' };
  for (const [text, url] of Object.entries(topics)) {
    await page.getByRole('link', { name: text }).click();
    // Turning the whole list into text finds the address in any call, including the second topic's
    // after the first has already been opened.
    await expect.poll(async () => JSON.stringify(await askedPhone('openUrl'))).toContain(url);
  }
});

test('a second new name leaves the first one, however long the back end takes to show it', async ({
  page,
  open,
  setRules,
}) => {
  // Opens the page and turns the answer it got into a rule, so every later load still shows the
  // old names.
  await setRules(await keepAnswer(page, '/qox/gorv', () => open(payment)));
  await rename(page, 'Vertrag : 079 000 00 01', 'Mutter');
  // At this point the frozen answer still has the old name of the first contract. A save that sent
  // all names along from that answer would undo 'Mutter'.
  await rename(page, 'Vertrag : 079 000 00 02', 'Sohn');

  // Lifting the rule and reloading shows what the back end has really stored, and both names must
  // be there.
  await setRules();
  await page.reload();
  await press(nameCard(page), 'Bezeichnung ändern');
  await pick(nameCard(page), 'Home');
  await press(nameCard(page), 'Verträge benennen');
  await expect(nameCard(page).getByLabel('Vertrag : 079 000 00 01')).toHaveValue('Mutter');
  await expect(nameCard(page).getByLabel('Vertrag : 079 000 00 02')).toHaveValue('Sohn');
});

test('another way to pay leaves the new name of the account, which the back end does not show yet', async ({
  page,
  open,
  setRules,
}) => {
  const card = firstCard(page);
  await setRules(await keepAnswer(page, '/customerBillingProfilesDetails', () => open(payment)));
  await rename(page, 'Rechnungskonto :', 'Familie');
  // The frozen answer still says the old name, so this one has to come from the change the
  // customer has just made.
  await expect(card).toContainText('Rechnungskonto: Familie');
  // Changing the way to pay starts from the same outdated profile and must not write its old name
  // back.
  await start(card, 'eBill');
  await press(card, onward, 'Weiter', 'Bestätigen');
  await expect(card).toContainText('Bitte aktivieren Sie eBill');

  await setRules();
  await page.reload();
  await expect(card).toContainText('Rechnungskonto: Familie');
  await expect(card.locator('dd').first()).toHaveText('eBill (Bank oder Post)');
});

test('the bills have the new name of their account, which the back end does not show yet', async ({
  page,
  open,
  setRules,
}) => {
  await setRules(await keepAnswer(page, '/invoices', () => open('/preworld/bills')));
  await expect(page.getByRole('main')).toContainText('Home');
  await goTo(page, payment);
  await rename(page, 'Rechnungskonto :', 'Familie');
  await goTo(page, '/preworld/bills');
  await expect(page.getByRole('main')).toContainText('Familie');
  await expect(page.getByRole('main')).not.toContainText('Home');

  await goTo(page, payment);
  // The second account is picked by its number, then both are called by their new names in the
  // loop, where an empty name takes the given one away again.
  await rename(page, 'Rechnungskonto :', 'Berge', '510000002');
  for (const account of ['Familie', 'Berge']) await rename(page, 'Rechnungskonto :', '', account);
  await goTo(page, '/preworld/bills');
  await expect(page.getByRole('main')).toContainText('Ferienwohnung');
  // None of the names used on the way may remain on the bills, neither the first one nor the two
  // that were cleared.
  await expect(page.getByRole('main')).not.toContainText(/Home|Familie|Berge/);
});

test('a new name leaves the way to pay that was chosen meanwhile on a second device', async ({ page, open }) => {
  await open(payment);
  await press(nameCard(page), 'Bezeichnung ändern');
  await pick(nameCard(page), 'Home');
  // The form is filled in but not saved, so what this page knows about the account is out of date
  // as soon as the second one changes it.
  await nameCard(page).getByLabel('Rechnungskonto :').fill('Familie');

  const second = await page.context().newPage();
  await second.goto(`/www${payment}`);
  await start(firstCard(second), 'eBill');
  await press(firstCard(second), onward, 'Weiter', 'Bestätigen', 'Hinweis schliessen');

  // Saving may send only the name as new. If it sent the profile as it was loaded at the start,
  // the eBill chosen on the other page would be lost.
  await press(nameCard(page), 'Speichern', 'Bestätigung schliessen');
  await expect(firstCard(page)).toContainText('Rechnungskonto: Familie');
  await expect(firstCard(page).locator('dd')).toHaveText(['eBill (Bank oder Post)', 'E-Mail']);
});

test('names the account that could not be changed to who has come back before that', async ({
  page,
  open,
  setRules,
}) => {
  // One long word on a screen 320 wide, so that the message has to break it or else push its close
  // button out of view.
  const name = 'Ferienwohnungsrechnungskonto';
  await page.setViewportSize({ width: 320, height: 640 });
  await open(payment);
  await rename(page, 'Rechnungskonto :', name);
  // Set after the renaming, which needs a working PUT itself.
  await setRules({ request: 'PUT ', status: 503 });
  await start(firstCard(page), 'eBill');
  await press(firstCard(page), onward, 'Weiter');
  await whileHeld(page, 'PUT ', async () => {
    await press(firstCard(page), 'Bestätigen');
    await goTo(page, '/products');
    // Makes sure that the page was really left. Otherwise the card seen next could be the old one,
    // which still knows its order.
    await expect(firstCard(page)).toHaveCount(0);
    await goTo(page, payment);
    await expect(firstCard(page)).toBeVisible();
  });
  const message = page.locator('care-notification-header');
  await expect(message).toContainText(`Auftrag nicht ausgeführt: Zahlungs- und Versandart ändern – ${name}.`);
  // A ratio of 1 demands that the whole button is in view, not just an edge of it.
  await expect(message.getByRole('button')).toBeInViewport({ ratio: 1 });
  await expect(firstCard(page).locator('dd')).toHaveText(['Einzahlungsschein', 'Post']);
});
