import { expect, test } from './app.ts';
import { getRoutePaths } from './memory.ts';
import { type Pages, pagesOfAnna, pagesOfAnybody, watchForRest } from './pages.ts';

/** These have nothing but their title: what they stand for is done in the portal. */
const titledOnly = {
  '/dashboard/tv/youth-purchase-protection/T100-1': 'Jugend',
  '/dashboard/voxilo/add-new-voxilo': 'VOXILO',
};

/** These stay open for an id that the customer doesn't have, and say so. */
const pagesOfUnknownIds = {
  'mobile/current-usage': 'Die Inhalte konnten nicht geladen werden',
  'mobile/options': 'Weitere Optionen',
  'dashboard/internet': 'zurzeit leider nicht verfügbar',
};

const visits: { name: string; customer: string; pages: Pages; place?: string }[] = [
  ...Object.entries(pagesOfAnna).map(([name, pages]) => ({ name, customer: '100', pages })),
  { name: 'titles only', customer: '100', pages: titledOnly, place: 'kiv-nav' },
  { name: 'many lines', customer: '101', pages: { '/products/mobile-hub/stacked-mobile-voice': 'All barred' } },
  { name: 'a refused start', customer: '106', pages: { '/error': 'da ist etwas schiefgegangen' } },
  { name: 'logged out', customer: '0', pages: pagesOfAnybody },
];

const failures = 'qox-card[data-state$="ERROR"], care-card-error, main [role="alert"]';

/** How many pixels of the page can't be seen when its letters are twice as large. */
function measureWithLargeLetters(): number {
  document.documentElement.style.fontSize = '200%';
  const frames = [...document.querySelectorAll('main, main > *')];
  return Math.max(...frames.map(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth));
}

test.use({ reducedMotion: 'reduce', viewport: { width: 320, height: 640 } });

for (const { name, customer, pages, place = 'main' } of visits) {
  test(`each page can be the first one: ${name}`, async ({ page, open }) => {
    test.slow();
    const rest = watchForRest(page);
    const uncaught: string[] = [];
    page.on('pageerror', ({ message }) => uncaught.push(message));
    page.on('console', (message) => message.text().startsWith('ERROR') && uncaught.push(message.text()));

    for (const [address, text] of Object.entries(pages)) {
      await test.step(address, async () => {
        await open(address, customer);
        await expect(page.locator(place)).toContainText(text, { useInnerText: true });
        await rest();
        await expect(page.locator(failures).filter({ visible: true })).toHaveText([]);
        expect(uncaught).toEqual([]);
        await expect(page).toHaveURL(({ pathname }) => pathname.startsWith(`/www${pathOf(address)}`));
        expect(await page.evaluate(measureWithLargeLetters), 'beside the window with large letters').toBeLessThan(2);
      });
    }
  });
}

test('the address of a subpage without its id leads to where the product is chosen', async ({ page, open }) => {
  await open('/dashboard/tv/lineups');
  await expect(page).toHaveURL(/\/www\/products$/);
  await open('/dashboard/mail/settings');
  await expect(page).toHaveURL(/\/www\/products\/mail$/);
});

test('an id that the customer does not have leads to the products, or the page says that it knows nothing', async ({
  page,
  open,
}) => {
  test.slow();
  const features = [
    pagesOfAnna.mobile,
    pagesOfAnna.prepaid,
    pagesOfAnna.internet,
    pagesOfAnna.telephony,
    pagesOfAnna.TV,
  ];
  const addresses = features.flatMap((pages) => Object.keys(pages)).filter((address) => !address.includes('bundleId'));
  for (const address of addresses) {
    const unknown = address.replace(/(?<=[/=])[A-Z]*\d*100[^/]*/g, 'unknown');
    const [, saysSo] = Object.entries(pagesOfUnknownIds).find(([path]) => address.includes(path)) ?? [];
    await test.step(unknown, async () => {
      await open(unknown);
      await expect(page.getByRole('main')).toContainText(saysSo ?? 'Weitere Produkte');
      await expect(page).toHaveURL(new RegExp(saysSo ? '/unknown' : '/products$'));
    });
  }
});

test('these are the pages of all routes', async ({ page, open }) => {
  await open('/help', '0');
  await page.getByRole('heading', { level: 1 }).waitFor();
  const routes = (await getRoutePaths(page)).filter((route) => !route.startsWith('/gallery'));

  const routeOf = (address: string) => routes.find((route) => toPattern(route).test(pathOf(address))) ?? address;
  const visited = visits.flatMap(({ pages }) => Object.keys(pages)).map(routeOf);
  expect(new Set(visited)).toEqual(new Set(routes));
});

const pathOf = (address: string) => address.split('?')[0];
const toPattern = (route: string) => new RegExp(`^${route.replace(/:\w+/g, '[^/]+')}$`);
