import { darken, getContrastRatio, lighten, rgbToHex } from '@mui/material/styles';

/** What the accessibility guidelines ask of running text, 4.5, and a little for the kit's rounding. */
const READABLE_CONTRAST = 4.53;
/** What they ask of the edges by which one knows a control. */
const NOTICEABLE_CONTRAST = 3.03;
const SHADE_STEPS = 25;

/** Every tile asks at every drawing, and for the same few colours. */
const knownShades = new Map<string, string>();

/** The control kit throws on any other text. */
export const isHexColor = (color: unknown): color is string =>
  typeof color === 'string' && /^#([0-9a-f]{3}){1,2}$/i.test(color);

/**
 * The colour itself where it can be read on all the grounds, else its nearest shade that can,
 * and in the end pure black or white.
 */
export const readableColor = (color: string, ...grounds: string[]): string =>
  shadeOf(color, grounds, READABLE_CONTRAST);

/** The same for a line, which needs less. */
export const noticeableColor = (color: string, ...grounds: string[]): string =>
  shadeOf(color, grounds, NOTICEABLE_CONTRAST);

function shadeOf(color: string, grounds: string[], contrast: number): string {
  const key = [color, contrast, ...grounds].join();
  const shade = knownShades.get(key) ?? findShade(color, grounds, contrast);
  knownShades.set(key, shade);
  return shade;
}

function findShade(color: string, grounds: string[], contrast: number): string {
  const contrastOf = (text: string) => Math.min(...grounds.map((ground) => getContrastRatio(text, ground)));
  if (contrastOf(color) >= contrast) return color;

  const [shade, extreme] =
    contrastOf('#000000') >= contrastOf('#FFFFFF') ? [darken, '#000000'] : [lighten, '#FFFFFF'];
  for (let step = 1; step < SHADE_STEPS; step++) {
    const candidate = rgbToHex(shade(color, step / SHADE_STEPS));
    if (contrastOf(candidate) >= contrast) return candidate;
  }
  return extreme;
}

/** Light text for a dark fill, dark text for a light one. */
export function textOn(fill: string): string {
  const [light, dark] = ['#FEFFFE', '#051313'];
  return readableColor(getContrastRatio(light, fill) >= getContrastRatio(dark, fill) ? light : dark, fill);
}
