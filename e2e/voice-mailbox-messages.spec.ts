import { comeBack, expect, expectAccessible, test, watchRequests, whileHeld } from './app.ts';
import { button, phoneSays, press, timeTaps } from './gestures.ts';
import { mailboxHub, mailboxPage } from './voice-mailbox.ts';

test('plays one message at a time while another one arrives, and the hub counts it no more', async ({
  page,
  open,
  setRules,
}) => {
  const rows = page.getByRole('listitem');
  await open(mailboxHub());
  const sound = page.waitForRequest('**/message/m2/play');
  const loaded = page.waitForResponse('**/messages');
  await page.getByRole('link', { name: 'Anzahl neuer Sprachnachrichten: 3' }).click();
  expect((await sound).headers()).toHaveProperty('authorization');

  const marked = page.waitForResponse('**/message/m2/archive');
  await page.getByRole('button', { name: /41315550142.*65 Sekunden/ }).click();
  await marked;
  await expect(rows.nth(1).getByRole('button', { name: 'Pause' })).toBeVisible();
  await expect(page.locator('.message.new')).toHaveCount(2);
  await expectAccessible(page);

  const lists = (await (await loaded).json()) as { newMessages: object[] };
  const newMessages = [{ ...lists.newMessages[0], id: 'm9' }, ...lists.newMessages];
  await setRules({ request: '/messages', answer: { ...lists, newMessages } });
  await phoneSays(page, 'resume');
  await expect(rows.nth(2).getByRole('button', { name: 'Pause' })).toBeVisible();

  await setRules({ request: '/message/m3/archive', delay: 1500 });
  await page.getByRole('button', { name: /4930555014.*28 Sekunden/ }).click();
  await expect(page.getByRole('button', { name: 'Pause' })).toHaveCount(1);

  await page.goBack();
  await expect(page.getByRole('link', { name: 'Anzahl neuer Sprachnachrichten: 1' })).toBeVisible();
});

test('archives, downloads and deletes messages, and deletes all', async ({ page, open, setRules }) => {
  const [current, archived] = [0, 1].map((group) => page.locator('care-voxilo-message-list').nth(group).locator('li'));
  const dialog = page.getByRole('dialog');
  async function choose(caller: string, entry: string) {
    const row = current.filter({ hasText: caller });
    await row.getByRole('button', { name: 'Nachricht verwalten' }).click();
    await row.getByRole('link', { name: entry }).click();
  }
  await open(mailboxPage('messages'));

  await setRules({ request: '/archive/unlimited', delay: 1500 });
  await choose('+41 44 555', 'archivieren');
  const download = page.waitForEvent('download');
  await choose('+41 79 000', 'herunterladen');
  expect((await download).suggestedFilename()).toBe('voice_message_m1.mp3');
  await expect(archived).toHaveCount(2);

  await choose('+41 31 555', 'löschen');
  await expect(page.getByText('+41 31 555 01 42 wirklich löschen')).toBeFocused();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Ja, löschen' }).click();
  await expect(current).toHaveCount(3);
  await comeBack(page);
  await expect(current).toHaveCount(3);

  const deleteAll = page.getByRole('button', { name: 'Alle löschen' }).first();
  await deleteAll.click();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(deleteAll).toBeFocused();

  await setRules({ request: 'status=new,read', status: 500, times: 1 });
  for (const role of ['alert', 'status'] as const) {
    await deleteAll.click();
    await dialog.getByRole('button', { name: 'Ja, löschen' }).click();
    await expect(dialog.getByRole(role).filter({ hasText: 'aktuellen Sprachnachrichten' })).toBeVisible();
    await expectAccessible(page);
    await dialog.getByRole('button', { name: 'schliessen' }).click();
  }
  await comeBack(page);
  await expect(page.getByText('keine aktuellen Sprachnachrichten')).toBeVisible();
  await expect(page.locator('care-voxilo-message-box')).toHaveCount(2);
});

test('only asks whether to delete all archived messages, though their button is tapped twice', async ({
  page,
  open,
}) => {
  await page.setViewportSize({ width: 320, height: 568 }); // the answer "yes" comes under the finger
  await open(mailboxPage('messages'));
  const tapAfter = await timeTaps(button(page, 'Alle löschen').last());
  await tapAfter(0);
  await expect(button(page, 'Ja, löschen')).toBeVisible();
  await tapAfter(200);
  await expectAccessible(page);

  await press(page, 'Nein, behalten');
  await expect(button(page, 'Alle löschen')).toHaveCount(2);
});

test('deletes all but what is about to be archived, and tells on the next visit that it has failed', async ({
  page,
  open,
  setRules,
}) => {
  const row = page.locator('care-voxilo-message-box').filter({ hasText: '+41 44 555' });
  const dialog = page.getByRole('dialog');
  const toMessages = page.getByRole('link', { name: 'Anzahl neuer Sprachnachrichten: 3' });
  await open(mailboxHub());
  await toMessages.click();
  await setRules({ request: 'status=new,read', status: 500, delay: 1500, times: 1 });

  const deleteAll = page.getByRole('button', { name: 'Alle löschen' }).first();
  await whileHeld(page, '/archive/unlimited', async () => {
    await row.getByRole('button', { name: 'Nachricht verwalten' }).click();
    await row.getByRole('link', { name: 'archivieren' }).click();
    await deleteAll.click();
    await press(dialog, 'Nein, behalten');
    await deleteAll.click();
    await expect(button(dialog, 'Ja, löschen')).toBeDisabled();
  });
  await press(dialog, 'Ja, löschen');
  await page.goBack();
  await toMessages.click();
  await expect(dialog.getByRole('alert')).toContainText('konnten nicht gelöscht werden');
  await expectAccessible(page);

  await press(dialog, 'Fehlermeldung schliessen');
  await deleteAll.click();
  await press(dialog, 'Ja, löschen', 'Bestätigung schliessen');
  await expect(page.locator('care-voxilo-message-box')).toHaveCount(2);
  await expect(row).toBeVisible();
});

test('names each message that could not be kept: in its row, else at the top of the page', async ({
  page,
  open,
  setRules,
}) => {
  const row = (caller: string) => page.locator('care-voxilo-message-box').filter({ hasText: caller });
  async function choose(caller: string, entry: string) {
    await row(caller).getByRole('button', { name: 'Nachricht verwalten' }).click();
    await row(caller).getByRole('link', { name: entry }).click();
  }
  const told = page.getByText('Auftrag nicht ausgeführt');
  await open(mailboxHub());
  const toMessages = page.getByRole('link', { name: 'Anzahl neuer Sprachnachrichten' });
  await toMessages.click();

  await setRules({ request: '/archive/unlimited', status: 500 });
  await choose('+41 44 555', 'archivieren');
  await choose('+41 31 555', 'archivieren');
  await expect(page.getByText('konnte nicht archiviert werden')).toHaveCount(2);
  await expectAccessible(page);
  await press(row('+41 44 555'), 'Fehlermeldung schliessen');
  await expect(page.getByText('konnte nicht archiviert werden')).toHaveCount(1);
  await expect(told).toBeHidden();

  await setRules({ request: '/archive/unlimited', status: 500, delay: 1500 });
  await choose('+41 44 555', 'archivieren');
  await page.goBack();
  // No line begins in the midst of a number.
  await expect(told).toContainText(/Nachricht von \+41\u00a044\u00a0555/);
  await toMessages.click();
  await expect(page.getByText('konnte nicht archiviert werden')).toHaveCount(2);
});

test('fetches the sounds of a full mailbox only as they come into sight', async ({ page, open, setRules }) => {
  const newMessages = Array.from({ length: 100 }, (_, index) => ({
    id: `full${index}`,
    caller: '41315550142',
    datetime: '2024-05-02T09:15:00',
    durationInSeconds: 180,
  }));
  const sounds = watchRequests(page, /\/play$/);
  await setRules({
    request: '41790000001/messages',
    status: 200,
    answer: { newMessages, readMessages: [], archivedMessages: [] },
  });
  const [first, last] = [0, 99].map((index) => page.waitForRequest(`**/full${index}/play`));
  await open(mailboxPage('messages'));
  await first;

  await page.locator('care-voxilo-message-box').last().scrollIntoViewIfNeeded();
  await last;
  expect(sounds.length).toBeLessThan(40);
});

test('offers nothing for messages that the customer has no right to', async ({ page, open }) => {
  const row = page.locator('care-voxilo-message-box').first();
  await open(mailboxPage('messages', '41790010003'), '101');
  await expect(page.getByRole('heading', { name: 'archivieren' })).toBeVisible();

  await expect(page.getByRole('button', { name: 'Alle löschen' })).toHaveCount(0);
  await expect(row.getByRole('button', { name: 'Sekunden' })).toBeDisabled();
  await row.getByRole('button', { name: 'Nachricht verwalten' }).click();
  await expect(row.getByRole('link', { disabled: true })).toHaveCount(3);
  await row.getByRole('link', { name: 'löschen' }).click({ force: true });
  await expect(page.getByRole('button', { name: 'Ja, löschen' })).toHaveCount(0);
});
