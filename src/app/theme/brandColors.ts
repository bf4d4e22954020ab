import type { DefaultSet } from '@/core/data/records/signupCode';
import { isHexColor } from '@/core/widgets/readableColor';

export type BrandColors = Partial<Record<'info' | 'button' | 'front' | 'back' | 'primary', string>>;

/** The usable colours of a branding set. Anything but "#rrggbb" is left out, so no stored text breaks a theme. */
export function brandColors(set: DefaultSet): BrandColors {
  if ((set.programCode?.length ?? 0) <= 2) return {};
  const colors = {
    info: set.programColorInfo,
    button: set.programColorButton,
    front: set.programColorFront,
    back: set.programColorBack,
    primary: set.programColorPrimary,
  };
  return Object.fromEntries(Object.entries(colors).filter(([, color]) => isHexColor(color)));
}
