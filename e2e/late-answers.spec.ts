import { expect, test, whileHeld } from './app.ts';
import { pagesOfAnna, watchForRest } from './pages.ts';
import { mailboxHub } from './voice-mailbox.ts';

/** The web's own limit for a page that holds still. */
const MOST_SHIFT = 0.1;

interface LayoutShift extends PerformanceEntry {
  value: number;
}

const pages = [
  { customer: '100', path: '/dashboard/mobile/current-usage/MB100-1', slow: '/freeunits' },
  { customer: '111', path: '/dashboard/mobile/prepaid-packages/MB111-1', slow: '/prepaidFreeunits' },
  { customer: '111', path: '/products/mobile-hub?hub=MA111-1', slow: '/prepaidFreeunits' },
  { customer: '101', path: '/products/mobile-hub?stackedHub=MA101-9', slow: '/serviceconfiguration' },
  { customer: '101', path: '/myprofile/settings/payment', slow: '/customerBillingProfilesDetails' },
  { customer: '101', path: '/dashboard/mobile/mobile-payment/MB101-20', slow: '/tillo/authorizations' },
  { customer: '200', path: '/dashboard/mobile/options/MB200-1', slow: '/bundle-details' },
  { customer: '100', path: '/dashboard/mobile/options/MB100-1/additionalOptionsOpen', slow: '/products/v1' },
  { customer: '200', path: '/dashboard/mobile/voxilo/MB200-2', slow: '/callforwarding' },
  { customer: '100', path: '/preworld', slow: 'GET /qox/gorv' },
];

for (const { customer, path, slow } of pages) {
  test(`nothing moves away from a finger when ${slow} answers late on ${path}`, async ({ open, page, setRules }) => {
    await setRules({ request: slow, delay: 700 });
    const rest = watchForRest(page);
    await open(path, customer);
    await expect(page.locator('main')).toContainText(/\w/);
    await rest();

    const shift = await page.evaluate(
      () =>
        new Promise<number>((resolve) => {
          const sum = (list: PerformanceEntryList) =>
            (list as LayoutShift[]).reduce((total, { value }) => total + value, 0);
          new PerformanceObserver((list) => resolve(sum(list.getEntries()))).observe({
            type: 'layout-shift',
            buffered: true,
          });
          setTimeout(() => resolve(0), 500);
        }),
    );
    expect(shift).toBeLessThan(MOST_SHIFT);
  });
}

const [telephonyHub] = Object.keys(pagesOfAnna['telephony']!);
const hubs: [path: string, late: RegExp][] = [
  ['/products/mobile-hub?hub=MA100-1', /quick-actions/],
  ['/products/mobile-hub?hub=MA100-4', /prepaidBalance|prepaidFreeunits|quick-actions/],
  [telephonyHub!, /rir\/telephony/],
  ['/products/tv-n-hub?hub=T100-1', /heartbeat/],
  [mailboxHub(), /greetings|unread/],
];

for (const [path, late] of hubs) {
  test(`the links of a hub stay where they are when ${late} comes late on ${path}`, async ({ open, page }) => {
    const rest = watchForRest(page);
    const lastLink = page.locator('.hub care-link').last();
    const top = () => lastLink.evaluate((link) => Math.round(link.getBoundingClientRect().top));
    let topBefore = 0;
    await whileHeld(page, late, async () => {
      await open(path);
      await expect(lastLink).toBeVisible();
      topBefore = await top();
    });
    await rest();
    expect(Math.abs((await top()) - topBefore)).toBeLessThanOrEqual(2);
  });
}
