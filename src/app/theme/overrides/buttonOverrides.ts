/*
 * Styles the kit's buttons, icon buttons, chips and toggle buttons from one palette. Filled and
 * quiet looks come from two small helpers, and one gold hover rule is shared by most of the
 * components. `appTheme` spreads the result together with the other overrides, so a component
 * named in a later one would lose its whole entry here.
 */
import type { ThemeOptions } from '@mui/material/styles';
import { textOn } from '@/core/widgets/readableColor';
import type { AppPalette } from '../themePalette';

const SHADOW = '0 1px 1px 0 rgba(0,0,0,0.14), 0 2px 1px -1px rgba(0,0,0,0.12), 0 1px 3px 0 rgba(0,0,0,0.20)';

/**
 * The text colour is worked out from the fill, so a new fill needs no second colour chosen by
 * hand.
 */
const filled = (fill: string) => ({ backgroundColor: fill, color: textOn(fill), boxShadow: SHADOW });
/**
 * Takes the colour as it is, so that 'inherit' works too, from which no contrast could be worked
 * out.
 */
const quiet = (color: string) => ({ backgroundColor: 'transparent', color, boxShadow: 'none' });

export function buttonOverrides(palette: AppPalette): ThemeOptions['components'] {
  // Only with a pointer: on a touch screen a hover colour sticks after the tap.
  const goldOnHover = {
    '@media (hover: hover)': {
      '&:hover': { backgroundColor: palette.themeGold, color: palette.black, borderColor: 'transparent' },
    },
  };
  // Stands after the hover rule in the button's root. Both selectors weigh the same, so the later
  // one wins while a pointer presses the button.
  const pressed = { backgroundColor: palette.secondary.light, color: palette.onSecondaryLight };
  // The dark blue would sink into the dark grounds.
  const strongFill = palette.darkMode ? palette.themeLightGrey : palette.themeDarkBlue;

  // Where several variants match, the later one wins, so their order matters. An outlined error
  // button is first filled red, then made quiet with the accent colour, and at last gets
  // `errorText`; its border stays transparent. 'inherit' comes last to undo any fill. Hover,
  // pressed and disabled rules carry an extra pseudo-class or class and so outweigh the plain
  // variants, which is why the outlined variant needs a disabled rule of its own to lose the grey
  // ground. The two loading classes in turn outweigh the disabled text colour.
  return {
    MuiButtonBase: {
      styleOverrides: {
        root: {
          fontFamily: 'inherit',
          '&.Mui-focusVisible': { outline: '2px solid var(--focus-ring)', outlineOffset: -2 },
        },
      },
    },
    MuiButton: {
      defaultProps: { disableFocusRipple: true },
      styleOverrides: {
        root: {
          borderRadius: 41,
          minHeight: 40,
          padding: '8px 20px',
          lineHeight: 1.3,
          ...filled(palette.secondary.main),
          ...goldOnHover,
          '&:active': pressed,
          '&.Mui-focusVisible': { outlineOffset: 2 },
          '&.Mui-disabled': { ...quiet(palette.themeGrey), backgroundColor: palette.hairline },
          '&.MuiButton-loadingPositionCenter.MuiButton-loading': { color: 'transparent' },
          variants: [
            { props: { size: 'small' }, style: { minHeight: 32, padding: '4px 14px' } },
            { props: { size: 'large' }, style: { minHeight: 48, padding: '10px 28px' } },
            { props: { variant: 'contained', color: 'primary' }, style: filled(strongFill) },
            { props: { color: 'error' }, style: filled(palette.themeRed) },
            { props: { color: 'success' }, style: filled(palette.themeAlertGreen) },
            {
              props: { variant: 'outlined' },
              style: {
                ...quiet(palette.accentText),
                borderColor: 'transparent',
                '&.Mui-disabled': { backgroundColor: 'transparent', borderColor: 'transparent' },
              },
            },
            { props: { variant: 'outlined', color: 'secondary' }, style: { borderColor: 'currentColor' } },
            { props: { variant: 'outlined', color: 'error' }, style: { color: palette.errorText } },
            { props: { color: 'inherit' }, style: quiet('inherit') },
          ],
        },
      },
    },
    MuiIconButton: {
      defaultProps: { disableFocusRipple: true },
      styleOverrides: {
        root: {
          ...goldOnHover,
          variants: [
            { props: { color: 'default' }, style: { color: palette.accentText } },
            { props: { color: 'secondary' }, style: { color: palette.accentText } },
          ],
        },
      },
    },
    MuiFab: { styleOverrides: { root: { ...filled(palette.secondary.main), ...goldOnHover } } },
    MuiChip: {
      styleOverrides: {
        root: {
          fontWeight: 500,
          variants: [
            { props: { variant: 'filled', color: 'secondary' }, style: { color: palette.onSecondary } },
            { props: { variant: 'outlined', color: 'secondary' }, style: { color: palette.accentText } },
          ],
        },
        clickable: goldOnHover,
      },
    },
    MuiToggleButton: {
      styleOverrides: { root: { borderRadius: 41, paddingInline: 16, color: palette.mutedText } },
    },
  };
}
