import jsQR from 'jsqr';
import { expect, test } from './app.ts';

test('a camera reads the QR codes in both sizes', async ({ page, open }) => {
  await open('/gallery/qr-code');

  for (const [name, width, text] of [
    ['QR-Code für Bergblick', 256, 'WIFI:T:WPA;S:Bergblick;P:Grüezi #1;;'],
    ['QR-Code für Gäste', 128, 'WIFI:T:nopass;S:Gäste;;'],
  ] as const) {
    const picture = page.getByRole('img', { name }).locator('img');
    await expect(picture).toHaveJSProperty('width', width);
    const pixels = await picture.evaluate(async (image: HTMLImageElement, size) => {
      await image.decode();
      const canvas = new OffscreenCanvas(size, size).getContext('2d');
      canvas?.drawImage(image, 0, 0, size, size);
      return canvas?.getImageData(0, 0, size, size).data.join() ?? '';
    }, width);

    expect(jsQR.default(Uint8ClampedArray.from(pixels.split(','), Number), width, width)?.data).toBe(text);
  }
});
