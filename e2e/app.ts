import { AxeBuilder } from '@axe-core/playwright';
import { test as base, expect, type Page, type Request } from '@playwright/test';
import { goTo } from './gestures.ts';
import { startServer } from './server.ts';

export { expect };

export interface Rule {
  /** Any piece of "METHOD /path?query". */
  request: string;
  status?: number;
  answer?: unknown;
  /** In milliseconds. */
  delay?: number;
  times?: number;
}

interface Fixtures {
  /** Logs a demo customer in ("0": nobody) and opens a page of the app, by its address below /www. */
  open: (path: string, customer?: string) => Promise<void>;
  /** Lets requests to the back end be slow or fail; each call replaces the rules before. */
  setRules: (...rules: Rule[]) => Promise<void>;
  /** What the app asked the phone for, oldest first. */
  askedPhone: (functionName: string) => Promise<unknown[][]>;
  lastPageIsAccessible: void;
}

/** Each worker has a back end of its own, and each test begins in a world that starts anew. */
export const test = base.extend<Fixtures, { server: string }>({
  server: [
    // eslint-disable-next-line no-empty-pattern -- the first argument has to be a pattern
    async ({}, use) => {
      const runningApp = process.env['APP_URL'];
      if (runningApp) return use(runningApp);

      const server = await startServer();
      await use(server.url);
      await server.stop();
    },
    { scope: 'worker' },
  ],

  baseURL: ({ server }, use) => use(server),

  setRules: async ({ server }, use) => {
    const control = (order: object) =>
      fetch(`${server}/demo/control`, { method: 'POST', body: JSON.stringify(order) }).then(() => undefined);
    await control({ reset: true });
    await use((...rules) => control({ rules }));
  },

  open: async ({ page, setRules: _worldStartsAnew }, use) => {
    await use(async (path, customer = '100') => {
      await page.addInitScript((vcn) => {
        if (!sessionStorage.getItem('selectedMockVcn')) sessionStorage.setItem('selectedMockVcn', vcn);
      }, customer);
      await page.goto(`/www${path}`);
    });
  },

  askedPhone: async ({ page }, use) => {
    const asked: { functionName: string; args: unknown[] }[] = [];
    await page.exposeFunction('rememberAsked', (call: (typeof asked)[number]) => asked.push(call));
    await page.addInitScript(() => {
      window.addEventListener('message', ({ data }) =>
        (window as unknown as { rememberAsked: (call: unknown) => void }).rememberAsked(data),
      );
    });
    await use(async (functionName) =>
      asked.filter((call) => call.functionName === functionName).map(({ args }) => args),
    );
  },

  lastPageIsAccessible: [
    async ({ page }, use) => {
      await use();
      await expectAccessible(page);
    },
    { auto: true },
  ],
});

/** A violation counts only if it stays: a fade or a list that is closing causes some in passing. */
export async function expectAccessible(page: Page): Promise<void> {
  const violations = await findViolations(page);
  if (violations.length) await expect.poll(() => findViolations(page)).toEqual([]);
}

/** The app switches zooming off on purpose: it runs inside the operator's native app. */
export async function findViolations(page: Page): Promise<string[]> {
  await endAnimations(page);
  const { violations } = await new AxeBuilder({ page }).disableRules('meta-viewport').analyze();
  return violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join(' ')}`);
}

/** What fades has too little contrast for a moment. */
async function endAnimations(page: Page): Promise<void> {
  await page.evaluate(() => {
    const shadowRoots = [...document.querySelectorAll('*')].flatMap(({ shadowRoot }) => shadowRoot ?? []);
    const animations = [document, ...shadowRoots].flatMap((root) => root.getAnimations());
    animations.filter(({ effect }) => effect?.getComputedTiming().endTime !== Infinity).forEach((one) => one.finish());
  });
}

/** Collects each "METHOD /path?query" with this piece that the page sends from now on. */
export function watchRequests(page: Page, piece: string | RegExp): string[] {
  const sent: string[] = [];
  page.on('request', (request) => {
    if (hasPiece(lineOf(request), piece)) sent.push(lineOf(request));
  });
  return sent;
}

/** Requests with the piece in their "METHOD /path?query" wait until the steps are done, however long these take. */
export async function whileHeld(page: Page, piece: string | RegExp, steps: () => Promise<unknown>): Promise<void> {
  const { promise: released, resolve: release } = Promise.withResolvers<void>();
  await page.route('**/qox/**', async (route) => {
    if (hasPiece(lineOf(route.request()), piece)) await released;
    await route.fallback();
  });
  await steps().finally(release);
}

/** A back end that lags behind its own orders: gives the rule that repeats what it answers during these steps. */
export async function keepAnswer(page: Page, piece: string, steps: () => Promise<unknown>): Promise<Rule> {
  const [response] = await Promise.all([
    page.waitForResponse((response) => hasPiece(lineOf(response.request()), piece)),
    steps(),
  ]);
  return { request: piece, answer: await response.json() };
}

function lineOf(request: Request): string {
  const { pathname, search } = new URL(request.url());
  return `${request.method()} ${pathname}${search}`;
}

const hasPiece = (line: string, piece: string | RegExp) =>
  typeof piece === 'string' ? line.includes(piece) : piece.test(line);

/** Leaves for the help page and comes back, as customers do: without a new load of the page. */
export async function comeBack(page: Page): Promise<void> {
  await goTo(page, '/help');
  await expect(page.getByText('Aktuelle Störungen')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Aktuelle Störungen')).toBeHidden();
}

/** Follows a link as a text of the back end might hold it. */
export async function followLink(page: Page, href: string): Promise<void> {
  await page.locator('main h2').first().waitFor();
  // Above the page and in none of its cards, which may move or be drawn anew at any moment.
  await page.locator('main').evaluate((main, href) => {
    const link = Object.assign(document.createElement('a'), { href, textContent: 'Link' });
    link.style.cssText = 'position: fixed; top: 50%; left: 50%; z-index: 9999';
    main.append(link);
  }, href);
  const link = page.getByText('Link', { exact: true });
  await link.click();
  await link.evaluate((followed) => followed.remove());
}
