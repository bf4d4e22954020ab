import type { ThemeOptions } from '@mui/material/styles';
import { PAGE_PADDING, PAPER_SHADOW, RADIUS } from '../measures';
import type { AppPalette } from '../themePalette';

export function surfaceOverrides(palette: AppPalette): ThemeOptions['components'] {
  return {
    MuiPaper: {
      styleOverrides: {
        root: { '--focus-ring': palette.paperText, color: palette.paperText, backgroundImage: 'none' },
        rounded: { borderRadius: RADIUS },
        outlined: { borderColor: palette.hairline },
        elevation1: { boxShadow: PAPER_SHADOW },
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
    MuiAlert: { styleOverrides: { root: { fontSize: '0.875rem' } } },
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
