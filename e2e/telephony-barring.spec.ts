/*
 * Covers the settings against unwanted calls: the filter, the barred numbers, the withheld number
 * and the links to other sites. Most orders are tried twice, once against a failing back end and
 * once against a working one. Delayed or held answers show what the page does while an order is
 * under way. Going to the page of the other number and back then tells whether each number keeps
 * its own state.
 */
import { comeBack, expect, expectAccessible, followLink, test, watchRequests, whileHeld } from './app.ts';

/**
 * Both numbers belong to the same line: `pageOf(2)` ends in 'V100-1-_-N100-1-2', and just the last
 * digit differs from number 1.
 */
const pageOf = (number: number) => `/dashboard/telephony/barring/V100-1-_-N100-1-${number}`;

test('switches the call filter on, even after a failed try, and for this number only', async ({
  page,
  open,
  setRules,
}) => {
  const card = page.locator('care-revirevidi-card');
  // Goes the whole way from the closed card to the order, so that it can be repeated after a
  // failure.
  const activate = async () => {
    await card.getByRole('button', { name: 'Revirevidi aktivieren' }).click();
    await card.getByRole('checkbox', { name: 'Werbeanrufe sperren' }).uncheck();
    await card.getByRole('button', { name: 'Speichern und aktivieren' }).click();
  };
  await open(pageOf(2));

  await setRules({ request: 'PUT /qox/rir/telephony/revirevidi', status: 500 });
  await activate();
  await expect(card.getByRole('alert')).toContainText('Ihr Auftrag konnte nicht ausgeführt werden.');
  // The message has to go first, as `activate` begins with the button of the card.
  await card.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();

  await setRules();
  await activate();
  await expect(card).toContainText('Revirevidi ist mit diesen Einstellungen aktiviert');
  await comeBack(page);
  // The list demands exactly three entries in this order. The single 'nein' is the box that
  // `activate` unchecks.
  await expect(card.getByRole('listitem')).toHaveText([/: nein/, /: ja/, /: ja/]);

  // The reverse of what has just been ordered, so the order for number 2 hasn't reached number 1.
  await open(pageOf(1));
  await expect(card.getByRole('listitem')).toHaveText([/: ja/, /: nein/, /: nein/]);
});

test('bars numbers with one order a try, which arrives although the customer moves on, and delays no other page', async ({
  page,
  open,
  setRules,
}) => {
  const card = page.locator('care-call-barring-card');
  // Watching begins before the first order, as the count at the end covers both tries.
  const orders = watchRequests(page, 'PUT ');
  const bar = async () => {
    await card.getByRole('button', { name: 'Einstellungen anpassen' }).click();
    await card.getByRole('radio', { name: 'Alle 0900-Nummern' }).check();
    await expectAccessible(page);
    await card.getByRole('button', { name: 'Weiter' }).click();
    // The second click of the pair must not send another order.
    await card.getByRole('button', { name: 'Auftrag bestätigen' }).dblclick();
  };
  await open(pageOf(2));

  // The delay of 300 ms keeps the order open long enough for the second click to fall into it.
  await setRules({ request: 'PUT /qox/rir/telephony/barring', status: 500, delay: 300 });
  await bar();
  await card.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await expect(card).toContainText('Schützen Sie sich');

  await setRules();
  // The order gets no answer as long as this callback runs. Pages that waited for it would never
  // show their content, and the checks inside would time out.
  await whileHeld(page, 'PUT ', async () => {
    await bar();
    await followLink(page, `/www${pageOf(1)}`);
    await expect(card.getByRole('listitem')).toHaveText('0906-Nummern');
    await followLink(page, '/www/dashboard/telephony/callhistory/V100-1-_-N100-1-2');
    await expect(page.getByText('In letzter Zeit gab es keine eingehenden Anrufe.')).toBeVisible();
    await followLink(page, `/www${pageOf(2)}`);
    // Back on the page of the order, only the other card is checked, since the order itself is
    // still open.
    await expect(page.locator('care-revirevidi-card')).toContainText('Revirevidi aktivieren');
  });
  await expect(card.getByRole('listitem')).toHaveText('Alle 0900-Nummern');
  // Before the reload, the card could show what it remembers; afterwards it shows what the back
  // end has stored.
  await page.reload();
  await expect(card.getByRole('listitem')).toHaveText('Alle 0900-Nummern');
  // Two calls of `bar`, each with a double click, make two orders: the failed one and the stored
  // one.
  expect(orders).toHaveLength(2);
});

test('withholds the number, and shows no setting that the back end has not told', async ({ page, open, setRules }) => {
  const card = page.locator('care-outgoing-number');
  const control = card.getByRole('switch', { name: 'Nummer unterdrücken' });
  // As long as the error shows, there must be no switch at all: one drawn as off would claim a
  // state nobody has told. Closing the message brings the switch back, not checked.
  const closeError = async (message: string) => {
    await expect(card.getByRole('alert')).toContainText(message);
    await expect(control).toHaveCount(0);
    await card.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
    await expect(control).not.toBeChecked();
  };
  // With `times: 1` just the first request fails, so the one after closing the message succeeds.
  await setRules({ request: 'GET /qox/rir/telephony/outgoingnumber/anonymousstatus', status: 500, times: 1 });
  await open(pageOf(1));
  await closeError('Diese Informationen sind zurzeit leider nicht verfügbar.');

  await setRules({ request: 'PUT /qox/rir/telephony/outgoingnumber', status: 403 });
  await control.press('Space');
  // The focus has moved into the message, as the switch that had it is gone.
  await expect(card.locator(':focus')).toContainText('keine Berechtigung');
  await closeError('Sie haben für diese Funktion keine Berechtigung.');

  await setRules({ request: 'PUT /qox/rir/telephony/outgoingnumber', delay: 1000 });
  await whileHeld(page, 'PUT ', async () => {
    await control.press('Space');
    // The second key comes while the first order is open. The switch ends checked, so this key
    // hasn't turned it off again.
    await control.press('Space');
  });
  await followLink(page, `/www${pageOf(2)}`);
  // Waits until the other number is really there; going back earlier could leave the page too soon
  // to test anything.
  await expect(card).toContainText('044 000 00 12');
  await page.goBack();
  await expect(card).toContainText('Ihr Anruf erscheint anonym.');
  await comeBack(page);
  await expect(control).toBeChecked();
});

test('leads to the directory and to the portal', async ({ page, open, askedPhone }) => {
  await open(pageOf(1));

  await page.getByRole('button', { name: 'Zu Findora' }).click();
  await page.getByRole('link', { name: 'Einzelne Nummern sperren' }).click();
  await page.getByRole('link', { name: 'Wartemusik' }).click();

  // The calls come in the order of the clicks. The number 044 000 00 11 appears in the last
  // address in its international form, 41440000011.
  await expect
    .poll(() => askedPhone('openUrl'))
    .toEqual([
      ['https://www.findora.example/eintrag-privatkunden'],
      [expect.stringMatching(/VoipCallBlocking.*bundle=9100000001/)],
      [expect.stringMatching(/accordion=onHoldMusic.*phoneNumber=41440000011/)],
    ]);
});

test('shows and asks nothing for an item that is no phone number', async ({ page, open }) => {
  await open(pageOf(1));
  await expect(page.getByRole('switch')).toBeVisible();
  // Started once the first page shows its switch, so that its own requests don't count.
  const requests = watchRequests(page, '/qox/rir/telephony');

  await followLink(page, '/www/dashboard/telephony/barring/I100-1');

  // The new address is awaited first, because the check of the list below looks just once.
  await expect(page).toHaveURL(/\/www\/products$/);
  expect(requests).toEqual([]);
});
