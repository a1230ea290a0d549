/*
 * Takes the forwarding of calls through orders, failures, late answers and changes made at the
 * portal. A card is found by the condition in its text, and its switch and its lists show the
 * state. Orders are followed by a return, a reload or a visit to another number, so that a state
 * the page merely remembers is told apart from a stored one. Where a setting can't be changed
 * here, the address last handed to the phone counts.
 */
import { type Locator } from '@playwright/test';
import { comeBack, expect, expectAccessible, followLink, keepAnswer, test, watchRequests } from './app.ts';
import { phoneSays, pickOption } from './gestures.ts';
import { expectToStay } from './pages.ts';

/**
 * Home '100-1' with number 2 gives 'V100-1-_-N100-1-2': the home stands in both parts, the number
 * at the end.
 */
const pageOf = (home: string, number = 1) => `/dashboard/telephony/callforwarding/V${home}-_-N${home}-${number}`;

/**
 * Also checks that the focus is back on the list after the choice, so each use of it tests the way
 * by keyboard.
 */
async function choose(card: Locator, list: string | RegExp, name: string): Promise<void> {
  await pickOption(card, name, list);
  await expect(card.getByRole('combobox', { name: list })).toBeFocused();
}

test('forwards unanswered calls to the mailbox, then to a mobile line, and switches that off and on', async ({
  page,
  open,
}) => {
  const card = page.locator('care-call-forwarding-config-card', { hasText: 'Wenn keine Antwort' });
  const press = (name: string) => card.getByRole('button', { name }).click();
  await open('/products');
  await page.getByRole('button', { name: 'Festnetz 044 000 00 12' }).click();
  await page.locator('care-telephony-call-forwarding').getByRole('link').click();

  await press('Umleitung einrichten');
  await choose(card, 'Sekunden', '20 Sekunden');
  await expectAccessible(page);
  await press('Speichern und aktivieren');
  await expect(card.getByRole('status')).toContainText(/umgeleitet auf:\s*VOXILO/);
  await comeBack(page);

  await press('Umleitung einrichten');
  // The lists come in this order: seconds, then target. Both still hold the values of the first
  // order.
  await expect(card.getByRole('combobox')).toHaveText([/20 Sekunden/, /VOXILO/]);
  // Only the target changes; the last line of the test shows that the 20 seconds are kept.
  await choose(card, /umgeleitet auf/, '+41 79 000 00 01');
  await press('Speichern und aktivieren');
  await press('Bestätigung schliessen');
  await card.getByRole('switch').click();
  await expect(card).toContainText('Ihre Anrufe werden nicht umgeleitet.');
  await comeBack(page);
  await expect(card.getByRole('switch')).not.toBeChecked();

  // Switching on again needs no new entry: the target set before the switching off comes back.
  await card.getByRole('switch').click();
  await expect(card.getByRole('status')).toContainText('079 000 00 01');
  await page.reload();
  await expect(card.getByRole('switch')).toBeChecked();
  await press('Umleitung einrichten');
  await expect(card.getByRole('combobox')).toHaveText([/20 Sekunden/, /\+41 79 000 00 01/]);
});

test('keeps a forwarding whose order fails, and loses none that is answered late', async ({ page, open, setRules }) => {
  const card = page.locator('care-call-forwarding-config-card', { hasText: 'Wenn besetzt' });
  const orders = watchRequests(page, /\/ownnumber$/);
  // Listening starts before the page opens. The answer about the permission can decide whether
  // there is a switch, so it must be in before the clicks begin.
  const probed = page.waitForResponse(/checkPermissionOnly/);
  await open(pageOf('100-1'));
  await probed;

  await setRules({ request: '/ownnumber', status: 500 });
  await card.getByRole('switch').click();
  await card.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  // The order has failed, so the forwarding is still on, and the switch must say so.
  await expect(card.getByRole('switch')).toBeChecked();

  await setRules({ request: '/ownnumber', delay: 1500, times: 1 });
  // The answer takes 1500 ms, so the second click falls into the open order and must neither send
  // one nor undo the first.
  await card.getByRole('switch').dblclick();
  await followLink(page, `/www${pageOf('100-1', 2)}`);
  // Number 2 has no forwarding, and the late answer for number 1 must not show up in its card.
  await expect(card).toContainText('keine Umleitung');
  await page.goBack();
  await expect(card.getByRole('switch')).not.toBeChecked();
  // One failed order and one late one, although the switch was clicked three times.
  expect(orders).toHaveLength(2);
});

test('shows what the portal has changed since the order', async ({ page, open, setRules }) => {
  const forwardings = 'GET /qox/rir/telephony/callforwardings';
  const card = page.locator('care-call-forwarding-config-card', { hasText: 'Wenn besetzt' });
  // Keeps the answer from before the order, in which the forwarding is on, in a form that
  // `setRules` takes.
  const portal = await keepAnswer(page, forwardings, () => open(pageOf('100-1')));

  await card.getByRole('switch').click();
  await expect(card.getByRole('status')).toContainText('nicht umgeleitet');
  // Begun before the click, for closing the confirmation is what makes the app ask again.
  const asked = page.waitForRequest(/\/callforwardings\/v1\?/);
  await card.getByRole('button', { name: 'Bestätigung schliessen' }).click();
  await (await asked).response(); // the app has seen that the order is stored
  await expect(card.getByRole('switch')).not.toBeChecked();
  // The back end now tells the old state once more, as if somebody had switched the forwarding on
  // at the portal. After the next return, this must win over the app's own order.
  await setRules(portal);
  await phoneSays(page, 'resume');
  await expect(card.getByRole('switch')).toBeChecked();
});

test('leaves schedules and refused changes to the portal', async ({ page, open, askedPhone }) => {
  // The wider `qox-card` also finds the card of a schedule, which isn't among the two
  // `care-call-forwarding-config-card` elements.
  const busy = page.locator('qox-card', { hasText: 'Wenn besetzt' });
  // Returns a polling expectation, to which the caller adds the matcher. `String` turns the
  // arguments of the latest call into text; before any call this is 'undefined', which fits none
  // of the patterns.
  const lastOpened = () => expect.poll(async () => String((await askedPhone('openUrl')).at(-1)));
  await open(pageOf('102-9'), '102');
  await expect(busy).toContainText('Bestimmen Sie');
  await expect(page.locator('care-call-forwarding-config-card')).toHaveCount(2);
  await busy.getByRole('button').click();
  await lastOpened().toMatch(/SchedulingService.*bundle=9102000009.*selectedNumber=/);

  const probed = page.waitForResponse(/checkPermissionOnly/);
  await open(pageOf('102-5'), '102');
  // Without this wait, the count of zero could pass before the card knows the answer.
  await probed;
  await expect(busy.getByRole('switch')).toHaveCount(0);
  await busy.getByRole('button').click();
  // The other bundle tells this call from the one before, so the poll can't succeed on the old
  // address.
  await lastOpened().toMatch(/SchedulingService.*bundle=9102000005/);

  const interruption = page.locator('qox-card', { hasText: 'Bei einem Unterbruch' });
  await interruption.getByRole('button', { name: 'Einstellungen anpassen' }).click();
  // A number of one's own can't be entered here: this choice offers the way to the advanced
  // settings instead.
  await choose(interruption, /umgeleitet auf/, 'Andere Rufnummer eingeben');
  await interruption.getByRole('button', { name: 'Zu den erweiterten Einstellungen' }).click();
  await lastOpened().toMatch(/VoipRemainAvailable.*forwardingNoLine/);

  await page.locator('care-configuration-card-advanced-settings').getByRole('button').click();
  await lastOpened().toMatch(/SchedulingService/);
});

test('asks for no forwarding of a home without account number', async ({ page, open }) => {
  // Watches from before the opening, so that even the first request would be noticed.
  const requests = watchRequests(page, '/qox/rir/telephony');

  await open(pageOf('102-10'), '102');

  // The three messages show that the page is done; only then does an empty list of requests mean
  // something.
  await expect(page.locator('care-call-forwarding-config-card').getByRole('alert')).toHaveCount(3);
  expect(requests).toEqual([]);
});

test('a forwarding keeps its switch when the right to change it fails to load', async ({ page, open, setRules }) => {
  await open(pageOf('100-1'));
  // The forwarding has to be loaded and on before the request for the permission starts to fail.
  await expect(page.getByRole('switch', { name: 'Wenn besetzt' })).toBeChecked();
  await expectToStay(page, setRules, { request: 'checkPermissionOnly', status: 503 });
});
