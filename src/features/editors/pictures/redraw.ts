/** In percent of the picture. */
interface Part {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const WHOLE = { unit: '%', x: 0, y: 0, width: 100, height: 100 } as const;

// As a PNG a photo would grow several times over.
const formatOf = ({ src }: HTMLImageElement) =>
  /^data:image\/jpeg|\.jpe?g(\?|$)/i.test(src) ? 'image/jpeg' : 'image/png';

/** Draws a part of a picture in another size, as a data URI. */
export function redraw(
  picture: HTMLImageElement,
  part: Part,
  width: number,
  height: number,
  format = formatOf(picture),
): string {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const [across, down] = [picture.naturalWidth / 100, picture.naturalHeight / 100];
  const context = canvas.getContext('2d');
  if (format === 'image/jpeg' && context) {
    // It knows no transparency, which would turn black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, width, height);
  }
  context?.drawImage(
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
  return canvas.toDataURL(format);
}

/** As wide as an article is on any screen. */
const WIDEST = 1000;
/** A record of 1 MiB holds an article with three or four such pictures. */
const LARGEST_URI = 250_000;

/** The picture as a data URI that leaves room for others in the same text. */
export function shrink(picture: HTMLImageElement): string {
  const { naturalWidth, naturalHeight } = picture;
  const drawn = (width: number, format?: string) =>
    redraw(
      picture,
      WHOLE,
      Math.round(width),
      Math.max(1, Math.round((width * naturalHeight) / naturalWidth)),
      format,
    );

  let width = Math.min(naturalWidth, WIDEST);
  let uri = picture.src.length > LARGEST_URI ? drawn(width) : picture.src;
  // What is still too large is a photo, whatever its format. Only as a JPEG it need not become tiny.
  for (; uri.length > LARGEST_URI; width *= 0.8) uri = drawn(width, 'image/jpeg');
  return uri;
}
