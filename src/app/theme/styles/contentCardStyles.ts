import { PAGE_PADDING, RADIUS, SOFT_SHADOW } from '../measures';
import type { AppPalette } from '../themePalette';

/** Cards that lead with a picture and may wear a ribbon over it. */
export function contentCardStyles(palette: AppPalette) {
  // The relative position makes the card the reference for the absolutely placed labels and
  // ribbons; without it they would be placed against some outer element.
  const root = { position: 'relative', borderRadius: RADIUS } as const;
  // Percentage padding is measured against the width, so zero height plus 56.25% holds a 16:9 box:
  // 320px wide gives 180px high. The picture has to be a background, as the box has no content
  // height.
  const CardMedia = { height: 0, paddingTop: '56.25%', backgroundPosition: 'center 30%' };
  const label = {
    position: 'absolute',
    top: '14px',
    padding: '2px 10px',
    backgroundColor: palette.black,
    color: palette.white,
    fontSize: '1rem',
    fontWeight: 700,
  } as const;
  // The clip cuts a notch 9px deep into the 16px coloured border, leaving 7px of colour at
  // mid-height. A narrower border would let the notch reach the black label.
  const ribbon = {
    ...label,
    right: 0,
    borderRadius: '6px 0 0 6px',
    borderRight: `16px solid ${palette.secondary.main}`,
    clipPath: 'polygon(0 0, 100% 0, calc(100% - 9px) 50%, 100% 100%, 0 100%)',
  };
  const ribbonSkill = { position: 'absolute', top: '14px', right: '10px' } as const;

  return {
    CardContentItem: {
      root,
      rootComments: { ...root, boxShadow: 'none' },
      rootSwipe: { ...root, height: '100%' },
      rootSwipeShadow: { ...root, height: '100%', boxShadow: SOFT_SHADOW },
      rootFeed: { ...root, marginBottom: '16px' },
      CardContent: { padding: '16px' },
      CardContentSpace: { padding: PAGE_PADDING },
      CardContentFeed: { padding: '12px 16px' },
      CardContentSwipe: { padding: '12px' },
      TextTitle: { fontSize: '1.5rem', lineHeight: 1.25, color: palette.text.primary },
      TextSubTitle: { fontSize: '1rem', color: palette.subtitleText, overflowWrap: 'anywhere' },
      CardMedia,
      CardMediaDesktop: { ...CardMedia, borderRadius: RADIUS },
      CardAction: { display: 'flex', justifyContent: 'space-between', padding: '4px 8px' },
      ribbon,
      ribbonIcon: { ...label, left: 0, borderRadius: '0 6px 6px 0' },
      ribbonSkill,
    },
    cardJournalDayHighlight: {
      ...root,
      backgroundColor: palette.backPaper,
      titleText: { fontSize: '1rem', fontWeight: 700 },
      iconDesign: { color: palette.accentText, verticalAlign: 'middle' },
      CardMedia,
      ribbonTitle: ribbon,
      ribbonSkill,
    },
  } as const;
}
