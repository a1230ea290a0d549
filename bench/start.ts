import { chromium } from 'playwright-core';
import { getBrowser } from '../e2e/browser.ts';
import { startServer } from '../e2e/server.ts';

const answerTime = 200;
const slowdown = 4;
const runs = 15;

const firstTile = { path: 'products', awaited: 'care-tile' };
/** Once it tells how the bills stand. */
const billsRow = { path: 'preworld', awaited: 'kiv-bills-widget a:not(:has(vyn-loading-spinner))' };

/**
 * How long customers wait for their first product and for their bills, beside what the framework alone takes on this machine. The two
 * take turns, so that other work of the machine slows down both.
 */
const browser = await chromium.launch(await getBrowser());
const [appServer, emptyServer] = [await startServer(), await startServer('dist/empty')];
const quick = await compare(firstTile, { answerTime, slowdown: 1 });
const slow = await compare(firstTile, { answerTime: 0, slowdown });
const slowHome = await compare(billsRow, { answerTime: 0, slowdown });
await Promise.all([browser.close(), appServer.stop(), emptyServer.stop()]);

const aim = 3 * answerTime + 2 * quick.empty.time;
const multiple = (slow.app.time / slow.empty.time).toFixed(1);
console.log(`First tile    ${quick.app.time} ms, ${quick.app.kilobytes} kB (every answer takes ${answerTime} ms)`);
console.log(`Empty page    ${quick.empty.time} ms, ${quick.empty.kilobytes} kB`);
console.log(`Aim           ${aim} ms: three answers and twice the empty page`);
console.log(
  `Slow phone    ${multiple} times the empty page: ${slow.app.time} ms against ${slow.empty.time} ms ` +
    `(processor ${slowdown} times slower, answers at once)`,
);
console.log(
  `Bills row     ${(slowHome.app.time / slowHome.empty.time).toFixed(1)} times the empty page: ` +
    `${slowHome.app.time} ms against ${slowHome.empty.time} ms (on the slow phone; the aim is 5 at most)`,
);

async function compare(
  { path, awaited }: typeof firstTile,
  { answerTime, slowdown }: { answerTime: number; slowdown: number },
) {
  const rules = ['/qox/', '/voxilo/'].map((request) => ({ request, delay: answerTime }));
  await fetch(`${appServer.url}/demo/control`, { method: 'POST', body: JSON.stringify({ rules }) });

  const appResults = [];
  const emptyResults = [];
  for (let run = 0; run < runs; run++) {
    appResults.push(await openPage(`${appServer.url}/www/${path}`, awaited, slowdown));
    emptyResults.push(await openPage(`${emptyServer.url}/www/`, 'p', slowdown));
  }
  return { app: getMedian(appResults), empty: getMedian(emptyResults) };
}

async function openPage(url: string, awaited: string, slowdown: number) {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(url, { waitUntil: 'commit' });
  const result = await page.evaluate(async (awaited) => {
    while (!document.querySelector(awaited)) await new Promise(requestAnimationFrame);
    const time = Math.round(performance.now());
    const files = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
    const bytes = (files as PerformanceResourceTiming[]).reduce((sum, file) => sum + file.encodedBodySize, 0);
    return { time, kilobytes: Math.round(bytes / 1000) };
  }, awaited);
  await page.close();
  return result;
}

function getMedian(results: { time: number; kilobytes: number }[]) {
  return results.sort((a, b) => a.time - b.time)[Math.floor(runs / 2)];
}
