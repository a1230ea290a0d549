/*
 * Browser tests of a home's TV hub and its box inventory, down to what the phone is asked to open.
 * A test opens an address, steers answers with setRules or whileHeld, taps, and then compares page
 * texts with the calls read from askedPhone. Rules given before open shape the first load, those
 * given later shape what is asked next, so the order of these steps matters. Values that arrive
 * late are polled or awaited through Playwright's retrying expectations.
 */
import { expect, expectAccessible, keepAnswer, test, watchRequests, whileHeld } from './app.ts';
import { phoneSays } from './gestures.ts';
import { expectToStay } from './pages.ts';

/**
 * Callers pass the bare home id and the T is put in front here: '150-1' gives
 * /products/tv-n-hub?hub=T150-1.
 */
const hubOf = (home: string) => `/products/tv-n-hub?hub=T${home}`;
const boxesOf = (home: string) => `/dashboard/tv/box-inventory/T${home}`;

test('shows subscription, options and status, and leads to the pages of TV', async ({ page, open, askedPhone }) => {
  const hub = page.locator('care-tv-hub');
  await open('/products');
  await page.getByRole('button', { name: 'Tarvelo TV M' }).click();
  await expect(hub.locator('.hub-header')).toContainText(/Quadra home L.*Internet, TV & Telefonie/);
  await expect(hub.locator('care-tv-options li')).toHaveText(['Sport', 'Sprachpaket']);
  await expect(hub.locator('care-tv-options a')).toHaveAttribute('href', /\/tv\/options\/100-1$/);
  await expect(hub.locator('care-tv-status')).toContainText('Tarvelo TV ok');
  await expectAccessible(page);

  await hub.getByRole('link', { name: 'TV-Senderlisten' }).click();
  await expect(page).toHaveTitle(/Musterstadt, Musterweg 1 > Senderlisten$/);
  await page.goBack();
  await hub.getByRole('link', { name: 'Jugend- & Kaufschutz' }).click();
  // The outer list holds the calls and the inner one the arguments of a call, so this also proves
  // that the channel lists opened before did not go through the phone.
  await expect.poll(() => askedPhone('openUrl')).toEqual([[expect.stringMatching(/\/TVDetails\?mode=settings/)]]);
  await hub.getByRole('link', { name: 'TV-Boxen' }).click();
  await expect(page.locator('care-settop-box-card')).toHaveText([/Wohnzimmer.*Erreichbar/, /\(UHD\).*Panel 40/]);
});

test('leads to the portal where the pages are not released, and keeps the pairing address to itself', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  const logged: string[] = [];
  page.on('console', (line) => logged.push(line.text()));
  // Without a call yet, at(-1) is undefined and becomes the text 'undefined', which fits none of
  // the patterns, so the poll goes on.
  const lastOpened = async () => String((await askedPhone('openUrl')).at(-1));
  // Looks at the latest call alone, so successive addresses must differ; the same pattern twice in
  // a row would already match the call before.
  const follow = async (name: string, address: RegExp) => {
    await page.locator('care-link').getByRole('link', { name }).click();
    await expect.poll(lastOpened).toMatch(address);
  };
  await open(hubOf('150-1'), '150');

  await follow('TV-Senderlisten', /\/TVChannels\?.*bundle=9150000001/);
  await follow('Jugend- & Kaufschutz', /\/TVDetails\?mode=settings/);
  await follow('TV Flux', /^https:\/\/tvflux\..*\/home$/);
  await follow('Technischer Support', /\/Tendwise\?pesId=/);
  // One failure for the first click, after which the next request gets through. The recorder below
  // is attached after that failed answer and so counts only the later clicks.
  await setRules({ request: '/netflix/', status: 500, times: 1 });
  await Promise.all([page.waitForResponse(/netflix/), page.getByRole('link', { name: 'Netflix' }).click()]);
  const pairings: string[] = [];
  page.on('request', (request) => request.url().includes('/netflix/') && pairings.push(request.url()));

  await whileHeld(page, '/netflix/', async () => {
    // The second click comes while the request of the first is still held, which is when a
    // duplicate could be sent.
    for (let taps = 0; taps < 2; taps++) await page.getByRole('link', { name: 'Netflix' }).click();
  });
  await expect.poll(lastOpened).toMatch(/^https:\/\/pairing\.example\/activate\?token=/);

  expect(pairings).toHaveLength(1);
  // Four links followed plus one pairing make five: neither the failed try nor the extra click
  // opened anything.
  expect(await askedPhone('openUrl')).toHaveLength(5);
  expect(logged.join()).not.toContain('pairing.example');
});

test('leads on without its details and without late answers, and asks again', async ({ page, open, setRules }) => {
  const hub = page.locator('care-tv-hub');
  const links = hub.locator('care-link');
  // Both tiles can show a button of this name at once, so the search is limited to one tile.
  const closeError = (tile: string) =>
    hub.locator(tile).getByRole('button', { name: 'Fehlermeldung schliessen' }).tap();
  await setRules(
    { request: '/tv-details', status: 500 },
    { request: '/heartbeat/', status: 500 },
    { request: '/drav/common', delay: 30_000 },
  );
  await open(hubOf('100-1'));
  await expect(hub.getByText('Nicht verfügbar')).toHaveCount(2);
  await expect(links).toContainText([
    'TV-Senderlisten',
    'Radio-Senderlisten',
    'Produkt anpassen',
    'TV-Boxen',
    'Jugend- & Kaufschutz',
    'TV Flux',
    'Technischer Support',
  ]);
  await expectAccessible(page);

  // The failures have to be lifted before the messages are closed, because closing makes the tiles
  // ask again.
  await setRules();
  await closeError('care-tv-status');
  await closeError('care-tv-abo-info');
  await expect(hub.locator('care-tv-status')).toContainText('Tarvelo TV ok');
  await expect(hub.locator('care-tv-abo-info')).toContainText('300+ Sender');
  await expect(links.filter({ hasText: /Optionen anpassen|Netflix/ })).toHaveCount(2);
});

test('has no signal from a silent box, and stops asking when its page is left', async ({ page, open, askedPhone }) => {
  const reads = watchRequests(page, /heartbeat.*ts=/);
  await open(hubOf('102-1'), '102');
  await page.getByRole('link', { name: 'Kein Signal' }).click();
  await expect.poll(() => askedPhone('openUrl')).toEqual([[expect.stringMatching(/Assurance\?.*service=tv/)]]);
  await expect(page.getByText('Optionen anpassen')).toHaveCount(0);

  await page.getByRole('link', { name: 'TV-Boxen' }).click();
  await page.getByRole('button', { name: 'TV-Box bestellen' }).click();
  await page.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await expect(page.getByRole('button', { name: 'TV-Box bestellen' })).toBeVisible();
  await page.getByRole('button', { name: 'Weitere Informationen' }).click();
  await expectAccessible(page);
  await Promise.all([
    page.waitForRequest(/STB.*ts=/),
    page.getByRole('button', { name: 'Status aktualisieren' }).click(),
  ]);
  await page.goBack();
  await expect(page.locator('care-tv-hub')).toBeVisible();
  const readsOfBox = () => reads.filter((url) => url.includes('STB')).length;
  const whenLeft = readsOfBox();

  await expect(page.getByRole('link', { name: 'Kein Signal' })).toBeVisible();
  // If 5 reads had been made on leaving, 5 must still be the count now that the hub shows its
  // status. The limit of 7 catches asking in too quick succession.
  expect([readsOfBox(), whenLeft < 8]).toEqual([whenLeft, true]);
});

test('tells boxes apart, and leads to further and newer ones', async ({ page, open, askedPhone }) => {
  const boxes = page.locator('care-settop-box-card');
  await open(boxesOf('102-2'), '102');
  // The patterns respect case, so /Erreichbar/ does not accept 'Nicht erreichbar' and the two
  // boxes cannot be mixed up.
  await expect(boxes).toHaveText([/Erreichbar/, /Nicht erreichbar/]);
  await page.getByRole('button', { name: 'Zur Tarvelo Box wechseln' }).click();
  await page.getByRole('button', { name: 'Geräte verwalten' }).click();
  await page.getByRole('button', { name: 'TV-Box bestellen' }).click();
  await expect
    .poll(() => askedPhone('openUrl'))
    .toEqual([
      ['https://www.tarvelo.example/tarvelobox'],
      [expect.stringMatching(/TVAuthorizedDevices\?.*bundle=9102000001/)],
      ['https://portal.example/tv/boxes/102-2'],
    ]);

  await open(boxesOf('102-3'), '102');
  // nth counts from zero, so this is the fifth box. Waiting for it first matters, as a count of
  // zero in the next check would also hold on a page still loading.
  await expect(boxes.nth(4)).toHaveText(/Tarvelo Box\s*Atelier.*Zur Tarvelo Box wechseln/);
  await expect(page.getByRole('button', { name: 'TV-Box bestellen' })).toHaveCount(0);
});

test('boxes that answer are not called silent when asking them fails', async ({ page, open, setRules }) => {
  await open(boxesOf('100-1'));
  await expect(page.locator('care-settop-box-card')).toContainText([/Erreichbar.*Panel 55/, /Erreichbar.*Panel 40/]);
  await expectToStay(page, setRules, { request: '/heartbeat/', status: 503 });
});

test('the price on a hub stays when the products have changed and it fails to load', async ({
  page,
  open,
  setRules,
}) => {
  const inventory = await keepAnswer(page, '/qox/gorv', () => open(hubOf('100-1')));
  await expect(page.getByRole('main')).toContainText(/89\.–.*Internet, TV & Telefonie/);

  // Another of her lines is no longer paused.
  const answer: unknown = JSON.parse(JSON.stringify(inventory.answer).replace('"Suspended"', '"Active "'));
  // The edited copy stands after the spread and so replaces the kept answer, while the request it
  // belongs to stays. Replacing by a plain string changes the first match alone, hence the state
  // of one line.
  await expectToStay(page, setRules, { ...inventory, answer }, { request: '/bundle-details', status: 503 });
});

test('a box that was asked by hand is found again when it is plugged in', async ({ page, open, setRules }) => {
  const box = page.locator('care-settop-box-card').last();
  await open(boxesOf('102-2'), '102');
  await box.getByRole('button', { name: 'Weitere Informationen' }).click();
  // The box already reads 'Nicht erreichbar' before the button is pressed, so the answer itself is
  // awaited; otherwise the check below could pass on the old text.
  await Promise.all([
    page.waitForResponse(/STB102-2-2\?ts=/),
    box.getByRole('button', { name: 'Status aktualisieren' }).click(),
  ]);
  await expect(box).toContainText('Nicht erreichbar');

  await setRules({ request: 'GET /qox/rir/tv/boxes/heartbeat/', answer: { active: true, tvModel: 'Panel 40' } });
  await phoneSays(page, 'resume');
  await expect(box).toContainText('Erreichbar');
});

test('moves nothing when price and promotions come late', async ({ page, open }) => {
  // Gives undefined for an element without a box; the visibility check before the first
  // measurement keeps two undefined values from counting as equal.
  const top = async () => (await page.locator('care-tv-status').boundingBox())?.y;
  let topBefore: number | undefined;
  await whileHeld(page, '/bundle-details', async () => {
    await open(hubOf('100-1'));
    await expect(page.locator('care-tv-status')).toBeVisible();
    topBefore = await top();
  });

  // The promotion text shows that the held answer has been drawn, so the second measurement is
  // taken after the change and not before it.
  await expect(page.locator('.hub-header')).toContainText('Halber Preis');
  expect(await top()).toBe(topBefore);
});
