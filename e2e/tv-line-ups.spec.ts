/*
 * Browser tests of the line-up overview and the channel editor, checking above all that edits
 * survive refused, slow and lagging saves. The usual flow goes from a card through choose to a
 * form or the editor, whose rows and save bar are reached by rowOf and saveBar. Locators are
 * looked up anew at each use, so a card or row is found by the name it carries at that moment.
 * What was stored is checked after coming back or reloading, and reloadWhenSaved waits for the
 * save bar so that the reload cannot overtake the save.
 */
import type { Locator, Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, keepAnswer, test, watchRequests, whileHeld } from './app.ts';
import { centreOf, measureHidden, phoneSays } from './gestures.ts';

const overviewOf = (home: string) => `/dashboard/tv/lineups/T${home}`;
const family = `${overviewOf('100-1')}/LU100-1-1`;
const allChannels = `${overviewOf('100-1')}/LU100-1-2`;

/**
 * Without exact, 'Familie' would also find a card named 'Familie 2'.
 */
const cardOf = (page: Page, name: string) =>
  page.locator('care-lineup-card').filter({ has: page.getByRole('heading', { name, exact: true }) });
/**
 * The comma closes the name, so that 'Alpina 1' does not also find a row called 'Alpina 10'.
 */
const rowOf = (page: Page, name: string) => page.getByRole('group', { name: `${name},` });
const saveBar = (page: Page) => page.locator('care-lineup-save-bar');

async function choose(card: Locator, choice: string): Promise<void> {
  await card.getByRole('button', { name: 'Senderliste verwalten' }).click();
  await card.getByRole('radio', { name: choice }).check();
  await card.getByRole('button', { name: 'Weiter' }).click();
}

/**
 * Compares just as many leading rows as names are given. allTextContents does not wait for
 * anything, so polling covers the time in which the list is redrawn.
 */
async function expectFirstRows(page: Page, ...names: string[]): Promise<void> {
  const rows = page.locator('care-channel-lineup .row__title');
  await expect.poll(async () => (await rows.allTextContents()).slice(0, names.length)).toEqual(names);
}

const expectSaved = (page: Page) => expect(saveBar(page)).toContainText('automatisch gespeichert um');

async function reloadWhenSaved(page: Page): Promise<void> {
  await expectSaved(page);
  await page.reload();
}

/** Taps twice in one place, even if another row has come there meanwhile. */
async function doubleTap(page: Page, locator: Locator): Promise<void> {
  // The point is measured once; tapping through the locator would look the row up again and follow
  // it to its new place.
  const { x, y } = await centreOf(locator);
  for (let taps = 0; taps < 2; taps++) await page.touchscreen.tap(x, y);
}

/**
 * Drags a finger by a number of rows, down when positive and up when negative. With 57 pixels a
 * row, 2 rows make 114 pixels in 12 moves of 9.5, so that the page sees a movement and not a jump.
 * The protocol session used for this exists in Chromium only.
 */
async function swipe(page: Page, locator: Locator, rows: number): Promise<void> {
  const { x, y } = await centreOf(locator);
  const browser = await page.context().newCDPSession(page);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  for (let step = 1; step <= 12; step++) {
    const touchPoints = [{ x, y: y + (rows * 57 * step) / 12 }];
    await browser.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
  }
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('creates the fifth line-up, renames it and deletes it; its name stays text', async ({ page, open, setRules }) => {
  const createCard = page.locator('care-lineup-create-card');
  // Markup in the name: if it were inserted as HTML, the heading would not read as these
  // characters and cardOf would not find it.
  const name = '<img src=x> & <b>Co';
  const orders: string[] = [];
  page.on('request', (request) => /\/tv\/lineup/.test(request.url()) && orders.push(request.method()));
  await open(overviewOf('102-2'), '102');
  // One delayed rule per changing method keeps the order running for 700 ms, so the second click
  // of a double click falls into it.
  await setRules(...['POST', 'PUT', 'DELETE'].map((method) => ({ request: `${method} /qox/rir/tv`, delay: 700 })));

  await createCard.getByRole('button', { name: 'Weiter' }).click();
  await expect(page.getByRole('textbox', { name: 'Name' })).toBeFocused();
  await page.keyboard.type('Kinder');
  await expectAccessible(page);
  await createCard.getByRole('button', { name: 'Erstellen' }).dblclick();
  await expect(page).toHaveURL(/T102-2\/LU102-2-5$/);
  await expect(page.getByText('80 Sender')).toBeVisible();
  await page.goBack();

  await choose(cardOf(page, 'Kinder'), 'Umbenennen');
  // With five line-ups there is no room for another, so the create card is gone until one is
  // deleted.
  await expect(createCard).toHaveCount(0);
  await page.getByRole('textbox', { name: 'Name' }).fill(name);
  await whileHeld(page, 'PUT ', async () => {
    await page.keyboard.press('Enter');
    await page.keyboard.press('Enter');
  });
  await expect(cardOf(page, name)).toContainText(`Name : ${name}`);
  await comeBack(page);

  await choose(cardOf(page, name), 'Löschen');
  await page.getByRole('button', { name: 'Auftrag bestätigen' }).dblclick();
  await expect(cardOf(page, name)).toContainText(`Die Senderliste ${name} wurde gelöscht.`);
  await page.getByRole('button', { name: 'Bestätigung schliessen' }).press('Enter');
  await expect(createCard).toBeVisible();
  await expect(page.locator('qox-card .body-section:focus')).toBeVisible();
  await page.reload();
  await expect(page.locator('care-lineup-card')).toHaveCount(4);
  // One order of each kind, although the actions were doubled, proves that the repeats sent
  // nothing.
  expect(orders.filter((method) => method !== 'GET')).toEqual(['POST', 'PUT', 'DELETE']);

  await page.getByRole('button', { name: 'Senderliste verwalten' }).first().click();
  expect(await measureHidden(page.getByRole('radiogroup'))).toBe(0);
});

test('gives a line-up its old name back when the new one is refused', async ({ page, open, setRules }) => {
  const rename = async (card: Locator, name: string) => {
    await choose(card, 'Umbenennen');
    await card.getByRole('textbox', { name: 'Name' }).fill(name);
    await page.keyboard.press('Enter');
  };
  await setRules({ request: 'PUT /qox/rir/tv/lineup', status: 500, times: 1 });
  await open(overviewOf('100-1'));
  await rename(page.locator('care-lineup-card').first(), 'Neu');
  await page.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();

  // The refusal of 'Familie' as a duplicate shows that the first card counts under its old name
  // again.
  await rename(cardOf(page, 'Alle Sender'), 'Familie');
  await expect(page.getByText('Eine Senderliste mit diesem Namen gibt es bereits.')).toBeVisible();

  await choose(cardOf(page, 'Familie'), 'Bearbeiten');
  await expect(saveBar(page)).toHaveText('Speichern');
  await rowOf(page, 'Alpina 1').getByRole('button', { name: 'entfernen' }).tap();
  await expectSaved(page);
  await comeBack(page);
  // The save after the removed channel must not have carried the refused name 'Neu' along.
  await expect(page.getByRole('heading', { name: 'Familie' })).toBeVisible();
});

test('shows the new name of a line-up although the back end lags behind', async ({ page, open, setRules }) => {
  // The list from before the rename is kept and then given as the answer to later reads, which
  // plays a back end that still knows the old name.
  const before = await keepAnswer(page, 'GET /qox/rir/tv/lineup', () => open(overviewOf('100-1')));
  await setRules(before);
  await choose(cardOf(page, 'Familie'), 'Umbenennen');
  await page.getByRole('textbox', { name: 'Name' }).fill('Neu');
  await page.keyboard.press('Enter');
  await expect(cardOf(page, 'Neu')).toContainText('Name : Neu');
  await comeBack(page);
  await expect(cardOf(page, 'Neu')).toBeVisible();
});

test('says that a new line-up will appear as long as the back end does not list it', async ({
  page,
  open,
  setRules,
}) => {
  const createCard = page.locator('care-lineup-create-card');
  const create = async () => {
    await createCard.getByRole('button', { name: 'Weiter' }).click();
    await createCard.getByRole('textbox', { name: 'Name' }).fill('Kinder');
    await page.keyboard.press('Enter');
  };
  const before = await keepAnswer(page, 'GET /qox/rir/tv/lineup/v1/9100000001', () => open(overviewOf('100-1')));
  await setRules({ request: '/default' }, before);
  await create();
  await expect(createCard).toContainText('«Kinder» ist erstellt und erscheint in Kürze');
  await comeBack(page);
  await expect(createCard).toContainText('«Kinder» ist erstellt und erscheint in Kürze');
  // The name is taken although the list lacks it, because a line-up just created counts too.
  await create();
  await expect(createCard).toContainText('Eine Senderliste mit diesem Namen gibt es bereits.');

  await setRules();
  await phoneSays(page, 'resume');
  await expect(cardOf(page, 'Kinder')).toBeVisible();
  await expect(createCard).not.toContainText('in Kürze');
});

test('creates the first line-up after a failed try', async ({ page, open, setRules }) => {
  const create = async () => {
    await page.getByRole('button', { name: 'Weiter' }).click();
    await page.getByRole('textbox', { name: 'Name' }).fill('Erste');
    await page.keyboard.press('Enter');
  };
  await setRules({ request: 'POST /qox/rir/tv/lineup', status: 500, times: 1 });
  await open(overviewOf('102-1'), '102');

  await create();
  await page.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await create();

  await expect(page).toHaveURL(/LU102-1-1$/);
  await expect(page.getByRole('combobox')).toBeVisible();
});

test('does not call a line-up failed that was created while its list fails', async ({ page, open, setRules }) => {
  const createCard = page.locator('care-lineup-create-card');
  // Sets the failing list reads right before Enter, after the page has loaded, so they hit the
  // reads that follow the creation.
  const create = async (name: string, failures: number) => {
    await createCard.getByRole('button', { name: 'Weiter' }).click();
    await createCard.getByRole('textbox', { name: 'Name' }).fill(name);
    await setRules({ request: 'GET /qox/rir/tv/lineup', status: 500, times: failures });
    await page.keyboard.press('Enter');
  };
  await open(overviewOf('150-1'), '150');

  // One failed read is made up for and the editor still opens; with two, below, the page stays on
  // the overview and shows the card there without an error.
  await create('Kinder', 1);
  await expect(page).toHaveURL(/LU150-1-2$/);
  await page.goBack();

  await create('Gäste', 2);
  await expect(cardOf(page, 'Gäste')).toBeVisible();
  await expect(createCard).toContainText('bis zu fünf');
  await expect(page.getByRole('button', { name: 'Fehlermeldung schliessen' })).toHaveCount(0);
});

test('changes two line-ups at once', async ({ page, open, setRules }) => {
  await open(overviewOf('102-3'), '102');
  await setRules({ request: 'PUT /qox/rir/tv/lineup', delay: 2500 });

  for (const name of ['Familie', 'Sport']) {
    await choose(cardOf(page, name), 'Umbenennen');
    await cardOf(page, name).getByRole('textbox').fill(`${name} 2`);
    await page.keyboard.press('Enter');
  }

  await expect(page.getByText('Ihre Änderungen wurden gespeichert.')).toHaveCount(2);
  await comeBack(page);
  // A list given to toHaveText must match in number and order: five headings, with /./ for names
  // that do not matter, so the renamed ones have kept places 1 and 3.
  await expect(page.locator('care-lineup-card h2')).toHaveText(['Familie 2', /./, 'Sport 2', /./, /./]);
});

test('moves channels by their grip and their buttons, finds, adds and removes them', async ({ page, open }) => {
  await open(overviewOf('100-1'));
  await choose(cardOf(page, 'Familie'), 'Bearbeiten');

  const productRequests = watchRequests(page, 'assetsBundle');
  await swipe(page, rowOf(page, 'Alpina 1').locator('.grip'), 2);
  await expectFirstRows(page, 'Télé Lac 1', 'Città 1', 'Alpina 1');
  // The first tap lifts Kinowelt 1 to the top and another row slides under the finger. Were the
  // second tap obeyed, that row would be first instead.
  await doubleTap(page, rowOf(page, 'Kinowelt 1').getByRole('button', { name: 'auf Position 1 verschieben' }));
  await expectFirstRows(page, 'Kinowelt 1', 'Télé Lac 1', 'Città 1', 'Alpina 1', 'Sportiva 1');
  await doubleTap(page, rowOf(page, 'Città 1').getByRole('button', { name: 'entfernen' }));
  await page.getByRole('combobox').fill('SENAL sol');
  await expect(page.locator('care-channel-pool-item')).toHaveCount(5);
  await expectAccessible(page);
  await page.keyboard.press('Tab');
  await expect(page.locator('care-channel-pool-item').first().getByRole('button')).toBeFocused();
  await doubleTap(page, page.getByRole('button', { name: 'Señal Sol 2' }));
  await expectFirstRows(page, 'Señal Sol 2', 'Kinowelt 1', 'Télé Lac 1', 'Alpina 1', 'Sportiva 1');
  await page.keyboard.press('Escape');

  // Away from the grip the same gesture scrolls the list; the unchanged order after the reload
  // shows that it moved no row.
  await swipe(page, rowOf(page, 'Alpina 1').locator('.row__second'), -2);
  await expect.poll(() => page.locator('.list').evaluate((list) => list.scrollTop)).toBeGreaterThan(0);
  expect(productRequests).toEqual([]);
  await reloadWhenSaved(page);
  await expectFirstRows(page, 'Señal Sol 2', 'Kinowelt 1', 'Télé Lac 1', 'Alpina 1');
});

test('gives each button a finger’s room on a phone, and the name and the quality theirs', async ({ page, open }) => {
  const row = rowOf(page, 'Musikwelle Süd 1');
  const lines = [row.locator('.row__title'), rowOf(page, 'Sportiva 1').locator('.row__second')];
  await open(family);

  // Waited for first, because all() takes what is there at once and an empty result would skip the
  // measurements.
  await expect(row.getByRole('button')).toHaveCount(5);
  for (const width of [320, 375]) {
    await page.setViewportSize({ width, height: 812 });
    for (const button of await row.getByRole('button').all()) {
      const { width, height } = (await button.boundingBox())!;
      // The shorter side counts, after rounding: 43.6 passes as 44, 43.4 does not.
      expect(Math.round(Math.min(width, height))).toBeGreaterThanOrEqual(44);
    }
    for (const line of lines) expect(await line.evaluate((line) => line.scrollWidth - line.clientWidth)).toBe(0);
  }
});

test.describe('on a wide screen', () => {
  test.use({ viewport: { width: 1280, height: 900 }, hasTouch: false, isMobile: false });

  test('draws only the rows in view of a long list, which mouse and keyboard put in order', async ({ page, open }) => {
    const rows = page.locator('.channel');
    await open(allChannels);
    await expectFirstRows(page, 'Alpina 1');
    // The list reaches position 80, as the last check shows, yet fewer than 15 rows are drawn.
    expect(await rows.count()).toBeLessThan(15);

    await rowOf(page, 'Alpina 1').focus();
    // Tab goes from the row to its first button and Enter moves the row from 1 to 2, so that
    // button now offers 2 to 3. The second round uses the next button, which sends the row to the
    // end, position 80.
    for (const key of ['Tab', 'Enter']) await page.keyboard.press(key);
    await expect(page.locator(':focus')).toHaveAccessibleName('Von Position 2 auf Position 3 verschieben');
    for (const key of ['Tab', 'Enter']) await page.keyboard.press(key);
    await expect(rowOf(page, 'Alpina 1')).toBeFocused();
    await expect(rowOf(page, 'Alpina 1')).toBeInViewport();

    const { x, y } = await centreOf(rowOf(page, 'Muntogna 5').locator('.name'));
    await page.mouse.move(x, y);
    await page.mouse.down();
    // Two rows up are 114 pixels, which takes Muntogna 5 from position 79 to 77. The steps produce
    // the moves in between that a drag consists of.
    await page.mouse.move(x, y - 2 * 57, { steps: 12 });
    await page.mouse.up();
    await expect(rowOf(page, 'Muntogna 5').locator('.position')).toHaveText(['77']);

    await reloadWhenSaved(page);
    await expectFirstRows(page, 'Télé Lac 1', 'Città 1');
    await page.locator('cdk-virtual-scroll-viewport').evaluate((list) => list.scrollTo(0, list.scrollHeight));
    await expect(rows).toContainText([/77\s*Muntogna 5/, /78\s*Piazza 5/, /80\s*Alpina 1/]);
  });
});

test('loses no edit to a failed save, to a slow one or to leaving', async ({ page, open, setRules }) => {
  const toTop = (name: string) => rowOf(page, name).getByRole('button').first().tap();
  await open(overviewOf('100-1'));
  await choose(cardOf(page, 'Familie'), 'Bearbeiten');

  await setRules({ request: 'PUT /qox/rir/tv/lineup', status: 500 });
  await toTop('Télé Lac 1');
  await expect(saveBar(page)).toHaveText('Speichern fehlgeschlagen');
  await expectAccessible(page);
  await saveBar(page).getByRole('button').tap();
  await setRules({ request: 'PUT /qox/rir/tv/lineup', delay: 1500 });
  await saveBar(page).getByRole('button', { name: 'Speichern' }).tap();
  // Leaves during the 1.5 seconds of the save; the editor opened again must show the edit
  // regardless.
  await page.goBack();
  await choose(cardOf(page, 'Familie'), 'Bearbeiten');
  await expectFirstRows(page, 'Télé Lac 1', 'Alpina 1');

  // The second edit is made while the first save is still waiting, so its late answer must not
  // bring back the older order.
  await setRules({ request: 'PUT /qox/rir/tv/lineup', delay: 2000, times: 1 });
  await toTop('Città 1');
  await toTop('Kinowelt 1');
  await expectFirstRows(page, 'Kinowelt 1');
  await expectSaved(page);
  await comeBack(page);
  await expectFirstRows(page, 'Kinowelt 1', 'Città 1', 'Télé Lac 1');

  await setRules({ request: 'PUT /qox/rir/tv/lineup', delay: 1000 });
  // Listening starts before the edit, and the next open waits for the answer, as loading a new
  // address earlier could break off the save.
  const saved = page.waitForResponse((response) => response.request().method() === 'PUT');
  await toTop('Alpina 1');
  await page.goBack();
  await saved;
  await open(family);
  await expectFirstRows(page, 'Alpina 1', 'Kinowelt 1');
});

test('tells of a save that fails after the editor was left, and keeps the edit', async ({ page, open, setRules }) => {
  const notification = page.locator('care-notification-header');
  await open(overviewOf('100-1'));
  await choose(cardOf(page, 'Familie'), 'Bearbeiten');
  await setRules({ request: 'PUT /qox/rir/tv/lineup', status: 500, times: 1 });
  // The save is held until the overview is back, so its failure arrives with no editor open to
  // report it.
  await whileHeld(page, 'PUT ', async () => {
    await rowOf(page, 'Télé Lac 1').getByRole('button').first().tap();
    await page.goBack();
    await expect(cardOf(page, 'Familie')).toBeVisible();
  });
  await expect(notification).toContainText('«Familie» konnte nicht gespeichert werden');

  await choose(cardOf(page, 'Familie'), 'Bearbeiten');
  // The bar still stands at the failed save; its button has to be tapped first to bring back
  // 'Speichern'.
  await saveBar(page).getByRole('button').tap();
  await saveBar(page).getByRole('button', { name: 'Speichern' }).tap();
  await expect(saveBar(page)).toHaveText('Erfolgreich gespeichert');
  await expect(notification).toHaveText('');
  await page.reload();
  await expectFirstRows(page, 'Télé Lac 1', 'Alpina 1');
});
