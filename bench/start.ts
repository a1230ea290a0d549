import { chromium, type Browser } from 'playwright-core';
import { getBrowser } from '../e2e/browser.ts';
import { startServer } from '../e2e/server.ts';

const answerTime = 200;
const runs = 15;

/**
 * How long customers wait for their first product, beside what the framework alone takes on this machine. The two
 * take turns, so that other work of the machine slows down both.
 */
const browser = await chromium.launch(await getBrowser());
const [appServer, emptyServer] = [await startServer(), await startServer('dist/empty')];
const rules = ['/qox/', '/voxilo/'].map((request) => ({ request, delay: answerTime }));
await fetch(`${appServer.url}/demo/control`, { method: 'POST', body: JSON.stringify({ rules }) });

const appResults = [];
const emptyResults = [];
for (let run = 0; run < runs; run++) {
  appResults.push(await openPage(browser, `${appServer.url}/products`, 'care-tile'));
  emptyResults.push(await openPage(browser, emptyServer.url, 'p'));
}
await Promise.all([browser.close(), appServer.stop(), emptyServer.stop()]);

const [app, empty] = [getMedian(appResults), getMedian(emptyResults)];
const aim = 3 * answerTime + 2 * empty.time;
console.log(`First tile    ${app.time} ms, ${app.kilobytes} kB (every answer takes ${answerTime} ms)`);
console.log(`Empty page    ${empty.time} ms, ${empty.kilobytes} kB`);
console.log(`Aim           ${aim} ms: three answers and twice the empty page`);

async function openPage(browser: Browser, url: string, awaited: string) {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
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
