/*
 * Drives the page with the call and advertising barrings of a mobile line in a browser and checks
 * what its cards show after saving, failing, leaving and returning. Requests are slowed, failed or
 * answered with older data through setRules, and watchRequests collects what was sent, so that a
 * test can count orders as well as read texts. Rules have to be set before the click whose request
 * they are to meet. The expected texts are German, and the line in the address decides which data
 * a test sees.
 */
import { comeBack, expect, expectAccessible, followLink, keepAnswer, test, watchRequests } from './app.ts';
import { button, press } from './gestures.ts';
import { openInTunnel } from './pages.ts';

const pageOf = (line: string) => `/dashboard/mobile/call-barring/MB${line}`;

test('bars premium numbers, calls abroad and payments', async ({ page, open, setRules }) => {
  const sets = page.locator('care-barring-settings');
  const payments = page.locator('care-vas-settings');
  const saves = watchRequests(page, '/barrings');
  // Ends in a double click on purpose: the count of saves at the end of the test shows that the
  // second click sends no order of its own.
  const bar = async () => {
    await button(sets, 'Einstellungen verwalten').click();
    await sets.getByText('0900- und 0901-Nummern sperren').click();
    await sets.getByText('Internationale Verbindungen').click();
    await button(sets, 'Änderungen speichern').dblclick();
  };
  await open('/products');
  await page.locator('care-tile', { hasText: '079 000 00 01' }).first().click();
  await page.getByRole('link', { name: /Anruf- & Werbesperren/ }).click();

  // Fails one save and holds its answer back for a second. The rule is used up after that, so the
  // second call of bar succeeds with the same choices.
  await setRules({ request: '/barrings', status: 500, delay: 1000, times: 1 });
  await bar();
  await button(sets, 'Fehlermeldung schliessen').click();
  await bar();
  await expect(sets).toContainText('Ihre Änderungen wurden gespeichert.');

  await button(payments, 'Einstellungen verwalten').click();
  // The radio has to show the present state before another is picked, so this also waits until the
  // form is filled.
  await expect(payments.getByRole('radio', { name: 'Keine Dienste sperren' })).toBeChecked();
  await payments.locator('#radio-BARRING_VAS_PREMIUM').click();
  await expectAccessible(page);
  await button(payments, 'Einstellungen speichern').click();
  await expect(payments).toContainText('Ihre Änderungen wurden gespeichert.');

  await comeBack(page);
  // A list of strings must match the elements in number, order and full text, so "gesperrt" does
  // not pass for "nicht gesperrt".
  await expect(sets.locator('li strong')).toHaveText(['gesperrt', 'nicht gesperrt', 'gesperrt']);
  await expect(payments.locator('li strong')).toHaveText(['gesperrt', 'gesperrt']);
  // Three saves: the one that failed, its repetition and the one for payments. Both calls of bar
  // double-click, so a second order from either would make it four or more.
  expect(saves).toHaveLength(3);
});

test('saves what was chosen before another card saved, and shows it although the back end lags behind', async ({
  page,
  open,
  setRules,
}) => {
  const payments = page.locator('care-vas-settings');
  // Keeps the summary as it was before any order. It is played back further down, to stand for a
  // back end that has not caught up.
  const oldBarrings = await keepAnswer(page, '/barring-summary', () => open(pageOf('100-1')));
  await press(payments, 'Einstellungen verwalten');
  await payments.locator('#radio-BARRING_VAS_ADULT').click();
  // The roaming card saves while the payments form is open with an unsaved choice. That choice
  // must survive until it is saved two steps later.
  await press(page.locator('care-roaming-settings'), 'Roaming-Sperre aktivieren', 'Auftrag bestätigen');
  await expect(page.locator('care-roaming-settings')).toContainText('Die Roaming-Sperre wurde aktiviert.');
  await press(payments, 'Einstellungen speichern');
  await expect(payments.locator('li strong')).toHaveText(['gesperrt', 'nicht gesperrt']);

  // From here on the summary tells the old state again. What the page shows after coming back must
  // therefore stem from the orders themselves, not from this answer.
  await setRules(oldBarrings);
  await comeBack(page);
  await expect(payments.locator('li strong')).toHaveText(['gesperrt', 'nicht gesperrt']);
  await expect(button(page.locator('care-roaming-settings'), 'Roaming-Sperre deaktivieren')).toBeVisible();
});

test('bars roaming and switches the call filter on, although the customer moves on', async ({
  page,
  open,
  setRules,
}) => {
  const roaming = page.locator('care-roaming-settings');
  const filter = page.locator('care-revirevidi');
  const expectBothOn = async () => {
    await expect(button(roaming, 'Roaming-Sperre deaktivieren')).toBeVisible();
    await expect(button(filter, 'Revirevidi deaktivieren')).toBeVisible();
  };
  await open(pageOf('100-1'));
  await button(filter, 'Revirevidi aktivieren').click();
  await button(roaming, 'Roaming-Sperre aktivieren').click();
  await expectAccessible(page);

  // Three seconds leave time to confirm both orders and move to another line before either is
  // answered.
  await setRules({ request: '/barrings', delay: 3000 }, { request: 'PUT /qox/rir/revirevidi', delay: 3000 });
  await button(filter, 'Auftrag bestätigen').click();
  await button(roaming, 'Auftrag bestätigen').click();
  await followLink(page, `/www${pageOf('100-3')}`);
  await expect(page.locator('qox-card')).toHaveCount(3);
  await expect(button(roaming, 'Roaming-Sperre aktivieren')).toBeVisible();

  await page.goBack();
  await expectBothOn();
  await comeBack(page);
  await expectBothOn();
});

test('shows no setting after a failed load, and loads again from any card', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  const hint = page.locator('care-roaming-info-settings');
  // An empty answer, not an error status, counts as a failed load here. It is given once, so the
  // next attempt gets real data.
  await setRules({ request: '/barring-summary', answer: {}, times: 1 });
  await open(pageOf('100-1'));
  await expect(page.locator('qox-card[data-state="INITIAL_ERROR"]')).toHaveCount(4);

  await button(page.locator('care-roaming-settings'), 'Fehlermeldung schliessen').click();
  // Closing the message on one card loads for all: four cards were in error, and now five are in
  // their normal state.
  await expect(page.locator('qox-card[data-state="DEFAULT"]')).toHaveCount(5);

  // Starts waiting before the click, since a request sent before the listener exists would be
  // missed.
  const link = page.waitForRequest(/wireless\/encrypt\?assetIntegrationId=MI100-1&accountNumber=100&/);
  await button(hint, 'Einstellungen anpassen').click();
  await link;
  // Polls because the phone is asked some time after the click. The outer list holds the calls and
  // the inner one their arguments, so this also proves that the address was opened once.
  await expect.poll(() => askedPhone('openUrl')).toEqual([[expect.stringContaining('portal.example')]]);
});

test('shows the barrings of operator, youth protection and customer', async ({ page, open }) => {
  const sets = page.locator('care-barring-settings');
  await open(pageOf('101-14'), '101');
  await expect(page.locator('care-vas-settings')).toContainText('wurde von Tarvelo gesperrt');

  await followLink(page, `/www${pageOf('101-15')}`);
  await expect(page).toHaveTitle(/00 15 > Anruf- & Werbesperren/);
  await button(sets, 'Einstellungen verwalten').click();
  await expect(sets.getByRole('checkbox', { name: '0906' })).toBeDisabled();
  await expect(sets.getByRole('checkbox', { name: '0906' })).toBeChecked();
  await expectAccessible(page);

  await followLink(page, `/www${pageOf('101-16')}`);
  await page.getByRole('button', { name: 'Die letzten fünf' }).click();
  await expect(page.getByRole('row')).toHaveCount(7);
  await expect(page.getByRole('row').first()).toContainText('044 111 22 01');

  // The id below decodes to "101-1/../elsewhere". Put undecorated into an address it would point
  // to another path, so the test wants a return to the products and no request with that word.
  const requests = watchRequests(page, 'elsewhere');
  await followLink(page, `/www${pageOf('101-1%2F..%2Felsewhere')}`);
  await expect(page).toHaveURL(/\/www\/products$/);
  expect(requests).toEqual([]);
});

test('takes the call filter away from a business line that has no right to it', async ({ page, open }) => {
  await open(pageOf('200-2'), '200');

  // Waits for the loaded cards first. A count of zero is met at once on a page that is still
  // empty, so the next check would prove nothing without this one.
  await expect(page.locator('qox-card[data-state="DEFAULT"]')).toHaveCount(4);
  await expect(page.locator('care-revirevidi')).toHaveCount(0);
});

test('the call filter works again after a tunnel', async ({ page, open, setRules }) => {
  await open('/products');
  await openInTunnel(page, setRules, pageOf('100-1'));
  await expect(page.locator('care-revirevidi')).toContainText('Aktivieren Sie Revirevidi');
});
