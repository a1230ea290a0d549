/*
 * Takes a contract transfer through its steps in the permissions card: the contract, the new
 * holder, the date, the customer's own address with its code, and the summary. choose and
 * enterTransferee do the steps that come up more than once, and press keeps its clicks inside the
 * card. Other tests cover what stops a transfer or hides the offer.
 */
import type { Locator, Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, test, whileHeld } from './app.ts';
import { openInTunnel } from './pages.ts';

const permissions = '/myprofile/settings/permissions';
const cardOf = (page: Page) => page.locator('care-contract-transfer');
const press = (page: Page, name: string) => cardOf(page).getByRole('button', { name }).click();

async function choose(page: Page, number: string): Promise<void> {
  await press(page, 'Vertrag übertragen');
  await page.getByRole('radio', { name: number }).check();
  await press(page, 'Weiter');
}

/** The form takes over the shown text with the next key, but a test can type faster than the page draws. */
async function typeOn(
  field: Locator,
  { typed, shown, last }: Record<'typed' | 'shown' | 'last', string>,
): Promise<void> {
  // With 'carl' the field shows 'Carl', and the 'a' then makes 'Carla'. Without the wait the key
  // could meet the old text, and without End it could land elsewhere than behind it.
  await field.fill(typed);
  await expect(field).toHaveValue(shown);
  await field.press('End');
  await field.press(last);
}

async function enterTransferee(page: Page): Promise<void> {
  await page.getByRole('combobox', { name: 'Anrede' }).click();
  await page.getByRole('option', { name: 'Frau' }).dblclick();
  await typeOn(page.getByLabel('Vorname'), { typed: 'carl', shown: 'Carl', last: 'a' });
  // The tags must come out as plain text in the summary and the last message; read as markup, they
  // would be missing from the text compared there.
  await page.getByLabel('Nachname').fill('<i>Caduff</i>');
  await page.getByLabel('E-Mail-Adresse').fill('carla@mail.example');
  await typeOn(page.getByLabel('Geburtsdatum'), { typed: '14/03/199', shown: '14.03.199', last: '0' });
  await expectAccessible(page);
  await press(page, 'Weiter');

  const date = page.getByRole('textbox', { name: 'Gewünschtes Übertragungsdatum' });
  // Looking at the field and leaving it is no mistake yet; the message comes only with 'Weiter' on
  // an empty date.
  await date.press('Enter');
  await date.press('Escape');
  await expect(date).not.toHaveAttribute('aria-invalid', 'true');
  await press(page, 'Weiter');
  await expect(cardOf(page)).toContainText('Bitte geben Sie das gewünschte Übertragungsdatum ein.');
  await date.click();
  await expect(page.getByRole('button', { name: 'Samstag, 10 Mai' })).toBeDisabled();
  await page.getByRole('button', { name: 'Montag, 12 Mai' }).click();
  await press(page, 'Weiter');
}

test('transfers a contract, with a new address and a way back', async ({ page, open }) => {
  test.slow();
  // Set before the page opens, so that the calendar shows the May whose days are picked by name,
  // whenever the test runs.
  await page.clock.setSystemTime('2031-05-01T12:00');
  await open('/d?useCase=takeover');
  await expect(page.locator('.spot-light')).toContainText('Vertragsübertragung');
  await choose(page, '079 000 00 02');
  await expect(cardOf(page)).toContainText('Sie übertragen folgenden Vertrag.');
  await press(page, 'Weiter');
  await enterTransferee(page);

  await expect(cardOf(page)).toContainText('Stimmt die Kontaktadresse?');
  await page.getByLabel('E-Mail-Adresse').fill('neu@mail.example');
  await expectAccessible(page);
  await page.keyboard.press('Enter');
  await page.getByLabel('Bestätigungscode').fill('000000');
  await press(page, 'Weiter');
  await expect(page.getByLabel('Bestätigungscode')).toHaveAttribute('aria-invalid', 'true');
  await page.getByLabel('Bestätigungscode').fill('123456');
  await press(page, 'Weiter');

  // Going back must not lose the address proved by its code: the second time one 'Weiter' leads
  // past that step, and the summary still has the new address.
  await press(page, 'Zurück');
  await enterTransferee(page);
  await press(page, 'Weiter');
  await expect(cardOf(page).locator('dd')).toHaveText([
    'Frau Carla <i>Caduff</i> 14.03.1990 carla@mail.example',
    'neu@mail.example',
    '079 000 00 02 Quadra mobile S',
    '2031-05-12',
  ]);
  await expectAccessible(page);

  await whileHeld(page, 'submitTakeOverOrder', async () => {
    await press(page, 'Auftrag bestätigen');
    await expect(cardOf(page).locator('care-loader')).toBeAttached();
  });
  await expect(cardOf(page)).toContainText('Carla <i>Caduff</i> per E-');

  await comeBack(page);
  await press(page, 'Vertrag übertragen');
  await expect(page.getByRole('radio')).toHaveCount(4);
});

test('says why a contract has to stay', async ({ page, open }) => {
  await open(permissions, '101');
  await choose(page, '079 001 00 04');
  await expect(cardOf(page)).toContainText('Sie haben eine offene Ratenzahlung');
  // Names no button, so this works just while the card has a single one: Playwright refuses a
  // click that fits several.
  await cardOf(page).getByRole('button').click();
  await choose(page, '079 001 00 25');
  await expect(cardOf(page)).toContainText('Sie haben einen offenen Auftrag');
  await cardOf(page).getByRole('button').click();

  await press(page, 'Vertrag übertragen');
  await expect(page.getByRole('radio')).toHaveCount(29);
  await expect(cardOf(page)).not.toContainText('079 001 00 15');
});

test('keeps its place while a step grows, even when the focus runs ahead', async ({ page, open }) => {
  await open(permissions, '101');
  // Stretches what is started through animate to a minute, whatever its own options, so the step
  // is still growing when the focus jumps to the last choice. The browser would then scroll the
  // cut-off box to show it, which must not happen.
  await page.evaluate(() => {
    const animate = Element.prototype.animate;
    Element.prototype.animate = function (frames) {
      return animate.call(this, frames, 60_000);
    };
  });
  await press(page, 'Vertrag übertragen');
  await page.getByRole('radio').last().focus();
  const scrolled = cardOf(page).locator('care-fade-and-height').first();
  expect(await scrolled.evaluate(({ scrollTop }) => scrollTop)).toBe(0);
});

test('offers the transfer after a failed load of the products', async ({ page, open, setRules }) => {
  // Without times the rule holds for every try, until setRules with nothing lifts it.
  await setRules({ request: 'GET /qox/gorv', status: 500 });
  await open(permissions);
  await expect(cardOf(page).getByRole('alert')).toBeVisible();
  await setRules();
  await cardOf(page).getByRole('button').click();
  await press(page, 'Vertrag übertragen');
  await expect(page.getByRole('radio')).toHaveCount(4);
});

test('shows only the way to the portal where the transfer is not released, and to an agent one notice', async ({
  page,
  open,
  askedPhone,
}) => {
  const whitelist = page.waitForResponse(/whitelists\/TakeOverEnabled/);
  await open(permissions, '150');
  // Without this wait the count of 0 below could pass merely because the answer had not come yet.
  await whitelist;
  await page.getByRole('link', { name: 'Berechtigungen verwalten' }).click();
  await expect.poll(async () => JSON.stringify(await askedPhone('openUrl'))).toContain('/pexa/online/overview?lang=de');
  await expect(cardOf(page)).toHaveCount(0);

  // Session storage outlives the reload, so the page comes up again with the customer written
  // here.
  await page.evaluate(() => sessionStorage.setItem('selectedMockVcn', '202'));
  await page.reload();
  await expect(page.locator('care-permissions-widget qox-card-agent-info')).toHaveCount(1);
});

test('offers the transfer after a tunnel, in which nobody knew whether it is released', async ({
  page,
  open,
  setRules,
}) => {
  await open('/products');
  await openInTunnel(page, setRules, permissions);
  await expect(cardOf(page)).toContainText('Vertrag übertragen');
});
