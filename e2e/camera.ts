import type { Locator } from '@playwright/test';
import jsQR from 'jsqr';

/** The text that a camera reads from the picture of a QR code, at the size it has on the screen. */
export async function scan(picture: Locator): Promise<string | undefined> {
  const { size, pixels } = await picture.evaluate(async (image: HTMLImageElement) => {
    await image.decode();
    const size = image.width;
    const canvas = new OffscreenCanvas(size, size).getContext('2d');
    canvas?.drawImage(image, 0, 0, size, size);
    return { size, pixels: canvas?.getImageData(0, 0, size, size).data.join() ?? '' };
  });
  return jsQR.default(Uint8ClampedArray.from(pixels.split(','), Number), size, size)?.data;
}
