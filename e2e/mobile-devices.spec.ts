/*
 * Plays through the page with the devices and SIMs of a mobile line: blocking, unblocking,
 * activating and replacing a SIM, and reading its PUK. Many tests pit an order against slow,
 * failing or outdated answers, using setRules for the answers, whileHeld to keep requests open and
 * keepAnswer to replay an earlier one. What the customer did must then show on the SIM's card, on
 * the tile of the line and in the header, without turning up at another SIM. Waiting for something
 * visible comes before checks that something is absent, because those pass at once on an empty
 * page.
 */
import type { Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, followLink, keepAnswer, test, watchRequests, whileHeld } from './app.ts';
import { goBack, goTo, phoneSays } from './gestures.ts';

const pageOf = (line: string) => `/dashboard/mobile/devices/MB${line}`;
/**
 * Looks inside the main region and for the whole name, so a button elsewhere on the page or one
 * with a longer name is not hit.
 */
const press = (page: Page, name: string) => page.getByRole('main').getByRole('button', { name, exact: true }).click();

/**
 * Confirms with a double click, so each test that uses it also covers an impatient customer. The
 * first test counts the orders: two calls of this function must give two requests, not four.
 */
async function block(page: Page): Promise<void> {
  await press(page, 'SIM sperren');
  await page.getByRole('button', { name: 'Auftrag bestätigen' }).dblclick();
}

test('blocks the SIM of a stolen phone, even after a failed try and reading, and its tile follows', async ({
  page,
  open,
  setRules,
}) => {
  const card = page.locator('care-lock-sim');
  const orders = watchRequests(page, 'PUT ');
  await open(`${pageOf('100-1')}/device/8941000000010000011?useCase=blockSim`);
  await expect(card.getByRole('button', { name: 'SIM sperren' })).toBeInViewport();
  await expect(page).toHaveTitle('My Tarvelo - 079 000 00 01 > Geräte & SIM');

  // The short delay keeps the order open while the second click of the double click arrives. The
  // failure happens once, so the next try goes through.
  await setRules({ request: 'PUT /qox/rir/deviceinformation', status: 500, delay: 300, times: 1 });
  await block(page);
  await press(page, 'Fehlermeldung schliessen');
  // Now the order succeeds but one reading of the SIMs fails. The card must still report success,
  // and the SIM's details must say it is blocked.
  await setRules({ request: 'GET /qox/rir/serviceconfiguration', status: 503, times: 1 });
  await block(page);
  await expect(card).toContainText('Ihre SIM wurde gesperrt.');
  await expect(page.locator('care-sim-information')).toContainText('Gesperrt');
  expect(orders).toHaveLength(2);

  // The confirmation hides the lasting text of the card. Closing it and coming back shows what
  // remains of the order.
  await press(page, 'Bestätigung schliessen');
  await comeBack(page);
  await expect(card).toContainText('Die SIM dieses Geräts ist gesperrt.');
  await expectAccessible(page);
  await goTo(page, '/products');
  await expect(
    page.locator('care-tile', { hasText: '079 000 00 01' }).first().locator('care-state-icon'),
  ).toBeVisible();
});

test('unblocks a SIM with one tap', async ({ page, open }) => {
  await open('/products');
  await page.locator('care-tile', { hasText: '079 000 00 02' }).click();
  await page
    .getByRole('link', { name: /Geräte & SIM/ })
    .last()
    .click();
  // No confirmation step follows here, unlike in block: the success text must come after this
  // single press.
  await press(page, 'SIM entsperren');
  await expect(page.locator('care-lock-sim')).toContainText('Ihre SIM wurde entsperrt.');

  await press(page, 'Bestätigung schliessen');
  await expect(page.getByRole('button', { name: 'SIM sperren' })).toBeVisible();
  await expect(page.locator('lib-simple-pay-termination')).toContainText('Ratenzahlung beenden');
  await goBack(page);
  // The tile proves that the hub is drawn. After that, the missing link means that the line no
  // longer counts as blocked.
  await expect(page.locator('care-usage-tile')).toBeVisible();
  await expect(page.getByRole('link', { name: 'SIM entsperren' })).toHaveCount(0);
});

test('each SIM tells only of its own order when the customer turns to the other', async ({ page, open }) => {
  const card = page.locator('care-lock-sim');
  // No SIM has the id "none", so the page has to fall back to the main phone.
  await open(`${pageOf('100-1')}/device/none`);
  await expect(page.getByRole('tab', { selected: true })).toHaveText(/Phone A\s+\(Hauptgerät\)/);

  // Has to be set up before the order, since the answer could otherwise pass unnoticed. The
  // address alone does not do, as the same line may be read before the block has taken effect, so
  // the body must say "blocked" too.
  const isBlocked = page.waitForResponse(
    async (response) => response.url().endsWith('/41790000001') && /"blocked"/.test(await response.text()),
  );
  // Holds the order back until the other tab is selected, so its answer is sure to arrive while
  // the customer looks at the tablet.
  await whileHeld(page, 'PUT ', async () => {
    await block(page);
    await page.getByRole('tab', { name: 'Tablet T' }).click();
    await expect(page.getByRole('tab', { selected: true })).toContainText('Tablet T');
  });
  await isBlocked;
  // With the phone's order answered, the tablet must still be at its start: it offers its own
  // blocking and shows no result of the phone.
  await press(page, 'SIM sperren');
  await expect(card).toContainText('Mit diesem Gerät');
  await press(page, 'Zurück');
  // Stepping back must leave the focus inside the card, on the text of its first step, so that
  // keyboard users don't lose their place.
  await expect(card.locator(':focus')).toContainText('Sperren Sie die SIM');
  await expect(page.locator('care-sim-information')).toContainText(/8941000000010000012.*Aktiv/);

  await page.getByRole('tab', { name: 'Phone A' }).click();
  await expect(card).toContainText('Die SIM dieses Geräts ist gesperrt.');
});

test('shows a line as its SIM was left, although the inventory lags behind', async ({ page, open, setRules }) => {
  const tile = (name: RegExp) => page.getByRole('heading', { name });
  // The inventory is frozen as it was when the products were first shown. Whatever the tiles tell
  // at the end beyond that must come from the orders given in between.
  await setRules(await keepAnswer(page, '/qox/gorv', () => open('/products')));
  await goTo(page, pageOf('100-2'));
  await press(page, 'SIM entsperren');
  await expect(page.locator('care-lock-sim')).toContainText('entsperrt');
  await goTo(page, pageOf('100-1'));
  await block(page);
  await press(page, 'Bestätigung schliessen');
  await goTo(page, pageOf('100-3'));
  await block(page);
  await press(page, 'Bestätigung schliessen');
  await press(page, 'SIM entsperren');
  await expect(page.locator('care-lock-sim')).toContainText('entsperrt');

  await goTo(page, '/products');
  await expect(tile(/079 000 00 01 .* gesperrt/)).toBeVisible();
  // The end of the pattern matters: after the name of the subscription no further word such as
  // "gesperrt" may follow.
  await expect(tile(/079 000 00 02 Quadra mobile S$/)).toBeVisible();
  await expect(tile(/079 000 00 03 .* pausiert/)).toBeVisible();
});

test('never calls a SIM blocked that has not followed', async ({ page, open }) => {
  // Triples the time limit of the test, as the message below may take up to 30 seconds by itself.
  test.slow();
  const card = page.locator('care-lock-sim');
  await open(pageOf('101-24'), '101');
  await block(page);
  // The order is accepted, yet the SIM never turns to blocked. The card has to give up waiting and
  // say so, and afterwards offer the blocking again.
  await expect(card.getByRole('alert')).toContainText('nicht ausgeführt', { timeout: 30_000 });
  await press(page, 'Fehlermeldung schliessen');
  await expect(card).toContainText('Sperren Sie die SIM');
  await expect(page.locator('care-device-status')).toHaveCount(0);
});

test('fetches the PUK only on request, and wants more credit for a new prepaid SIM', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  const puks = watchRequests(page, '/puks');
  // Fails the first reading, which brings up the button for another try. The rule is spent then,
  // so that press loads the page.
  await setRules({ request: 'GET /qox/rir/serviceconfiguration', status: 500, times: 1 });
  await open(pageOf('100-4'));
  await press(page, 'Erneut versuchen');
  await expect(page.locator('care-puk-information')).toContainText('••••••••');
  // So far one request has gone out, and it merely asks for permission. The PUK itself stays
  // masked until the button is pressed.
  expect(puks).toEqual([expect.stringContaining('checkPermissionOnly=true')]);
  await press(page, 'PUK anzeigen');
  await expect(page.locator('care-puk-information')).toContainText('PUK: 10000041');

  await press(page, 'Ersatz-SIM bestellen');
  const order = page.locator('care-order-sim-replacement');
  await expect(order).toContainText('beträgt CHF 25.—');
  await press(page, 'Guthaben aufladen');
  // Plays a customer who has topped up: the balance now suffices for the fee of CHF 25.
  await setRules({ request: 'prepaidBalance', answer: { amount: '45', state: 'SUFFICIENT' } });
  // The phone reports that the view is back in front. This makes the card ask for the balance
  // again, and the order button appears without a reload.
  await phoneSays(page, 'viewDidAppear');
  await expect(order.getByRole('button', { name: 'Ersatz-SIM bestellen' })).toBeVisible();
  await press(page, 'Signio einrichten');
  await press(page, 'Zum Online-Shop');
  await press(page, 'Problem lösen');
  // Four presses left the app, the top-up being the first. The calls are flattened to one list of
  // addresses, which must match the four patterns in this order, with nothing opened twice.
  await expect
    .poll(async () => (await askedPhone('openUrl')).flat())
    .toEqual(
      [/top-up-balance.*returnUrl=/, /signio\.example\/de$/, /privatkunden/, /repair\.html$/].map((address) =>
        expect.stringMatching(address),
      ),
    );
});

test('activates a replacement SIM', async ({ page, open }) => {
  await open(pageOf('101-9'), '101');
  // Two tabs that are not selected plus the selected one make three, the replacement SIM among
  // them.
  await expect(page.getByRole('tab', { selected: false })).toHaveCount(2);
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'Ersatz-SIM für Phone A' }).click();
  await press(page, 'SIM aktivieren');
  await press(page, 'Auftrag bestätigen');
  // The new state shows after this reload: the replacement SIM is active and can itself be
  // blocked.
  await press(page, 'Neu laden');

  await expect(page.locator('care-sim-information')).toContainText(/8941000000010100092.*Aktiv/);
  await expect(page.getByRole('button', { name: 'SIM sperren' })).toBeVisible();
});

test('offers a SIM no more that was activated, although the network takes its time', async ({
  page,
  open,
  setRules,
}) => {
  // Keeps the answer in which the SIM still waits for its activation. Replayed after the press
  // below, it plays a network that takes its time.
  const waiting = await keepAnswer(page, 'GET /qox/rir/serviceconfiguration', () =>
    open(`${pageOf('101-9')}/device/8941000000010100092`, '101'),
  );
  await press(page, 'SIM aktivieren');
  await setRules(waiting);
  // Listens before the press and is awaited after it. Without that, the customer could leave
  // before the order was answered, which would be another case.
  const order = page.waitForResponse('**/sim/activate');
  await press(page, 'Auftrag bestätigen');
  await order;
  await goTo(page, '/products/mobile-hub?stackedHub=MA101-9');
  // Shows that the hub is there, so that the missing text after it means something.
  await expect(page.getByRole('link', { name: /Geräte & SIM/ })).toBeVisible();
  await expect(page.getByText('Ersatz-SIM')).toHaveCount(0);

  await page.goBack();
  await expect(page.getByRole('button', { name: 'SIM sperren' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'SIM aktivieren' })).toHaveCount(0);
});

test('shows what is special about a line, and nothing for an id that is none', async ({ page, open, setRules }) => {
  // Hides the imported goTo within this test: it takes a line instead of an address and follows a
  // link to its page.
  const goTo = (line: string) => followLink(page, `/www${pageOf(line)}`);
  await open(pageOf('101-8'), '101');
  await expect(page.locator('care-device-information')).toContainText('Keine Geräteinformationen');
  await expect(page.locator('care-sim-information')).toContainText('eSIM-Nr.');

  await goTo('101-11');
  await expect(page.locator('care-lock-sim')).toContainText('im System eingerichtet');
  await goTo('101-23');
  await expect(page.getByText('keine Berechtigung')).toHaveCount(2);
  await goTo('101-6');
  // The tabs come in a fixed order, and the main phone is not the first here. The first pattern
  // ends after the "A", so that tab may not carry the mark of the main phone.
  await expect(page.getByRole('tab')).toHaveText([/A\s*$/, /Hauptgerät/]);
  await goTo('101-7');
  // No tab is open at first on this line. The buttons for its SIM come after one has been chosen.
  await expect(page.getByRole('tabpanel')).toHaveCount(0);
  await page.getByRole('tab').last().click();
  await expect(page.getByRole('button', { name: 'SIM sperren' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Ersatz-SIM bestellen' })).toBeVisible();

  const requests = watchRequests(page, 'elsewhere');
  // Decodes to "101-1/../elsewhere", which is no id. The page must turn to the products before any
  // request with that word is sent.
  await goTo('101-1%2F..%2Felsewhere');
  await expect(page).toHaveURL(/\/www\/products$/);
  expect(requests).toEqual([]);

  // Without a limit on its use this rule holds for each later reading, so the page finds a line
  // without any SIM.
  await setRules({ request: 'GET /qox/rir/serviceconfiguration', answer: { connectivities: [] } });
  await open('/products/mobile-hub?stackedHub=MA101-1');
  await page.getByRole('link', { name: /Geräte & SIM/ }).click();
  await expect(page.locator('care-device-status')).toContainText('nicht verfügbar');
});

test('gives a business its own shop and no related topics', async ({ page, open, askedPhone }) => {
  await open(pageOf('200-1'), '200');
  await press(page, 'Zum Online-Shop');

  await expect.poll(() => askedPhone('openUrl')).toEqual([[expect.stringMatching(/business|kmu|geschaeft/)]]);
  await expect(page.locator('care-device-related-topics')).toHaveCount(0);
});

test('tells an agent what only the customer can do', async ({ page, open }) => {
  // Opens a line of customer 100 as user 202, the agent. The buttons that lead out of the app are
  // disabled, while the link to the options still works.
  await open(pageOf('100-1'), '202');

  await expect(page.locator('qox-card-agent-info')).toHaveCount(2);
  await expect(page.getByRole('button', { name: 'Zum Online-Shop' })).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Problem lösen' })).toBeDisabled();
  await page.getByRole('link', { name: 'Multi Device verwalten' }).click();
  await expect(page).toHaveURL(/options\/MB100-1\/multiDeviceOptionsOpen$/);
});

// The same failure is told in two places: on the card if the customer has returned to it,
// otherwise in the header of whatever page is open.
for (const { when, comesBack } of [
  { when: 'who is back before', comesBack: true },
  { when: 'who looks at another page', comesBack: false },
]) {
  test(`a customer ${when} hears once that a SIM could not be blocked`, async ({ page, open, setRules }) => {
    const card = page.locator('care-lock-sim');
    const told = page.getByText('nicht ausgeführt');
    await open(`${pageOf('100-1')}/device/8941000000010000011`);
    // Fails each PUT until the rules are set anew further down, so a repeated order could not
    // succeed by chance.
    await setRules({ request: 'PUT ', status: 503 });
    // The order stays open during the whole detour. In the first case the customer is back on the
    // card, which still shows its spinner, before the failure is released.
    await whileHeld(page, 'PUT ', async () => {
      await block(page);
      await goTo(page, '/products');
      await expect(page.getByRole('button', { name: '079 000 00 01 Quadra' })).toBeVisible();
      if (comesBack) await page.goBack();
      if (comesBack) await expect(card.locator('.loader-spinner')).toBeVisible();
    });

    if (comesBack) await expect(card).toContainText('nicht ausgeführt');
    else await expect(page.locator('care-notification-header')).toContainText('SIM sperren – Phone A (079 000 00 01).');
    // One message in total, counted over the page, so that the card and the header don't both tell
    // of it.
    await expect(told).toHaveCount(1);
    // The first case ends here. What follows is about a customer who has already read the message
    // in the header.
    if (comesBack) return press(page, 'Fehlermeldung schliessen');
    await page.goBack();
    await expect(card).toContainText('Sperren Sie die SIM');
    // The failure was told elsewhere, so the card must start afresh and not repeat it.
    await expect(card.getByRole('alert')).toHaveCount(0);

    // Called without rules it ends the failing, so the next order goes through.
    await setRules();
    await block(page);
    await expect(card.getByRole('button', { name: 'Bestätigung schliessen' })).toBeVisible();
    // It would go by itself, so this can't wait.
    expect(await told.count()).toBe(0);
  });
}
