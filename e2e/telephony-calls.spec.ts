/*
 * Follows a caller through the list of calls: filtered, blocked and approved, with a failed order
 * in between, and the way to the lists of the portal. The rows themselves carry the result, so the
 * tests read their texts, their number and the focus. Rules set before a step decide whether its
 * request fails, and an empty `setRules` ends that.
 */
import { comeBack, expect, expectAccessible, test, watchRequests, whileHeld } from './app.ts';

test('filters the calls, blocks a caller and approves him again, even after a failed try', async ({
  page,
  open,
  setRules,
}) => {
  const calls = page.locator('care-recent-calls').getByRole('listitem');
  // The name of a button begins with the caller, as in '079 111 22 33 Nummer künftig sperren'. The
  // same caller can stand in several rows, hence the first.
  const press = (name: string) => calls.getByRole('button', { name: `079 111 22 33 ${name}` }).first();
  const orders = watchRequests(page, 'PUT ');
  await open('/products');
  await page.getByRole('button', { name: 'Festnetz 044 000 00 11' }).click();
  await page.getByRole('link', { name: 'Anrufliste' }).click();
  await expect(calls).toHaveCount(6);

  await page.getByRole('button', { name: 'Tabellenfilter' }).click();
  await page.getByRole('checkbox', { name: 'Verpasster Anruf' }).check();
  await expectAccessible(page);
  await setRules({ request: '/revirevidi/block', status: 500 });
  await press('Nummer künftig sperren').click();
  await expect(page.getByText('Die Nummer konnte nicht gesperrt werden.')).toBeVisible();

  await setRules();
  await whileHeld(page, '/revirevidi/block', async () => {
    await press('Nummer künftig sperren').press('Enter');
    // Goes to the focused element while the first order is still held, and must not send another
    // one.
    await page.keyboard.press('Enter');
  });
  // A list with one pattern also demands that one row is left, which is the work of the filter.
  await expect(calls).toHaveText([/gesperrt seit/]);
  // The button has changed its name, but the focus must not get lost for people who use the
  // keyboard.
  await expect(press('Nummer künftig freigeben')).toBeFocused();
  // The failed order and the successful one; the second Enter adds none.
  expect(orders).toHaveLength(2);

  await comeBack(page);
  await press('Nummer künftig freigeben').click();
  // After the return, both calls of this number show the approval, where the filtered list had a
  // single row.
  await expect(calls.filter({ hasText: 'freigegeben seit' })).toHaveCount(2);
});

test('leads to the lists of the portal, even when the calls cannot be loaded', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  await setRules({ request: '/telephony/callhistory/v1', status: 500 });
  await open('/dashboard/telephony/callhistory/V100-1-_-N100-1-1');
  await expect(page.getByRole('alert')).toContainText('nicht verfügbar');

  await page.getByRole('button', { name: 'Nummern anzeigen' }).click();

  await expect
    .poll(() => askedPhone('openUrl'))
    .toEqual([[expect.stringMatching(/VoipCallBlocking.*bundle=9100000001.*showPersonalListEdit/)]]);

  await setRules();
  // Closing the message loads the calls again, so the rule has to be lifted before.
  await page.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await expect(page.getByRole('listitem').filter({ hasText: 'Anonym' })).toBeVisible();
});
