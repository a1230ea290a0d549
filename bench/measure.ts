import type { Browser, ConsoleMessage, Page, Request, Route } from 'playwright-core';

interface Target {
  url: string;
  /** A selector. */
  content: string;
}

interface FirstContent {
  /** In milliseconds. */
  time: number;
  /** Of script, raw. */
  kilobytes: number;
}

declare global {
  var hasContent: boolean | undefined;
}

/** In milliseconds: a page that has sent no request for this long is waiting. */
const quietTime = 200;
const patience = 60_000;

/** Opens the page as the first one, with nothing in the cache. */
export async function timeFirstContent(browser: Browser, target: Target, slowdown: number): Promise<FirstContent> {
  const page = await newPage(browser, target);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  // The page tells by itself: waiting for a selector would run a large script in it, and that would be measured too.
  const isResult = (message: ConsoleMessage) => message.text().startsWith('{"time"');
  const [message] = await Promise.all([
    page.waitForEvent('console', { predicate: isResult, timeout: patience }),
    page.goto(target.url, { waitUntil: 'commit' }),
  ]);
  await page.close();
  return JSON.parse(message.text()) as FirstContent;
}

/**
 * How many requests of one kind the page makes one after the other. They are held until the page can do no more
 * without them and then let go together, so the count does not depend on how quick the machine is.
 */
export async function findChain(browser: Browser, target: Target, kind: RegExp) {
  const page = await newPage(browser, target);
  const held: Route[] = [];
  const running = new Set<Request>();
  let lastChange = Date.now();
  const note = (change: (request: Request) => unknown) => (request: Request) => {
    change(request);
    lastChange = Date.now();
  };
  const started = note((request) => running.add(request));
  const ended = note((request) => running.delete(request));
  page.on('request', started).on('requestfinished', ended).on('requestfailed', ended);
  await page.route(kind, (route) => held.push(route));
  await page.goto(target.url, { waitUntil: 'commit' });

  const steps: string[][] = [];
  let untilContent: number | undefined;
  for (const end = Date.now() + patience; Date.now() < end;) {
    const before = lastChange;
    const hasContent = await page.evaluate(waitUntilIdle, quietTime);
    if (lastChange !== before || running.size > held.length) continue;

    if (hasContent) untilContent ??= steps.length;
    if (held.length) steps.push(held.map((route) => new URL(route.request().url()).pathname));
    else if (untilContent !== undefined) return page.close().then(() => ({ steps, untilContent }));
    await Promise.all(held.splice(0).map((route) => route.continue()));
  }
  throw new Error(`${target.url} does not come to rest with "${target.content}"`);
}

async function newPage(browser: Browser, { content }: Target): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 }, locale: 'de-CH' });
  await page.addInitScript(watchFor, content);
  return page;
}

/** Runs in the page. The time is that of the first frame with the content, once it is laid out. */
async function watchFor(content: string): Promise<void> {
  performance.setResourceTimingBufferSize(1000);
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true }) && element.getBoundingClientRect().height > 0;
  while (![...document.querySelectorAll(content)].some(isShown)) {
    await new Promise(requestAnimationFrame);
    // The app may still draw in this frame. A new observer is called after that, when the frame is laid out.
    const observer = await new Promise<ResizeObserver>((resolve) =>
      new ResizeObserver((_, self) => resolve(self)).observe(document.documentElement),
    );
    observer.disconnect();
  }

  const time = performance.now();
  const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
  const bytes = files.filter(({ name }) => name.endsWith('.js')).reduce((sum, file) => sum + file.decodedBodySize, 0);
  globalThis.hasContent = true;
  console.log(JSON.stringify({ time, kilobytes: bytes / 1000 } satisfies FirstContent));
}

/** Runs in the page. Many short waits, so that a busy page takes longer over them. */
async function waitUntilIdle(time: number): Promise<boolean> {
  for (let waited = 0; waited < time; waited += 20) await new Promise((resolve) => setTimeout(resolve, 20));
  await new Promise((resolve) => requestIdleCallback(resolve));
  return !!globalThis.hasContent;
}
