/*
 * Checks that a log-out leaves nothing of a customer in memory, markup, storage or later requests.
 * The pattern ofAnna decides what counts as hers. The long test visits her pages, logs out,
 * searches, and lets the next customer go through the same features; the shorter ones cover single
 * ways out. All of them need the page to stay loaded, so keepPageLoaded runs after the page has
 * opened and before the log-out.
 */
import type { Page, Route } from '@playwright/test';
import { expect, test } from './app.ts';
import { goTo, press } from './gestures.ts';
import { findInMemory } from './memory.ts';
import { type Pages, pagesOfAnna, watchForRest } from './pages.ts';
import { hashOf, mailboxPage } from './voice-mailbox.ts';

/** Her names and addresses, her numbers, her ids in every form, and what she sees or types on her way. */
const ofAnna = new RegExp(
  [
    /Anna|anna\.muster|Musterweg|Ferien(wohnung|handy)|Demo-Key|kqzm-4711/,
    /79 ?000 ?00 ?0[1-5]|44 ?000 ?00 ?1[12]|31 ?555 ?01 ?42/,
    /[A-Z]100\b|[=/]100\b(?!%)|910000000\d|51000000\d|0010000\d{3}/,
    new RegExp(hashOf('41790000001')),
  ]
    .map(({ source }) => source)
    .join('|'),
);

/** What she does on some of the pages, beyond looking. */
const uses: Record<string, (page: Page) => Promise<unknown>> = {
  '/app-settings/main-number': (page) => page.getByRole('checkbox', { name: '079 000 00 01' }).click(),
  '/products/internet-n-hub?hub=I100-1': async (page) => {
    await page.locator('care-internet-hints care-close-icon button').click();
    await press(page, /Passwörter anzeigen/);
    await page.locator('care-wlan-overview [aria-expanded="false"]').first().click();
    // The password has to be on the page before its absence can prove anything later. Demo-Key is
    // part of ofAnna for this reason.
    await page.getByText('Demo-Key').waitFor();
  },
  '/dashboard/mobile/devices/MB100-1': (page) => press(page, 'PUK anzeigen'),
  '/dashboard/internet/wlan-router/9100000001': (page) => press(page, /WLAN 1/),
  '/dashboard/tv/lineups/T100-1/LU100-1-1': async (page) => {
    // The wait begins before the click, so that a quick answer can't slip by. It is awaited only
    // after the click, as nothing has sent the request yet.
    const saved = page.waitForResponse((response) => response.request().method() === 'PUT');
    await page
      .getByRole('button', { name: /entfernen/ })
      .first()
      .click();
    await saved;
  },
  [mailboxPage('messages')]: async (page) => {
    await press(page, /41315550142.*65 Sekunden/);
    await page.getByRole('button', { name: 'Pause' }).waitFor();
  },
  '/products/mail': async (page) => {
    await press(page, 'Adresse hinzufügen');
    await expect(page.getByRole('textbox')).toBeFocused();
    await page.getByRole('textbox').fill('anna.muster2');
    await press(page, 'Weiter');
    // The password form must be there and hold the focus before anything is typed into it.
    await page.locator('care-mail-addresses:has(#new-password):focus-within').waitFor();
    await page.locator('#new-password').fill('kqzm-4711');
    await page.locator('#new-password-repeat').fill('kqzm-4711');
    await page.locator('#new-password-repeat').press('Enter');
    await press(page, 'Auftrag bestätigen');
    // Leaving earlier would let the order end on one of the next pages.
    await page.locator('qox-card[data-state="PROCESS_SUCCESS"]').waitFor();
  },
};

/** The next customer goes through the same features. */
const pagesOfGina: Pages = {
  '/preworld': '1 offene Rechnung',
  '/activities': 'noch keine Einträge',
  '/products/installment-hub': 'Gerätekosten',
  '/products/my-vaulto-hub': 'myVaulto',
  '/products/mobile-hub?hub=MA150-1': '079 050 00 01',
  '/products/internet-n-hub?hub=I150-1': 'Quadra home S',
  '/dashboard/internet/wlan-router/9150000001': 'WLAN 1',
  '/dashboard/telephony/barring/V150-1-_-N150-1-1': 'Werbeanrufe sperren',
  '/dashboard/tv/lineups/T150-1': 'Tarvelo Senderliste',
  '/products/voxilo-listing': '079 050 00 01',
  '/products/mail': 'gina.gasser@mail.example',
  '/myprofile/settings/payment': 'Einzahlungsschein',
  '/myprofile/settings/addresses': 'Hauptstrasse 5',
  '/app-settings/main-number': '079 050 00 02',
};

// An action that can't be done fails after 15 seconds, long before the ten minutes of the first
// test are used up.
test.use({ actionTimeout: 15_000, reducedMotion: 'reduce' });

test('after a visit to every feature and the log-out, nothing of the customer stays', async ({
  page,
  open,
  setRules,
}) => {
  test.setTimeout(600_000);
  await setRules({ request: '/internetdevice/router/', delay: 700 }); // the hint that she closes comes before the hub
  const rest = watchForRest(page);
  // Drops the grouping by feature and leaves pairs of an address and the text that its page must
  // show.
  const pages = Object.values(pagesOfAnna).flatMap((feature) => Object.entries(feature));
  await open('/');
  await page.getByRole('button', { name: 'Mein Profil' }).waitFor();
  await keepPageLoaded(page);

  for (const [address, text] of pages) {
    await test.step(address, async () => {
      await visit(page, address);
      await expect(page.getByRole('main')).toContainText(text, { useInnerText: true });
      await rest();
      // An address without an entry in uses is only looked at. The key must equal the address
      // letter for letter, or its step is skipped without a word.
      await uses[address]?.(page);
    });
  }
  // An empty result counts only if the search can find something. While she is logged in, her name
  // has to turn up.
  expect(await findInMemory(page, /^Anna$/), 'the search finds what is there').not.toEqual([]);

  await visit(page, '/products');
  await logOut(page);
  await rest();
  // The soft checks let the test go on, so that one run reports what is left in memory, markup and
  // storage, and still reaches the next customer.
  expect.soft(await findInMemory(page, ofAnna)).toEqual([]);
  expect.soft(await page.content()).not.toMatch(ofAnna);
  // The pattern ofAnna would not do here, as it matches 9100000001, the number in two of the keys
  // that stay. The stores are compared in full instead, and any further entry fails.
  expect
    .soft(await page.evaluate(() => [{ ...localStorage }, { ...sessionStorage }, document.cookie]))
    .toEqual([
      { 'hideInternetBooster.9100000001': 'true' },
      { 'hideAllHints.9100000001': 'true', language: 'de', selectedMockVcn: '0' },
      '',
    ]);

  // Starts after the log-out, so that the requests of her own visit don't count.
  const requests = recordRequests(page);
  await logIn(page, '150');
  for (const [address, text] of Object.entries(pagesOfGina)) {
    await test.step(address, async () => {
      await visit(page, address);
      await expect(page.getByRole('main')).toContainText(text);
      await rest();
      // Checked on each page, since a leftover may show only in the feature that it belongs to.
      expect.soft(await page.content()).not.toMatch(ofAnna);
    });
  }
  expect(requests.filter((request) => ofAnna.test(request))).toEqual([]);
});

test('a log-out on the first page leaves it too', async ({ page, open }) => {
  await open('/app-settings');
  await expect(page.getByRole('heading', { name: 'Anna Muster' })).toBeVisible();
  await keepPageLoaded(page);
  await press(page, 'Ausloggen');
  await expect(page.getByRole('button', { name: 'Zum Login' })).toBeVisible();
  await expect(page.getByText('Anna')).toHaveCount(0);
});

test('a business customer who logs out leaves the app to whoever comes next', async ({ page, open }) => {
  await open('/', '201');
  await expect(page.getByRole('button', { name: 'My Tarvelo nutzen' })).toBeVisible();
  await keepPageLoaded(page);
  await press(page, 'Ausloggen');
  // The event is the one that logIn sends, but nobody is chosen here: selectedMockVcn still holds
  // the '0' from the log-out, and the app has to offer the login.
  await page.evaluate(() => document.dispatchEvent(new Event('refresh')));
  await expect(page.getByRole('button', { name: 'Zum Login' })).toBeVisible();
});

test('an order that is answered after the log-out takes no further step for the next customer', async ({
  page,
  open,
}) => {
  const rest = watchForRest(page);
  const { promise: order, resolve: hold } = Promise.withResolvers<Route>();
  // A PUT hands its route to the promise and gets no answer, so the order stays open until fulfill
  // is called. Other requests go through.
  await page.route('**/qox/**', (route) => (route.request().method() === 'PUT' ? hold(route) : route.continue()));
  await open('/dashboard/mobile/devices/MB100-2');
  await press(page, 'SIM entsperren');
  // Makes sure that the order is on its way before she logs out.
  const heldOrder = await order;
  await keepPageLoaded(page);
  await visit(page, '/products');
  await logOut(page);

  const requests = recordRequests(page);
  await logIn(page, '150');
  // The answer comes when the next customer is logged in. A further step for MB100-2 would then
  // appear in the recorded requests, where ofAnna finds it by its "B100".
  await heldOrder.fulfill({ json: {} });
  await rest();
  await visit(page, '/products');
  await rest();
  expect(requests.filter((request) => ofAnna.test(request))).toEqual([]);
});

/** The demo phone loads the page anew when its customer changes. A real one need not. */
function keepPageLoaded(page: Page): Promise<void> {
  // Replaces exec on the bridge of the loaded page. A call with 'startLogout' as its fourth
  // argument only stores '0' as the customer, and the others go on to the former exec. Loading the
  // page anew would undo this.
  return page.evaluate(() => {
    const { nativeBridge } = window as unknown as { nativeBridge: { exec: (...call: unknown[]) => void } };
    const { exec } = nativeBridge;
    nativeBridge.exec = (...call) =>
      call[3] === 'startLogout' ? sessionStorage.setItem('selectedMockVcn', '0') : exec(...call);
  });
}

/** Ends when the previous page has gone. */
async function visit(page: Page, address: string): Promise<void> {
  // The way over the imprint means that even an address which is already open is left and entered
  // again. Once the imprint is detached, the new page has taken its place.
  await goTo(page, '/app-settings/imprint');
  await page.locator('kiv-imprint').waitFor();
  await goTo(page, address);
  await page.locator('kiv-imprint').waitFor({ state: 'detached' });
}

/**
 * Needs a page that shows 'Mein Profil', which is why the tests go to /products first.
 */
async function logOut(page: Page): Promise<void> {
  await press(page, 'Mein Profil');
  await press(page, 'Ausloggen');
  await page.getByRole('button', { name: 'Zum Login' }).waitFor();
}

async function logIn(page: Page, customer: string): Promise<void> {
  // The function runs in the page and can't see the variables of the test, so the customer is
  // passed as an argument. The id is stored before the event, so that whatever the event sets off
  // finds it.
  await page.evaluate((vcn) => {
    sessionStorage.setItem('selectedMockVcn', vcn);
    document.dispatchEvent(new Event('refresh'));
  }, customer);
  // This number belongs to customer 150. For another customer the wait would need another button.
  await page.getByRole('button', { name: '079 050 00 01 Quadra' }).waitFor();
}

/**
 * Returns the list at once and fills it as the page sends requests, so read it only after the
 * steps in question. A request without a body ends in "null".
 */
function recordRequests(page: Page): string[] {
  const requests: string[] = [];
  page.on('request', (request) => requests.push(`${request.url()} ${request.postData()}`));
  return requests;
}
