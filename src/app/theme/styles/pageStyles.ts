/*
 * Builds the looks of the page frame, button placement, centring and loading states. Two flex
 * fragments serve several entries, and the colours come from the palette.
 */
import { PAGE_PADDING, RADIUS } from '../measures';
import type { AppPalette } from '../themePalette';

export function pageStyles(palette: AppPalette) {
  // The 77 suffix is an alpha of about 47%, so #F5F5F6 becomes #F5F5F677 and the frame's gradient
  // lets what is behind it through at those stops.
  const haze = `${palette.themeAltLightGrey}77`;
  const centered = { display: 'flex', justifyContent: 'center', alignItems: 'center' } as const;
  // Turning the axis also turns the centring: justifyContent now works vertically and alignItems
  // horizontally.
  const column = { ...centered, flexDirection: 'column' } as const;

  // The zero minWidth on HomeContentRoot lets that flex item shrink below its content's width. The
  // pulse animation runs only where keyframes of that name are defined.
  return {
    rootFrame: {
      minHeight: '100dvh',
      background: `linear-gradient(230deg, ${palette.backTertiary} 8%, ${haze} 33%, ${palette.backTertiary} 66%, ${haze} 100%)`,
    },
    HomeContentRoot: { flexGrow: 1, minWidth: 0 },
    HomeNavigationShiftContent: { position: 'sticky', paddingTop: '40px' },
    HomeNoNavigationShiftContent: { paddingBottom: '60px' },
    highlightTab: { position: 'sticky', top: 0, zIndex: 1002, backgroundColor: palette.white },

    buttonBottom: { display: 'flex', margin: `${PAGE_PADDING} auto` },
    buttonRight: { display: 'flex', marginLeft: 'auto' },
    buttonCenter: { display: 'flex', marginInline: 'auto' },
    /** For a button that a new user should notice. */
    pulse: { animation: 'pulse 4s ease-in-out infinite' },

    divDefaultSidePadding: { paddingInline: PAGE_PADDING },
    divSpaceVertical: { paddingBlock: '10px' },
    divCenter: centered,
    divCenterPadding: { ...centered, padding: PAGE_PADDING },
    divFullWidth: { width: '100%' },

    loading: { margin: '100px 0 0 45%', color: palette.pageText },
    loadingCenterPadding: {
      ...column,
      gap: '16px',
      width: '100%',
      padding: PAGE_PADDING,
      textAlign: 'center',
    },
    logo: { width: '20%', borderRadius: RADIUS },
    logoCaption: { width: '40%' },
    logoContainer: column,
  } as const;
}
