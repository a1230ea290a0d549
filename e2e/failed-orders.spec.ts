import { expect, test, whileHeld } from './app.ts';
import { goTo, press } from './gestures.ts';

/** The titles of these cards say the opposite, or not what it is about. */
const orders = [
  { page: 'devices/MB101-10', card: 'SIM sperren', steps: ['SIM entsperren'], told: 'SIM entsperren (079 001 00 10)' },
  {
    page: 'devices/MB101-6',
    card: 'SIM sperren',
    steps: ['SIM sperren', 'Auftrag bestätigen'],
    told: 'SIM sperren – Phone A (079 001 00 06)',
  },
  {
    page: 'call-barring/MB101-16',
    card: 'Roaming sperren',
    steps: ['Roaming-Sperre deaktivieren', 'Auftrag bestätigen'],
    told: 'Roaming-Sperre deaktivieren (079 001 00 16)',
  },
  {
    page: 'subscription/MB101-12',
    card: 'Vorübergehende Abschaltung',
    steps: ['Anschluss wieder einschalten', 'Auftrag bestätigen'],
    told: 'Anschluss wieder einschalten (079 001 00 12)',
  },
  {
    page: 'mobile-payment/MB101-20',
    card: 'News & Sport+',
    steps: ['Dienst kündigen', 'Auftrag bestätigen'],
    told: 'News & Sport+ kündigen (079 001 00 20)',
  },
];

test('names what was asked for when it fails after its card was left', async ({ page, open, setRules }) => {
  await open('/products', '101');
  await setRules(...['PUT ', 'DELETE ', 'POST /qox/rir/contracts/'].map((request) => ({ request, status: 503 })));
  await whileHeld(page, /^(PUT|DELETE|POST \/qox\/rir\/contracts)/, async () => {
    for (const order of orders) {
      await goTo(page, `/dashboard/mobile/${order.page}`);
      await press(page.locator('qox-card', { hasText: order.card }), ...order.steps);
    }
    await goTo(page, '/products');
    await expect(page.locator('care-tile').first()).toBeVisible();
  });

  const message = page.locator('care-notification-header');
  for (const { told } of orders) await expect(message).toContainText(told);
});

for (const { what, address, steps, seen, told } of [
  {
    what: 'an order of a card',
    address: '/dashboard/mobile/devices/MB100-1',
    steps: ['SIM sperren', 'Auftrag bestätigen'],
    seen: 'Ihr Auftrag konnte nicht ausgeführt werden.',
    told: 'SIM sperren – Phone A',
  },
  {
    what: 'an edit of a line-up',
    address: '/dashboard/tv/lineups/T100-1/LU100-1-1',
    steps: ['Von Position 3 auf Position 1 verschieben'],
    seen: 'Speichern fehlgeschlagen',
    told: '«Familie» konnte nicht gespeichert werden',
  },
]) {
  test(`tells at the top that ${what} has failed while the next page is still loading`, async ({
    page,
    open,
    setRules,
  }) => {
    const { promise: released, resolve: release } = Promise.withResolvers<void>();
    await open(address);
    await setRules({ request: 'PUT ', status: 503 });
    await whileHeld(page, 'PUT ', async () => {
      await press(page, ...steps);
      await page.route('**/*.js', (route) => released.then(() => route.continue()));
      await Promise.all([page.waitForRequest('**/*.js'), goTo(page, '/help')]);
    });
    await expect(page.getByText(seen)).toBeVisible();

    release();
    await expect(page.getByText('Aktuelle Störungen')).toBeVisible();
    await expect(page.locator('care-notification-header')).toContainText(told);
  });
}

test('tells first what has failed last, and then what that covered', async ({ page, open, setRules }) => {
  const message = page.locator('care-notification-header');
  const blockCaller = () => page.getByRole('button', { name: 'Nummer künftig sperren' }).first().click();
  const simNotBlocked = 'Auftrag nicht ausgeführt: SIM sperren – Phone A';
  const callerNotBlocked = 'konnte nicht gesperrt werden';
  await open('/dashboard/mobile/devices/MB100-1');
  await setRules({ request: 'PUT ', status: 503 });
  await whileHeld(page, 'PUT /qox/rir/deviceinformation', async () => {
    await press(page, 'SIM sperren', 'Auftrag bestätigen');
    await goTo(page, '/dashboard/telephony/callhistory/V100-1-_-N100-1-1');
    await blockCaller();
    await expect(message).toContainText(callerNotBlocked);
  });
  await expect(message).toContainText(simNotBlocked);

  await blockCaller();
  for (const told of [callerNotBlocked, simNotBlocked]) {
    await expect(message).toContainText(told);
    await message.getByRole('button').click();
  }
  await expect(message).toHaveText('');
});
