/*
 * Reads two QR codes back from their pictures, 256 and 128 pixels wide, and expects the exact
 * Wi-Fi texts, umlauts and punctuation included.
 */
import { expect, test } from './app.ts';
import { scan } from './camera.ts';

test('a camera reads the QR codes in both sizes', async ({ page, open }) => {
  await open('/gallery/qr-code');

  for (const [name, width, text] of [
    ['QR-Code für Bergblick', 256, 'WIFI:T:WPA;S:Bergblick;P:Grüezi #1;;'],
    ['QR-Code für Gäste', 128, 'WIFI:T:nopass;S:Gäste;;'],
  ] as const) {
    const picture = page.getByRole('img', { name }).locator('img');
    await expect(picture).toHaveJSProperty('width', width);
    expect(await scan(picture)).toBe(text);
  }
});
