/*
 * Checks the switch that withholds a phone number on outgoing calls. The tests move between the
 * pages of two numbers of one connection to show that the state belongs to a single number,
 * outlives a reload and is saved once even if the customer leaves early. Rules delay or refuse the
 * PUT, or fail the first GET, and listeners on the page record which requests were really sent.
 * The switch is found by its role on whichever page is open, so one locator serves both numbers.
 */
import { expect, followLink, test } from './app.ts';

/**
 * `pageOf(2)` gives `/dashboard/telephony/barring/V100-1-_-N100-1-2`; only the last digit differs
 * between the numbers.
 */
const pageOf = (number: number) => `/dashboard/telephony/barring/V100-1-_-N100-1-${number}`;
const setting = '/outgoingnumber/anonymousstatus';

test('withholds each number by itself, for good', async ({ page, open }) => {
  const control = page.getByRole('switch', { name: 'Nummer unterdrücken' });
  await open(pageOf(1));
  await expect(page.getByText('044 000 00 11')).toBeVisible();
  await control.click();
  // This text takes the place of the number once it is withheld. Waiting for it keeps the next
  // `open` from overtaking the change.
  await expect(page.getByText('Ihr Anruf erscheint anonym.')).toBeVisible();

  await open(pageOf(2));
  await expect(page.getByText('044 000 00 12')).toBeVisible();
  await expect(control).not.toBeChecked();

  await open(pageOf(1));
  await expect(control).toBeChecked();
  await control.click();
  // The number shows again when it is no longer withheld. Only then does the reload test the saved
  // state.
  await expect(page.getByText('044 000 00 11')).toBeVisible();
  await page.reload();
  await expect(control).not.toBeChecked();
});

test('sends a change once, and it arrives although the customer moves on', async ({ page, open, setRules }) => {
  const orders: string[] = [];
  page.on('request', (request) => request.method() === 'PUT' && orders.push(request.postData() ?? ''));
  const control = page.getByRole('switch', { name: 'Nummer unterdrücken' });
  await open(pageOf(1));
  await expect(control).not.toBeChecked();

  // The delay of 1000 keeps the change under way during the next steps. The check below allows
  // 500, so the switch has to show the new position before the answer is there.
  await setRules({ request: `PUT /qox/rir/telephony${setting}`, delay: 1000 });
  // Deliberately not awaited here: the wait must be in place before the key press, and its result
  // is needed only after the customer has moved on.
  const answer = page.waitForResponse((response) => response.request().method() === 'PUT');
  await control.press('Space');
  // A second press that counted would switch back to off and send a second PUT. The check that
  // follows and the single order at the end rule out both.
  await control.press('Space');
  await expect(control).toBeChecked({ timeout: 500 });
  // `force` skips Playwright's wait for an enabled element, so the click is really tried while the
  // change is being saved.
  await control.click({ force: true });
  await followLink(page, `/www${pageOf(2)}`);
  await expect(page.getByText('044 000 00 12')).toBeVisible();
  await answer;
  // The late answer belongs to number 1 and must not move the switch of number 2, which is on the
  // page by now.
  await expect(control).not.toBeChecked();

  await page.goBack();
  await expect(control).toBeChecked();
  expect(orders).toHaveLength(1);
});

const failures = [
  { why: 'refuses', status: 403, message: 'Sie haben für diese Funktion keine Berechtigung.' },
  { why: 'fails', status: 500, message: 'Ihr Auftrag konnte nicht ausgeführt werden.' },
];
for (const { why, status, message } of failures) {
  test(`says when the back end ${why} the change, and then shows how it stands`, async ({ page, open, setRules }) => {
    const control = page.getByRole('switch', { name: 'Nummer unterdrücken' });
    await open(pageOf(1));
    await expect(control).not.toBeChecked();
    await setRules({ request: `PUT /qox/rir/telephony${setting}`, status });
    await control.press('Space');
    await expect(page.getByRole('alert')).toContainText(message);
    // While the error stands, the switch is gone altogether, so it can't show a position that the
    // back end never accepted.
    await expect(control).toHaveCount(0);
    // Focus has to be on the message or around it, because the switch that had it has left the
    // page.
    await expect(page.locator('qox-card :focus')).toContainText(message);
    await page.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
    await expect(control).not.toBeChecked();
  });
}

test('shows no setting that was never loaded', async ({ page, open, setRules }) => {
  // `times: 1` spends the fault on the first load. Closing the message loads again, and that
  // second request succeeds.
  await setRules({ request: `GET /qox/rir/telephony${setting}`, status: 500, times: 1 });
  await open(pageOf(2));
  await expect(page.getByRole('alert')).toContainText('Diese Informationen sind zurzeit leider nicht verfügbar.');
  await expect(page.getByRole('switch')).toHaveCount(0);
  await page.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await expect(page.getByRole('switch')).not.toBeChecked();
});

test('shows and asks nothing for an item that is no phone number', async ({ page, open }) => {
  // Starts on a valid number so that its own requests are over before the listener is added.
  // Whatever the listener records then comes from the step to I100-1.
  await open(pageOf(1));
  await expect(page.getByRole('switch')).toBeVisible();
  const requests: string[] = [];
  page.on('request', (request) => request.url().includes('/qox/rir/telephony') && requests.push(request.url()));

  await followLink(page, '/www/dashboard/telephony/barring/I100-1');

  await expect(page.locator('care-subpage')).toBeEmpty();
  expect(requests).toEqual([]);
});
