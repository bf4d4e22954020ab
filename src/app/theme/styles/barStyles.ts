/*
 * Builds the looks of the app bars, drawer entries and mobile steppers. Shared fragments are
 * spread first and the differences written after them, because a later key replaces an earlier
 * one.
 */
import { LAYOUT, RADIUS, safe, TOP_CORNERS } from '../measures';
import type { AppPalette } from '../themePalette';

export function barStyles(palette: AppPalette) {
  const bar = {
    '--focus-ring': palette.barText,
    backgroundColor: palette.backTertiary,
    color: palette.barText,
  };
  const topBar = { ...bar, position: 'fixed' } as const;
  // Pins a bar to the bottom edge over the full width. The literal type from as const is needed
  // for position to be accepted as a style value.
  const atBottom = {
    position: 'fixed',
    inset: 'auto 0 0',
    minHeight: '55px',
    paddingBottom: safe('bottom', 5),
    borderRadius: TOP_CORNERS,
  } as const;
  // Together with atBottom, the side insets of 0, the maximum width and the auto margins centre
  // the stepper on wide screens.
  const stepper = {
    maxWidth: LAYOUT.maxWidthDialog,
    marginInline: 'auto',
    backgroundColor: palette.secondary.main,
    color: palette.onSecondary,
  };

  return {
    AppBarDesktop: topBar,
    AppBarDesktopCoach: topBar,
    AppBarMobile: {
      ...bar,
      ...atBottom,
      maxHeight: safe('bottom', 75),
      boxShadow: `0 -1px 0 ${palette.backPrimary}`,
    },
    AppBarIcons: { color: palette.barText },
    AppBarText: { color: palette.barText, fontWeight: 600 },
    DrawerStatusOverview: { padding: '16px' },
    DrawerItem: { borderRadius: RADIUS },
    DrawerItemAlignment: { display: 'flex', alignItems: 'center', gap: '12px' },
    NaviItem: { borderRadius: RADIUS, fontWeight: 600 },
    MobileStepperDesktop: { ...stepper, borderRadius: RADIUS },
    MobileStepperAppBarMobile: { ...stepper, ...atBottom, zIndex: 100, maxHeight: safe('bottom', 65) },
    MobileAppBarRoutine: { ...bar, ...atBottom, zIndex: 100, paddingTop: '10px', paddingInline: '10px' },
  } as const;
}
