/*
 * Checks that the app shows the true state when the back end has carried out an order but the
 * answer is lost. loseAnswers arranges this for the given methods on one part of the address. Both
 * tests call it once the page is open, just before the first order.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { press } from './gestures.ts';
import { mailboxPage } from './voice-mailbox.ts';

/** The back end does what it is asked for, and the app never hears of it. */
async function loseAnswers(page: Page, piece: string, ...methods: string[]): Promise<void> {
  await page.route(`**/${piece}/**`, async (route) => {
    // Other methods pass on to earlier handlers and the network, so the app can still read the
    // real state with a GET.
    if (!methods.includes(route.request().method())) return route.fallback();
    // Waits for the answer of the back end, so the order is done before abort shows the app a
    // failed connection.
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

test('shows voice messages as archived and deleted, though the answers got lost', async ({ page, open }) => {
  // Locators look anew at each use, so both lists follow the messages as they move.
  const [current, archived] = [0, 1].map((group) => page.locator('care-voxilo-message-list').nth(group).locator('li'));
  const dialog = page.getByRole('dialog');
  async function choose(row: Locator, entry: string) {
    await press(row, 'Nachricht verwalten');
    await row.getByRole('link', { name: entry }).click();
  }
  await open(mailboxPage('messages'));
  await loseAnswers(page, 'message', 'PUT', 'DELETE');

  await choose(current.filter({ hasText: '+41 44 555' }), 'archivieren');
  await expect(archived).toHaveCount(2);
  await expect(page.getByRole('alert')).toHaveCount(0);
  await choose(current.filter({ hasText: '+41 31 555' }), 'löschen');
  await press(page, 'Ja, löschen');
  // The archived message and the deleted one have both left this list.
  await expect(current).toHaveCount(3);

  await page.getByRole('button', { name: 'Alle löschen' }).first().click();
  await press(dialog, 'Ja, löschen');
  await expect(dialog.getByRole('status')).toContainText('wurden gelöscht');
  await press(dialog, 'Bestätigung schliessen');
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(page.locator('care-voxilo-message-box')).toHaveCount(2);
});
