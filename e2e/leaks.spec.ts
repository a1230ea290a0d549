import type { Page, Request } from '@playwright/test';
import { expect, test } from './app.ts';
import { countLiving, prepareCounting } from './living.ts';
import { mailboxHub } from './voice-mailbox.ts';

/** An address, and the last piece of what it shows. */
type Stop = [address: string, lastPiece: string];

const allProducts = 'care-other-products care-tile';

const tours: { name: string; width: number; stops: Stop[] }[] = [
  {
    name: 'the hub pages',
    width: 375,
    stops: [
      ['/products/mobile-hub?hub=MA100-1', 'care-hub-links'],
      ['/products/internet-n-hub?hub=I100-1', 'care-internet-hub-links'],
      ['/products/mobile-hub?hub=MA100-4', 'care-prepaid-hub-links'],
      ['/products/voip-n-hub?bundleId=MusterstadtMusterweg%25201&productType=VoIP-N', 'care-telephony-hub-links'],
      ['/products/tv-n-hub?hub=T100-1', 'care-tv-hub-links'],
      [mailboxHub(), 'care-voxilo-hub-links'],
      ['/products/mail', 'care-mail-hub-links'],
      ['/preworld', 'kiv-notification-box'],
      ['/preworld/bills', 'kiv-bill-card'],
      ['/activities/SR100-1', 'care-activities-order'],
      ['/products', allProducts],
    ],
  },
  {
    name: 'the hubs that open in place',
    width: 1280,
    stops: [
      ['/products?hub=MA100-1', 'care-hub-links'],
      ['/products?hub=MA100-4', 'care-prepaid-hub-links'],
      ['/products?hub=MA100-3', 'care-temporary-disconnection'],
      ['/products?hub=L100-1', 'care-legacy-drawer'],
      ['/products', 'kiv-products:not(:has([data-product-hub]))'],
    ],
  },
];

test.use({ reducedMotion: 'reduce' });

for (const { name, width, stops } of tours) {
  test(`fifty times through ${name} leaves no more behind than once`, async ({ page, open }) => {
    test.setTimeout(600_000);
    await page.setViewportSize({ width, height: 812 });
    await prepareCounting(page);
    const comeToRest = watchForIdle(page);
    await open('/products');
    await page.evaluate(walk, [['', allProducts]] satisfies Stop[]);

    // The first time, each stop fetches all that it will ever keep: its code, its styles and its stores.
    for (const stop of stops) {
      await page.evaluate(walk, [stop]);
      await comeToRest();
    }
    await expect.poll(() => page.evaluate(() => runningTimers.size), 'timers that never end').toBe(0);
    const once = await countLiving(page);

    for (let round = 2; round <= 50; round++) await page.evaluate(walk, stops);

    await expect.poll(async () => findGrowth(once, await countLiving(page))).toEqual([]);
  });
}

function findGrowth(before: Record<string, number>, after: Record<string, number>): string[] {
  const grown = Object.keys(before).filter((kind) => after[kind] > before[kind]);
  return grown.map((kind) => `${kind}: from ${before[kind]} to ${after[kind]}`);
}

/** Runs in the page, which is quick and leaves no element in the hands of the test. An empty address means: stay. */
async function walk(stops: Stop[]): Promise<void> {
  // The state of a TV box takes seconds: the tour leaves while it is being asked for.
  const loadingCard = 'qox-card[data-state="INITIAL_LOADING"]:not(care-tv-status *)';

  for (const [address, lastPiece] of stops) {
    if (address) {
      history.replaceState(null, '', `/www${address}`);
      dispatchEvent(new PopStateEvent('popstate'));
    }
    const end = Date.now() + 30_000;
    while (!document.querySelector(lastPiece) || document.querySelector(loadingCard)) {
      if (Date.now() > end) throw new Error(`${address} does not show ${lastPiece} with its cards`);
      await new Promise((resolve) => setTimeout(resolve, 5));
    }
  }
}

/** Gives a function that waits until the page has been idle with no request under way. */
function watchForIdle(page: Page): () => Promise<void> {
  const running = new Set<Request>();
  let wasBusy = false;
  const end = (request: Request) => (wasBusy = running.delete(request));
  page.on('request', (request) => running.add(request));
  page.on('requestfinished', end).on('requestfailed', end);

  return async () => {
    do {
      wasBusy = false;
      await page.evaluate(async () => {
        for (let frame = 0; frame < 10; frame++) await new Promise(requestAnimationFrame);
        await new Promise((resolve) => requestIdleCallback(resolve));
      });
    } while (wasBusy || running.size);
  };
}
