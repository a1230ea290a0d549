import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { getBrowser } from '../e2e/browser.ts';
import { findChain, timeFirstContent } from './measure.ts';
import { type BenchPage, emptyPage, pages } from './pages.ts';
import { startServerOf } from './server.ts';
import { findRange, median } from './statistics.ts';

/**
 * How long customers wait for each page, beside what the framework alone takes on this machine.
 *
 *   npm run bench -- [NAME...] [--rounds 9] [--chains]
 *   npm run bench -- [NAME...] [--rounds 31] --beside FOLDER
 *
 * NAME is any piece of a page's name; --chains also lists the requests of each chain. --beside tells by how much each
 * page is later than in the built app of that folder, and fails when one is proven to be too late.
 */
const { values: options, positionals: names } = parseArgs({
  allowPositionals: true,
  options: { beside: { type: 'string' }, rounds: { type: 'string' }, chains: { type: 'boolean' } },
});
const { beside } = options;
const rounds = Number(options.rounds ?? (beside ? 31 : 9));
const chosen = pages.filter(({ name }) => !names.length || names.some((piece) => name.includes(piece)));
if (!(rounds >= 1)) throw new Error('--rounds takes a number, at least 1');
if (!chosen.length) throw new Error(`The pages are: ${pages.map(({ name }) => name).join(', ')}`);
if (beside !== undefined && !existsSync(join(beside, 'phone.html')))
  throw new Error(`--beside takes the folder of a built demo, such as ../before/dist/demo, not "${beside}"`);

const slowdown = 4;
/** In percent: what is slower by less may pass. */
const tolerance = 3;
const backEnd = /^https?:\/\/[^/]+\/(qox|voxilo|telephony)\//;
const lazyScripts = /\/chunk-[^/]+\.js$/;
const [thisApp, emptyApp] = ['dist/demo', 'dist/empty'];

const columns = beside
  ? ['rounds', 'ms', 'ms beside', '% later', '95 % of resampled rounds']
  : ['rounds', '× empty', 'ms', 'empty ms', 'script kB', 'script chain', 'request chain'];
const printRow = (name: string, cells: (string | number)[]) =>
  console.log(name.padEnd(24) + cells.map((cell, i) => `${cell}`.padStart(columns[i].length + 4)).join(''));

const browser = await chromium.launch(await getBrowser());
const server = await startServerOf(thisApp);
try {
  console.log(
    `Each page opened first, until its first content; processor ${slowdown} times slower, median of all rounds.`,
  );
  if (!beside) {
    console.log('A chain counts what is fetched one after the other; in brackets, until the whole page is there.');
  }
  console.log();
  printRow('', columns);
  for (const page of chosen) await (beside ? compare(page, beside) : describe(page));
} finally {
  await Promise.all([browser.close(), server.stop()]);
}

async function describe(page: BenchPage): Promise<void> {
  // These come first: they also warm up the back end.
  const target = show(thisApp, page);
  const chains = [await findChain(browser, target, lazyScripts), await findChain(browser, target, backEnd)];
  const runs = await takeTurns(page, emptyApp, emptyPage);

  const time = median(runs.map(({ own }) => own.time));
  const emptyTime = median(runs.map(({ other }) => other.time));
  const kilobytes = median(runs.map(({ own }) => own.kilobytes));
  printRow(page.name, [
    rounds,
    (time / emptyTime).toFixed(1),
    ...[time, emptyTime, kilobytes].map(Math.round),
    ...chains.map(({ untilContent, steps }) => `${untilContent} (${steps.length})`),
  ]);
  if (options.chains) {
    for (const { steps } of chains) steps.forEach((paths, i) => console.log(`    ${i + 1}. ${paths.join(' ')}`));
  }
}

async function compare(page: BenchPage, otherApp: string): Promise<void> {
  const runs = await takeTurns(page, otherApp, page);
  const delays = runs.map(({ own, other }) => (own.time / other.time - 1) * 100);
  const [least, most] = findRange(delays);
  const isTooLate = least > tolerance;
  printRow(page.name, [
    rounds,
    ...[runs.map(({ own }) => own.time), runs.map(({ other }) => other.time)].map(median).map(Math.round),
    median(delays).toFixed(1),
    `${least.toFixed(1)} to ${most.toFixed(1)}${isTooLate ? ' LATER' : ''}`,
  ]);
  if (isTooLate) process.exitCode = 1;
}

/** One after the other in each round, so that other work of the machine slows down both. */
async function takeTurns(page: BenchPage, otherApp: string, otherPage: BenchPage) {
  const runs = [];
  for (let round = 0; round < rounds; round++) {
    const other = await timePage(otherApp, otherPage);
    runs.push({ other, own: await timePage(thisApp, page) });
  }
  return runs;
}

function timePage(builtApp: string, page: BenchPage) {
  return timeFirstContent(browser, show(builtApp, page), slowdown);
}

/** Gives what to open then. */
function show(builtApp: string, { address, content }: BenchPage) {
  server.show(builtApp);
  return { url: `${server.url}/www${address}`, content };
}
