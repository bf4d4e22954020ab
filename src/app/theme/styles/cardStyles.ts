/*
 * Builds the looks of cards, tiles and card headers. Ground and text colour come as pairs, onPage
 * and onPaper, which the other fragments and the returned styles spread and then adjust. Keys
 * written after a spread replace what it brought, so the order inside each object matters.
 */
import { readableColor } from '@/core/widgets/readableColor';
import { BOTTOM_CORNERS, LAYOUT, PAGE_PADDING, RADIUS, SOFT_SHADOW, safe } from '../measures';
import type { AppPalette } from '../themePalette';

export function cardStyles(palette: AppPalette) {
  // pageText is shaded to be read on backPrimary, and paperText below on backPaper. Swapping one
  // half of a pair loses that guarantee.
  const onPage = { backgroundColor: palette.backPrimary, color: palette.pageText };
  const onPaper = { backgroundColor: palette.backPaper, color: palette.paperText };
  const card = { ...onPaper, borderRadius: RADIUS };
  // This is nested under its own key in the cards that carry it, not spread, so it is a separate
  // style for the title and leaves the card's other text alone.
  const titleText = { fontSize: '1rem', fontWeight: 700 };
  const iconDesign = { color: palette.accentText, verticalAlign: 'middle' };
  const header = { padding: `${safe('top', 10)} ${PAGE_PADDING} 10px`, borderRadius: BOTTOM_CORNERS };
  const bandedHeader = {
    ...header,
    minHeight: safe('top', 50),
    borderBottom: `8px solid ${palette.secondary.light}`,
  };
  // The AA suffix makes the ground about 67% opaque (170/255), so what lies beneath tints the
  // tile. Hidden overflow clips the content to the rounded corners. The button entry is a nested
  // selector, which works in sx but not in an inline style.
  const tile = {
    borderRadius: RADIUS,
    // In dark mode a shadow can't be seen, and a tile on a card has the card's colour.
    boxShadow: palette.darkMode ? `0 0 0 1px ${palette.hairline}` : SOFT_SHADOW,
    overflow: 'hidden',
    backgroundColor: `${palette.backPrimary}AA`,
    button: { textAlign: 'left' },
  } as const;
  // The height follows the window up to a cap: 8vh is 64px in a window 800px high, and 104px is
  // reached at 1300px.
  const wideTile = { ...tile, minHeight: 'min(8vh, 104px)', minWidth: '240px' };

  // In CardTopCompactMobileNavi the translucent ground must follow the onPage spread, or the
  // opaque one would win; F0 is about 94%. CardDialogueButtonTransparent likewise clears the
  // ground and shadow after spreading wideTile. cardAdminSettings has a ground outside the two
  // pairs, so its text colour is worked out on the spot.
  return {
    CardAppMain: { ...onPage, minHeight: '100dvh', borderRadius: 0, boxShadow: 'none' },
    CardDesktopMain: { ...onPage, borderRadius: RADIUS, boxShadow: SOFT_SHADOW },
    CardDesktopLeft: { ...card, padding: PAGE_PADDING },
    CardNaviLeft: { ...card, padding: '8px' },
    CardNeutral: { backgroundColor: 'transparent', color: 'inherit', boxShadow: 'none' },
    CardPlanBorder: {
      backgroundColor: palette.primary.dark,
      color: palette.black,
      textAlign: 'center',
      borderRadius: '10px',
      boxShadow: '0 16px 40px -12.125px rgba(0,0,0,0.3)',
    },
    CardTop: { ...onPage, ...bandedHeader },
    CardDesktopTop: { ...onPaper, ...bandedHeader },
    CardTopCompactMobileNavi: {
      ...onPage,
      ...header,
      position: 'fixed',
      inset: '0 0 auto',
      zIndex: 100,
      maxWidth: LAYOUT.maxWidthDialog,
      // Frosted, so that no line of the page can be read through the title.
      backgroundColor: `${palette.backPrimary}F0`,
      backdropFilter: 'blur(12px)',
    },
    CardBack: { ...onPage, borderRadius: RADIUS, padding: PAGE_PADDING, titleText },
    CardContent: { ...card, padding: PAGE_PADDING, titleText },
    CardContentShadow: { ...card, boxShadow: SOFT_SHADOW },
    CardDialogueButton: wideTile,
    CardDialogueButtonDesktop: { ...tile, minHeight: '100px' },
    CardDialogueButtonTransparent: {
      ...wideTile,
      width: '100%',
      backgroundColor: 'transparent',
      boxShadow: 'none',
    },
    CardDialogueButtonFrame: { ...tile, backgroundColor: palette.primary.main, color: palette.black },
    CardGoals: {
      ...card,
      padding: '16px',
      titleText,
      mainText: { fontSize: '1rem', overflowWrap: 'anywhere' },
      chooseTodayText: { fontWeight: 600, color: palette.accentText },
    },
    cardCommentsOthers: { ...onPage, borderRadius: RADIUS, padding: '10px 14px' },
    cardGridJournalDayHighlight: { display: 'flex', flexDirection: 'column', gap: '10px' },
    cardGridDate: { display: 'flex', alignItems: 'center', gap: '10px' },
    cardSettings: { ...card, padding: `16px ${PAGE_PADDING}`, iconDesign },
    cardAdminSettings: {
      minWidth: '260px',
      padding: '16px',
      borderRadius: RADIUS,
      backgroundColor: palette.backPaperSecondary,
      color: readableColor(palette.black, palette.backPaperSecondary),
    },
    cardWordCloud: {
      minWidth: '200px',
      minHeight: '200px',
      borderRadius: RADIUS,
      background: `linear-gradient(to top, ${palette.primary.dark} 0%, ${palette.primary.main} 50%)`,
      color: palette.black,
      titleText,
      iconDesign,
    },
    tagCloud: {
      fontSize: 30,
      colors: [palette.secondary.light, palette.secondary.main, palette.secondary.dark],
    },
    cardBorder: { border: `1px solid ${palette.hairline}`, borderRadius: RADIUS, boxShadow: 'none' },
  } as const;
}
