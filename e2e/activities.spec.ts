/*
 * Drives the page of activities in a real browser against the demo back end, from paging and
 * unfolding to orders, calls, faults and deleted entries. A test usually sets rules for the back
 * end, opens an address, works the rows through `row` and `step`, and then waits for what a
 * customer would see. Rules have to stand before the request they are meant for, and each
 * `setRules` replaces the ones before. Where the order of events matters, `whileHeld` keeps an
 * answer back and `keepAnswer` records one to be repeated. The page a test ends on is also checked
 * for accessibility, by a fixture that runs by itself.
 */
import type { Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, keepAnswer, test, watchRequests, whileHeld } from './app.ts';
import { button, phoneSays } from './gestures.ts';
import { watchForRest } from './pages.ts';

/**
 * Activities are headings of level 3, the steps within an order level 4. A title matches by part
 * and in any case, so it must be distinctive enough to find one button.
 */
const row = (page: Page, title: string) => page.getByRole('heading', { level: 3, name: title }).getByRole('button');
const step = (page: Page, title: string) => page.getByRole('heading', { level: 4, name: title }).getByRole('button');

test('lists what is open and what is completed, page by page', async ({ page, open, setRules }) => {
  await open('/app-settings');
  await page.getByText('Aktivitäten').first().click();
  await expect(page.locator('.activities__open > li')).toHaveCount(6);
  await expect(page.locator('.activities__closed > li')).toHaveCount(20);

  // With the next page taking half a second, the second click of the double click comes before its
  // answer. The slow detail is still on its way when the row after it is opened.
  await setRules({ request: 'cursor=', delay: 500 }, { request: 'demo-details/REP100-1', delay: 1500 });
  await button(page, 'Weitere anzeigen').dblclick();
  await expect(button(page, 'Weitere anzeigen')).toHaveCount(0);
  // The 20 from before and 5 new ones. A page added twice would give more.
  await expect(page.locator('.activities__closed > li')).toHaveCount(25);

  await expect(row(page, 'Störung Internet').locator('vyn-icon').first()).toHaveJSProperty('iconName', 'icon-flash');
  await row(page, 'Reparatur').click();
  await row(page, 'Wartungsarbeiten').click();
  await expect(page.getByText('Wir erneuern unser Netz.')).toBeVisible();
  // Opening the second row has folded the first, and the late detail of the first must not appear
  // as another one.
  await expect(page.locator('care-activity-detail')).toHaveCount(1);
  await row(page, 'Reparatur').click();
  await expect(page.getByRole('link', { name: 'Reparatur verfolgen' })).toBeVisible();

  await row(page, 'Auftrag eingegangen').click();
  await expect(page.getByText('wir halten Sie auf dem Laufenden')).toBeVisible();
  await row(page, 'Kündigung').click();
  await expect(page.getByText('Zu diesem Vorgang gibt es keine weiteren Angaben.')).toBeVisible();
});

test('leaves the list as it was through a failed page, and goes on from the first new row', async ({
  page,
  open,
  setRules,
}) => {
  const closed = page.locator('.activities__closed').getByRole('heading').getByRole('button');
  // Fails the first request for a further page; the second press of the button gets through.
  await setRules({ request: 'cursor=', status: 500, times: 1 });
  await open('/activities/DOC100-2');
  await expect(row(page, 'Neue Preise')).toHaveAttribute('aria-expanded', 'true');
  // The address has unfolded this row. It is folded by hand here so that the end of the test can
  // tell whether loading more unfolds it again.
  await row(page, 'Neue Preise').click();

  await button(page, 'Weitere anzeigen').press('Enter');
  await expect(page.locator('section care-activities-group-status')).toBeVisible();
  await expect(closed).toHaveCount(0);
  await button(page, 'Weitere anzeigen').press('Enter');
  await expect(closed).toHaveCount(25);
  // Counted from 0, this is the 21st row: the first one after the 20 that were there at the start.
  await expect(closed.nth(20)).toBeFocused();
  await expect(row(page, 'Neue Preise')).toHaveAttribute('aria-expanded', 'false');
});

test('follows an order, and is told when the phone is shipped', async ({ page, open, setRules, askedPhone }) => {
  await open('/activities/SR100-1');
  // The array demands exactly one match, so no other step may be unfolded.
  await expect(page.locator('h4 [aria-expanded="true"]')).toContainText(['Aufschaltung']);

  await step(page, 'Bestellbestätigung').click();
  await expect(page.getByRole('heading', { name: 'Monatlicher Betrag' })).toContainText('109.00');
  await page.getByRole('link', { name: 'Brief anzeigen' }).click();
  // The request to the phone arrives as a message some time after the click, hence the poll. Each
  // call is a list of arguments, and `[[address]]` takes the first argument of the first call.
  await expect.poll(() => askedPhone('openPDF')).toHaveLength(1);
  const [[address]] = await askedPhone('openPDF');
  expect(address).toMatch(/^http/);
  expect(await (await page.request.get(String(address))).text()).toMatch(/^%PDF/);

  await step(page, 'Lieferung Handy').click();
  await page.getByRole('radio', { name: 'E-Mail' }).check();
  await page.getByRole('textbox', { name: 'E-Mail' }).fill('anna@mail.example');
  await expectAccessible(page);
  // The second of delay leaves time to fold the step and unfold it again while the address is
  // being saved. The confirmation has to appear all the same.
  await setRules({ request: 'POST /qox/rir/interactions/v1/demo-notification', delay: 1000 });
  await button(page, 'Speichern').click();
  await step(page, 'Lieferung Handy').click();
  await step(page, 'Lieferung Handy').click();
  await expect(page.getByText('Mail an anna@mail.example')).toBeVisible();

  await button(page, 'Abmelden').click();
  await expect(page.getByRole('textbox', { name: 'E-Mail' })).toBeEmpty();
  // The button just pressed belongs to a registration that has ended, so the focus is expected on
  // the component around it.
  await expect(page.locator('care-hype-device-notification')).toBeFocused();

  // The same request now fails after a second, and a single click folds the step in the meantime.
  await setRules({ request: 'POST /qox/rir/interactions/v1/demo-notification', delay: 1000, status: 500 });
  await page.getByRole('textbox', { name: 'E-Mail' }).fill('anna@mail.example');
  await button(page, 'Speichern').click();
  await step(page, 'Lieferung Handy').click();
  // It is not the delivery that has failed.
  await expect(page.locator('care-notification-header')).toContainText('Benachrichtigung zur Lieferung aktivieren.');
});

test('asks for a call about one of two unfolded orders', async ({ page, open, setRules, askedPhone }) => {
  // A locator is looked up anew at each use: first in the whole page, later through
  // `completed.locator(question)` within the completed orders alone.
  const question = button(page, 'Frage zu diesem Auftrag');
  await open('/activities/SR100-2');
  await expect(page.getByRole('button', { name: 'Vollmacht erteilen' })).toHaveAttribute('href', /&returnUrl=SR100-2$/);
  await button(page, 'Hilfe, Feedback').click();
  await question.click();
  // For this order the question opens a web address; for the completed one below it opens a dialog
  // in the page. `String` flattens the nested arguments into one text to search.
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('SR100-2/feedback');

  await row(page, 'Bestellung Kopfhörer').click();
  const completed = page.locator('.activities__closed');
  await completed.getByRole('button', { name: 'Hilfe, Feedback' }).click();
  await completed.locator(question).click();
  const number = page.getByRole('dialog').getByPlaceholder('79 999 99 99');
  await expect(number).toBeFocused();
  await number.fill('79 123 45 67');
  await expectAccessible(page);

  await setRules({ request: 'POST /qox/dax/call-me-back', status: 500, times: 1 });
  await number.press('Enter');
  await button(page, 'Fehlermeldung schliessen').click();
  await completed.getByRole('button', { name: 'Hilfe, Feedback' }).click();
  await completed.locator(question).click();
  // Nothing is typed this time: the number has to have survived the failed call. The 79 123 45 67
  // from before is shown with a leading 0.
  await button(page, 'Jetzt anrufen lassen').click();
  await expect(page.getByRole('dialog')).toContainText('079 123 45 67');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(completed.getByRole('button', { name: 'Hilfe, Feedback' })).toBeFocused();
});

test('asks for one call, and tells how that ended, when the order is folded before', async ({
  page,
  open,
  setRules,
}) => {
  const dialog = page.getByRole('dialog');
  const order = row(page, 'Bestellung Kopfhörer');
  // Has to listen before the first call is made, as earlier requests are not collected.
  const calls = watchRequests(page, 'POST /qox/dax/call-me-back');
  const ask = async () => {
    await button(page, 'Hilfe, Feedback').click();
    await button(page, 'Frage zu diesem Auftrag').click();
    await expect(dialog).toBeVisible();
  };
  await setRules({ request: 'POST /qox/dax/call-me-back', status: 500, times: 1 });
  await open('/activities');
  await order.click();

  // The outcomes follow the rule above: the first call fails, the second gets through and names
  // the number.
  for (const outcome of ['Bitte versuchen Sie es später', '079 123 45 67']) {
    await ask();
    await dialog.getByPlaceholder('79 999 99 99').fill('79 123 45 67');
    // The call stays unanswered while the dialog is closed and the order folded and unfolded.
    // Asking again must then show the running call with its spinner, and not an empty form that
    // could send another.
    await whileHeld(page, 'POST /qox/dax/call-me-back', async () => {
      await button(page, 'Jetzt anrufen lassen').click();
      await dialog.getByRole('button', { name: 'Schliessen' }).click();
      await order.click();
      await expect(page.locator('care-activity-detail')).toHaveCount(0);
      await order.click();
      await ask();
      await expect(dialog.locator('.loader-spinner')).toBeVisible();
    });
    await expect(dialog).toContainText(outcome);
    // The name matches by part and in any case, so it fits “Fehlermeldung schliessen” as well as a
    // plain “Schliessen”.
    await dialog.getByRole('button', { name: 'schliessen' }).click();
  }
  // One call for each round: asking again during a running call has sent none.
  expect(calls).toHaveLength(2);
});

test('registers a number for news about a fault, even after a conflict', async ({ page, open, setRules }) => {
  const register = async () => {
    await page.locator('#phoneNumber-contactNumberInput').fill('79 123 45 67');
    await button(page, 'Jetzt anmelden').click();
  };
  // The two rounds below use up both conflicts, so the third attempt is accepted.
  await setRules({ request: '/number-registration', status: 409, times: 2 });
  await open('/activities/SR100-1');
  await row(page, 'Störung Internet').click();
  // From the address of another activity, and then from its own.
  for (let conflicts = 0; conflicts < 2; conflicts++) {
    await register();
    await button(page, 'Neu laden').click();
    await expect(page).toHaveURL(/activities\/INC100-1$/);
  }

  await register();
  await expect(page.getByText('+41 79 123 45 67 ist gespeichert')).toBeVisible();
  // The registration has to outlast leaving the page, or there would be nothing to cancel after
  // coming back.
  await comeBack(page);
  await button(page, 'Abmelden').click();
  await expect(page.getByText('Ihr Auftrag wurde ausgeführt.')).toBeVisible();
  // Loading afresh shows that the back end has forgotten the number too, and not just the page.
  await page.reload();
  await expect(button(page, 'Jetzt anmelden')).toBeVisible();
});

test('brings the activity of the address into view, and later the place that was left', async ({ page, open }) => {
  await open('/activities/SR100-9');
  await expect(page.getByRole('link', { name: 'Gerät einrichten' })).toBeInViewport();

  // Moves away from the activity in the address. On the way back the place that was left has to
  // win over that address.
  await row(page, 'Neue Preise').scrollIntoViewIfNeeded();
  await comeBack(page);
  await expect(row(page, 'Neue Preise')).toBeInViewport();
});

test('deletes a lead, and keeps the rest of the list in a tunnel', async ({ page, open, setRules }) => {
  const rest = watchForRest(page);
  // Keeps the deletion going for a second, long enough to see its spinner wholly in view.
  await setRules({ request: 'demo-leads', delay: 1000 });
  await open('/activities/LEAD100-1');
  await button(page, 'Eintrag löschen').click();
  await button(page, 'Bestätigen').click();
  await expect(page.locator('care-lead-delete .loader-spinner')).toBeInViewport({ ratio: 1 });
  await expect(row(page, 'Der Eintrag wurde gelöscht.')).toBeFocused();
  await expectAccessible(page);

  // In a tunnel
  await setRules({ request: '/qox/', status: 503 });
  await row(page, 'Der Eintrag wurde gelöscht.').press('Enter');
  // The entry that tells of the deletion goes once it is pressed, which leaves 5 of the 6 open
  // ones. They have to come from what is already loaded, as the back end now answers 503.
  await expect(page.locator('.activities__open > li')).toHaveCount(5);
  await expect(page.locator('main').locator(':focus')).toHaveAttribute('aria-expanded', 'false');
  await rest();
  // Checked again after things have settled, because a refresh that fails late could still empty
  // the list.
  await expect(page.locator('.activities__open > li')).toHaveCount(5);
});

test('goes from the invoices to all activities', async ({ page, open }) => {
  await open('/activities?documents=invoice&from=mail');
  await expect(page.getByRole('link', { name: 'E-Mail anzeigen' })).toBeVisible();
  await expect(page.getByRole('heading', { level: 3 })).toHaveCount(3);
  await expectAccessible(page);

  await button(page, 'Alle Aktivitäten anzeigen').click();

  await expect(row(page, 'Störung Internet')).toBeVisible();
  // The filter `documents=invoice` is gone from the address while `from=mail` stays; the `$` rules
  // out anything after it.
  await expect(page).toHaveURL(/activities\?from=mail$/);
});

test('says that there is nothing', async ({ page, open }) => {
  await open('/activities', '102');
  await expect(page.locator('care-activities-empty-state')).toBeVisible();
});

// The refusal takes the place of the completed activities alone.
test('shows the open activities although the completed ones are refused', async ({ page, open }) => {
  await open('/activities', '104');
  await expect(row(page, 'Open order')).toBeVisible();
  await expect(page.locator('care-activities-group-status')).toContainText('Berechtigung');
});

// Makes two tests out of one course of events: an untouched field lets the new description in, a
// half-typed number holds it back.
for (const { typed, follows } of [
  { typed: '', follows: 'follows what happens' },
  { typed: '79 123', follows: 'waits while a number is typed into it' },
]) {
  test(`a fault that stands open ${follows}`, async ({ page, open, setRules }) => {
    const rest = watchForRest(page);
    const number = page.locator('#phoneNumber-contactNumberInput');
    const fault = await keepAnswer(page, 'demo-details/INC100-1', () => open('/activities/INC100-1'));
    await number.fill(typed);

    // Repeats the recorded answer with another description, so a refresh has something visible to
    // change.
    await setRules({ ...fault, answer: { ...(fault.answer as object), description: 'Ihr Internet läuft wieder.' } });
    await phoneSays(page, 'resume');
    // The typed number is there from the start, so checking before the refresh is over would prove
    // nothing.
    await rest();
    if (typed) await expect(number).toHaveValue(typed);
    else await expect(page.getByText('Ihr Internet läuft wieder.')).toBeVisible();
  });
}

test('a detail that failed in a tunnel comes after it', async ({ page, open, setRules }) => {
  await setRules({ request: 'demo-details', status: 503 });
  await open('/activities/INC100-1');
  await expect(page.getByText('zurzeit leider nicht verfügbar')).toBeVisible();
  // Without arguments this lifts the 503. It has to come before the phone reports `online`, or the
  // new attempt would fail as well.
  await setRules();
  await phoneSays(page, 'online');
  await expect(page.getByText('Wir arbeiten daran.')).toBeVisible();
});

test.describe('a list that was asked for before she began something', () => {
  test.use({ reducedMotion: 'reduce' }); // a row that folds up still shows for a moment

  // Waits from before the phone speaks, since the request could otherwise slip by unseen. It needs
  // the request and not the answer, so it also returns while `whileHeld` keeps that back.
  const isBack = async (page: Page) => {
    await Promise.all([page.waitForRequest(/status=Open/), phoneSays(page, 'resume')]);
  };

  test('folds up no order, even one that is completed now', async ({ page, open, setRules }) => {
    const rest = watchForRest(page);
    const address = page.getByRole('textbox', { name: 'E-Mail' });
    const list = await keepAnswer(page, 'status=Open', () => open('/activities'));
    const { activities } = list.answer as { activities: object[] };
    await expect(row(page, 'Bestellung Handy')).toBeVisible();
    // The refreshed list will lack its first activity, as if that order had been completed in the
    // meantime.
    await setRules({ ...list, answer: { activities: activities.slice(1) } });
    await whileHeld(page, 'status=Open', async () => {
      await isBack(page);
      await row(page, 'Bestellung Handy').click();
      await step(page, 'Lieferung Handy').click();
      await page.getByRole('radio', { name: 'E-Mail' }).check();
      // Half an address, which would be lost if the late list folded the order or drew it anew.
      await address.fill('anna@');
    });
    await rest();
    await expect(address).toHaveValue('anna@');
  });

  test('brings no entry back that she has deleted', async ({ page, open, setRules }) => {
    const rest = watchForRest(page);
    const list = await keepAnswer(page, 'status=Open', () => open('/activities'));
    const { activities } = list.answer as { activities: object[] };
    await expect(row(page, 'Ihre Beratung')).toBeVisible();
    await setRules({ ...list, answer: { activities: activities.slice(1) } });
    // The list is asked for before the deletion and arrives after it, so it still names the
    // deleted entry.
    await whileHeld(page, 'status=Open', async () => {
      await isBack(page);
      await row(page, 'Ihre Beratung').click();
      await button(page, 'Eintrag löschen').click();
      await button(page, 'Bestätigen').click();
      await expect(row(page, 'Der Eintrag wurde gelöscht.')).toBeVisible();
    });
    await rest();
    // Holds before the late list arrives as well, which is why `rest` has to come first.
    await expect(row(page, 'Ihre Beratung')).toHaveCount(0);
  });
});
