import { expect, expectAccessible, test } from './app.ts';

test('the first run leads through terms and slides into the app', async ({ page, open, askedPhone }) => {
  await open('/onboarding?nav=hide&changeBackground=true', '0');
  await page.getByRole('button', { name: 'Nutzungsbedingungen' }).click();
  await expect(page.getByRole('heading', { name: '1. Geltungsbereich' })).toBeInViewport();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Akzeptieren und weiter' }).click();
  await expect.poll(() => askedPhone('acceptTOS')).toHaveLength(1);
  const title = page.getByRole('main').getByRole('heading', { level: 1 });
  await expect(title).toHaveText(['Behalten Sie den Überblick']);
  const orangePoint = page.locator('kiv-animation [fill^="rgb(255,"]').first();
  await expect(orangePoint, 'the picture is drawn to its end').toBeVisible();
  await expectAccessible(page);

  const skip = page.locator('.skip');
  await skip.click();
  await skip.click();
  await expect(title).toHaveText(['Erhalten Sie den besten Support']);
  await expect(page.getByRole('button', { name: 'Weiter' })).toHaveCount(1);
  await expect(page.getByRole('button', { name: 'Weiter' })).toBeFocused();

  await expect(title, 'the slide has arrived').toBeInViewport({ ratio: 0.99 });
  await page.mouse.move(80, 200);
  await page.mouse.down();
  await page.mouse.move(300, 200, { steps: 5 });
  await page.mouse.up();
  await expect(title).toHaveText(['Unterwegs haben Sie alles im Griff']);

  await skip.click();
  await expect(skip).toHaveCount(0);
  await page.getByRole('button', { name: 'Weiter' }).click();
  await expect(page.getByRole('button', { name: 'Zum Login' })).toBeVisible();
});

test('the slides do without pictures when something else comes in their place', async ({ page, open }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  let answers = 0;
  await page.route('**/assets/animations/**', async (route) => {
    await route.fulfill({ contentType: 'text/html', body: '<h1>Wartung</h1>' });
    answers++;
  });
  await open('/onboarding/onboarding-slider?nav=hide&changeBackground=true', '0');
  await expect.poll(() => answers).toBe(3);
  await page.locator('.skip').click();
  await page.locator('.skip').click();
  await expect(page.locator('.button')).toBeFocused();
  expect(errors).toEqual([]);
});

test('a phone held sideways shows words and buttons too', async ({ page, open }) => {
  await page.setViewportSize({ width: 640, height: 320 });
  await open('/onboarding?nav=hide&changeBackground=true', '0');
  const button = (name: string) => page.getByRole('button', { name });
  await expect(button('Nutzungsbedingungen')).toBeInViewport({ ratio: 1 });
  await expect(button('Akzeptieren und weiter')).toBeInViewport({ ratio: 1 });
  await button('Akzeptieren und weiter').click();
  await expect(page.locator('.skip')).toBeInViewport({ ratio: 1 });
});

test('the phone starts the app as on the first run, in its language', async ({ page, open }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await open('/phone.html');
  const app = page.frameLocator('iframe');
  await expect(app.getByRole('heading', { name: 'Home', level: 1 })).toBeVisible();

  for (const [language, accept, next, start] of [
    ['Français', 'Accepter et continuer', 'Continuer', 'Accueil'],
    ['Italiano', 'Accettare e continuare', 'Continuare', 'Home'],
  ]) {
    await page.getByRole('button', { name: language }).click();
    await page.getByRole('button', { name: 'Start as on the first run' }).click();
    await app.getByRole('button', { name: accept }).click();
    await app.locator('.skip').click();
    await app.locator('.skip').click();
    await app.locator('.button', { hasText: next }).click();
    await expect(app.getByRole('heading', { name: start, level: 1 })).toBeVisible();
  }
});

test('push notifications are offered at their own address', async ({ page, open, askedPhone }) => {
  await open('/onboarding/onboarding-push-notifications?nav=hide&changeBackground=true', '0');
  await page.getByRole('button', { name: 'Jetzt aktivieren' }).click();
  await expect.poll(() => askedPhone('activatePushNotifications')).toHaveLength(1);
  await page.getByRole('button', { name: 'Später aktivieren' }).click();
  await expect(page.getByRole('button', { name: 'Zum Login' })).toBeVisible();
});
