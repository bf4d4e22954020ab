/*
 * Builds the looks of dialog windows, their title, content and action bar. The window clips its
 * overflow, so long content has to scroll inside the body.
 */
import { BOTTOM_CORNERS, PAGE_PADDING, PAPER_SHADOW, RADIUS, safe, TOP_CORNERS } from '../measures';
import type { AppPalette } from '../themePalette';

export function dialogStyles(palette: AppPalette) {
  // Hiding only the horizontal overflow makes the browser compute the vertical one as auto, so
  // this element becomes the scroll container. The 100px leaves free space below the last entry.
  // Both content styles share this one object.
  const body = { padding: `${PAGE_PADDING} ${PAGE_PADDING} 100px`, overflowX: 'hidden' } as const;

  return {
    dialogWindow: {
      minWidth: '50vw',
      height: '100%',
      paddingTop: safe('top'),
      marginBottom: safe('bottom'),
      borderRadius: RADIUS,
      overflow: 'hidden',
    },
    dialogPopUp: {
      minWidth: '250px',
      minHeight: '250px',
      maxHeight: '70vh',
      marginBlock: '5%',
      borderRadius: RADIUS,
    },
    dialogContent: body,
    dialogContentMain: body,
    dialogImage: { display: 'block', width: '100%', borderRadius: RADIUS },
    dialogTitle: {
      minHeight: '55px',
      borderRadius: BOTTOM_CORNERS,
      boxShadow: PAPER_SHADOW,
      backgroundColor: palette.backPaper,
      color: palette.paperText,
      titleText: { fontSize: '1rem', fontWeight: 700 },
      titleLink: { textAlign: 'right', color: palette.accentText },
      infoItem: { float: 'right', marginTop: safe('top', 12) },
    },
    dialogAction: {
      borderRadius: TOP_CORNERS,
      backgroundColor: palette.secondary.main,
      color: palette.onSecondary,
    },
  } as const;
}
