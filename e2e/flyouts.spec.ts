import type { Locator } from '@playwright/test';
import { expect, expectAccessible, test } from './app.ts';

const box = (locator: Locator) => locator.evaluate((element) => element.getBoundingClientRect().toJSON() as DOMRect);

test.beforeEach(async ({ page, open }) => {
  await page.setViewportSize({ width: 375, height: 600 });
  await open('/gallery/flyouts');
});

test('a flyout at the right edge turns to the left, and closes after a choice', async ({ page }) => {
  const toggle = page.getByRole('button', { name: 'Nachricht verwalten' });
  const list = page.locator('vyn-menu-flyout-list');
  await toggle.tap();
  await expect(toggle).toHaveAttribute('aria-expanded', 'true');
  await expect(list).toBeInViewport({ ratio: 1 });
  await expect.poll(async () => (await box(list)).width).toBe(254);
  await expectAccessible(page);

  await page.getByRole('link', { name: 'Löschen' }).tap();
  await expect(list).toBeHidden();
  await expect(toggle).toBeFocused();
});

test('a flyout at the lower edge opens upwards, by keyboard', async ({ page }) => {
  const toggle = page.getByRole('button', { name: 'Angebot' });
  await page.setViewportSize({ width: 375, height: Math.ceil((await box(toggle)).bottom) + 20 });
  await toggle.press('Space');
  await expect(toggle).toHaveAttribute('aria-expanded', 'true');
  const content = page.locator('vyn-menu-flyout-cta');
  await expect(content).toBeVisible();
  await expect.poll(async () => (await box(toggle)).top - (await box(content)).bottom).toBeGreaterThan(0);

  await page.keyboard.press('Tab');
  await expect(page.getByRole('link', { name: 'Angebot ansehen' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(content).toBeHidden();
  await expect(page.getByRole('button', { name: 'Was ist das?' })).toBeFocused();
});

test('a flyout that fits on neither side spans the window', async ({ page }) => {
  await page.getByRole('button', { name: 'Was ist das?' }).tap();

  await expect.poll(() => box(page.locator('vyn-menu-flyout-content'))).toMatchObject({ left: 16, width: 343 });
});

test('the flyout widget opens under its toggle and closes at a touch outside', async ({ page }) => {
  const toggle = page.getByRole('button', { name: 'Hilfe, Feedback' });
  const flyout = page.getByText('Wir rufen Sie zurück.');
  await toggle.tap();
  await expect(flyout).toContainClass('is-open');
  await expectAccessible(page);
  await expect.poll(async () => (await box(flyout)).top - (await box(toggle)).bottom).toBeCloseTo(0, -0.5);

  await page.getByRole('heading', { name: 'Menu flyout' }).tap();
  await expect(flyout).toBeHidden();
});
