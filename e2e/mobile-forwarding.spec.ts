/*
 * Sets up call forwarding for a mobile line, in the simple and the extended form, and checks that
 * its page and the quick action on the hub agree. A test takes its card, buttons and list from
 * cardOn, fills in a number with typeTarget, saves, and then compares both places. Older answers
 * are replayed and orders held or delayed to show that the last order counts, not the last answer.
 * Where a response matters, the waiting for it starts together with the step that causes it.
 */
import { type Locator, type Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, followLink, keepAnswer, test, watchRequests, whileHeld } from './app.ts';
import { phoneSays, pickOption } from './gestures.ts';

const pageOf = (line: string) => `/dashboard/mobile/voxilo/MB${line}`;

/**
 * Gathers what the tests touch on the card. The locators are looked up anew at each use, so they
 * stay valid when the customer changes pages. In press the name may be a part of the label, and
 * the first match is taken.
 */
function cardOn(page: Page) {
  const card = page.locator('care-call-forwarding');
  const press = (name: string) => card.getByRole('button', { name }).first().click();
  return { card, press, lines: card.getByRole('listitem'), control: card.getByRole('switch') };
}

/**
 * The option comes first, as the number goes into the last text box of the given place. Place may
 * be the whole card or a single group, which keeps the cases of the extended form apart.
 */
async function typeTarget(place: Locator, number: string): Promise<void> {
  await pickOption(place, 'Rufnummer eingeben');
  await place.getByRole('textbox').last().fill(number);
}

test('forwards all calls to the mailbox, then each case by itself, and switches that off and on', async ({
  page,
  open,
  setRules,
}) => {
  const { card, press, lines, control } = cardOn(page);
  const group = (name: string) => card.getByRole('group', { name });
  const quickAction = page.locator('care-quick-action');
  const openFromHub = () => page.getByRole('link', { name: 'VOXILO & Anrufumleitung' }).click();
  await open('/products/mobile-hub?hub=MA100-1');
  await openFromHub();
  await expect(control).not.toBeChecked();
  await press('Umleitung einrichten');
  // Nothing was changed in the form, so its defaults are saved: all calls to the mailbox, and the
  // quick action on.
  await press('Speichern und aktivieren');
  await press('Bestätigung schliessen');
  await expect(control).toBeChecked();
  await expect(lines).toHaveText(['Alle Anrufe: VOXILO', 'Schnellzugriff aktiviert']);
  await page.goBack();
  await expect(quickAction).toContainText('Alle auf VOXILO');
  await expect(quickAction.getByRole('switch')).toBeChecked();
  await openFromHub();

  await press('Umleitung einrichten');
  await press('Erweiterte Umleitung einrichten');
  await expect(group('Keine Antwort')).toContainText('10 Sekunden');
  await group('Besetzt').getByRole('checkbox').check();
  await group('Nicht erreichbar').getByRole('checkbox').check();
  await typeTarget(group('Besetzt'), '0791112233');
  // Going to the simple form and back must not lose the number typed. It comes back as "79 111 22
  // 33", without the leading zero, and is listed as "+41 79 111 22 33" once saved.
  await press('Einfache Umleitung einrichten');
  await press('Erweiterte Umleitung einrichten');
  await expect(group('Besetzt').getByRole('textbox').last()).toHaveValue('79 111 22 33');
  await card.getByRole('checkbox', { name: 'Als Schnellzugriff' }).uncheck();
  await expectAccessible(page);
  // Slows the request that hides the quick action, so the confirmation and the steps after it have
  // to cope with it being late.
  await setRules({ request: '/callforwarding/hide', delay: 3000 });
  await press('Speichern und aktivieren');
  await press('Bestätigung schliessen');

  const saved = ['Besetzt: +41 79 111 22 33', 'Nicht erreichbar: VOXILO', 'Schnellzugriff deaktiviert'];
  // The forwarding is on at this point, so the first click turns it off and the second on. The
  // list must stay the same through both, as switching off deletes no target.
  for (const checked of [false, true]) {
    await expect(lines).toHaveText(saved);
    await Promise.all([page.waitForResponse(/toggle$/), control.click()]);
    await comeBack(page);
    await expect(control).toBeChecked({ checked });
  }
  await expect(lines).toHaveText(saved);
  // Waits for the hub's reading of the quick actions, since the switch would also be missing
  // before that.
  await Promise.all([page.waitForResponse(/quick-actions\/v1\?/), page.goBack()]);
  await expect(quickAction.getByRole('switch')).toHaveCount(0);
});

test('shows one state on the hub and on its page while the back end lags behind', async ({ page, open, setRules }) => {
  const { card, press, lines, control } = cardOn(page);
  const quickAction = page.locator('care-quick-action');
  const onHub = quickAction.getByRole('switch');
  const openFromHub = () => page.getByRole('link', { name: 'VOXILO & Anrufumleitung' }).click();
  const save = async () => {
    await press('Speichern und aktivieren');
    await press('Bestätigung schliessen');
  };
  const list = await keepAnswer(page, 'GET /qox/rir/quick-actions/v1?', () => open('/products/mobile-hub?hub=MA100-1'));
  // The first of the two does nothing by itself. Both wait at the same time, and opening the page
  // from the hub brings about the two requests.
  const [cases, detail] = await Promise.all([
    keepAnswer(page, 'GET /qox/rir/voxilo/v1/41790000001/callforwarding-service', () => Promise.resolve()),
    keepAnswer(page, 'GET /qox/rir/quick-actions/v1/callforwarding', openFromHub),
  ]);
  // All three readings are now frozen in the state before the first order, so what follows has to
  // come from the orders.
  await setRules(list, cases, detail);

  await press('Umleitung einrichten');
  await typeTarget(card, '44 333 44 55');
  await save();
  await page.goBack();
  await expect(quickAction).toContainText('+41 44 333 44 55');
  await expect(onHub).toBeChecked();

  await onHub.click();
  await quickAction.getByRole('button').click();
  await expect(onHub).not.toBeChecked();
  // Waking the app makes the hub read again and get the outdated list. The switch must stay off
  // all the same.
  await Promise.all([page.waitForResponse(/quick-actions/), phoneSays(page, 'resume')]);
  await expect(onHub).not.toBeChecked();
  await openFromHub();
  await expect(control).not.toBeChecked();
  await expect(lines).toHaveText(['Alle Anrufe: +41 44 333 44 55', 'Schnellzugriff aktiviert']);

  // Takes the quick action off the hub and puts it back. The first round returns to the page for
  // the second, which ends on the hub with the switch on, because saving also activates the
  // forwarding.
  for (const isWanted of [false, true]) {
    await press('Umleitung einrichten');
    await card.getByRole('checkbox', { name: 'Als Schnellzugriff' }).setChecked(isWanted);
    await save();
    await Promise.all([page.waitForResponse(/quick-actions/), page.goBack()]);
    await expect(onHub).toHaveCount(isWanted ? 1 : 0);
    if (isWanted) await expect(onHub).toBeChecked();
    else await openFromHub();
  }
});

test('says when nothing was saved, and loses no order that is answered late', async ({ page, open, setRules }) => {
  const { card, press, lines } = cardOn(page);
  const orders = watchRequests(page, /^PUT .*service$/);
  const save = async (rule: object) => {
    await press('Umleitung einrichten');
    await typeTarget(card, '44 333 44 55');
    // The given rule comes last and so could replace the defaults. One PUT is affected, then the
    // rule is spent.
    await setRules({ request: 'PUT /qox/rir/voxilo', times: 1, ...rule });
    await page.keyboard.press('Enter');
  };
  await open(pageOf('100-1'));

  await save({ status: 500 });
  await expect(card.getByRole('alert')).toHaveText('Die Einstellungen wurden nicht gespeichert.');
  await press('Fehlermeldung schliessen');
  await expect(lines.first()).toHaveText('Alle Anrufe: VOXILO');

  // Presses Enter a second time while the first order is open. The count at the end allows two
  // orders: the failed one and this one.
  await whileHeld(page, /^PUT .*service$/, async () => {
    await save({ delay: 2000 });
    await page.keyboard.press('Enter');
  });
  await followLink(page, `/www${pageOf('100-2')}`);
  await expect(lines.first()).toHaveText('Alle Anrufe: VOXILO');
  await page.goBack();
  await expect(lines.first()).toHaveText('Alle Anrufe: +41 44 333 44 55');
  expect(orders).toHaveLength(2);
});

test('opens no form for a line without the right', async ({ page, open }) => {
  const { card, press } = cardOn(page);
  await open(pageOf('101-23'), '101');

  await press('Umleitung einrichten');

  await expect(card.getByRole('alert')).toContainText('keine Berechtigung');
});

test('leaves a business line without the right only its mailbox', async ({ page, open }) => {
  await open(pageOf('200-2'), '200');

  // The mailbox shows that the page has loaded, so the missing card is not just a late one.
  await expect(page.getByRole('button', { name: 'VOXILO verwalten' })).toBeVisible();
  await expect(cardOn(page).card).toHaveCount(0);
});
