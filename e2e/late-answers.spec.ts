import { expect, test } from './app.ts';
import { watchForRest } from './pages.ts';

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
