import type { Page } from '@playwright/test';
import { askAllObjects } from './memory.ts';

declare global {
  var runningTimers: Set<number>;
}

/** Call it before the page opens. */
export async function prepareCounting(page: Page): Promise<void> {
  // A drawing is a document with nodes of its own, and the browser's cache keeps it for as long as it likes.
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.setBlockedURLs', { urls: ['*.svg'] });
  await page.addInitScript(() => {
    const { setTimeout, setInterval, clearTimeout } = window;
    const running = (globalThis.runningTimers = new Set());
    const keep = (id: number) => (running.add(id), id);
    const clear = (id: number) => (running.delete(id), clearTimeout(id));
    Object.assign(window, {
      setTimeout(run: (...values: unknown[]) => void, time?: number, ...values: unknown[]) {
        const id: number = setTimeout(() => (running.delete(id), run(...values)), time);
        return keep(id);
      },
      setInterval: (run: () => void, time?: number) => keep(setInterval(run, time)),
      clearTimeout: clear,
      clearInterval: clear,
    });
  });
}

/** What the page holds on to, once its garbage is collected. */
export async function countLiving(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const counted = await askAllObjects(page, countObjects);
  const { nodes, jsEventListeners: listeners } = await session.send('Memory.getDOMCounters');
  await session.detach();
  return { nodes, listeners, ...counted };
}

function countObjects(this: object[]) {
  const observerKinds = [IntersectionObserver, MutationObserver, ResizeObserver];
  const isOpenSubscription = (object: object) =>
    Object.hasOwn(object, '_finalizers') && !(object as { closed: boolean }).closed;
  return {
    subscriptions: this.filter(isOpenSubscription).length,
    observers: this.filter((object) => observerKinds.some((kind) => object instanceof kind)).length,
    timers: runningTimers.size,
  };
}
