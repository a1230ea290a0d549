/*
 * Tests the hub of a fixed line: its tiles, the links to the portals, and homes or lines that lack
 * something. A hub is reached from the list of products or directly by an address made of the name
 * of the home. Links are checked twice, by their `href` and by what the phone is asked to open.
 * The cases without an account or phone number also watch that no telephony request goes out.
 */
import { expect, test, watchRequests } from './app.ts';

/**
 * The place is encoded twice, by `encodeURI` and by `URLSearchParams`: the space in 'Musterweg 1'
 * becomes '%20' and then '%2520'.
 */
const hubAt = (place: string) =>
  `/products/voip-n-hub?${new URLSearchParams({ bundleId: encodeURI(place), productType: 'VoIP-N' })}`;
const home = hubAt('MusterstadtMusterweg 1');

test('each number opens its own hub, whose tiles show a change made on the subpage', async ({
  page,
  open,
  setRules,
}) => {
  const hub = page.locator('care-telephony-hub');
  const filter = page.locator('care-telephony-hub-global-spam');
  await open('/products');
  await page.getByRole('button', { name: 'Festnetz 044 000 00 11' }).click();
  await expect(hub.getByRole('heading', { name: '044 000 00 11' })).toBeVisible();
  await expect(hub).toContainText(/Wenn besetzt\s*Umleiten auf VOXILO/);
  await expect(hub.locator('.hub-header')).toContainText(/Quadra home L.*89\.–.*Telefonie.*\(bis \d/);
  await expect(filter).toContainText('Revirevidi aktiviert');

  await page.goBack();
  // Just the first request for the filter fails, so the tile of the other number starts with an
  // error and recovers when that is closed.
  await setRules({ request: 'GET /qox/rir/telephony/revirevidi', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Festnetz 044 000 00 12' }).click();
  await expect(hub.getByRole('heading', { name: '044 000 00 12' })).toBeVisible();
  await filter.getByRole('button', { name: 'Fehlermeldung schliessen' }).click();
  await expect(filter).toContainText('Revirevidi deaktiviert');
  // Eight pixels from the corner there is no text or button to hit: the tile as a whole must lead
  // to the subpage.
  await filter.click({ position: { x: 8, y: 8 } });
  await page.getByRole('button', { name: 'Revirevidi aktivieren' }).click();

  const orders = watchRequests(page, 'PUT ');
  await setRules({ request: 'PUT /qox/rir/telephony', delay: 2000 });
  await page.getByRole('button', { name: 'Speichern und aktivieren' }).dblclick();
  // Leaves while the orders are still delayed by 2000 ms; the tile must show the new state all the
  // same.
  await page.goBack();
  await expect(filter).toContainText('Revirevidi aktiviert');
  // Saving sends one order for each of the three switches. If the double click counted twice,
  // there would be six.
  expect(orders, 'one for each switch').toHaveLength(3);
});

test('leads to the portals, and to the catalogue where the configurator refuses', async ({
  page,
  open,
  setRules,
  askedPhone,
}) => {
  // Notes how many addresses the phone has been given, clicks, and compares just the new ones. So
  // the calls can follow each other without clearing the list.
  const follow = async (name: string, address: RegExp) => {
    const row = page.locator('care-link').getByRole('link', { name });
    await expect(row).toHaveAttribute('href', address);
    const before = (await askedPhone('openUrl')).length;
    await row.click();
    await expect
      .poll(async () => (await askedPhone('openUrl')).slice(before))
      .toEqual([[expect.stringMatching(address)]]);
  };
  await open(home);
  // Exactly one link for each subpage: a missing one fails, and so does a double one.
  for (const subpage of ['callhistory', 'callforwarding', 'barring', 'devices']) {
    await expect(page.locator(`care-link a[href*="telephony/${subpage}/"]`)).toHaveCount(1);
  }
  await follow('Aktuelle Kosten', /prebill.*billprofileId=510000001/);
  await follow('Optionen anpassen', /telephony\/options\/100-1/);
  // Accepts any address without 'catalog' in it, as the configurator is meant to open here.
  await follow('Produkt anpassen', /^(?!.*catalog)./);

  // The configurator now refuses, and the reload makes the page ask it again. The delay of 500 ms
  // serves the double click on the support link below.
  await setRules({ request: '/drav/common', status: 403 }, { request: '/parameterexchange/', delay: 500 });
  await page.reload();
  await follow('Produkt anpassen', /ACC100-1.*catalog/);
  await page.getByRole('link', { name: 'Technischer Support' }).dblclick();
  // Four uses of `follow` have left four calls, at the indexes 0 to 3. The double click may add
  // one, at index 4, and the next step finds its own at index 5.
  await expect
    .poll(async () => (await askedPhone('openUrl')).slice(4))
    .toEqual([[expect.stringMatching(/Tendwise.*pesId=/)]]);
  await page.locator('care-telephony-subscription-info').click();
  await expect.poll(async () => (await askedPhone('openUrl')).slice(5)).toEqual([[expect.stringMatching(/catalog/)]]);
});

test('explains a blocked number, and asks nothing for a home without account number', async ({ page, open }) => {
  await open(hubAt('BergdorfFaster plan'), '102');
  await expect(page.locator('care-info-box')).toHaveCount(1);

  await open('/products');
  // Set after the list of products has opened and before the hub does, so that it watches the hub
  // alone.
  const requests = watchRequests(page, '/qox/rir/telephony');
  await page.getByRole('button', { name: '044 002 01 01' }).click();
  await expect(page.locator('qox-card').getByRole('alert')).toHaveCount(2);
  await expect(page.locator('care-info-box')).toHaveCount(0);
  expect(requests).toEqual([]);

  // In another language such a home has another name.
  await open(`${hubAt('Adresse inconnue')}&hub=V102-10-_-N102-10-1`, '102');
  // The place fits no home, so the `hub` parameter has to lead to the number.
  await expect(page.locator('care-telephony-hub')).toContainText('044 002 01 01');
});

test('a line without a number has a hub, which says what needs one', async ({ page, open, setRules }) => {
  // Waiting and opening run side by side, as the answer arrives while the page is still loading.
  const [inventory] = await Promise.all([page.waitForResponse('**/assetsBundle?*'), open('/products')]);
  const lineWithoutNumber = { id: 'V', uiCategory: 'VoIP-N', name: 'Festnetz', status: 'Active ', characteristics: [] };
  // The function sees each key while parsing and puts the line in front of a list named 'assets':
  // [a, b] becomes [V, a, b]. The rest of the real answer stays as it is.
  const answer = JSON.parse(await inventory.text(), (key, value) =>
    key === 'assets' ? [lineWithoutNumber, ...value] : value,
  );
  await setRules({ request: '/assetsBundle', answer });
  await page.reload();
  const requests = watchRequests(page, '/qox/rir/telephony');
  // The name matches parts of names, so 'Festnetz 044 000 00 11' would fit as well; the added line
  // comes first.
  await page.getByRole('button', { name: 'Festnetz' }).first().click();
  const hub = page.locator('care-telephony-hub');
  await expect(hub.getByRole('heading', { name: 'Festnetz', exact: true })).toBeVisible();
  await expect(hub.getByText('Verfügbar, sobald der Anschluss eine Rufnummer hat')).toHaveCount(2);
  // These four links and no others: those to the subpages need a number and are missing.
  await expect(hub.locator('care-link')).toHaveText([/Kosten/, /Produkt/, /Optionen/, /Support/]);
  expect(requests).toEqual([]);

  // An address that names no line means a number.
  await open(home);
  await expect(hub.getByRole('heading', { name: '044 000 00 11' })).toBeVisible();
});

test('waits out a failed load of the products, and leaves an address that names no home', async ({
  page,
  open,
  setRules,
}) => {
  // One failure is enough: the button in the error message sends the request again, and this time
  // it succeeds.
  await setRules({ request: 'GET /qox/gorv', status: 500, times: 1 });
  await open(home);
  await page.locator('care-products-load-error').getByRole('button').click();
  await expect(page.getByRole('heading', { name: '044 000 00 11' })).toBeVisible();

  await open(hubAt('Nowhere'));
  // Repeated until the app has left the address by itself, since it is still there right after the
  // opening.
  await expect(page).not.toHaveURL(/voip-n-hub/);
});
