/*
 * Orders a change of subscription through its steps and records the orders sent, to prove that
 * none leaves before the confirmation and that a double click sends just one.
 */
import { expect, expectAccessible, test } from './app.ts';

test('a subscription is changed only after its confirmation, and once', async ({ page, open, setRules }) => {
  const orders: unknown[] = [];
  page.on('request', (sent) => {
    if (sent.method() === 'POST' && sent.url().includes('change-flows')) orders.push(sent.postDataJSON());
  });
  // The first order fails and the next goes through, so the flow is walked twice.
  await setRules({ request: 'POST /qox/rir/contracts/v1/change-flows', status: 500, times: 1 });
  await open('/gallery/change-flows');
  const flow = page.locator('lib-abo-change');
  const button = (name: string) => flow.getByRole('button', { name });

  await expect(flow.getByRole('radio', { name: 'Zu Quadra mobile L wechseln CHF 80.00 pro Monat' })).toBeChecked();
  await button('Weiter').click();
  // The second half of a double click, wherever the button has come to stand.
  await button('Auftrag bestätigen').dispatchEvent('click', { detail: 2 });
  await expectAccessible(page);
  expect(orders).toEqual([]);

  await button('Auftrag bestätigen').click();
  await expect(flow.getByRole('alert')).toContainText('konnte nicht ausgeführt werden');
  await button('Fehlermeldung schliessen').click();
  await button('Weiter').click();
  await button('Auftrag bestätigen').dblclick();
  await expect(flow).toContainText('Ihr Auftrag ist eingegangen');
  // One order from the try that failed and one from the double click; a third entry would mean
  // that both clicks had ordered.
  expect(orders).toEqual(Array(2).fill({ code: 'QM_L', active: true }));

  await button('Bestätigung schliessen').click();
  await expect(button('Zu Quadra mobile S wechseln')).toBeVisible();
  await open('/products');
  await expect(page.getByText('Quadra mobile L', { exact: true })).toBeVisible();
});
