import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import sharp from 'sharp';

const ICON = 'phone/icon.svg';
const SPLASH_GROUND = '#FFFFFF';

/** Capacitor's projects bring its own pictures. Each gives way to the app's icon, at the same size. */
export async function drawPictures(folder: string): Promise<void> {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.png'),
  );
  await Promise.all(
    files.map(async (name) => {
      const file = join(folder, name);
      const { width, height } = await sharp(file).metadata();
      await (await pictureFor(basename(file), width, height)).toFile(file);
    }),
  );
}

async function pictureFor(name: string, width: number, height: number) {
  if (name.startsWith('splash')) {
    const icon = await rounded(Math.round(Math.max(width, height) / 5), 0.24);
    const ground = { width, height, channels: 3, background: SPLASH_GROUND } as const;
    return sharp({ create: ground }).composite([{ input: icon }]);
  }
  if (name.startsWith('ic_launcher_foreground')) {
    // Android cuts its shape out of the middle two thirds, and moves the rest into view now and then.
    const edge = Math.round(width / 6);
    const sides = { top: edge, bottom: edge, left: edge, right: edge };
    return sharp(ICON)
      .resize(width - 2 * edge)
      .extend({ ...sides, extendWith: 'copy' });
  }
  if (name.startsWith('ic_launcher')) return sharp(await rounded(width, name.includes('round') ? 0.5 : 0.24));
  // Apple refuses an icon that could be transparent.
  return sharp(ICON).resize(width).removeAlpha();
}

/** The icon with its corners cut, by a part of its size. */
function rounded(size: number, corner: number) {
  const shape = `<svg width="${size}" height="${size}"><rect width="${size}" height="${size}" rx="${size * corner}"/></svg>`;
  return sharp(ICON)
    .resize(size)
    .composite([{ input: Buffer.from(shape), blend: 'dest-in' }])
    .png()
    .toBuffer();
}
