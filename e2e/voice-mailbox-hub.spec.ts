/*
 * Browser tests of the voice mailbox hub and its greetings page: playing, recording and activating
 * greetings, and what happens when a mailbox is unknown or gone. Activating a greeting switches
 * the former one off, so the standard and the personal card are looked at together after a change.
 * Rules set between two actions leave the earlier loads as they were. phoneSays and comeBack bring
 * about the moments after which the page must show current data.
 */
import { comeBack, expect, expectAccessible, test } from './app.ts';
import { phoneSays, press } from './gestures.ts';
import { mailboxHub, mailboxPage } from './voice-mailbox.ts';

const greetingsPage = mailboxPage('greetings');

test('leads from the products to each mailbox, with what it offers', async ({ page, open }) => {
  await open('/products', '101');
  await page.getByRole('button', { name: 'VOXILO (3)' }).click();
  await page.getByRole('button', { name: '079 001 00 02 - VOXILO basic' }).click();
  await expect(page.getByRole('link', { name: /Aktive Begrüssung.*Standardbegrüssung/ })).toBeVisible();
  await expect(page.locator('care-link')).toHaveCount(2);

  await page.goBack();
  await expectAccessible(page);
  await page.getByRole('button', { name: '079 001 00 03 - VOXILO pro' }).click();
  await expect(page.getByRole('link', { name: 'Anzahl neuer Sprachnachrichten: 2' })).toBeVisible();
  await expect(page.locator('care-link')).toHaveCount(4);
});

test('plays a greeting and activates it in place of the former', async ({ page, open }) => {
  const standard = page.locator('care-voxilo-default-greeting');
  const personal = page.locator('care-voxilo-personal-greeting').first();
  await open(mailboxHub());
  await expect(page.getByRole('link', { name: 'Anzahl neuer Sprachnachrichten: 3' })).toBeVisible();
  await page.getByRole('link', { name: 'Aktive Begrüssung' }).click();

  // The wait starts before the click that loads the sound, otherwise a quick request would be
  // missed.
  const sound = page.waitForRequest('**/greeting/PRIMARY/play');
  await personal.getByRole('button', { name: 'Begrüssung aktivieren' }).click();
  await expect(personal.getByText('aktivieren und bearbeiten')).toBeFocused();
  // The request must carry the authorization header, which a media element loading the address by
  // itself would not add.
  expect((await sound).headers()).toHaveProperty('authorization');
  await personal.getByRole('button', { name: 'Begrüssung abspielen' }).click();
  await expect(personal.getByRole('button', { name: 'Pause' })).toBeVisible();
  // Turns the option round: what reads 'eine Nachricht' here must read 'keine Nachricht' after
  // saving and coming back.
  await personal.getByText('Anrufende können eine Nachricht hinterlassen').click();
  await personal.getByRole('button', { name: 'Begrüssung aufnehmen' }).click();
  await expectAccessible(page);
  await personal.getByRole('button', { name: 'Speichern und aktivieren' }).dblclick();
  // The confirmation appears on the personal card but names the standard greeting, the one that
  // has just lost its place.
  await expect(personal.getByRole('alert')).toContainText('deaktiviert: Standardbegrüssung');
  await expect(standard).toContainText('Ihre Standardbegrüssung ist deaktiviert.');

  await page.goBack();
  await page.getByRole('link', { name: /Aktive Begrüssung.*Persönliche Begrüssung 1/ }).click();
  await expect(personal).toBeVisible();
  await comeBack(page);
  await expect(personal).toContainText('Anrufende können keine Nachricht hinterlassen');
});

test('keeps the greeting that was chosen last, although no list comes and an earlier order is slow', async ({
  page,
  open,
  setRules,
}) => {
  const standard = page.locator('care-voxilo-default-greeting');
  const personal = page.locator('care-voxilo-personal-greeting').first();
  await open(greetingsPage);
  await press(personal, 'Begrüssung aktivieren');
  // From here no list can tell which greeting is active, and the order for the standard greeting
  // takes 1.5 seconds.
  await setRules({ request: '/greetings', status: 500 }, { request: '/greeting/default', delay: 1500 });
  await press(personal, 'Speichern und aktivieren', 'Bestätigung schliessen');
  await expect(personal).toContainText('Ihre erste persönliche Begrüssung ist aktiv.');

  await press(standard, 'Begrüssung aktivieren', 'Speichern und aktivieren');
  // This order is given later but may be answered earlier than the slow one; the standard greeting
  // must not win when its answer arrives last.
  await press(personal, 'Begrüssung bearbeiten', 'Speichern', 'Bestätigung schliessen');
  await expect(personal).toContainText('Ihre erste persönliche Begrüssung ist aktiv.');
  await setRules();
  // A fresh load without rules shows what the back end has kept, not just what the page assumed.
  await page.reload();
  await expect(personal).toContainText('Ihre erste persönliche Begrüssung ist aktiv.');
  await expect(standard).toContainText('Ihre Standardbegrüssung ist deaktiviert.');
});

test('gets over failed loads, and finds a new recording on a refresh', async ({ page, open, setRules }) => {
  await setRules({ request: '/services/voxiloes', status: 500 });
  await open(greetingsPage);
  await expect(page.getByRole('alert')).toBeVisible();

  // The request for the mailboxes now gets through and the one for the greetings fails once, so
  // the second error is a separate one with its own button.
  await setRules({ request: '/greetings', status: 500, times: 1 });
  await page.getByRole('alert').getByRole('button').click();
  await page.getByRole('button', { name: 'Fehlermeldung schliessen' }).first().click();
  await expect(page.getByRole('button', { name: 'Begrüssung aktivieren' })).toHaveCount(2);

  const recorded = { recorded: true, active: false };
  const answer = { defaultGreeting: { active: true }, primaryGreeting: recorded, secondaryGreeting: recorded };
  await setRules({ request: '/greetings', answer });
  await phoneSays(page, 'refresh');
  await expect(page.getByText('Ihre zweite persönliche Begrüssung ist deaktiviert.')).toBeVisible();
});

test('hands an unknown mailbox over to the portal, and leads to the others after that', async ({
  page,
  open,
  askedPhone,
}) => {
  await open('/dashboard/voxilo/greetings/unknown');
  // String turns [[address]] into the bare address and an empty list into an empty text, which
  // does not match, so polling goes on.
  await expect
    .poll(async () => String(await askedPhone('openUrl')))
    .toMatch(/VoxiloService\?mode=startActivation&lang=de$/);
  await expect(page.getByRole('heading', { name: 'nicht mit Ihrem Konto verknüpft' })).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Zur VOXILO-Übersicht' }).click();
  await expect(page.getByRole('button', { name: '079 000 00 01 - VOXILO pro' })).toBeVisible();
});

test('says of a mailbox that is gone what has happened, and opens nothing by itself', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  await open(greetingsPage);
  // The page must have loaded with its mailbox first; only then is losing it different from
  // opening an unknown one.
  await expect(page.locator('care-voxilo-default-greeting')).toBeVisible();
  await setRules({ request: '/services/voxiloes', answer: { data: [{ voxiloes: [] }] } });
  await phoneSays(page, 'resume');

  await expect(page.getByRole('heading', { name: 'nicht mit Ihrem Konto verknüpft' })).toBeVisible();
  await press(page, 'Zur VOXILO-Übersicht');
  await expect(page).toHaveURL(/products$/);
  // Read after leaving the page; an unknown mailbox, in the test above, does open an address by
  // itself.
  expect(await askedPhone('openUrl')).toEqual([]);
});

test('plays the greeting that was recorded by phone meanwhile', async ({ page, open }) => {
  const personal = page.locator('care-voxilo-personal-greeting').first();
  const play = personal.getByRole('button', { name: 'Begrüssung abspielen' });
  await open(greetingsPage);
  await personal.getByRole('button', { name: 'Begrüssung aktivieren' }).click();
  await expect(play).toBeEnabled();

  // Started once the play button is enabled, so the request caught here is a second one for the
  // same address, made after the resume.
  const newSound = page.waitForRequest('**/greeting/PRIMARY/play', { timeout: 15_000 });
  await phoneSays(page, 'resume');
  await newSound;
  await play.click();
  await expect(personal.getByRole('button', { name: 'Pause' })).toBeVisible();
});
