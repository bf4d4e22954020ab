/*
 * Styles the kit's surfaces (papers, accordions, dialogs, alerts, tooltips, tables) from one
 * palette. A few shared pieces are built first, a hairline edge, a raised shadow and an alert
 * tint, and the returned map then uses them. Surfaces that set a ground of their own also set a
 * text colour to match, and some set --focus-ring, which descendants inherit for their focus
 * outline.
 */
import type { AlertColor } from '@mui/material/Alert';
import type { ThemeOptions } from '@mui/material/styles';
import { PAGE_PADDING, PAPER_SHADOW, RADIUS } from '../measures';
import type { AppPalette } from '../themePalette';

/** While a surface grows, its entries and buttons slide away under a quick press. */
const fadeOnly = { transform: 'none !important' };

export function surfaceOverrides(palette: AppPalette): ThemeOptions['components'] {
  // Shadows can't be seen in dark mode, so a thin line marks where a surface ends.
  const edge = `0 0 0 1px ${palette.hairline}`;
  // The kit draws menus and popovers at elevation 8 and dialogs at 24, so both get this look. It
  // keeps the hairline in light mode too, unlike elevation1, which has the line only in dark mode.
  const raised = { boxShadow: `${edge}, 0 12px 40px rgba(0,0,0,0.22)` };
  // Builds one style variant per severity. Both gradient stops are the same, so the result is a
  // flat tint of about 14% laid over opaque paper, and nothing behind the alert shows through. For
  // success, #57A728 gives #57A72824. The colour must be a six-digit hex for the appended alpha to
  // parse.
  const tintedAlert = (severity: AlertColor, color: string) => ({
    props: { variant: 'standard' as const, severity },
    style: { background: `linear-gradient(${color}24, ${color}24) ${palette.backPaper}` },
  });

  // Several rules exist to beat the kit's own. Setting backgroundImage to none removes the light
  // overlay it puts on dark papers. The doubled && raises specificity, so content after a dialog
  // title keeps its top padding and sort icons take the head's text colour. Accordions are rounded
  // one by one because they stand 8px apart.
  return {
    MuiPaper: {
      styleOverrides: {
        root: { '--focus-ring': palette.paperText, color: palette.paperText, backgroundImage: 'none' },
        rounded: { borderRadius: RADIUS },
        outlined: { borderColor: palette.hairline },
        elevation1: { boxShadow: palette.darkMode ? edge : PAPER_SHADOW },
        elevation8: raised,
        elevation24: raised,
      },
    },
    MuiAccordion: {
      defaultProps: { disableGutters: true },
      styleOverrides: {
        root: {
          backgroundColor: palette.backPrimary,
          color: palette.pageText,
          '&, &:first-of-type, &:last-of-type': { borderRadius: RADIUS },
          '& + &': { marginTop: 8 },
          '&::before': { display: 'none' },
        },
        heading: { font: 'inherit' },
      },
    },
    MuiAccordionSummary: {
      styleOverrides: {
        root: {
          borderRadius: RADIUS,
          fontSize: '0.875rem',
          fontWeight: 600,
          '@media (hover: hover)': { '&:hover': { color: palette.errorText } },
        },
      },
    },
    MuiPopover: { styleOverrides: { paper: fadeOnly } },
    MuiSnackbar: { styleOverrides: { root: { '& > .MuiPaper-root': fadeOnly } } },
    MuiDialogTitle: {
      styleOverrides: {
        root: {
          padding: `14px ${PAGE_PADDING}`,
          fontSize: '1rem',
          backgroundColor: palette.themeGold,
          color: palette.black,
        },
      },
    },
    MuiDialogContent: {
      styleOverrides: {
        root: { padding: PAGE_PADDING, '.MuiDialogTitle-root + &&': { paddingTop: PAGE_PADDING } },
      },
    },
    MuiDialogActions: { styleOverrides: { root: { padding: `8px ${PAGE_PADDING} 16px` } } },
    MuiAlert: {
      styleOverrides: {
        root: {
          fontSize: '0.875rem',
          variants: [
            tintedAlert('error', palette.error.main),
            tintedAlert('warning', palette.warning.main),
            tintedAlert('info', palette.info.main),
            tintedAlert('success', palette.themeAlertGreen),
          ],
        },
      },
    },
    MuiTooltip: {
      styleOverrides: {
        tooltip: {
          padding: '6px 10px',
          borderRadius: 8,
          fontSize: '0.75rem',
          backgroundColor: palette.darkMode ? palette.themeLightGrey : palette.black,
          color: palette.darkMode ? palette.black : palette.white,
        },
      },
    },
    MuiDivider: { styleOverrides: { root: { borderColor: palette.hairline } } },
    MuiTableHead: { styleOverrides: { root: { backgroundColor: palette.themeAltDarkBlue } } },
    MuiTableCell: {
      styleOverrides: {
        root: { fontSize: '0.875rem', borderBottom: `1px solid ${palette.hairline}` },
        head: {
          '--focus-ring': palette.barText,
          backgroundColor: palette.themeAltDarkBlue,
          color: palette.barText,
          fontWeight: 700,
          '& .MuiTableSortLabel-root, && .MuiTableSortLabel-icon': { color: 'inherit' },
        },
      },
    },
  };
}
