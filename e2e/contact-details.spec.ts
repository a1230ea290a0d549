/*
 * Changes and confirms the mobile number and the e-mail address in the contact card of the
 * profile. A test opens the page, picks a channel with choose and sends each step with enter,
 * first the new value and then the code, where 123456 is accepted and 000000 refused. Further
 * tests cover answers that come late, get lost or fail, and a change given up half-way.
 */
import { type Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, keepAnswer, test, whileHeld } from './app.ts';
import { goTo, measureHidden, press } from './gestures.ts';

const personalData = '/myprofile/settings/personal-data';
const cardOf = (page: Page) => page.locator('care-contact-details');

async function choose(page: Page, channel: string): Promise<void> {
  await page.getByRole('button', { name: 'Kontaktdaten verwalten' }).click();
  await page.getByRole('radio', { name: channel }).check();
  // Names match in part, so without exact a button like 'Weitere' would fit too.
  await page.getByRole('button', { name: 'Weiter', exact: true }).click();
}

/** Fills a field and presses Enter twice before the answer is there. */
async function enter(page: Page, label: string, value: string): Promise<void> {
  await page.getByRole('textbox', { name: label }).fill(value);
  // The answer waits until the block is done, so the second Enter falls while the first is under
  // way; a card that took both would send two requests.
  await whileHeld(page, /^(POST|PUT) /, async () => {
    await page.keyboard.press('Enter');
    await page.keyboard.press('Enter');
    await expect(cardOf(page).locator('.loader-spinner')).toBeVisible();
  });
}

/**
 * What is typed and what the card shows can differ: '79 123 45 67' comes back with a leading zero.
 * The late values pass the code step, but the card doesn't show them at once.
 */
const channels = [
  {
    channel: 'Mobilnummer',
    field: 'Telefonnummer',
    value: '79 123 45 67',
    shown: '079 123 45 67',
    late: '79 123 45 99',
  },
  {
    channel: 'E-Mail-Adresse',
    field: 'E-Mail-Adresse',
    value: 'neu@mail.example',
    shown: 'neu@mail.example',
    late: 'late@mail.example',
  },
];

for (const { channel, field, value, shown, late } of channels) {
  test(`changes the ${channel} with the right code, for good`, async ({ page, open }) => {
    const orders: string[] = [];
    page.on('request', (request) => /verification|contacts/.test(request.url()) && orders.push(request.method()));
    await open(personalData);

    await choose(page, channel);
    await enter(page, field, value);
    await enter(page, 'Bestätigungscode', '000000');
    await expect(page.getByText('Der Bestätigungscode ist falsch')).toBeVisible();
    await expectAccessible(page);

    await enter(page, 'Bestätigungscode', '123456');
    await expect(page.getByText('Ihre Kontaktdaten wurden geändert.')).toBeVisible();
    await page.getByRole('button', { name: 'Bestätigung schliessen' }).click();
    await expect(cardOf(page).locator('dl')).toContainText(shown);
    // The new value goes out as POST, the wrong and the right code as PUT: three requests,
    // although Enter was pressed six times.
    expect(orders).toEqual(['POST', 'PUT', 'PUT']);

    await comeBack(page);
    await expect(cardOf(page).locator('dl')).toContainText(shown);
  });

  test(`warns and stays when the new ${channel} does not show yet`, async ({ page, open }) => {
    await open(personalData);
    await choose(page, channel);
    await enter(page, field, late);
    await enter(page, 'Bestätigungscode', '123456');
    await expect(page.getByText('Es kann einige Minuten dauern')).toBeVisible();
    await expect(page).toHaveURL(`/www${personalData}`);
  });
}

for (const comesBack of [false, true]) {
  test(`tells who has left before a code was refused (${comesBack ? 'back in the card' : 'elsewhere'})`, async ({
    page,
    open,
  }) => {
    await open(personalData);
    await choose(page, 'Mobilnummer');
    await enter(page, 'Telefonnummer', '79 123 45 67');
    // Not sent with enter, which lets the answer through before it returns; here the page must be
    // left first.
    await page.getByRole('textbox', { name: 'Bestätigungscode' }).fill('000000');
    await whileHeld(page, /^PUT /, async () => {
      await press(page, 'Speichern');
      await goTo(page, '/products');
      // Makes sure the old card is gone, so that the refusal has to reach a new one or, away from
      // the page, a message of its own.
      await expect(cardOf(page)).toHaveCount(0);
      if (comesBack) await goTo(page, personalData);
      await expect(cardOf(page)).toHaveCount(comesBack ? 1 : 0);
    });
    if (comesBack) await expect(cardOf(page)).toContainText('Der Bestätigungscode ist falsch');
    else await expect(page.getByText('Auftrag nicht ausgeführt')).toBeVisible();
  });
}

test('shows a change that was made although its answer got lost', async ({ page, open }) => {
  await page.route('**/mobile-number', async (route) => {
    // The server gets the request and makes the change, only the page is told of a timeout. The
    // card must load the data again to show the new number.
    await route.fetch();
    await route.fulfill({ status: 504 });
  });
  await open(personalData);
  await choose(page, 'Mobilnummer');
  await enter(page, 'Telefonnummer', '79 123 45 67');
  await enter(page, 'Bestätigungscode', '123456');
  await press(page, 'Fehlermeldung schliessen');
  await expect(cardOf(page).locator('dl')).toContainText('079 123 45 67');
});

test('confirms a provisional address, after a failure too', async ({ page, open, setRules }) => {
  const notice = page.getByRole('button', { name: 'E-Mail-Adresse bestätigen' });
  await setRules({ request: '/contacts/', status: 500, times: 1 });
  await open(personalData, '101');
  await expect(page.getByText('abgelaufen')).toBeVisible();
  await expectAccessible(page);

  // The first round meets the one failure, the second goes through; the notice must still be there
  // to start again.
  for (const close of ['Fehlermeldung schliessen', 'Bestätigung schliessen']) {
    await notice.click();
    await enter(page, 'Bestätigungscode', '123456');
    await page.getByRole('button', { name: close }).click();
  }
  await expect(cardOf(page)).toContainText('beat.beispiel@mail.example');
  await expect(notice).toHaveCount(0);
});

test('leads to the check of the identity before a code is asked for', async ({ page, open }) => {
  await open('/d?useCase=changeContactDetails', '104');
  await page.getByRole('button', { name: 'Kontaktdaten verwalten' }).click();
  await expect(cardOf(page).getByRole('button', { name: 'Identitätsprüfung auslösen' })).toBeVisible();
});

test('asks why a change was given up, and keeps the focus in the card', async ({ page, open }) => {
  // The query opens the form for the e-mail address, so there is no channel to choose.
  await open(`${personalData}?contactType=mail`, '102');
  await enter(page, 'E-Mail-Adresse', 'refused@mail.example');
  await expect(page.getByText('Geben Sie eine gültige E-')).toBeVisible();

  await cardOf(page).locator('care-close-icon button').click();
  await expect(page.getByText('Ihre Antwort hilft uns')).toBeFocused();
  await page.getByRole('checkbox', { name: 'Ich mache später weiter' }).check();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Antwort senden' }).click();
  // Looks for the focus inside the card alone: had it been lost when the answer was sent, nothing
  // would match.
  await expect(cardOf(page).locator(':focus')).toContainText('Nicht angegeben');
});

test('tells that an address is confirmed, although nothing else about the customer has changed', async ({
  page,
  open,
  setRules,
}) => {
  // Keeps the customer data as first loaded and answers with it from then on, so the message can't
  // hang on seeing a change there.
  await setRules(await keepAnswer(page, '/customers/v2', () => open(personalData, '101')));
  await page.getByRole('button', { name: 'E-Mail-Adresse bestätigen' }).click();
  await enter(page, 'Bestätigungscode', '123456');
  await expect(page.getByText('Ihre Kontaktdaten wurden geändert.')).toBeVisible();
});

test('the whole number can be read with large letters', async ({ page, open }) => {
  await open(personalData);
  await choose(page, 'Mobilnummer');
  expect(await measureHidden(page.getByRole('textbox', { name: 'Telefonnummer' }))).toBe(0);
});
