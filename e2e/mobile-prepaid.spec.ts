/*
 * Follows prepaid lines from the hub to usage, packages, credit and a change to a subscription.
 * Most changes are played by altering an answer with a rule and then sending the app a phone event
 * such as viewDidAppear or resume, on which it must ask again. The rule has to come before the
 * event, and the old state is awaited before both, so that the new one is known to stem from the
 * refresh. What leaves the app is read from the recorded openUrl calls.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, keepAnswer, test, whileHeld } from './app.ts';
import { goBack, phoneSays } from './gestures.ts';

const row = (page: Page, name: RegExp) => page.locator('care-link').getByRole('link', { name });
const topUp = (page: Page) => page.getByRole('button', { name: 'Guthaben aufladen' });

test('shows a prepaid line at a glance, and leads to more credit', async ({ page, open, askedPhone }) => {
  const asked: string[] = [];
  const tile = page.getByRole('button', { name: '079 000 00 04' });
  await open('/products');
  await tile.waitFor();
  // Attached only once the tile is there, so that opening the hub is what gets counted rather than
  // the loading of the list.
  page.on('request', (request) => request.url().includes('/qox/') && asked.push(request.url()));
  await tile.click();

  await expect(page.locator('.hub-header')).toContainText(/079 000 00 04\s*Quadra mobile prepaid/);
  await expect(page.locator('care-balance-widget')).toContainText('25.—');
  await expect(page.locator('care-link')).toHaveCount(8);
  // Waits until the button has its address before it is clicked.
  await expect(topUp(page)).toHaveAttribute('href');
  await topUp(page).click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toMatch(/top-up-balance.*returnUrl=/);
  // A set drops repeats, so the lists differ as soon as one address was asked for twice: a, b, a
  // would be compared with a, b.
  expect(asked).toEqual([...new Set(asked)]);
  await expectAccessible(page);

  await page.locator('care-usage-tile').getByRole('link', { name: '720 MB' }).click();
  await expect(page).toHaveURL(/prepaid-current-usage\/MB100-4$/);
  await page.getByRole('button', { name: 'Daten 1 GB' }).click();
  await page.getByRole('link', { name: 'Daten Schweiz' }).click({ position: { x: 20, y: 20 } });
  await page.getByRole('link', { name: 'Prepaid-Verbrauch' }).click();
  // The first call was the top-up above; slice(1) skips it and leaves the two made since.
  await expect
    .poll(async () => (await askedPhone('openUrl')).flat().slice(1))
    .toEqual(['https://portal.example/rilo/online/prepaid', expect.stringMatching(/prepaid\?.*41790000004/)]);
});

test('shows the new credit when the customer comes back from topping up', async ({ page, open, setRules }) => {
  await open('/products/mobile-hub?hub=MA111-2', '111');
  await expect(page.locator('care-balance-widget')).toContainText('-4.20');
  await setRules({ request: 'prepaidBalance', answer: { amount: '45.8', state: 'SUFFICIENT' } });
  await phoneSays(page, 'viewDidAppear');
  // The answer says 45.8, and the widget has to show two decimals.
  await expect(page.locator('care-balance-widget')).toContainText('45.80');
});

test('tells of the new subscription when the customer comes back from choosing it', async ({
  page,
  open,
  setRules,
}) => {
  // Records the list of lines during the load, to serve as the base of the changed answer below.
  const inventory = await keepAnswer(page, 'GET /qox/gorv', () => open('/products/mobile-hub?hub=MA100-4'));
  await row(page, /^Prepaid/).click();
  await expect(page.getByRole('button', { name: 'Zum Abo wechseln' })).toBeVisible();

  const lines = inventory.answer as { integrationId: string; uiCategory: string }[];
  // Turns only MB100-4 into a subscription; the other lines pass through unchanged, so the
  // inventory stays complete.
  const answer = lines.map((line) =>
    line.integrationId === 'MB100-4' ? { ...line, uiCategory: 'Mobile Voice', name: 'Quadra mobile M' } : line,
  );
  // The spread keeps what the recorded rule matches on and replaces just its answer.
  await setRules({ ...inventory, answer });
  await phoneSays(page, 'viewDidAppear');
  // The event alone has to move the customer from the prepaid page to that of the subscription.
  await expect(page).toHaveURL(/mobile\/subscription\/MB100-4$/);
  await goBack(page);
  await expect(page.locator('.hub-header')).toContainText(/079 000 00 04\s*Quadra mobile M/);
});

test('has no usage card left once the last package has ended', async ({ page, open, setRules }) => {
  await page.setViewportSize({ width: 1024, height: 768 });
  await open('/products/mobile-hub?hub=MA100-4');
  // The card must have been there first, or its absence at the end would prove nothing.
  await expect(page.locator('care-prepaid-hub-usage')).toContainText('Daten');
  await setRules({ request: '/prepaidFreeunits', answer: { freeunitTypes: [] } });
  await phoneSays(page, 'resume');

  await expect(page.getByRole('link', { name: 'Zusatzpaket hinzufügen' })).toBeAttached();
  await expect(page.locator('care-prepaid-hub-usage')).toHaveCount(0);
});

test('lists the packages, and opens them in the portal even for a tap that comes too soon', async ({
  page,
  open,
  askedPhone,
}) => {
  await open('/products/mobile-hub?hub=MA111-1', '111');
  // Both clicks happen while the request for the portal address is held, so the second one comes
  // before the address is known. The tap must not be lost: the call is expected once the request
  // is let go.
  await whileHeld(page, 'view-packages', async () => {
    await page.locator('care-prepaid-options-widget').getByRole('link').click();
    await page.getByRole('button', { name: 'Paket verwalten' }).first().click();
  });

  await expect(page.locator('care-prepaid-packages h2')).toHaveText(['Daten 500 MB', 'Combi S', 'Zusatzpaket']);
  // The last pattern excludes plus signs and brackets, so the third entry shows neither an
  // international number nor a name in brackets.
  await expect(page.locator('#phonenumber-list li')).toHaveText(['+41 79 000 00 01 (Anna)', /\(Beat\)$/, /^[^(+]+$/]);
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('view-packages');
});

test('invites a line without packages to add one', async ({ page, open, askedPhone }) => {
  await open('/products/mobile-hub?hub=MA111-2', '111');
  await expect(page.locator('care-balance-widget .insufficient')).toContainText('-4.20');
  const invitation = page.getByRole('link', { name: 'Zusatzpaket hinzufügen' });
  await expect(invitation).toHaveAttribute('href', /other-packages/);
  await expect(page.locator('care-prepaid-hub-usage')).toHaveCount(0);
  await invitation.click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('other-packages');
});

test('hands the line over for a subscription, even when its credit is unknown', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  // Only the first request for the balance fails, which is why the next page can show 25.— again.
  await setRules({ request: 'prepaidBalance', status: 500, times: 1 });
  await open('/products/mobile-hub?hub=MA100-4');
  await expect(page.locator('care-balance-widget').getByRole('alert')).toBeVisible();
  await expect(topUp(page)).toBeVisible();
  await expectAccessible(page);

  await row(page, /^Prepaid/).click();
  await expect(page.locator('care-top-up-prepaid-balance-widget')).toContainText('CHF 25.—.');
  await page.getByRole('button', { name: 'Zum Abo wechseln' }).click();
  // The pattern spans the whole text and allows no comma after the id, so exactly one call with
  // one parameter passes.
  await expect.poll(async () => String(await askedPhone('openUrl'))).toMatch(/^https:[^?]+\?exchangeId=[\w-]+$/);
});

test('leads an unknown line to the start', async ({ page, open }) => {
  await open('/dashboard/mobile/prepaid-packages/unknown');
  await expect(page).toHaveURL(/products$/);
  await expect(page.locator('main h2').first()).toBeVisible();
});

test('keeps the lines of two tiles level when one title wraps; a third takes the whole row', async ({ page, open }) => {
  // A box is null for an element that is not visible; the assertion then throws, and the retrying
  // block below tries again.
  const boxOf = async (selector: string) => (await page.locator(selector).boundingBox())!;
  await open('/products/mobile-hub?hub=MA100-4');

  // Measuring does not retry by itself, so the whole block is repeated until the layout has
  // settled.
  await expect(async () => {
    const short = await boxOf('care-balance-widget .title-section');
    const long = await boxOf('care-prepaid-options-widget .title-section');
    expect(long.height).toBeGreaterThan(short.height);
    // Compares the lower edges: the titles differ in height, yet what follows them has to start
    // level.
    expect(short.y + short.height).toBeCloseTo(long.y + long.height);
    expect((await boxOf('care-quick-action')).width).toBe((await boxOf('.hub-widgets')).width);
  }).toPass({ timeout: 15_000 });
});
