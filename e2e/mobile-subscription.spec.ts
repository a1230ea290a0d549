import type { Page } from '@playwright/test';
import { comeBack, expect, test } from './app.ts';
import { goTo } from './gestures.ts';

const pageOf = (line: string) => `/dashboard/mobile/subscription/MB${line}`;
const button = (page: Page, name: string) => page.getByRole('main').getByRole('button', { name, exact: true });

async function confirm(page: Page): Promise<void> {
  await button(page, 'Auftrag bestätigen').click();
  await expect(page.getByText('Ihr Auftrag ist eingegangen')).toBeVisible();
  await button(page, 'Bestätigung schliessen').click();
}

test('changes to the plan that the address names, and pauses the line', async ({ page, open }) => {
  await open(`${pageOf('100-1')}?targetAboSkuCode=QM_L`);
  await expect(page.getByRole('radio', { name: 'Quadra mobile L' })).toBeChecked();
  await button(page, 'Weiter').click();
  await confirm(page);

  await comeBack(page);
  await button(page, 'Abo wechseln').click();
  await expect(page.locator('lib-abo-change label')).toHaveText([/Quadra mobile S/, /Quadra mobile M/]);
  await button(page, 'Anschluss abschalten').click();
  for (const flow of ['lib-abo-change', 'lib-temporary-disconnection']) {
    await expect(page.locator(flow)).toContainText('079 000 00 01');
  }
  await confirm(page);

  const resume = button(page, 'Anschluss wieder einschalten');
  await expect(resume).toBeVisible();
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
  for (const name of ['Handys entdecken', 'Quadra Vorteil verwalten', 'Kündigen']) await button(page, name).click();

  await expect
    .poll(async () => (await askedPhone('openUrl')).join(' '))
    .toMatch(/mobilePhones_RES&useCase=RETENTION.*quadra-benefit.*res\/hilfe\/kontakt.html#kuendigen/);
});

test('a business gets only the cards that it has the rights for', async ({ page, open, setRules, askedPhone }) => {
  await open(pageOf('200-1'), '200');
  await expect(page.locator('care-retention')).toContainText('kein neues Gerät');
  await expect(page.locator('care-cancellation, care-subscription-related-topics')).toHaveCount(0);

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

test('pays off a phone, and is not offered it again', async ({ page, open }) => {
  await open('/dashboard/mobile/devices/MB101-4', '101');
  await button(page, 'Offenen Betrag jetzt bezahlen').click();
  await confirm(page);

  const instalment = page.waitForResponse(/restamount/);
  await comeBack(page);
  expect(await (await instalment).json()).toMatchObject({ restAmount: 0 });
  await expect(page.locator('lib-simple-pay-termination')).toHaveCount(0);
});
