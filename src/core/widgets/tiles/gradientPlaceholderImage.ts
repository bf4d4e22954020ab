const WIDTH = 300;
const HEIGHT = 150;

const drawn = new Map<string, string>();

/** A diagonal gradient as a PNG data address, for a card without a picture. Cheap enough to call while drawing. */
export function gradientPlaceholderImage(from: string, to: string): string {
  const key = `${from} ${to}`;
  const picture = drawn.get(key) ?? draw(from, to);
  drawn.set(key, picture);
  return picture;
}

function draw(from: string, to: string): string {
  const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH, height: HEIGHT });
  const context = canvas.getContext('2d');
  if (context) {
    const gradient = context.createLinearGradient(0, 0, WIDTH * Math.SQRT1_2, WIDTH * Math.SQRT1_2);
    // The colours come from records, and the canvas throws at one that it can't read.
    for (const [offset, color] of [from, to].entries()) {
      gradient.addColorStop(offset, CSS.supports('color', color) ? color : 'white');
    }
    context.fillStyle = gradient;
    context.fillRect(0, 0, WIDTH, HEIGHT);
  }
  return canvas.toDataURL('image/png');
}
