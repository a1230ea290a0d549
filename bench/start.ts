import { chromium, type Browser } from 'playwright-core';
import { getBrowser } from '../e2e/browser.ts';
import { startServer } from '../e2e/server.ts';

const answerTime = 200;
const runs = 9;

/** How long customers wait for their first product, beside what the framework alone takes on this machine. */
const browser = await chromium.launch(await getBrowser());
const app = await measure(browser, 'dist/demo', '/products');
const empty = await measure(browser, 'dist/empty', '/');
await browser.close();

const aim = 3 * answerTime + 2 * empty.time;
console.log(`First tile    ${app.time} ms, ${app.kilobytes} kB (every answer takes ${answerTime} ms)`);
console.log(`Empty page    ${empty.time} ms, ${empty.kilobytes} kB`);
console.log(`Aim           ${aim} ms: three answers and twice the empty page`);

async function measure(browser: Browser, folder: string, path: string) {
  const server = await startServer(4399, folder);
  const rules = ['/qox/', '/voxilo/'].map((request) => ({ request, delay: answerTime }));
  await fetch(`${server.url}/demo/control`, { method: 'POST', body: JSON.stringify({ rules }) });
  const results = [];
  for (let run = 0; run < runs; run++) results.push(await openPage(browser, server.url + path));
  await server.stop();
  return results.sort((a, b) => a.time - b.time)[Math.floor(runs / 2)];
}

async function openPage(browser: Browser, url: string) {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  await page.goto(url, { waitUntil: 'commit' });
  const result = await page.evaluate(async () => {
    while (!document.querySelector('.box')) await new Promise(requestAnimationFrame);
    const time = Math.round(performance.now());
    const files = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
    const bytes = (files as PerformanceResourceTiming[]).reduce((sum, file) => sum + file.encodedBodySize, 0);
    return { time, kilobytes: Math.round(bytes / 1000) };
  });
  await page.close();
  return result;
}
