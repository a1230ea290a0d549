/*
 * Plays a sound on its gallery page and counts the starts: a tap that plays through raises the
 * count to 1, and a start the browser refuses leaves it there.
 */
import { expect, test } from './app.ts';

test('a sound that needs a token is played to its end; a refused start is none', async ({ page, open }) => {
  const request = page.waitForRequest(/\/play$/);
  await open('/gallery/audio-player');
  const play = page.getByRole('button', { name: 'Begrüssung abspielen' });
  expect((await request).headers()['authorization']).toMatch(/^Bearer ./);
  await expect(page.getByText('00:04')).toBeVisible();

  await play.tap();
  await expect(page.getByRole('button', { name: 'Pause' })).toBeVisible();
  await expect(page.getByText('Starts: 1')).toBeVisible();
  await expect(play).toBeVisible();

  // Patched after the first run, so just the second tap meets a refusal.
  await page.evaluate(() => (HTMLMediaElement.prototype.play = () => Promise.reject(new Error('Not allowed'))));
  await play.tap();
  await expect(play).toBeFocused();
  await expect(page.getByText('Starts: 1')).toBeVisible();
});
