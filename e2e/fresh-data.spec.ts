import type { Page } from '@playwright/test';
import { expect, keepAnswer, test, whileHeld } from './app.ts';
import { goTo, phoneSays, pickOption, press } from './gestures.ts';
import { watchForRest } from './pages.ts';
import { mailboxPage } from './voice-mailbox.ts';

const answerTo = (page: Page, piece: string) => page.waitForResponse((answer) => answer.url().includes(piece));

const barring = '/dashboard/telephony/barring/V100-1-_-N100-1-1';

const noFilter = { globalSpam: false, anonymousCallRejection: false, unavailableCallRejection: false };
for (const { fate, rule } of [
  { fate: 'gets no answer', rule: { delay: 60_000 } },
  { fate: 'fails in the end', rule: { delay: 2000, status: 503 } },
  { fate: 'still brings the old state', rule: { delay: 2000, answer: noFilter } },
]) {
  test(`a card asks anew when the phone wakes up, although its first request ${fate}`, async ({
    page,
    open,
    setRules,
  }) => {
    const rest = watchForRest(page);
    const card = page.locator('qox-card', { hasText: 'Revirevidi' });
    await setRules({ request: '/telephony/revirevidi/', times: 1, ...rule });
    await Promise.all([page.waitForRequest(/telephony\/revirevidi/), open(barring)]);

    await phoneSays(page, 'resume');
    await expect(card).toContainText('Werbeanrufe sperren: ja');
    await rest();
    await expect(card).toContainText('Werbeanrufe sperren: ja');
  });
}

for (const { card, path, toggle } of [
  {
    card: 'care-voxilo-direct-access',
    path: mailboxPage('settings'),
    toggle: '/qox/rir/voxilo/v1/41790000001/settings/directaccess/toggle',
  },
  {
    card: 'care-call-forwarding',
    path: '/dashboard/mobile/voxilo/MB100-1',
    toggle: '/qox/rir/voxilo/v1/41790000001/callforwarding-service/toggle',
  },
  {
    card: 'care-quick-action',
    path: '/products/mobile-hub?hub=MA100-1',
    toggle: '/qox/rir/quick-actions/v1/callforwarding/toggle?msisdn=41790000001',
  },
]) {
  test(`the switch of ${card} does not undo what another phone has switched already`, async ({ page, open }) => {
    const rest = watchForRest(page);
    const control = page.locator(card).getByRole('switch');
    await open(path);
    const wasOn = await control.isChecked();
    await rest();
    await page.request.put(toggle);

    await control.click();
    await rest();
    await page.reload();
    await expect(control).toBeChecked({ checked: !wasOn });
  });
}

test('nobody loses a half-filled form when the profile has changed and the customer fails to load', async ({
  page,
  open,
  setRules,
}) => {
  const rest = watchForRest(page);
  const card = page.locator('care-customer-payment').first();
  const iban = card.getByLabel('IBAN');
  const { request, answer } = await keepAnswer(page, '/user/profile', () => open('/myprofile/settings/payment'));
  await press(card, 'Einstellungen verwalten');
  await pickOption(card, 'Lastschrift (Post)');
  await card.locator('[type="submit"]').click();
  await iban.fill('CH93 0076');

  await setRules(
    { request, answer: { ...(answer as object), email: 'neu@mail.example' } },
    { request: '/customers/v2', status: 503 },
  );
  await Promise.all([answerTo(page, '/customers/v2'), phoneSays(page, 'resume')]);
  await rest();
  await expect(iban).toHaveValue('CH93 0076');
});

test('after an order, the pages seen before show at once what they showed', async ({ page, open }) => {
  const rest = watchForRest(page);
  const busy = page.locator('qox-card', { hasText: 'Wenn besetzt' });
  const visit = async () => {
    for (const [address, text] of [
      ['/products', 'Gerätezahlung in Raten'],
      ['/products/mail', 'familie@mail.example'],
    ]) {
      await goTo(page, address);
      await expect(page.getByRole('main')).toContainText(text);
    }
  };
  await open('/products');
  await visit();
  await rest();

  await goTo(page, '/dashboard/telephony/callforwarding/V100-1-_-N100-1-1');
  await busy.getByRole('switch').click();
  await expect(busy.getByRole('status')).toContainText('nicht umgeleitet');
  await rest();
  await whileHeld(page, '/qox/', visit);
});
