/*
 * Checks the product list and the hubs behind it: what different customers see, how the page looks
 * while answers are late or failing, and how it recovers. The second argument of `open` picks the
 * customer. Rules given to `setRules` slow down or replace answers, and `whileHeld` runs its
 * callback while matching requests are kept waiting, so that passing states can be looked at
 * without a race. Several tests first wait for a late tile or a quiet network, so that the next
 * step meets a page that has finished loading.
 */
import { expect, expectAccessible, test, whileHeld } from './app.ts';
import { goTo, phoneSays } from './gestures.ts';
import { expectToStay, openInTunnel } from './pages.ts';

test('shows all products of a household, with their states', async ({ page, open }) => {
  await open('/products');
  await expect(page.getByRole('main')).toMatchAriaSnapshot(`
    - heading "Ihre mobilen Geräte" [level=2]
    - heading "079 000 00 01 Quadra mobile M (2 Geräte)" [level=3]
    - heading "079 000 00 02 Quadra mobile S Dieses Produkt ist gesperrt." [level=3]
    - heading "079 000 00 03 Marvo data S Dieses Produkt ist pausiert." [level=3]
    - heading "079 000 00 04 Quadra mobile prepaid" [level=3]
    - heading [level=3]:
      - link "079 000 00 05 Prepaid basic"
    - heading "Bergdorf, Ferienwohnung" [level=2]
    - heading "Velmaro S Dieses Produkt ist gesperrt." [level=3]
    - heading "Musterstadt, Musterweg 1" [level=2]
    - heading "Velmaro M" [level=3]
    - heading "Tarvelo TV M" [level=3]
    - heading /044 000 00 11/ [level=3]
    - heading /044 000 00 12/ [level=3]
    - heading "Weitere Produkte" [level=2]
    - heading "E-Mail" [level=3]
    - heading "myVaulto" [level=3]
    - heading "Gerätezahlung in Raten" [level=3]
    - heading [level=3]:
      - link "Fixora"
    - heading "Sie haben noch ältere Produkte" [level=3]
    - heading [level=3]:
      - link "Vistacast"
    - heading "079 000 00 01 VOXILO pro" [level=3]
    - link "Produkt oder Dienst hinzufügen"
  `);
  // A scroll width equal to the window's means that nothing sticks out sideways. It is polled
  // because the layout may settle a moment after the resize.
  for (const width of [320, 768, 1280]) {
    await page.setViewportSize({ width, height: 812 });
    await expect.poll(() => page.evaluate(() => document.documentElement.scrollWidth)).toBe(width);
    await expectAccessible(page);
  }
});

const customers = [
  { customer: '101', who: 'many lines', sees: ['Abonnemente (25) 3 Warnungen', 'Mobile Daten (5)', 'VOXILO (3)'] },
  {
    customer: '102',
    who: 'ten homes',
    sees: ['Bergdorf, Outage', 'Bergdorf, No router', 'Unbekannte Anschlussadresse'],
  },
  { customer: '103', who: 'nothing yet', sees: ['myVaulto', 'Produkt oder Dienst hinzufügen'] },
  { customer: '104', who: 'an unproven identity', sees: ['Identitätsprüfung auslösen', '079 004 00 01 Prepaid basic'] },
];
for (const { customer, who, sees } of customers) {
  test(`serves a customer with ${who}`, async ({ page, open }) => {
    await open('/products', customer);
    for (const name of sees) {
      // The names belong to buttons, links or headings, so the three locators are joined with
      // `or`. Without `first` a name that matches more than one element would break the strict
      // mode of the assertion. The cast only pleases the type of `getByRole`.
      const named = ['button', 'link', 'heading'].map((role) => page.getByRole(role as 'button', { name }));
      await expect(named.reduce((some, locator) => some.or(locator)).first()).toBeVisible();
    }
  });
}

test('opens a product and comes back to where the list was', async ({ page, open }) => {
  await open('/products');
  const telephony = page.getByRole('button', { name: '044 000 00 12' }).last();
  await telephony.press('Enter');
  await expect(page).toHaveURL(/\/products\/voip-n-hub\?hub=V100-1-_-N100-1-2/);
  // The focus must have moved to a direct child of `main`, so that keyboard and screen reader
  // users start in the new page.
  await expect(page.locator('main > :focus')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Telefonie', level: 1 })).toBeVisible();
  await page.goBack();
  // Going back has to restore the scroll position too: being visible somewhere further down the
  // page would not be enough here.
  await expect(telephony).toBeInViewport();
});

test('waits with placeholders and then shows the page in one step', async ({ page, open, setRules }) => {
  // The e-mail tile comes later than the others because of this delay, which allows the first tile
  // to be measured both before and after its arrival.
  await setRules({ request: 'messaging-services', delay: 1500 });
  let place: unknown;
  await whileHeld(page, 'GET /qox/gorv', async () => {
    await open('/products');
    await expect(page.locator('kiv-dashboard-skeleton-state')).toHaveCount(3);
    await expect(page.getByRole('heading', { name: 'Produkte', level: 1 })).toBeVisible();
    // Measured while the products are still held back. The box holds x, y, width and height, so
    // the comparisons below fail if the tile is either moved or sized differently from its
    // placeholder.
    place = await page.locator('kiv-dashboard-skeleton-state .box').first().boundingBox();
  });

  const firstTile = page.getByRole('button', { name: '079 000 00 01 Quadra' });
  await expect(firstTile).toBeVisible();
  expect(await firstTile.boundingBox()).toEqual(place);
  await expect(page.getByRole('button', { name: 'E-Mail' })).toBeVisible();
  expect(await firstTile.boundingBox()).toEqual(place);
});

test('a late e-mail service holds no other product up, and pushes none away when it comes', async ({ page, open }) => {
  const myVaulto = page.getByRole('button', { name: 'myVaulto' });
  let place: unknown;
  await whileHeld(page, 'messaging-services', async () => {
    await open('/products');
    await expect(page.getByRole('link', { name: 'Produkt oder Dienst hinzufügen' })).toBeVisible();
    // Taken while the e-mail answer is still missing. The same box is expected once the E-Mail
    // tile has come, so that nobody taps on a tile that has just jumped away.
    place = await myVaulto.boundingBox();
  });
  await expect(page.getByRole('button', { name: 'E-Mail' })).toBeVisible();
  expect(await myVaulto.boundingBox()).toEqual(place);
});

const failures = [
  { why: 'a failing back end', rule: { status: 500 } },
  { why: 'an unreadable answer', rule: { answer: { message: 'maintenance' } } },
];
for (const { why, rule } of failures) {
  test(`tells of ${why} and loads again`, async ({ page, open, setRules }) => {
    // With `times: 1` the rule is used up by the first request, which lets the retry below get the
    // real products. A rule without a status tests an answer that arrives but has the wrong shape.
    await setRules({ request: 'GET /qox/gorv', times: 1, ...rule });
    await open('/products');
    await expect(page.getByRole('alert')).toContainText('Ihre Produkte lassen sich gerade nicht anzeigen');
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Erneut versuchen' }).click();
    await expect(page.getByRole('button', { name: '079 000 00 01 Quadra' })).toBeVisible();
    await expect(page.getByRole('alert')).toHaveCount(0);
  });
}

test('a tapped tile shows that its page is on the way, and the last tap wins', async ({ page, open, askedPhone }) => {
  await open('/products');
  const [fixora, vistacast] = ['Fixora', 'Vistacast'].map((name) => page.getByRole('link', { name }));
  // Holding the request keeps the tapped link busy for as long as the checks need. Each further
  // tap must take the busy state away from the link before it.
  await whileHeld(page, '/encrypt', async () => {
    await fixora.click();
    await expect(fixora).toHaveAttribute('aria-busy', 'true');
    await expect(fixora.locator('.loader-spinner')).toBeVisible();
    await vistacast.click();
    await expect(fixora).not.toHaveAttribute('aria-busy');
    await expect(vistacast).toHaveAttribute('aria-busy', 'true');
    await page.getByRole('link', { name: '079 000 00 05' }).click();
    await expect(vistacast).not.toHaveAttribute('aria-busy');
  });
  // The number in the address has no leading 0: 079 000 00 05 is looked for as 790000005.
  await expect.poll(async () => String(await askedPhone('openUrl'))).toContain('790000005');
  // Three links were tapped, but just one call may reach the phone: the two earlier taps must not
  // open their pages late.
  expect(await askedPhone('openUrl')).toHaveLength(1);
});

// The bundle id is encoded twice: %2520 becomes %20 after one decoding and a blank after the
// second, which gives "MusterstadtMusterweg 1". Encoding it once would test another address.
for (const { hub, address, customerSees } of [
  {
    hub: 'internet',
    address: '/products/internet-n-hub?hub=I100-1',
    customerSees: ['89.–', 'Internet ok', '100 Mbit/s', 'Passwörter'],
  },
  {
    hub: 'telephony',
    address: '/products/voip-n-hub?hub=V100-1-_-N100-1-1&bundleId=MusterstadtMusterweg%25201&productType=VoIP-N',
    customerSees: ['89.–', 'Umleiten auf VOXILO', 'Revirevidi aktiviert'],
  },
  {
    hub: 'TV',
    address: '/products/tv-n-hub?hub=T100-1',
    customerSees: ['300+ Sender', 'Tarvelo TV ok', 'Sprachpaket'],
  },
]) {
  test(`the ${hub} hub that was opened in a tunnel is whole after it`, async ({ page, open, setRules }) => {
    await open('/products');
    await expect(page.getByRole('button', { name: 'E-Mail' })).toBeVisible();
    // Requests of the list that are still running would otherwise fall into the tunnel as well,
    // and the test would no longer be about the hub alone.
    await page.waitForLoadState('networkidle');
    await openInTunnel(page, setRules, address);
    for (const text of customerSees) await expect(page.getByRole('main')).toContainText(text);
    await expect(page.getByRole('main').getByRole('alert')).toHaveCount(0);
  });
}

test('nobody is told of missing products that he never had', async ({ page, open, setRules }) => {
  await open('/products', '103');
  await expect(page.getByRole('button', { name: 'myVaulto' })).toBeVisible();
  // Customer 103 has none of these products, so a failure of their service must leave the page as
  // it is, without a message.
  await expectToStay(page, setRules, { request: '/voxiloes', status: 503 });
});

test('a hub that fell asleep while it loaded is whole when the phone wakes up', async ({ page, open, setRules }) => {
  await open('/products');
  await page.waitForLoadState('networkidle');
  await setRules({ request: '/qox/', delay: 60_000 });
  // The wait is set up together with the navigation: started after it, it could miss a request
  // that goes out at once. Seeing the request proves that the hub was loading when it fell asleep.
  await Promise.all([page.waitForRequest(/outages/), goTo(page, '/products/internet-n-hub?hub=I100-1')]);

  // The delay has to be lifted before the phone resumes, or the requests sent on waking up would
  // be caught by it again.
  await setRules();
  await phoneSays(page, 'resume');
  for (const text of ['89.–', 'Internet ok', '100 Mbit/s', 'Passwörter']) {
    await expect(page.getByRole('main')).toContainText(text);
  }
});
