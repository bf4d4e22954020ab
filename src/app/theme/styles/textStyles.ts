/*
 * Builds the looks of shared text: dates, support lines, settings, inline icons and stored rich
 * text. Small fragments for alignment, padding and colour are combined by spreading, with
 * overrides last.
 */
import { PAGE_PADDING, RADIUS } from '../measures';
import type { AppPalette } from '../themePalette';

export function textStyles(palette: AppPalette) {
  const centered = { textAlign: 'center' } as const;
  const padded = { ...centered, paddingInline: PAGE_PADDING };
  const support = { color: palette.supportText, marginBlock: '10px' };
  // The offset lowers an icon against its line without moving its neighbours, and the inherited
  // size lets it follow the text. inlineIconH2 replaces the 2px with 3px after the spread.
  const inlineIcon = { position: 'relative', top: '2px', fontSize: 'inherit' } as const;

  // The date's size follows the window height between its two bounds: 700px gives about 14.3px,
  // and with a 16px root it stops shrinking near 589px and growing near 785px. In innerHTML,
  // :not(* + *) matches an element with no sibling before it, so only the very first child loses
  // its top margin. Those nested selectors need sx; an inline style ignores them.
  return {
    textTodayDate: {
      marginBottom: '2px',
      color: palette.mutedText,
      fontSize: 'clamp(0.75rem, 2.03804vh, 1rem)',
      fontWeight: 700,
      letterSpacing: '0.8px',
      textTransform: 'uppercase',
    },
    textMonthCenter: { ...centered, fontWeight: 700, marginBlock: '10px' },
    textCenter: centered,
    textCenterPadding: padded,
    textErrorCenterPadding: { ...padded, color: palette.errorText },
    textSettings: {
      fontSize: '0.875rem',
      fontWeight: 500,
      verticalAlign: 'top',
      settingsTextDescription: { maxWidth: '60%' },
      settingsTextValue: { float: 'right', fontWeight: 700, color: palette.accentText },
    },
    textSupport: support,
    textSupportGrey: { ...support, color: palette.mutedText },
    textSupportRight: { ...support, textAlign: 'right' },
    textSupportCenter: { ...support, ...centered },
    textSupportCenterPadding: { ...support, ...padded },
    textBigTitleText: { fontSize: '2rem', fontWeight: 700, lineHeight: 1.15 },
    textInputMultiline: { width: '100%', fontSize: '1rem', color: palette.successText },

    inlineIconH2: { ...inlineIcon, top: '3px', marginRight: '4px' },
    inlineIconLeft: { ...inlineIcon, marginRight: '4px' },
    inlineIconRight: { ...inlineIcon, marginLeft: '4px' },

    innerHTML: {
      overflowWrap: 'anywhere',
      '& > :where(:first-of-type:not(* + *))': { marginTop: 0 },
      '& > :last-child': { marginBottom: 0 },
      '& :is(p, img, span, h1, div, table)': { maxWidth: '100%', height: 'auto' },
      '& a': { textDecoration: 'underline' },
      '& img': { borderRadius: RADIUS },
      // The rich-text editor puts a paragraph into every item and cell.
      '& :is(li, td, th) > p': { margin: 0 },
      '& pre': { whiteSpace: 'pre-wrap' },
      '& blockquote': {
        marginInline: 0,
        paddingLeft: '14px',
        borderLeft: `3px solid ${palette.secondary.light}`,
      },
      '& :is(table, tr, th, td)': { borderCollapse: 'collapse', border: '1px solid', padding: '6px' },
    },
  } as const;
}
