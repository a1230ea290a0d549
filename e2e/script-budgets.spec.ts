import { readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Page } from '@playwright/test';
import {
  type Script,
  scriptListOf,
  type Scripts,
  scriptsOf,
  sourcesOf,
  withImports,
} from '../scripts/built-scripts.ts';
import { expect, test } from './app.ts';

/**
 * Raw kilobytes, at most 3 % above the heaviest page of each kind. Every page that is loaded on first use is found in
 * the build and weighed: none has to be listed.
 */
const budgets = {
  // All scripts from the start on, texts included.
  firstTile: 970,
  home: 970,
  // What a page adds to those through which customers come to it.
  hub: 167,
  subpage: 126,
  subpageWithHeavyLibrary: 205,
};
/** Each one costs the time of fetching it, however small it is. */
const mostScriptsUntilFirstTile = 7;
const heavyLibraries = /node_modules\/(flatpickr|@angular\/cdk\/.*drag-drop)/;

const productsPage = 'src/products/products.routes.ts';
const homePage = 'src/home/home.routes.ts';

/** By folder: the page through which customers come to its subpages. What that has loaded is not weighed again. */
const waysIn: Record<string, string> = {
  'care-internet': 'src/products/internet-hub/internet-hub.routes.ts',
  'care-mail': 'src/products/mail-hub/mail-hub.routes.ts',
  'care-mobile': 'src/products/mobile-hub/mobile-hub.routes.ts',
  'care-telephony': 'src/products/telephony-hub/telephony-hub.routes.ts',
  'care-tv': 'src/products/tv-hub/tv-hub.routes.ts',
  'care-voice-mailbox': 'src/products/voxilo-hub/voxilo-hub.routes.ts',
  home: homePage,
};

const scripts: Scripts = JSON.parse(readFileSync(scriptListOf(join(import.meta.dirname, '../dist/demo')), 'utf8'));

test('no page brings more script than its budget', async ({ page, open }) => {
  const loaded: string[] = [];
  page.on('request', (request) => loaded.push(basename(request.url())));
  await open('/products');
  await waitForAllProducts(page);
  const firstTile = loaded.filter((name) => name.endsWith('.js') && name in scripts);
  expect(firstTile).toEqual(expect.arrayContaining(scriptsOf(scripts, productsPage)));

  expect.soft(firstTile.length, 'scripts until the first tile').toBeLessThanOrEqual(mostScriptsUntilFirstTile);

  const start = without(firstTile, scriptsOf(scripts, productsPage));
  expect.soft(weigh(firstTile), 'kB until the first tile').toBeLessThanOrEqual(budgets.firstTile);
  expect
    .soft(weigh([...start, ...scriptsOf(scripts, homePage)]), 'kB until the home page')
    .toBeLessThanOrEqual(budgets.home);

  for (const source of without(lazyPages(), [productsPage, homePage])) {
    const [, folder] = source.split('/');
    const before = [
      ...firstTile,
      ...(waysIn[folder] ? scriptsOf(scripts, waysIn[folder]) : []),
      ...scriptsAround(source),
    ];
    const added = without(scriptsOf(scripts, source), before);
    expect.soft(weigh(added), `kB that ${source} adds`).toBeLessThanOrEqual(budgetOf(folder, added));
  }
  expect(lazyEntries(), 'loaded as a whole, by a @defer on a component of that folder').toEqual([]);
});

test('who is not logged in opens the settings without the data of all phone numbers', async ({ page, open }) => {
  const sources: string[] = [];
  page.on('request', (request) => sources.push(...Object.keys(scripts[basename(request.url())]?.inputs ?? {})));
  await open('/app-settings', '0');
  await page.locator('kiv-settings-menu').waitFor();
  expect(sources).toContain('src/app-shell/app-settings/settings-menu.component.ts');
  expect(sources.filter((source) => /libphonenumber|phone-numbers\/metadata/.test(source))).toEqual([]);
});

// These hubs come in pieces, each of which would pass alone.
for (const [kind, number, lastPiece] of [
  ['postpaid', '079 000 00 01', 'care-hub-links'],
  ['paused', '079 000 00 03', 'care-temporary-disconnection'],
  ['prepaid', '079 000 00 04', 'care-prepaid-hub-links'],
]) {
  test(`a tap on a ${kind} line brings no more script than a hub may`, async ({ page, open }) => {
    const tile = page.locator('care-mobile-products').getByRole('button', { name: number });
    await open('/products');
    await waitForAllProducts(page);

    const loaded: string[] = [];
    page.on('request', (request) => loaded.push(basename(request.url())));
    await tile.click();
    await page.locator(lastPiece).waitFor();
    const added = loaded.filter((name) => name.endsWith('.js') && name in scripts);
    expect(added).toContain(scriptsOf(scripts, waysIn['care-mobile'])[0]);
    expect(weigh(added)).toBeLessThanOrEqual(budgets.hub);
  });
}

/** Some scripts come just before the first tile or just after it, as it happens: they all count as its scripts. */
async function waitForAllProducts(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'VOXILO pro' }).waitFor();
  await page.evaluate(async () => void (await customElements.whenDefined('vyn-button')));
}

const entryPoints = Object.values(scripts).flatMap(({ entryPoint }) => entryPoint ?? []);
const lazyPages = () => entryPoints.filter((source) => /^src\/(?!gallery).*\.(routes|component)\.ts$/.test(source));
const lazyEntries = () => entryPoints.filter((source) => /^src\/[^/]+\/index\.ts$/.test(source));

/** A deferred component finds the scripts of the view that holds it loaded. */
function scriptsAround(source: string): string[] {
  if (!source.endsWith('.component.ts')) return [];

  const loadsIt = ({ path, kind }: Script['imports'][number]) =>
    kind === 'dynamic-import' && scripts[path]?.entryPoint === source;
  const holder = Object.keys(scripts).find((name) => scripts[name].imports.some(loadsIt));
  return holder ? withImports(scripts, holder) : [];
}

function budgetOf(folder: string, added: string[]): number {
  if (folder === 'products') return budgets.hub;
  const sources = sourcesOf(scripts, added);
  return sources.some((source) => heavyLibraries.test(source)) ? budgets.subpageWithHeavyLibrary : budgets.subpage;
}

const weigh = (names: string[]) => [...new Set(names)].reduce((sum, name) => sum + scripts[name].bytes, 0) / 1000;

const without = (names: string[], others: string[]) => names.filter((name) => !others.includes(name));
