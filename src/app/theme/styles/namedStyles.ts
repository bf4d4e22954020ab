import { now } from '@/core/platform/clock';
import type { AppPalette } from '../themePalette';
import { barStyles } from './barStyles';
import { cardStyles } from './cardStyles';
import { contentCardStyles } from './contentCardStyles';
import { dialogStyles } from './dialogStyles';
import { pageStyles } from './pageStyles';
import { textStyles } from './textStyles';
import { welcomeStyles } from './welcomeStyles';

/** The looks that screens share, as `theme.styles.X`. Lengths carry their unit, so each fits `sx` and `style` alike. */
export function namedStyles(palette: AppPalette) {
  return {
    ...pageStyles(palette),
    ...barStyles(palette),
    ...cardStyles(palette),
    ...contentCardStyles(palette),
    ...textStyles(palette),
    ...dialogStyles(palette),
    ...welcomeStyles(palette, now().getHours()),
  };
}

export type AppThemeStyles = ReturnType<typeof namedStyles>;
