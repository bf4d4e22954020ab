/** In percent of the picture. */
interface Part {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const WHOLE = { unit: '%', x: 0, y: 0, width: 100, height: 100 } as const;

/** Draws a part of a picture in another size, as a data URI. */
export function redraw(picture: HTMLImageElement, part: Part, width: number, height: number): string {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const [across, down] = [picture.naturalWidth / 100, picture.naturalHeight / 100];
  canvas
    .getContext('2d')
    ?.drawImage(
      picture,
      part.x * across,
      part.y * down,
      part.width * across,
      part.height * down,
      0,
      0,
      width,
      height,
    );
  // As a PNG a photo would grow several times over.
  return canvas.toDataURL(/^data:image\/jpeg|\.jpe?g(\?|$)/i.test(picture.src) ? 'image/jpeg' : 'image/png');
}

/** As wide as an article is on any screen. */
const WIDEST = 1000;
/** A record of 1 MiB holds an article with three or four such pictures. */
const LARGEST_URI = 250_000;

/** The picture as a data URI that leaves room for others in the same text. */
export function shrink(picture: HTMLImageElement): string {
  const { naturalWidth, naturalHeight } = picture;
  let uri = picture.src;
  for (let width = Math.min(naturalWidth, WIDEST); uri.length > LARGEST_URI; width *= 0.8) {
    uri = redraw(
      picture,
      WHOLE,
      Math.round(width),
      Math.max(1, Math.round((width * naturalHeight) / naturalWidth)),
    );
  }
  return uri;
}
