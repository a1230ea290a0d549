/*
 * Lists addresses of the app with a text that proves each one has loaded, and offers helpers for
 * tests that disturb the network on such pages. `watchForRest` is the base: it tracks open
 * requests and visible spinners until both are gone. `openInTunnel` and `expectToStay` build on
 * it, the first to reach a page while every back-end request fails, the second to show that a
 * failing refresh changes nothing. Both let the network go quiet before they start watching,
 * because requests begun earlier would not be counted.
 */
import type { Page, Request } from '@playwright/test';
import { expect, type Rule } from './app.ts';
import { goTo, phoneSays } from './gestures.ts';
import { mailboxHub, mailboxPage } from './voice-mailbox.ts';

/** By address: something that stands on the page once it has loaded. */
export type Pages = Record<string, string>;

/** Those of customer 100, by feature. */
export const pagesOfAnna: Record<string, Pages> = {
  home: {
    '/': '1 überfällige Rechnung',
    '/preworld': 'Auftrag: Festnetz',
    '/preworld/bills': '179.80',
    '/preworld/bill-detail/90004': '179.80',
    '/activities': 'Bestellung Handy und Router',
    '/activities/SR100-1': 'Wir bereiten Ihren Anschluss vor',
  },
  products: {
    '/products': '079 000 00 01',
    '/products/add-product': 'Quadra mobile prepaid',
    '/products/add-product-subpage': 'Dienste im Kundencenter aktivieren',
    '/products/my-vaulto-hub': '61.5 GB',
    '/products/installment-hub': 'Phone A 128GB',
    '/products/installment-hub/INS100-1': 'Phone A 128GB',
  },
  mobile: {
    '/products/mobile-hub?hub=MA100-1': 'Daten Schweiz',
    '/dashboard/mobile/current-usage/MB100-1': 'Daten Schweiz',
    '/dashboard/mobile/subscription/MB100-1': 'Treuerabatt',
    '/dashboard/mobile/options/MB100-1': 'Multi Device',
    '/dashboard/mobile/options/MB100-1/additionalOptionsOpen': 'Travel Data',
    '/dashboard/mobile/devices/MB100-1': '3500000010000011',
    '/dashboard/mobile/devices/MB100-1/device/8941000000010000012': '3500000010000012',
    '/dashboard/mobile/call-barring/MB100-1': '0906-Nummern',
    '/dashboard/mobile/mobile-payment/MB100-1': 'Laufende Kosten',
    '/dashboard/mobile/voxilo/MB100-1': 'Schnellzugriff aktiviert',
  },
  prepaid: {
    '/products/mobile-hub?hub=MA100-4': '720 MB',
    '/dashboard/mobile/prepaid-infos/MB100-4': 'CHF 25',
    '/dashboard/mobile/prepaid-packages/MB100-4': 'Daten 1 GB',
    '/dashboard/mobile/prepaid-current-usage/MB100-4': 'Daten 1 GB',
  },
  internet: {
    '/products/internet-n-hub?hub=I100-1': 'Internet ok',
    '/dashboard/internet/wlan-router/9100000001': 'Home-Guest',
    '/dashboard/internet/wlan-router/9100000001/routerOpen': 'Routelia',
    '/dashboard/internet/internet-security/9100000001': '3 von 5 Lizenzen',
    '/dashboard/internet/internet-speed/9100000001': 'Musterweg 1',
  },
  telephony: {
    '/products/voip-n-hub?hub=V100-1-_-N100-1-1&bundleId=MusterstadtMusterweg%25201&productType=VoIP-N':
      'Revirevidi aktiviert',
    '/dashboard/telephony/callhistory/V100-1-_-N100-1-1': '079 111 22 33',
    '/dashboard/telephony/barring/V100-1-_-N100-1-1': 'Werbeanrufe sperren',
    '/dashboard/telephony/callforwarding/V100-1-_-N100-1-1': 'Wenn besetzt',
    '/dashboard/telephony/devices/V100-1-_-N100-1-1': 'SIP-Zugangsdaten',
  },
  TV: {
    '/products/tv-n-hub?hub=T100-1': 'Sprachpaket',
    '/dashboard/tv/lineups/T100-1': 'Familie',
    '/dashboard/tv/lineups/T100-1/LU100-1-1': 'Alpina 1',
    '/dashboard/tv/box-inventory/T100-1': 'Wohnzimmer',
  },
  'voice mailbox': {
    '/products/voxilo-listing': '079 000 00 01',
    [mailboxHub()]: 'Standardbegrüssung',
    [mailboxPage('messages')]: '+41 31 555 01 42',
    [mailboxPage('greetings')]: 'Persönliche Begrüssung 2',
    [mailboxPage('settings')]: '079 000 00 02',
    [mailboxPage('fax')]: 'Empfangene Faxe',
  },
  mail: {
    '/products/mail': 'anna.muster@mail.example',
    '/dashboard/mail/settings/MSG100': 'anna.muster@mail.example',
    '/dashboard/mail/help/MSG100': 'Mailprogramm einrichten',
  },
  profile: {
    '/myprofile': 'Datenschutz',
    '/myprofile/settings/personal-data': '17.05.1980',
    '/myprofile/settings/addresses': 'Musterweg 1',
    '/myprofile/settings/payment': 'Einzahlungsschein',
    '/myprofile/settings/login-and-password': 'WLAN-Passwort',
    '/myprofile/settings/permissions': 'Vertrag übertragen',
    '/myprofile/settings/data-protection': 'Datennutzung verwalten',
    '/d?useCase=manageBillingProfile': 'Einzahlungsschein',
    '/app-settings': 'Anna Muster',
    '/app-settings/main-number': '079 000 00 03',
  },
};

/**
 * Has no level for features, so it has the same shape as a single group of `pagesOfAnna` and can
 * be used wherever one of those fits.
 */
export const pagesOfAnybody: Pages = {
  '/preworld/preview': 'Ihre Startseite',
  '/products/preview': 'Ihre Produkte und Dienste',
  '/help': 'Aktuelle Störungen',
  '/help/all-subjects': 'Festnetztelefonie',
  '/onboarding': 'Akzeptieren und weiter',
  '/onboarding/onboarding-slider': 'Behalten Sie den Überblick',
  '/onboarding/onboarding-push-notifications': 'Jetzt aktivieren',
  '/termsandconditions': 'Geltungsbereich',
  '/notsupportedcustomertype': 'My Tarvelo nutzen',
  '/app-settings/language': 'Italienisch',
  '/app-settings/tarvelo-apps': 'Orbivia',
  '/app-settings/imprint': 'Musterstrasse 1',
  '/app-settings/devmenu': 'RESTART APP',
  '/app-settings/devmenu/user-vcn': '202',
};

/**
 * A new kind of placeholder has to match one of these selectors, or `watchForRest` will take a
 * page that is still loading for a finished one.
 */
const signsOfWaiting = '[class*="spinner"], [class*="skeleton"], vyn-loading-spinner, [aria-busy="true"]';

/** Gives a function that waits until all requests are answered and the page shows no sign of waiting. */
export function watchForRest(page: Page): () => Promise<void> {
  // Holds the request objects themselves rather than their addresses, so two requests to the same
  // address count separately and the end of one doesn't hide the other.
  const underWay = new Set<Request>();
  page.on('request', (request) => {
    // A new document drops whatever the old one was still loading, and those requests should not
    // hold up the wait. The navigation request itself is added right after.
    if (request.isNavigationRequest()) underWay.clear();
    // Sound and video may go on loading for as long as they play, so they are not waited for.
    if (request.resourceType() !== 'media') underWay.add(request);
  });
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));

  // Returns the markup of each visible sign and the address of each open request instead of a
  // number. When the poll times out, the difference from the empty list names what was still going
  // on.
  const waitsFor = async () => [
    ...(await page
      .locator(signsOfWaiting)
      .filter({ visible: true })
      .evaluateAll((signs) => signs.map((sign) => sign.outerHTML))),
    ...[...underWay].map((request) => request.url()),
  ];
  const isIdle = () => expect.poll(waitsFor, { intervals: [50] }).toEqual([]);
  return async () => {
    await isIdle();
    // An answer may have arrived without being drawn yet. Drawing it can bring up a new spinner or
    // start another request, which is why idleness is checked a second time afterwards.
    await page.evaluate(drawLastAnswer);
    await isIdle();
  };
}

/**
 * The timeout is set inside the frame callback and so runs after that frame's work. The function
 * is sent to the browser as text and must not use anything from this module.
 */
const drawLastAnswer = () => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));

type SetRules = (...rules: Rule[]) => Promise<void>;

/** Goes to another page of the app, where nothing can be loaded, and comes out of the tunnel again. */
export async function openInTunnel(page: Page, setRules: SetRules, address: string): Promise<void> {
  await page.locator('main h2').first().waitFor();
  await page.waitForLoadState('networkidle');
  const rest = watchForRest(page);
  await setRules({ request: '/qox/', status: 503 });
  // Waits for at least one answer from the back end. Without it `rest` could find the page idle
  // before its first request had gone out.
  await Promise.all([page.waitForResponse('**/qox/**'), goTo(page, address)]);
  await rest();

  // Order matters: the page loads again on 'online', and with the rule still in place it would
  // only collect another 503.
  await setRules();
  await phoneSays(page, 'online');
}

/** For a back end that fails, or answers nonsense, while the customer comes back: the page loses nothing and gets nothing. */
export async function expectToStay(page: Page, setRules: SetRules, ...rules: [Rule, ...Rule[]]): Promise<void> {
  const main = page.getByRole('main');
  await page.waitForLoadState('networkidle');
  const rest = watchForRest(page);
  await rest();
  // Compares roles, names and texts rather than markup, so a changed class doesn't count as a
  // change but a lost entry or an added error does.
  const before = await main.ariaSnapshot();

  await setRules(...rules);
  // Here the request of the first rule is looked for in the address alone. A rule that starts with
  // a method, such as 'PUT ', would never match, and the wait would time out.
  const answered = page.waitForResponse((response) => response.url().includes(rules[0].request));
  await phoneSays(page, 'resume');
  await answered;
  await rest();
  expect(await main.ariaSnapshot()).toBe(before);
}
