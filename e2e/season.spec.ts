/*
 * Opens and closes the reindeer's panel on a wide screen, then narrows the same page to phone
 * width, where he must be hidden while the snow stays.
 */
import { expect, test } from './app.ts';

test('the reindeer opens his panel on a wide screen, and stays away from a phone', async ({ page, open }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await open('/gallery/season');
  const reindeer = page.locator('care-reindeer-flyout.subpage').getByRole('button', { name: /Tobbo/ });
  const tip = page.getByText('Schalten Sie Ihr Gäste-WLAN ein');
  await expect(reindeer).toHaveAttribute('aria-expanded', 'false');
  await expect(tip).toBeHidden();

  await reindeer.click();
  await expect(reindeer).toHaveAttribute('aria-expanded', 'true');
  await expect(tip).toBeInViewport();
  await reindeer.click();
  await expect(tip).toBeHidden();

  await page.setViewportSize({ width: 375, height: 800 });
  await expect(reindeer).toBeHidden();
  // Counts the flakes in visible containers only, as hidden ones are in the page too if another
  // width uses them.
  await expect(page.locator('care-snowflakes > div:visible > i')).toHaveCount(30);
});
