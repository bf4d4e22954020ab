import { createTheme, type Theme } from '@mui/material/styles';
import type { DefaultSet } from '@/core/data/records/signupCode';
import { type BrandColors, brandColors } from './brandColors';
import { LAYOUT } from './measures';
import { buttonOverrides } from './overrides/buttonOverrides';
import { inputOverrides } from './overrides/inputOverrides';
import { navigationOverrides } from './overrides/navigationOverrides';
import { surfaceOverrides } from './overrides/surfaceOverrides';
import { textOverrides } from './overrides/textOverrides';
import { namedStyles } from './styles/namedStyles';
import { themePalette } from './themePalette';
import { typography } from './typography';

const themes = new Map<string, Theme>();

/**
 * The theme for a branding set (`{}` for none) and a mode. It is no constant made at the start, so that dark mode
 * follows a set that arrives later. The same colours always give the same object.
 */
export function appTheme(set: DefaultSet, darkMode: boolean): Theme {
  const brand = brandColors(set);
  const key = JSON.stringify([darkMode, brand]);
  const theme = themes.get(key) ?? buildTheme(darkMode, brand);
  themes.set(key, theme);
  return theme;
}

function buildTheme(darkMode: boolean, brand: BrandColors): Theme {
  const palette = themePalette(darkMode, brand);
  // Handed to `createTheme`, styles and overrides would only be copied deeply, while the person waits for the app.
  return Object.assign(createTheme({ ...LAYOUT, palette, typography }), {
    styles: namedStyles(palette),
    components: {
      ...buttonOverrides(palette),
      ...inputOverrides(palette),
      ...navigationOverrides(palette),
      ...surfaceOverrides(palette),
      ...textOverrides(palette),
    },
  });
}
