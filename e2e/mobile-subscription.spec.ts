/*
 * Changes, pauses and cancels mobile subscriptions and pays off a phone, checking the subscription
 * page together with the hub and the list. Where the back end lags, its answers from before the
 * order are recorded and replayed, so the screens must go by the order that was placed. The
 * remaining tests check which cards and buttons a business and an agent get, and which addresses
 * go to the phone.
 */
import type { Page } from '@playwright/test';
import { comeBack, expect, keepAnswer, test } from './app.ts';
import { goBack, goTo, phoneSays } from './gestures.ts';

const pageOf = (line: string) => `/dashboard/mobile/subscription/MB${line}`;
/**
 * An exact name keeps a button from being found through a part of its text, and the search stays
 * within the main area.
 */
const button = (page: Page, name: string) => page.getByRole('main').getByRole('button', { name, exact: true });

async function confirm(page: Page): Promise<void> {
  await button(page, 'Auftrag bestätigen').click();
  // The receipt has to appear before it is closed, so callers go on only once the order is in.
  await expect(page.getByText('Ihr Auftrag ist eingegangen')).toBeVisible();
  await button(page, 'Bestätigung schliessen').click();
}

test('changes to the plan that the address names, and pauses the line, though the back end lags behind', async ({
  page,
  open,
  setRules,
}) => {
  // Not awaited, because the recording below has to see the answers of this load.
  const opened = open(`${pageOf('100-1')}?targetAboSkuCode=QM_L`);
  // Both recordings get the same promise, so the page is opened once and not once per answer.
  const answers = ['GET /qox/gorv', '/MI100-1/bundle-details'].map((piece) => keepAnswer(page, piece, () => opened));
  await setRules(...(await Promise.all(answers)));
  // The plan comes from the address: QM_L preselects Quadra mobile L without a click.
  await expect(page.getByRole('radio', { name: 'Quadra mobile L' })).toBeChecked();
  await button(page, 'Weiter').click();
  await confirm(page);

  await goTo(page, '/products/mobile-hub?hub=MA100-1');
  await expect(page.locator('.hub-header')).toContainText(/Quadra mobile L\s*80\.–/);
  await page.goBack();
  await button(page, 'Abo wechseln').click();
  // L is now the current plan, so exactly S and M may be offered, although the replayed answers
  // still describe the old one.
  await expect(page.locator('lib-abo-change label')).toHaveText([/Quadra mobile S/, /Quadra mobile M/]);
  await button(page, 'Anschluss abschalten').click();
  for (const flow of ['lib-abo-change', 'lib-temporary-disconnection']) {
    await expect(page.locator(flow)).toContainText('079 000 00 01');
  }
  await confirm(page);

  const resume = button(page, 'Anschluss wieder einschalten');
  await expect(resume).toBeVisible();
  // Coming back, and then entering through the list, are two ways for the outdated answers to undo
  // the pause.
  await comeBack(page);
  await expect(resume).toBeVisible();
  await goTo(page, '/products');
  await page.getByRole('button', { name: '079 000 00 01 Quadra mobile L' }).click();
  await expect(resume).toBeVisible();
});

test('leads to a new phone, the combined discount and the cancellation', async ({ page, open, askedPhone }) => {
  await open('/products/mobile-hub?stackedHub=MA101-19', '101');
  await page.locator('care-link a[href*="mobile/subscription"]').click();
  await expect(page).toHaveTitle('My Tarvelo - 079 001 00 19 > Mobile-Abo');
  // The clicks follow one another, and the pattern below expects the three addresses in the same
  // order.
  for (const name of ['Handys entdecken', 'Quadra Vorteil verwalten', 'Kündigen']) await button(page, name).click();

  await expect
    .poll(async () => (await askedPhone('openUrl')).join(' '))
    .toMatch(/mobilePhones_RES&useCase=RETENTION.*quadra-benefit.*res\/hilfe\/kontakt.html#kuendigen/);
});

test('a business gets only the cards that it has the rights for', async ({ page, open, setRules, askedPhone }) => {
  await open(pageOf('200-1'), '200');
  await expect(page.locator('care-retention')).toContainText('kein neues Gerät');
  await expect(page.locator('care-cancellation, care-subscription-related-topics')).toHaveCount(0);

  // The rule takes effect only with the reload, when the page asks for the right anew.
  await setRules({ request: '/CANCEL_SUBSCRIPTION', answer: { permit: true } });
  await page.reload();
  await button(page, 'Kündigen').click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('/business/kmu/hilfe/');
});

test('an agent cannot cancel, and an unknown line leads to the start', async ({ page, open }) => {
  await open(pageOf('100-1'), '202');
  await expect(button(page, 'Kündigen')).toBeDisabled();
  await expect(page.locator('care-retention qox-card-agent-info')).toBeVisible();

  await open(pageOf('0'), '202');
  await expect(page).toHaveURL(/\/www\/(home|preworld|products)/);
});

test('pays off a phone and reads so, and nothing is open any more although the back end lags behind', async ({
  page,
  open,
  setRules,
}) => {
  const card = page.locator('lib-simple-pay-termination');
  const instalment = page.locator('care-simple-pay-widget');
  // Taken while the phone is not yet paid off, so the replay keeps reporting an open amount.
  const lagging = await keepAnswer(page, '/restamount', () => open('/products/mobile-hub?hub=MA100-2'));
  await expect(instalment).toContainText('15 von 24');

  await setRules(lagging);
  await page.getByRole('link', { name: 'SIM entsperren' }).click();
  await button(page, 'Offenen Betrag für das Gerät bezahlen').click();
  await button(page, 'Auftrag bestätigen').click();
  await expect(card).toContainText('Ihr Auftrag ist eingegangen');
  // Listens before the resume that triggers the request. The outdated amount has to arrive while
  // the receipt is still open, so that closing it is tested against that answer.
  const answered = page.waitForResponse(/restamount/);
  await phoneSays(page, 'resume');
  await (await answered).finished();
  await button(page, 'Bestätigung schliessen').click();
  await expect(card).toHaveCount(0);

  await goBack(page);
  // Waits for the hub to be drawn, since a missing widget counts as hidden too.
  await expect(page.locator('care-usage-tile')).toBeVisible();
  await expect(instalment).toBeHidden();
});
