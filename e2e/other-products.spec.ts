/*
 * Drives the product pages in a browser: instalments and cloud storage, the mailbox tile, the
 * offers in the add-product list, older products and business products. Tests start with `open`,
 * some for a given customer, then act through visible roles and names. `setRules` makes chosen
 * requests fail, hang or answer differently, and a call without arguments ends that, so the order
 * of rule and click decides what a test proves. Links that leave the app are checked by what the
 * phone was asked through `askedPhone('openUrl')`, mostly by polling, because the request arrives
 * some time after the click.
 */
import { expect, expectAccessible, test, whileHeld } from './app.ts';
import { measureHidden, phoneSays, press } from './gestures.ts';

test('pays off a device', async ({ page, open }) => {
  await open('/products');
  await page.getByRole('button', { name: 'Gerätezahlung in Raten' }).click();
  await expect(page.getByRole('heading', { name: 'Phone A 128GB' })).toBeVisible();
  await expect(page.getByText('Gerätekosten: 900.–')).toBeVisible();

  const flow = page.locator('lib-simple-pay-termination');
  await flow.locator('qox-card-process-start .button').click();
  // The locator may match several buttons, and a click on more than one match is an error in
  // Playwright, hence `first()`.
  await flow.locator('qox-card-process-check .button').first().click();
  await expect(flow.locator('qox-card')).toHaveAttribute('data-state', 'PROCESS_SUCCESS');
  // Success was so far only a state of the card. After a reload the page has to learn from newly
  // loaded data that nothing is left to pay.
  await page.reload();
  await expect(flow.locator('.nothing')).toHaveText('Ihr Gerät ist vollständig bezahlt.');
});

test('picks one of several instalments, and sees none until each has loaded', async ({ page, open, setRules }) => {
  await open('/products/installment-hub', '101');
  await expect(page.getByText('3 Einträge')).toBeVisible();
  await page.getByRole('button', { name: 'Gerätename' }).press('Enter');
  // Sorting changes the accessible name of the button that was pressed. Finding it under the new
  // name and still focused shows that keyboard users don't lose their place when the list is drawn
  // again.
  await expect(page.getByRole('button', { name: 'Gerätename aufsteigend sortiert' })).toBeFocused();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Ratenzahlung für Tablet T 64GB' }).click();
  await expect(page).toHaveURL(/\/products\/installment-hub\/INS101-2$/);
  await expect(page.getByRole('heading', { name: 'Tablet T 64GB' })).toBeVisible();

  // Only one of the three instalments fails, INS101-3. The page must then show the error instead
  // of a list of two, which would look complete.
  await setRules({ request: 'assetIntegrationId=INS101-3', status: 500 });
  await page.goBack();
  await expect(page.locator('care-hub-loader')).toContainText('nicht geladen werden');
  // The rule has to go before the retry is pressed, or the retry would meet the same 500.
  await setRules();
  await page.getByRole('button', { name: 'Erneut versuchen' }).click();
  await expect(page.getByText('3 Einträge')).toBeVisible();
});

test('says which devices could not be paid off', async ({ page, open, setRules }) => {
  const devices = ['Phone A 128GB', 'Tablet T 64GB'];
  await open('/products/installment-hub', '101');
  await setRules({ request: 'POST /qox/rir/contracts/', status: 503 });
  // Both orders are sent while their answers are held back, so neither failure can show up before
  // the second device has been ordered too. By then the customer has left both detail pages, and
  // the message has to name the device by itself.
  await whileHeld(page, 'POST /qox/rir/contracts/', async () => {
    for (const device of devices) {
      await press(page, `Ratenzahlung für ${device}`, 'Offenen Betrag für das Gerät bezahlen', 'Auftrag bestätigen');
      await page.goBack();
      await expect(page.getByText('3 Einträge')).toBeVisible();
    }
  });

  const message = page.locator('care-notification-header');
  // The text in brackets ties a failure to its device. A message that kept only the latest order
  // would fail for one of the two names.
  for (const device of devices) await expect(message).toContainText(`bezahlen (${device})`);
});

test('looks at the cloud storage and goes on to its pages', async ({ page, open, askedPhone }) => {
  await open('/products');
  await page.getByRole('button', { name: 'myVaulto' }).click();
  await expect(page.getByText('61.5 GB')).toBeVisible();
  expect(await measureHidden(page.getByText('anna.muster@mail.example'))).toBe(0);
  await page.getByRole('link', { name: 'Abo anpassen' }).click();
  // `String` joins the list of calls into one text, so the address is found whichever call it came
  // with. An empty list gives an empty text and the poll goes on.
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('myvaulto.example/login/');
});

test('picks among several cloud accounts, which load once', async ({ page, open, setRules }) => {
  await open('/products/my-vaulto-hub', '101');
  await expect(page.getByText('3 Einträge')).toBeVisible();
  // Set only after the list is complete. From here any further request for the accounts fails, so
  // both detail views below can only be drawn from what the first load brought.
  await setRules({ request: '/myvaulto/', status: 500 });

  await page.getByRole('button', { name: 'Nicht verknüpftes myVaulto Konto' }).click();
  await expect(page.getByRole('button', { name: 'Bei myVaulto anmelden' })).toBeVisible();
  await expectAccessible(page);
  await page.goBack();
  await page.getByRole('button', { name: 'Konto von alina.beispiel' }).press('Enter');
  // The chosen account stands in the query rather than in the path, unlike the instalments above,
  // whose identifier is a path segment.
  await expect(page).toHaveURL(/\/products\/my-vaulto-hub\?productId=MV101-1$/);
  await expect(page.getByText('alina.beispiel@mail.example')).toBeVisible();
});

test('who has linked a cloud account in the portal comes back to it', async ({ page, open, setRules }) => {
  // Waiting starts together with opening. If it started after `open`, the response could already
  // be over and the wait would never end.
  const [response] = await Promise.all([
    page.waitForResponse('**/myvaulto/**'),
    open('/products/my-vaulto-hub', '101'),
  ]);
  const { myVaultoProducts, myVaultoAllowances } = await response.json();
  await page.getByRole('button', { name: 'Nicht verknüpftes myVaulto Konto' }).click();
  await expect(page.getByRole('button', { name: 'Bei myVaulto anmelden' })).toBeVisible();

  // Takes the subscription of the first allowance. The new account is given the same one, which is
  // what connects it with the entry that was not linked before.
  const [{ allowanceSubscriptionId }] = myVaultoAllowances;
  const linked = {
    ...myVaultoProducts[0],
    myVaultoIdentifier: 'NEW',
    email: 'neu@mail.example',
    allowanceSubscriptionId,
  };
  // The new answer has one product more than the first and no allowances at all. The unlinked
  // entry therefore turns into the linked account, and the list still counts 3 entries at the end
  // instead of 4.
  await setRules({ request: '/myvaulto/', answer: { myVaultoProducts: [...myVaultoProducts, linked] } });
  // The customer did the linking outside the app, so nothing on the page itself changed. Coming
  // back to the foreground is what makes it ask again.
  await phoneSays(page, 'resume');
  await expect(page.getByText('neu@mail.example')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('3 Einträge')).toBeVisible();
});

// An error and an answer that stays away are two ways of not knowing, and both must lead to the
// same link. The fault becomes part of the title, which keeps the two test names distinct, as
// Playwright requires.
for (const fault of [{ status: 500 }, { delay: 60_000 }]) {
  test(`the mailbox leads to the portal while nobody knows whether its page is open: ${JSON.stringify(fault)}`, async ({
    page,
    open,
    setRules,
    askedPhone,
  }) => {
    await setRules({ request: '/whitelists/DARKLAUNCH_VOXILO', ...fault });
    await open('/products');
    // The role tells the two cases apart: a link leads out to the portal, while the button of the
    // same name further down stays in the app.
    await page.getByRole('link', { name: 'VOXILO' }).click();
    // Exactly one call is expected, so a click that opened the portal twice would fail here.
    await expect.poll(() => askedPhone('openUrl')).toHaveLength(1);

    // The rule is lifted before the resume, so that the question asked on resuming gets a real
    // answer and the link can turn into a button.
    await setRules();
    await phoneSays(page, 'resume');
    await page.getByRole('button', { name: 'VOXILO' }).click();
    await expect(page).toHaveURL(/\/voxilo-listing$/);
  });
}

const home = 'Quadra home (Internet, TV, Festnetz)';
const noPrepaid = { request: 'FEATURE_NGPREPAID_ORDER', status: 500 };
/**
 * Each row names the complete list for one customer, in the order of the page. Customer 103 also
 * gets a failing prepaid check, so the prepaid offer has to be missing there rather than shown on
 * a guess.
 */
const offers = [
  { customer: '100', names: [home, 'Quadra mobile', 'Quadra mobile prepaid', 'Quadra Vorteil verwalten'] },
  { customer: '103', rules: [noPrepaid], names: [home, 'Quadra mobile'] },
  { customer: '104', names: [home, 'Quadra mobile', 'Quadra mobile prepaid'] },
  { customer: '200', names: ['Quadra KMU office', 'Quadra KMU mobile', 'Quadra Vorteil verwalten'] },
];
for (const { customer, rules = [], names } of offers) {
  test(`offers customer ${customer} what suits them`, async ({ page, open, setRules }) => {
    await setRules(...rules);
    await open('/products/add-product', customer);
    // An array makes Playwright compare the number and order of rows as well, so an offer too many
    // fails like a missing one. `useInnerText` compares the text as rendered and leaves out what
    // is hidden by styles. 'Weitere Produkte' closes the list for every customer.
    await expect(page.locator('main .row')).toHaveText([...names, 'Weitere Produkte'], { useInnerText: true });
  });
}

test('offers what needs no answer when the back end is slow', async ({ page, open, setRules }) => {
  // All three answers stay away for longer than the assertion waits. The prepaid offer and 'Quadra
  // Vorteil verwalten' depend on them and must be missing, without holding up the other rows.
  await setRules(...['/drav/', 'FEATURE_NGPREPAID_ORDER', '/gorv/'].map((request) => ({ request, delay: 60_000 })));
  await open('/products/add-product');
  await expect(page.locator('main .row')).toHaveText([home, 'Quadra mobile', 'Weitere Produkte'], {
    useInnerText: true,
  });
});

test('offers after a tunnel what was not known in it', async ({ page, open, setRules }) => {
  await setRules(noPrepaid);
  await open('/products/add-product');
  // Waits until the list has been drawn under the failing rule. Without this the rule could be
  // gone before the prepaid check was even made, and the test would show nothing about recovery.
  await expect(page.getByRole('button', { name: home })).toBeVisible();
  await setRules();
  await phoneSays(page, 'online');
  await expect(page.getByRole('button', { name: 'Quadra mobile prepaid' })).toBeVisible();
});

test('adds a product by the configurator, or from the catalogue', async ({ page, open, askedPhone }) => {
  // Before the first call `at(-1)` gives undefined, which `String` turns into a text that matches
  // nothing, so the poll simply tries again.
  const lastOpened = async () => String((await askedPhone('openUrl')).at(-1));
  await open('/products');
  await page.getByRole('link', { name: 'Produkt oder Dienst hinzufügen' }).click();
  await page.getByRole('button', { name: home }).click();
  await expect.poll(lastOpened).toMatch(/exchangeId/i);

  await page.getByRole('button', { name: 'Weitere Produkte' }).click();
  await page.getByRole('heading', { name: 'Sitebrix' }).getByRole('button').click();
  await expect(page.getByRole('group')).toHaveCount(1); // what is closed is silent
  await expect(page.getByRole('link', { name: 'Angebot entdecken' })).toBeVisible();
  await page.getByRole('button', { name: 'Webhosting von Tarvelo' }).click();
  // Opening the second entry has to close the first, whose link was visible two steps earlier.
  await expect(page.getByRole('link', { name: 'Angebot entdecken' })).toBeHidden();
  await page.getByRole('link', { name: 'Bereits Kundin oder Kunde?' }).click();
  await expect.poll(lastOpened).toContain('https://hosting.tarvelo.example/login');
  await expect(page.locator('care-add-product-subpage')).not.toContainText('PRODUCTLISTING');

  // No link leads to its neighbour's page.
  const links = page.locator('care-add-product-accordion-item a');
  // Clicks inside the page, because Playwright's own click waits for an element to be visible and
  // the links of closed entries are not.
  await links.evaluateAll((all: HTMLElement[]) => all.forEach((link) => link.click()));
  const count = await links.count();
  // As many different addresses are expected as there are links. With 10 links, two that share an
  // address would leave a set of 9. Only the last calls count, since the steps above have opened
  // addresses too.
  await expect.poll(async () => new Set((await askedPhone('openUrl')).slice(-count).map(String)).size).toBe(count);
});

test('finds older products in their drawer', async ({ page, open, askedPhone }) => {
  await open('/products');
  const tile = page.getByRole('button', { name: 'Sie haben noch ältere Produkte' });
  await tile.click();
  await page.locator('care-legacy-drawer care-link-list').getByRole('link').click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('homeScreen.html?disableDashboard=true');
  await expectAccessible(page);
  await tile.click();
  // The same tile closes the drawer again, and the drawer must leave the document, not just be
  // hidden.
  await expect(page.locator('care-legacy-drawer')).toHaveCount(0);
});

test('leads a company to its business products', async ({ page, open, askedPhone }) => {
  await open('/products', '200');
  await page.locator('care-business-product').getByRole('link').click();
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('lang=de&subpage=business-products');
});
