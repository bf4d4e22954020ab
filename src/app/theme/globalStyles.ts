import type { Theme } from '@mui/material/styles';
import { HEADINGS } from './typography';

const typingIndicator = (color: string) => ({
  '.typing-indicator': { display: 'inline-flex', gap: 4, animation: 'swell 2s ease-out infinite' },
  '.typing-indicator span': {
    width: 8,
    height: 8,
    borderRadius: '50%',
    backgroundColor: color,
    opacity: 0.4,
    animation: 'blink 1s 0.3333s infinite',
    '&:nth-of-type(2)': { animationDelay: '0.6666s' },
    '&:nth-of-type(3)': { animationDelay: '0.9999s' },
  },
  '@keyframes blink': { '50%': { opacity: 1 } },
  '@keyframes swell': { '50%': { transform: 'scale(1.05)' } },
});

const heatMapCalendar = ({ palette }: Theme) => ({
  '.heat-map': {
    height: 150,
    paddingRight: 40,
    '& text': { fontSize: 10, fill: palette.mutedText },
    '& rect:hover': { stroke: '#1ca4da', strokeWidth: 1 },
    '& .color-empty': { fill: '#ededed' },
    '& .color-filled': { fill: palette.themeDarkBlue },
    '& .color-themeBlack': { fill: palette.black },
    '& .color-themeAlertRed': { fill: palette.themeAlertRed },
    '& .color-themeAlertBlue': { fill: palette.themeAlertBlue },
    '& .color-themeAlertGreen': { fill: palette.themeAlertGreen },
    '& .color-themeAlertOrange': { fill: palette.themeGold },
  },
});

const reducedMotion = {
  '@media (prefers-reduced-motion: reduce)': {
    '*, *::before, *::after': {
      animationDuration: '0.01ms !important',
      animationIterationCount: '1 !important',
      transitionDuration: '0.01ms !important',
      // Else that duration gives a transition to what had none, and a carousel measures its old position.
      transitionProperty: 'none',
      scrollBehavior: 'auto !important',
    },
  },
};

/** The person's own colours replace every ground and shadow, by which we show what is chosen and where a dialog ends. */
const forcedColors = {
  '@media (forced-colors: active)': {
    '[aria-selected=true], [aria-pressed=true], [aria-current]:not([aria-current=false])': {
      border: '2px solid Highlight !important',
    },
    '.MuiDialog-paper, .MuiPopover-paper': { border: '1px solid' },
  },
};

export function globalStyles(theme: Theme) {
  const { palette } = theme;
  const backdrop = `radial-gradient(circle farthest-corner at 48.4% 47.5%, ${palette.themeAltLightGrey}52 0%, ${palette.backTertiary} 80%)`;
  return [
    {
      // A ground of another colour, such as a bar, sets its own --focus-ring.
      ':root': { '--focus-ring': palette.pageText },
      ':focus-visible': { outline: '2px solid var(--focus-ring)', outlineOffset: 2 },
      '[tabindex="-1"]:focus-visible': { outline: 'none' },
      body: {
        color: palette.pageText,
        WebkitTapHighlightColor: 'transparent',
        backgroundImage: backdrop,
        // For texts outside `Typography`. "anywhere" would let buttons shrink to a letter.
        overflowWrap: 'break-word',
      },
      // No one text colour can be read on all of the backdrop, so the app lies on a ground of its own.
      '#root': { display: 'flow-root', minHeight: '100dvh', backgroundColor: palette.backPrimary },
      // For a screen whose texts all stand on cards.
      '#root:has(.on-backdrop)': { backgroundColor: 'transparent' },
      ...HEADINGS,
      'h1, h2': { margin: '0 0 1.766304vh' },
      'h3, h4, h5, h6': { margin: '0 0 0.7vh' },
      // Below 16 px a phone zooms in on the field that takes the focus.
      'input, select, textarea': { fontSize: 'max(1rem, 16px)' },
      a: { color: palette.accentText, textDecoration: 'none' },
      'a:where(:not([class]):hover)': { textDecoration: 'underline' },
      'a:where(:not([class]):active)': { color: palette.supportText },
      '@keyframes pulse': { '50%': { opacity: 0.2 } },
    },
    typingIndicator(palette.themeTeal),
    heatMapCalendar(theme),
    reducedMotion,
    forcedColors,
  ];
}
