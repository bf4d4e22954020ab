import type { DefaultSet } from '@/core/data/records/signupCode';
import { isHexColor } from '@/core/widgets/readableColor';

export type BrandColors = Partial<Record<'info' | 'button' | 'front' | 'back' | 'primary', string>>;

/** The usable colours of a branding set. Any other text is left out, so that none breaks a theme. */
export function brandColors(set: DefaultSet): BrandColors {
  if ((set.programCode?.length ?? 0) <= 2) return {};
  const colors = {
    info: set.programColorInfo,
    button: set.programColorButton,
    front: set.programColorFront,
    back: set.programColorBack,
    primary: set.programColorPrimary,
  };
  return Object.fromEntries(
    Object.entries(colors).flatMap(([role, color]) => (isHexColor(color) ? [[role, inFull(color)]] : [])),
  );
}

/** "#rgb" as "#rrggbb", since styles append the two digits of an opacity. */
const inFull = (color: string) => color.replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3');
