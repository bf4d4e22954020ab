/*
 * Fills a canvas in the page with random pixels, and brings them to the test as a file that
 * `setInputFiles` takes.
 */
import type { Page } from '@playwright/test';

/** A PNG of noise, which cannot be packed. */
export async function picture(page: Page, width: number, height: number) {
  const uri = await page.evaluate(
    (size) => {
      const canvas = Object.assign(document.createElement('canvas'), size);
      const pixels = new ImageData(size.width, size.height);
      // The clamped array rounds and caps, so 255.7 becomes 255 instead of wrapping to 0.
      pixels.data.set(pixels.data.map(() => Math.random() * 256));
      canvas.getContext('2d')?.putImageData(pixels, 0, 0);
      return canvas.toDataURL();
    },
    { width, height },
  );
  return { name: 'noise.png', mimeType: 'image/png', buffer: Buffer.from(uri.split(',')[1] ?? '', 'base64') };
}
