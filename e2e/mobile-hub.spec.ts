/*
 * Checks the hub of a mobile line, where its usage, forwarding, options, devices and notices come
 * together, and the ways that lead from there. It is opened as a page of its own, with hub or
 * stackedHub in the address, or below its tile among the products. Several tests hold back the
 * reading of the devices or replay an old inventory, to see what the hub shows before the data is
 * there and after an order has overtaken it. The last two tests turn to the usage page, its zones
 * and its language.
 */
import type { Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, keepAnswer, test, whileHeld } from './app.ts';
import { goTo, phoneSays, press } from './gestures.ts';

/**
 * Counts headings that can be seen and leaves out widgets while their container is still marked as
 * waiting. Waiting for the first of them thus tells that the hub is ready.
 */
const widgets = (page: Page) => page.locator('.hub-widgets:not(.waiting) h3:visible');
const row = (page: Page, name: string) => page.locator('care-link').getByRole('link', { name });

test('shows a line at a glance, and keeps the forwarding that is switched there', async ({ page, open }) => {
  const asked: string[] = [];
  await open('/products');
  await page.getByRole('button', { name: '079 000 00 01 Quadra' }).waitFor();
  // Starts after the tile is there, so the loading of the product page is not counted.
  page.on('request', (request) => request.url().includes('/qox/rir/') && asked.push(request.url()));
  await page.getByRole('button', { name: '079 000 00 01 Quadra' }).click();

  await expect(page.locator('care-mobile-hub-header')).toContainText(/079 000 00 01\s*Quadra mobile M\s*65\.–/);
  // The fourth widget needs a heading with some word in it, whichever that is.
  await expect(widgets(page)).toHaveText([/Verbrauch/, 'Anrufe umleiten', 'Aktive Optionen', /\w/]);
  await expect(page.locator('care-usage-tile')).toContainText(/8.9 GB/);
  await expect(row(page, 'Geräte & SIM')).toContainText('2');
  // A set drops repeated addresses. If the hub had asked for one address twice, the list would be
  // longer than its set.
  expect(asked).toEqual([...new Set(asked)]);
  await expectAccessible(page);

  const forwarding = page.getByRole('switch');
  // Remembers the state instead of assuming one, so the checks below hold whether the forwarding
  // was on or off.
  const wasOn = await forwarding.isChecked();
  await forwarding.click();
  const close = page.locator('care-quick-action').getByRole('button');
  const icon = page.locator('care-quick-action .icon-check-mark-2-circle');
  const [{ x: closeStart }, { x, width }] = [(await close.boundingBox())!, (await icon.boundingBox())!];
  // The close button must start where the icon ends or further right: with an icon at 20 that is
  // 24 wide, at 44 or more. Otherwise the two would overlap.
  expect(closeStart).toBeGreaterThanOrEqual(x + width);
  await close.click();
  await expect(forwarding).toBeChecked({ checked: !wasOn });
  await comeBack(page);
  await expect(forwarding).toBeChecked({ checked: !wasOn });

  await page.locator('care-postpaid-options-widget').click();
  await expect(page).toHaveURL(/mobile\/options\/MB100-1$/);
});

test('leads a blocked line to its SIM, and resumes a paused one', async ({ page, open }) => {
  const unblock = page.getByRole('link', { name: 'SIM entsperren' });
  // While the SIMs are unknown, the link already leads to the devices of the line. Once the
  // reading is let through, it also names the blocked SIM.
  await whileHeld(page, 'serviceconfiguration', async () => {
    await open('/products/mobile-hub?hub=MA100-2');
    await expect(unblock).toHaveAttribute('href', /mobile\/devices\/MB100-2\?/);
  });
  await expect(page.locator('care-simple-pay-widget')).toContainText('noch offen');
  await expect(unblock).toHaveAttribute('href', /\/device\//);
  await unblock.click();
  await expect(page).toHaveURL(/mobile\/devices\/MB100-2\/device\/8941000000010000021\?/);
  // The address alone is not enough: the button must have been scrolled into view.
  await expect(page.getByRole('button', { name: 'SIM entsperren' })).toBeInViewport();

  await open('/products/mobile-hub?hub=MA100-3');
  const flow = page.locator('lib-temporary-disconnection');
  await flow.locator('qox-card-process-start .button').click();
  await expect(flow).toContainText('079 000 00 03');
  await flow.locator('qox-card-process-check .button').first().click();
  await expect(flow.locator('qox-card')).toHaveAttribute('data-state', 'PROCESS_SUCCESS');
  await flow.getByRole('button', { name: 'Bestätigung schliessen' }).click();
  // A resumed line gets its usage widget at once, without a reload. The link to VOXILO is checked
  // after it, as it would be missing on an empty hub too.
  await expect(widgets(page).first()).toHaveText(/Verbrauch/);
  await expect(row(page, 'VOXILO')).toHaveCount(0);
});

test('leads to the SIM that is blocked, also when it is not that of the main phone', async ({ page, open }) => {
  const shownSim = page.getByRole('tab', { selected: true });
  await open('/dashboard/mobile/devices/MB100-1/device/8941000000010000012');
  // Blocks the SIM of the tablet, the second of this line, so that a link to the main phone would
  // be wrong.
  await press(page, 'SIM sperren', 'Auftrag bestätigen', 'Bestätigung schliessen');

  await goTo(page, '/products/mobile-hub?hub=MA100-1');
  await page.getByRole('link', { name: 'SIM entsperren' }).click();
  await expect(page).toHaveURL(/\/device\/8941000000010000012\?/);
  await expect(page.getByRole('button', { name: 'SIM entsperren' })).toBeInViewport();

  // The customer is now faster than the reading: the link is followed before it can name a SIM.
  // The devices page then has to find the blocked one itself when the answer arrives.
  await whileHeld(page, 'serviceconfiguration', async () => {
    await open('/products/mobile-hub?hub=MA100-1');
    await page.getByRole('link', { name: 'SIM entsperren' }).click();
    await expect(page).toHaveURL(/mobile\/devices\/MB100-1\?/);
  });
  await expect(shownSim).toHaveText('Tablet T');
  await expect(page.getByRole('button', { name: 'SIM entsperren' })).toBeInViewport();
  await press(page, 'SIM entsperren', 'Bestätigung schliessen');
  await expect(page.getByRole('button', { name: 'SIM sperren' })).toBeVisible();
  // Once unblocked, the SIM no longer stands out, yet the page must not jump back to the main
  // phone.
  await expect(shownSim).toHaveText('Tablet T');
});

test('names the line whose forwarding has failed after its hub was left', async ({ page, open, setRules }) => {
  await open('/products/mobile-hub?hub=MA100-1');
  await setRules({ request: 'PUT ', status: 503 });
  // The order is kept open until the products are shown, so its failure comes when the hub is
  // gone. The header then has to name the line, as nothing else on the page would tell which one
  // is meant.
  await whileHeld(page, 'PUT ', async () => {
    await page.getByRole('switch').click();
    await goTo(page, '/products');
    await expect(page.getByRole('button', { name: '079 000 00 01 Quadra' })).toBeVisible();
  });
  await expect(page.locator('care-notification-header')).toContainText('Anrufumleitung aktivieren (079 000 00 01).');
});

test('resumes a paused line once, although the back end lags behind', async ({ page, open, setRules }) => {
  const flow = page.locator('lib-temporary-disconnection');
  // Keeps the inventory in which the line is paused. It is replayed before the order is confirmed,
  // so each later reading still calls the line paused.
  const inventory = await keepAnswer(page, '/qox/gorv', () => open('/products/mobile-hub?hub=MA100-3'));
  await flow.getByRole('button', { name: 'Anschluss wieder einschalten' }).click();
  await setRules(inventory);
  await flow.getByRole('button', { name: 'Auftrag bestätigen' }).click();
  await flow.getByRole('button', { name: 'Bestätigung schliessen' }).click();
  await expect(widgets(page).first()).toHaveText(/Verbrauch/);

  await goTo(page, '/products');
  // The pattern ends after the name of the subscription, so a tile that still adds the pause would
  // not match.
  await expect(page.getByRole('heading', { name: /079 000 00 03 Marvo data S$/ })).toBeVisible();
});

test('moves nothing when the devices come late', async ({ page, open }) => {
  // Measures how far down a row of links lies. It serves as a marker: anything that grows above it
  // would push it down.
  const top = async () => (await row(page, 'Technischer Support').boundingBox())?.y;
  let topBefore: number | undefined;
  await whileHeld(page, 'serviceconfiguration', async () => {
    await open('/products/mobile-hub?stackedHub=MA101-9', '101');
    await expect(widgets(page).first()).toBeVisible();
    await expect(row(page, 'Geräte & SIM')).toHaveAttribute('href', /mobile\/devices\/MB101-9$/);
    // Taken while the devices are held back, and kept outside the callback for the comparison at
    // the end.
    topBefore = await top();
  });

  // Both the number of SIMs and the hint depend on the late answer. They must be there before
  // measuring, or the position would be compared too early.
  await expect(row(page, 'Geräte & SIM')).toContainText('2');
  await expect(page.locator('care-pending-sim-hint')).toBeVisible();
  expect(await top()).toBe(topBefore);
});

test('opens the hub below the row of its tile, also through a refresh, until the tile closes it', async ({
  page,
  open,
}) => {
  // The plus sign asks for the hub directly after the given tile, so this checks its place and not
  // just its presence.
  const afterTile = (n: number) => page.locator(`care-mobile-tile:nth-of-type(${n}) + [data-product-hub="MA100-1"]`);
  await open('/products?hub=MA100-1');
  await expect(afterTile(1)).toBeVisible();
  await expect(widgets(page)).toHaveCount(4);

  const inventory = page.waitForResponse(/qox\/gorv/);
  await phoneSays(page, 'resume');
  // Waits for the body too, so the refresh has arrived in full before the widgets are counted
  // again.
  await (await inventory).finished();
  await expect(widgets(page)).toHaveCount(4);

  await page.setViewportSize({ width: 1280, height: 800 });
  // At this width the hub stands after the fourth tile instead of the first: it goes below the
  // whole row, not in between. One panel in total shows that it was moved and not doubled.
  await expect(afterTile(4)).toContainText('Optionen verwalten');
  await expect(page.locator('care-mobile-panel')).toHaveCount(1);
  await expectAccessible(page);

  await page.getByRole('button', { name: '079 000 00 01 Quadra' }).click();
  await expect(page.locator('care-mobile-panel')).toHaveCount(0);
  await expect(page).toHaveURL(/products$/);
});

test('tells what is special about each line', async ({ page, open }) => {
  // The list gives the number of elements as well as their texts. An empty one means that the line
  // must not show that element, and a single pattern stands for exactly one.
  const lines: [line: number, element: string, says: RegExp | RegExp[]][] = [
    [3, 'care-mobile-hub-header', /mit Rabatt.*Spezialpreis/],
    [4, 'care-simple-pay-widget', /15 von 24/],
    [5, 'care-simple-pay-widget', []],
    [6, 'care-device-information-widget', /Phone/],
    [7, 'care-device-information-widget', []],
    [8, 'care-device-information-widget', []],
    [9, 'care-pending-sim-hint', /Ersatz-SIM/],
    [9, 'care-hub-links .highlight', /^2$/],
    [13, 'care-info-box', [/Rechnungen/, /Missbrauch/, /./, /0800/]],
    [18, 'care-change-subscription-widget', /Quadra mobile/],
    [21, 'care-quick-action', /Erweiterte/],
    [22, 'care-quick-action .on', /\+41 79 001 00 01/],
  ];
  for (const [line, element, says] of lines) {
    await open(`/products/mobile-hub?stackedHub=MA101-${line}`, '101');
    // Without this wait the empty lists would pass before the hub had drawn anything.
    await expect(widgets(page).first()).toBeVisible();
    // The line goes into the message of a failure, since all cases share this one check.
    await expect(page.locator(`${element}:visible`), `line ${line}`).toHaveText([says].flat());
  }
});

test('gives a business user without rights and an agent what is theirs', async ({ page, open, askedPhone }) => {
  await open('/products/mobile-hub?hub=MA200-2', '200');
  await expect(page.locator('care-usage-tile').getByRole('link')).toHaveAttribute('href', /freeunit/);
  await expect(row(page, 'Zusatzpakete')).toBeVisible();
  await expect(page.locator('care-link').filter({ hasText: /kündigen|Payment/ })).toHaveCount(0);

  // Changes the user for the next page load, from the business user to agent 202.
  await page.evaluate(() => sessionStorage.setItem('selectedMockVcn', '202'));
  await open('/products');
  await page.locator('care-mobile-tile').first().click();
  await expect(row(page, 'Technischer Support')).toHaveAttribute('aria-disabled', 'true');
  await row(page, 'Tendwise').click();
  await expect.poll(() => askedPhone('openUrl')).toEqual([[expect.stringMatching(/Tendwise.*pesId=/)]]);
});

test('shows the usage zone by zone, and the way to more data', async ({ page, open, setRules, askedPhone }) => {
  await open('/products/mobile-hub?stackedHub=MA101-2', '101');
  await expect(widgets(page).first()).toBeVisible();
  // One failed reading after the hub was shown, so the usage page opens with an error and recovers
  // by its button.
  await setRules({ request: '/freeunits', status: 500, times: 1 });
  await page.locator('care-usage-tile .usage').first().click();
  await page.getByRole('button', { name: 'Erneut versuchen' }).click();
  const cards = page.locator('care-generic-usage-box');
  // The order of the cards counts, and "Welt" is meant to come twice.
  await expect(cards.locator('h2')).toHaveText(['Welt', 'EU und Westeuropa', 'Welt', 'Schweiz']);
  await expect(page.locator('care-component-status-visualizer')).toHaveCount(0);
  await expect(page.locator('#ZONE_A care-collapsible-hint')).toHaveCount(2);
  await page.locator('#ZONE_A care-usage-buy-package-link a').click();
  await page.locator('care-related-topics').getByRole('link', { name: 'Datenpaket' }).click();
  // Two ways led out of the app: the link on the card and the related topic. The second must carry
  // the address to return to.
  await expect.poll(() => askedPhone('openUrl')).toEqual([[expect.any(String)], [expect.stringMatching(/returnUrl=/)]]);

  // The type picks the zone to scroll to. The first card being out of view proves that the page
  // did move and does not simply show everything.
  await open('/dashboard/mobile/current-usage/MB101-2?type=SWITZERLAND');
  await expect(page.locator('#SWITZERLAND h2')).toBeInViewport();
  await expect(cards.first()).not.toBeInViewport();

  await setRules({ request: '/freeunits', answer: { freeunitAreas: [] } });
  await open('/dashboard/mobile/current-usage/MB101-1');
  await expect(page.getByText('Ihr Abo enthält keine Inklusiveinheiten.')).toBeVisible();
});

test('the units speak the language that the customer has just chosen', async ({ page, open }) => {
  await open('/dashboard/mobile/current-usage/MB100-1');
  await expect(page.getByRole('main')).toContainText('Daten Schweiz');
  await goTo(page, '/app-settings/language');
  await page.getByRole('checkbox', { name: 'Französisch' }).click();
  // The entry changes its own name from "Französisch" to "Français", which tells that the new
  // language is in force before the customer goes back.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText('Français');

  await page.goBack();
  await expect(page.getByRole('main')).toContainText('Données Suisse');
  // The old text must be gone as well, so units read in German earlier may not linger beside the
  // French ones.
  await expect(page.getByRole('main')).not.toContainText('Daten Schweiz');
});
