/*
 * Styles the kit's navigation parts (app bar, tabs, steppers, menu items, list rows, badges) from
 * one palette. The function is pure: it reads the palette and returns a components map for the
 * theme, so a change of mode or brand needs a fresh call. Text roles such as barText and
 * onSecondary are paired with the grounds they were worked out for, so change the two together.
 */
import type { ThemeOptions } from '@mui/material/styles';
import { RADIUS, TOP_CORNERS } from '../measures';
import type { AppPalette } from '../themePalette';

/**
 * The suffix 24 is a hex alpha, 36/255 or about 14%: #20A5E6 becomes #20A5E624. That works only
 * while secondary.main is a six-digit hex colour.
 */
export function navigationOverrides(palette: AppPalette): ThemeOptions['components'] {
  // The kit tints what is selected with the primary colour, which is white here.
  const selectedRow = {
    '&.Mui-selected, &.Mui-selected:hover, &.Mui-selected.Mui-focusVisible': {
      backgroundColor: `${palette.secondary.main}24`,
    },
  };

  // In MuiTab, hover and selected have equal specificity, so the later rule wins: a selected tab
  // under the pointer keeps its selected colours. With the indicator hidden, that fill and shadow
  // mark the current tab. Vertical tabs get their full rounding through a descendant selector,
  // which outranks the tab's own corners. In MuiMenuItem the spread selectedRow has a different
  // key from '&.Mui-selected', so text colour and tint both apply.
  return {
    MuiAppBar: {
      styleOverrides: {
        colorPrimary: {
          '--focus-ring': palette.barText,
          backgroundColor: palette.backTertiary,
          color: palette.barText,
        },
      },
    },
    MuiTabs: {
      styleOverrides: {
        root: { width: '100%' },
        vertical: { '& .MuiTab-root': { maxWidth: 'none', borderRadius: RADIUS } },
        indicator: { display: 'none' },
      },
    },
    MuiTab: {
      styleOverrides: {
        root: {
          minWidth: 80,
          maxWidth: 'none',
          whiteSpace: 'nowrap',
          borderRadius: TOP_CORNERS,
          transition: 'background-color 0.5s, color 0.5s, box-shadow 0.5s',
          backgroundColor: palette.backPaper,
          color: palette.accentText,
          opacity: 1,
          '@media (hover: hover)': {
            '&:hover': { backgroundColor: palette.themeGold, color: palette.black },
          },
          '&.Mui-selected': {
            backgroundColor: palette.secondary.light,
            color: palette.onSecondaryLight,
            boxShadow: '0 7px 10px -5px rgba(76, 175, 80, 0.4)',
          },
        },
      },
    },
    MuiBottomNavigationAction: {
      styleOverrides: { root: { '&.Mui-selected': { color: palette.accentText } } },
    },
    MuiStepIcon: {
      styleOverrides: {
        root: {
          color: palette.mutedText,
          '&.Mui-active': { color: palette.secondary.main, '& text': { fill: palette.onSecondary } },
          '&.Mui-completed': { color: palette.themeAlertGreen },
        },
        text: { fill: palette.backPaper, fontWeight: 700 },
      },
    },
    MuiStepLabel: {
      styleOverrides: {
        label: {
          '&.Mui-active': { color: palette.accentText },
          '&.Mui-completed': { color: palette.successText },
          '&.MuiStepLabel-alternativeLabel': { fontSize: 16 },
        },
      },
    },
    MuiMobileStepper: {
      styleOverrides: {
        root: { background: palette.backPrimary },
        dot: { margin: '0 3px' },
        dotActive: { backgroundColor: palette.themeGold, boxShadow: `0 0 0 1.5px ${palette.warningText}` },
      },
    },
    MuiMenuItem: {
      styleOverrides: {
        root: {
          minHeight: 44,
          color: palette.accentText,
          '&.Mui-selected': { color: palette.paperText },
          ...selectedRow,
        },
      },
    },
    MuiListItemButton: { styleOverrides: { root: selectedRow } },
    MuiListItemIcon: { styleOverrides: { root: { minWidth: 40, color: 'inherit' } } },
    MuiBadge: {
      defaultProps: { color: 'secondary' },
      styleOverrides: { badge: { fontWeight: 700 }, colorSecondary: { color: palette.onSecondary } },
    },
  };
}
