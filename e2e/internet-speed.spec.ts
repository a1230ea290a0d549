import { expect, expectAccessible, test } from './app.ts';
import { openInTunnel } from './pages.ts';

const pageOf = (account: string) => `/dashboard/internet/internet-speed/${account}`;

test('shows the speed at the address and leads to fibre', async ({ page, open, askedPhone }) => {
  await open(pageOf('9100000001'));
  await expect(page.locator('care-internet-speed')).toContainText(/80 Megabit pro Sekunde/);
  await expectAccessible(page);

  await page.locator('care-speed-recommendations').getByRole('button').click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('sidegrade');
});

test('gives each home the card that its line calls for', async ({ page, open }) => {
  for (const [home, recommendation, booster] of [
    [1, 'NONE'],
    [2, 'POOR_SPEED'],
    [3, 'SIDEGRADE'],
    [4, 'NETWORK_EXPANSION', /Mobilfunknetz.*nicht.*150 Mbit\/s/],
    [5, 'CHECKER_NETWORK_EXPANSION_FORM', /Bitte/],
    [6, 'SUBSCRIPTION_UPGRADE'],
    [7, 'WRONG_TECHNOLOGY'],
    [8, 'INTERNET_BOOSTER'],
    [9, 'NONE'],
  ] as const) {
    const logged = page.waitForRequest(/\/logging$/);
    await open(pageOf(`910200000${home}`), '102');
    expect((await logged).postData()).toContain(`, recommendation: ${recommendation}`);
    await expect(page.locator('care-internet-speed')).toBeVisible();
    await expect(page.locator('care-speed-recommendations')).toBeVisible({ visible: recommendation !== 'NONE' });
    await expect(page.locator('care-internet-booster-information')).toHaveText(booster ? [booster] : []);
  }
});

test('recommends a faster plan after a tunnel, too', async ({ page, open, setRules }) => {
  await open('/products', '102');
  await openInTunnel(page, setRules, pageOf('9102000006'));
  await expect(page.locator('care-speed-recommendations')).toContainText('Mit einem grösseren Abo');
});
