/*
 * Checks how a start of the app ends: with products, a failure, a refusal, the log-in or the way
 * to the web site. The second argument of `open` picks the customer, so a test gets its case from
 * the number alone, or bends single answers of the back end with `setRules`. Events of the phone
 * and navigation inside the app then make the running page start again without a new load. Because
 * of this, the tests first wait for the former state to show, then send the event, then look for
 * the next state.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app.ts';
import { goTo, phoneSays } from './gestures.ts';
import { watchForRest } from './pages.ts';

// No rule is set: customer 105 alone brings the failure, and the second try ends with the
// products.
test('a failed start can be tried again', async ({ page, open }) => {
  await open('/products', '105');
  await expect(page.getByRole('heading', { name: '… da ist etwas schiefgegangen' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Erneut versuchen' }).click();
  await expect(page.getByRole('button', { name: '079 000 00 01 Quadra' })).toBeVisible();
});

// `as const` keeps the two names as literal types instead of widening them to `string`.
for (const event of ['refresh', 'online'] as const) {
  test(`a failed start is tried again when the phone says "${event}"`, async ({ page, open }) => {
    await open('/products', '105');
    // The event must not come before the failure, so the button is awaited first. It isn't clicked
    // here: the event alone has to bring the products.
    await expect(page.getByRole('button', { name: 'Erneut versuchen' })).toBeVisible();
    await phoneSays(page, event);
    await expect(page.getByRole('button', { name: '079 000 00 01 Quadra' })).toBeVisible();
  });
}

test('help and settings stay open while the start fails; what needs the customer tries it again', async ({
  page,
  open,
  setRules,
}) => {
  const problem = page.getByRole('heading', { name: '… da ist etwas schiefgegangen' });
  const rest = watchForRest(page);
  // A function, since each wait has to be started anew, just before the step that causes the
  // request.
  const answered = () => page.waitForResponse('**/user/profile');
  await setRules({ request: '/user/profile', status: 500 });
  await open('/products');
  await expect(problem).toBeVisible();

  // The constant stands further down in the module, which is fine because the test body runs after
  // the whole module has been evaluated.
  await page.evaluate(tapHelp);
  await expect(page.getByText('Aktuelle Störungen')).toBeVisible();
  // `Promise.all` starts to listen before the event is sent. One after the other, a quick answer
  // could be over before anybody waits for it.
  await Promise.all([answered(), phoneSays(page, 'resume')]);
  // The text is on the page already, so a check right away would pass whatever the failed answer
  // does. Coming to rest first gives a late change the time to show.
  await rest();
  await expect(page.getByText('Aktuelle Störungen')).toBeVisible();
  await goTo(page, '/app-settings/language');
  await rest();
  await expect(page.getByText('Italienisch')).toBeVisible();
  // This page needs the customer, unlike the language page before it. So the profile is asked for
  // again, and the problem takes the place of the page.
  await Promise.all([answered(), goTo(page, '/app-settings/main-number')]);
  await expect(problem).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Italienisch')).toBeVisible();
  await page.goForward();
  await expect(problem).toBeVisible();

  // Now the request for the customers is the one that fails. An event that the app counts with the
  // former return causes no request; the wait then ends after 2000 ms, and `toPass` sends the
  // event again.
  await setRules({ request: '/customers/v2', status: 500 });
  // To the app, two returns within a second are one.
  await expect(() =>
    Promise.all([page.waitForResponse('**/customers/v2', { timeout: 2000 }), phoneSays(page, 'viewDidAppear')]),
  ).toPass();
  await expect(problem).toBeVisible();
  await page.evaluate(tapHelp);
  await expect(page.getByText('Aktuelle Störungen')).toBeVisible();
  // Without arguments, the back end answers normally again. Help was still open, and going to the
  // profile, which needs the customer, is what starts the app once more.
  await setRules();
  await goTo(page, '/myprofile');
  await expect(page.getByText('Datenschutz')).toBeVisible();
});

/**
 * `page.evaluate` sends the source of this function to the browser, so it can't use imports or
 * variables of this module.
 */
const tapHelp = () => document.dispatchEvent(new CustomEvent('onTabButtonTapped', { detail: { pageId: 'help' } }));

test('a refused start leaves only the log-out', async ({ page, open }) => {
  await open('/products', '106');
  await expect(page.getByRole('heading', { name: '… da ist etwas schiefgegangen' })).toBeVisible();
  // A count of zero would also hold on a page that is still empty; the heading awaited above rules
  // that out.
  await expect(page.getByRole('button', { name: 'Erneut versuchen' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Abmelden' }).click();
  // The log-out stores '0' as the customer, the same value with which other tests open the app
  // logged out.
  await page.waitForFunction(() => sessionStorage.getItem('selectedMockVcn') === '0');
  await expect(page.getByRole('button', { name: 'Zum Login' })).toBeVisible();
});

test('who acts for several customers sees the products of one', async ({ page, open, setRules }) => {
  // The index gives the numbers: Chur becomes '100' and Bern '101'. Customer '100' is thus one of
  // the two it may act for.
  const customerDetails = ['Chur', 'Bern'].map((city, n) => ({ vcn: `${100 + n}`, fullName: city, address: { city } }));
  const customers = [{ vcn: '100', segment: 'RES', type: 'Company', customerDetails }];
  await setRules({ request: 'customers/v2', answer: { scenario: 'ONE_CMA_COMPANY', customers } });
  await open('/products');
  await expect(page.getByRole('button', { name: 'Abonnemente (25)' })).toBeVisible();
});

test('business customers are sent to the web site', async ({ page, open, askedPhone }) => {
  await open('/', '201');
  await page.getByRole('button', { name: 'My Tarvelo nutzen' }).click();
  // One inner list for each call, holding its arguments: a single call with a single address.
  // Polling is needed as the call may come after the click has returned.
  await expect.poll(() => askedPhone('openExternalUrl')).toEqual([['https://www.tarvelo.example/vavavezir']]);
});

test.describe('when the phone asks for a refresh', () => {
  /** The phone changes its customer, and doesn't load the page anew. */
  const refreshAs = (page: Page, customer: string) =>
    page.evaluate((vcn) => {
      // `dispatchEvent` runs the listeners before it returns, so the new number must be stored
      // first.
      sessionStorage.setItem('selectedMockVcn', vcn);
      document.dispatchEvent(new Event('refresh'));
    }, customer);

  // One page lives through all four changes, so anything kept from the customer before would show
  // up here.
  test('the page follows a log-out, a log-in and another customer', async ({ page, open }) => {
    await open('/dashboard/telephony/barring/V100-1-_-N100-1-1');
    await expect(page).toHaveTitle(/044 000 00 11/);

    await refreshAs(page, '0');
    await expect(page.getByRole('button', { name: 'Zum Login' })).toBeVisible();
    await expect(page).toHaveTitle('My Tarvelo - Produkte');

    await refreshAs(page, '100');
    await expect(page.getByRole('button', { name: '079 000 00 01 Quadra' })).toBeVisible();

    await refreshAs(page, '150');
    await expect(page.getByRole('button', { name: '079 050 00 01 Quadra' })).toBeVisible();
    // Checked after the new number has appeared; before that, the old one could rightly still be
    // there.
    await expect(page.getByRole('main')).not.toContainText('079 000 00 01');

    await refreshAs(page, '0');
    await expect(page).toHaveURL(/\/products\/preview$/);
  });

  test('the page of the same customer loads again', async ({ page, open, setRules }) => {
    await open('/dashboard/telephony/barring/V100-1-_-N100-1-1');
    await expect(page.getByRole('switch').first()).toBeVisible();

    // With good answers, a page that loads again looks the same as one that does nothing. Failing
    // answers make the difference visible.
    await setRules({ request: 'GET /', status: 500 });
    await refreshAs(page, '100');
    await expect(page.getByText('Diese Informationen sind zurzeit leider nicht verfügbar').first()).toBeVisible();
  });
});

test('logged out, the address of a subpage leads to the log-in', async ({ page, open }) => {
  await open('/dashboard/telephony/barring/V100-1-_-N100-1-1', '0');
  await expect(page.getByRole('button', { name: 'Zum Login' })).toBeVisible();
});

test('who has proved her identity elsewhere finds her products and bills when she is back', async ({
  page,
  open,
  setRules,
}) => {
  const identityCheck = page.getByRole('button', { name: 'Identitätsprüfung auslösen' });
  await open('/products', '104');
  await expect(identityCheck).toBeVisible();

  // Only the answer of the back end changes, as if the check had been done elsewhere. The page
  // learns of it when the phone resumes, with no reload.
  await setRules({ request: '/reglevel-above-24', answer: { permit: true } });
  await phoneSays(page, 'resume');
  await expect(identityCheck).toHaveCount(0);
  await goTo(page, '/preworld/bills');
  await expect(page.getByRole('main')).toContainText('Sobald die erste Rechnung vorliegt');
});
