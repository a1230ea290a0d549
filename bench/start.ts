import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { getBrowser } from '../e2e/browser.ts';
import { startServer } from '../e2e/server.ts';
import { findChain, timeFirstContent } from './measure.ts';
import { type BenchPage, emptyPage, pages } from './pages.ts';

/**
 * How long customers wait for each page, beside what the framework alone takes on this machine.
 *
 *   npm run bench -- [NAME...] [--rounds 9] [--chains]
 *
 * NAME is any piece of a page's name; --chains also lists the requests of each chain.
 */
const { values: options, positionals: names } = parseArgs({
  allowPositionals: true,
  options: { rounds: { type: 'string' }, chains: { type: 'boolean' } },
});
/** Single times differ by half, so a page with a limit takes more rounds. */
const roundsOf = ({ limit }: BenchPage) => Number(options.rounds ?? (limit ? 31 : 9));
const chosen = pages.filter(({ name }) => !names.length || names.some((piece) => name.includes(piece)));
if (!pages.every((page) => roundsOf(page) >= 1)) throw new Error('--rounds takes a number, at least 1');
if (!chosen.length) throw new Error(`The pages are: ${pages.map(({ name }) => name).join(', ')}`);

const slowdown = 4;
const backEnd = /^https?:\/\/[^/]+\/(qox|voxilo|telephony)\//;
const lazyScripts = /\/chunk-[^/]+\.js$/;

const columns = ['rounds', '× empty', 'ms', 'empty ms', 'script kB', 'script chain', 'request chain'];
const printRow = (name: string, cells: (string | number)[]) =>
  console.log(name.padEnd(24) + cells.map((cell, i) => `${cell}`.padStart(columns[i].length + 4)).join(''));

const browser = await chromium.launch(await getBrowser());
const [appServer, emptyServer] = [await startServer(), await startServer('dist/empty')];
try {
  console.log(
    `Each page opened first, until its first content; processor ${slowdown} times slower, median of all rounds.`,
  );
  console.log('A chain counts what is fetched one after the other; in brackets, until the whole page is there.');
  console.log('The limits hold for a quiet machine: other work slows a large page down more than the empty one.\n');
  printRow('', columns);
  const verdicts = [];
  for (const page of chosen) {
    const multiple = await report(page);
    if (page.limit) verdicts.push({ ...page, holds: multiple <= page.limit });
  }
  console.log();
  for (const { name, limit, holds } of verdicts) {
    console.log(`${name}: ${holds ? 'within' : 'SLOWER THAN'} ${limit} times the empty page`);
    if (!holds) process.exitCode = 1;
  }
} finally {
  await Promise.all([browser.close(), appServer.stop(), emptyServer.stop()]);
}

/** The page and the empty one take turns, so that other work of the machine slows down both. */
async function report(page: BenchPage): Promise<number> {
  const { name, address, content } = page;
  const target = { url: `${appServer.url}/www${address}`, content };
  const emptyTarget = { url: `${emptyServer.url}/www${emptyPage.address}`, content: emptyPage.content };

  // These come first: they also warm up the back end.
  const chains = [await findChain(browser, target, lazyScripts), await findChain(browser, target, backEnd)];
  const runs = [];
  for (let round = 0; round < roundsOf(page); round++) {
    const empty = await timeFirstContent(browser, emptyTarget, slowdown);
    runs.push({ ...(await timeFirstContent(browser, target, slowdown)), emptyTime: empty.time });
  }

  const time = median(runs.map((run) => run.time));
  const emptyTime = median(runs.map((run) => run.emptyTime));
  const kilobytes = median(runs.map((run) => run.kilobytes));
  printRow(name, [
    runs.length,
    (time / emptyTime).toFixed(1),
    ...[time, emptyTime, kilobytes].map(Math.round),
    ...chains.map(({ untilContent, steps }) => `${untilContent} (${steps.length})`),
  ]);
  if (options.chains) {
    for (const { steps } of chains) steps.forEach((paths, i) => console.log(`    ${i + 1}. ${paths.join(' ')}`));
  }
  return time / emptyTime;
}

function median(numbers: number[]): number {
  return numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];
}
