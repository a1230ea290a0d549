/*
 * Books and cancels mobile options, orders and ends TV Flux, and follows the buttons that lead to
 * portals, for private customers, a business and an agent. Orders run through a flow component
 * that is confirmed and closed by a shared helper, after which the tests look at the other parts
 * of the page and at the hub. Several tests record an answer of the back end before an order and
 * replay it afterwards, so that the screens have to show the new state against outdated data. Such
 * a rule must be set before the order is confirmed.
 */
import type { Locator } from '@playwright/test';
import { comeBack, expect, expectAccessible, keepAnswer, test } from './app.ts';
import { goTo, phoneSays, press } from './gestures.ts';
import { openInTunnel } from './pages.ts';

/**
 * An empty section leaves the path without a suffix: '101-6' gives
 * /dashboard/mobile/options/MB101-6, while '101-18' with 'additionalOptions' ends in
 * MB101-18/additionalOptionsOpen.
 */
const pageOf = (line: string, section = '') => `/dashboard/mobile/options/MB${line}${section && `/${section}Open`}`;

/**
 * Waits for the receipt before closing it, so a caller goes on only after the order was accepted.
 * All steps stay within the given flow, as a page can hold several.
 */
async function confirm(flow: Locator): Promise<void> {
  await press(flow, 'Auftrag bestätigen');
  await expect(flow).toContainText('Ihr Auftrag ist eingegangen');
  await press(flow, 'Bestätigung schliessen');
}

test('books an option and cancels it, and every screen follows', async ({ page, open }) => {
  const flow = page.locator('lib-option-change');
  const booked = page.locator('care-option-bundle');
  async function change(order: string) {
    await press(flow, 'Optionen ändern');
    await flow.getByRole('radio', { name: order }).check();
    await press(flow, 'Weiter');
    await confirm(flow);
  }
  await open(pageOf('101-18', 'additionalOptions'), '101');
  await expect(page).toHaveTitle('My Tarvelo - 079 001 00 18 > Optionen & Zusatzpakete');

  await change('Roaming S aktivieren');
  await expect(booked).toContainText('Roaming S');
  await comeBack(page);
  await press(booked, 'Weitere Informationen');
  await expect(booked).toContainText('100 Minuten');
  await expectAccessible(page);

  // Must be set up before the order that triggers the lookup.
  const lookup = page.waitForResponse('**/products/v1');
  await change('Roaming S deaktivieren');
  // The empty list shows that here the back end itself has dropped the option, unlike in the tests
  // with a replayed answer.
  expect(await (await lookup).json()).toEqual([]);
  await expect(booked).toHaveCount(0);
  await comeBack(page);
  // Waits for the flow to be drawn first, since a count of zero would also hold on a page that is
  // still empty.
  await expect(flow).toContainText('Optionen ändern');
  await expect(booked).toHaveCount(0);
});

test('cancels an option, which the hub no longer lists although the back end does', async ({
  page,
  open,
  setRules,
}) => {
  const flow = page.locator('lib-option-change');
  const listed = page.locator('care-postpaid-options-widget');
  // Keeps the contract as it was with both options, taken from the very load that opens the hub.
  const contract = await keepAnswer(page, '/bundle-details', () => open('/products/mobile-hub?hub=MA100-1'));
  await expect(listed).toContainText('Travel Data');
  await goTo(page, pageOf('100-1', 'additionalOptions'));
  await press(flow, 'Optionen ändern', 'Weiter');
  // From here on the old contract is served again, so Travel Data is still in the answers when the
  // order goes through.
  await setRules(contract);
  await confirm(flow);

  // One pattern in the array means exactly one bundle may be left.
  await expect(page.locator('care-option-bundle')).toHaveText([/Internet Guard/]);
  await page.goBack();
  await expect(listed).toContainText('Internet Guard');
  await expect(listed).not.toContainText('Travel Data');
});

test('orders TV Flux, configures it and cancels it, although the back end lags behind', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  const flow = page.locator('lib-tv-flux-ordering-cancelling');
  await open('/dashboard/mobile/subscription/MB101-18', '101');
  await page.getByRole('link', { name: 'TV Flux Mobile verwalten' }).click();
  await press(flow, 'TV Flux bestellen');
  await confirm(flow);

  await expect(flow).toContainText('TV Flux kündigen');
  await press(page.locator('care-modify-tv-flux'), 'Konfigurieren');
  await press(page.locator('care-configure-tv-flux'), 'Verwalten');
  // Polls because the calls to the phone arrive some time after the clicks. Each entry is the list
  // of arguments of one call, hence the nested arrays.
  await expect
    .poll(() => askedPhone('openUrl'))
    .toEqual([[expect.stringContaining('type=tvFlux2&bundle=0790010018')], ['https://portal.example/tv-flux/options']]);
  await expectAccessible(page);

  // The resume makes the app ask for the contract again, now with TV Flux booked. That answer is
  // replayed during the cancellation, so the back end seems to know nothing of it.
  await setRules(await keepAnswer(page, '/bundle-details', () => phoneSays(page, 'resume')));
  await press(flow, 'TV Flux kündigen');
  await confirm(flow);
  // The first round looks at the page as the order left it, the second after the customer has come
  // back, when stale data could bring the old state back.
  for (const look of [() => undefined, () => comeBack(page)]) {
    await look();
    await expect(flow).toContainText('TV Flux bestellen');
    await expect(page.locator('care-modify-tv-flux')).toHaveCount(0);
  }
});

test('leads to the portals for data packages and further devices', async ({ page, open, askedPhone }) => {
  const main = page.getByRole('main');
  await open(pageOf('101-6'), '101');
  await press(main, 'Zusatzpakete');
  await page.getByRole('button', { name: 'Datenpaket kaufen' }).click();
  await press(main, /^Option Multi Device/);
  await press(main, 'Multi Device SIM bestellen');
  await press(main, 'Zusatzgerät hinzufügen');
  // Three buttons have been pressed that hand over an address; waiting for all three keeps the
  // fourth from overtaking them.
  await expect.poll(() => askedPhone('openUrl')).toHaveLength(3);
  await press(main, 'Zusatzgerät entfernen');

  // The addresses are joined in the order of the calls, so the pattern checks their order as well
  // as their parts.
  await expect
    .poll(async () => (await askedPhone('openUrl')).join(' '))
    .toMatch(/other-packages.*returnUrl=.*store_full.*md-options.*device-unpairing/);
});

test('a business buys no data packages here', async ({ page, open }) => {
  await open(pageOf('200-1'), '200');
  await expect(page.getByRole('button', { name: 'Optionen ändern' })).toBeVisible();
  await expect(page.getByText('Zurzeit können keine Optionen hinzugefügt werden.')).toBeVisible();
  // Holds only because the checks above have waited for the page to be drawn.
  await expect(page.locator('care-add-data-package')).toHaveCount(0);
});

test('an agent may add a device, but not order a SIM', async ({ page, open }) => {
  await open(`${pageOf('100-1')}?useCase=orderMultiDevice`, '202');
  await expect(page.getByRole('button', { name: 'Multi Device SIM bestellen' })).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Zusatzgerät hinzufügen' })).toBeEnabled();
  await expect(page.locator('qox-card-agent-info')).toHaveCount(2);
});

test('the other options stay while one is cancelled', async ({ page, open, setRules }) => {
  const flow = page.locator('lib-option-change');
  const booked = page.locator('care-option-bundle');
  await open(pageOf('100-1', 'additionalOptions'));
  await expect(booked).toHaveText([/Travel Data/, /Internet Guard/]);

  await press(flow, 'Optionen ändern', 'Weiter');
  // The lookup after the order fails, so the page has to keep the remaining option from what it
  // already knows.
  await setRules({ request: 'products/v1', status: 503 });
  const lookup = page.waitForResponse('**/products/v1');
  await confirm(flow);
  // Without this wait the check could pass before the failed answer is in.
  await lookup;
  await expect(booked.last()).toContainText('Internet Guard');
});

// Each case names a right, a customer who has it, a page, and the button that shows the right is
// in force.
for (const { right, customer, address, customerSees } of [
  {
    right: 'configure TV Flux',
    customer: '101',
    address: pageOf('101-17', 'otherOptions'),
    customerSees: 'Konfigurieren',
  },
  { right: 'change options', customer: '200', address: pageOf('200-1'), customerSees: 'Optionen ändern' },
]) {
  test(`a tunnel takes nobody the right to ${right}`, async ({ page, open, setRules }) => {
    await open('/products', customer);
    await openInTunnel(page, setRules, address);
    // Seeing the button first proves that the page has loaded, which gives the missing refusal
    // below its meaning.
    await expect(page.getByRole('button', { name: customerSees })).toBeVisible();
    await expect(page.getByText('keine Berechtigung')).toHaveCount(0);
  });
}
