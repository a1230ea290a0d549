import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { press } from './gestures.ts';

/** The back end does what it is asked for, and the app never hears of it. */
async function loseAnswers(page: Page, piece: string, ...methods: string[]): Promise<void> {
  await page.route(`**/${piece}/**`, async (route) => {
    if (!methods.includes(route.request().method())) return route.fallback();
    await route.fetch();
    await route.abort();
  });
}

test('tells of a paid order that went through, though its answer got lost', async ({ page, open }) => {
  const flow = page.locator('lib-tv-flux-ordering-cancelling');
  await open('/dashboard/mobile/options/MB101-18/otherOptionsOpen', '101');
  await loseAnswers(page, 'change-flows', 'POST');

  await press(flow, 'TV Flux bestellen', 'Auftrag bestätigen');
  await expect(flow).toContainText('Ihr Auftrag ist eingegangen');
  await press(flow, 'Bestätigung schliessen');
  await expect(flow).toContainText('TV Flux kündigen');
});
